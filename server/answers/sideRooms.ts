import { ContestResultType } from '#game/constants/contest/ContestResultType';
import { GoodsType } from '#game/constants/score/GoodsType';
import type { QuickMatchRoomJson } from '#game/model/network/wire/contest';
import type { PlaceRewardJson } from '#game/model/network/wire/goods';
import type { PenaltyRoomJson } from '#game/model/network/wire/penalty';
import { isQuickMatch } from '../world/matches';
import { boots, energy, goods } from '../world/rules';
import type { Person } from '../world/State';
import type { World } from '../world/World';
import { quickMatchAnswer } from './contest';

/** Rewards by place in a quick match or the penalty room; `scale` grows with what was scored there. */
function placeRewards(scale: number): PlaceRewardJson[] {
  return [
    { place: 1, reward: [energy(30 * scale), boots(10 * scale)] },
    { placeRange: [2, 3], reward: [energy(20 * scale), boots(6 * scale)] },
    { isDefault: true, reward: [energy(10 * scale), boots(2 * scale)] },
  ];
}

export function quickMatchRoomAnswer(world: World, viewer: Person): QuickMatchRoomJson {
  const current = world.quickMatches.current();
  const unclaimed = world.timetable
    .all()
    .filter((match) => isQuickMatch(match) && match.rewardsDue.includes(viewer.id));
  return {
    currentMatch: current && quickMatchAnswer(world, current, viewer),
    finishedMatches: unclaimed.map((match) => quickMatchAnswer(world, match, viewer)),
    rewardBonus: [goods(GoodsType.EXPERIENCE, 0.25)],
    rewardSetConfig: [
      { goalsRange: [0, 2], rewards: placeRewards(1) },
      { isDefault: true, rewards: placeRewards(2) },
    ],
    goalsQualificationBorder: 10,
    rewardMultiplier: [
      { result: ContestResultType.WIN, value: 2 },
      { result: ContestResultType.DRAW, value: 1.5 },
      { result: ContestResultType.LOSS, value: 1 },
    ],
  };
}

/** The room that is open, or else the next one. */
export function penaltyRoomAnswer({ now, timing, accounts }: World): PenaltyRoomJson {
  const number = Math.floor((now - timing.penaltyRoomOpen) / timing.penaltyRoomCycle) + 1;
  const startTs = number * timing.penaltyRoomCycle;
  return {
    id: `p${number}`,
    startTs,
    finishTs: startTs + timing.penaltyRoomOpen,
    online: accounts.all().filter(({ online }) => online).length,
    queueDuration: 8000,
    score: 0,
    multiplier: 1,
    entryPrice: 5,
    myRank: null,
    qualificationBorder: 10,
    rewardSets: [
      { range: [0, 999], rewards: placeRewards(1) },
      { isDefault: true, rewards: placeRewards(2) },
    ],
  };
}
