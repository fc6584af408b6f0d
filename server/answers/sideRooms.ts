import type { QuickMatchRoomJson } from '#game/model/network/wire/contest';
import type { PenaltyRoomJson } from '#game/model/network/wire/penalty';
import { placeRewards, QUICK_MATCH_PRIZES } from '../world/MatchRewards';
import { isQuickMatch } from '../world/matches';
import { QUICK_MATCH_BONUS } from '../world/play/tables';
import type { Person } from '../world/State';
import type { World } from '../world/World';
import { quickMatchAnswer } from './contest';

export function quickMatchRoomAnswer(world: World, viewer: Person): QuickMatchRoomJson {
  const current = world.quickMatches.current();
  const unclaimed = world.timetable
    .all()
    .filter((match) => isQuickMatch(match) && match.rewardsDue.includes(viewer.id));
  return {
    currentMatch: current && quickMatchAnswer(world, current, viewer),
    finishedMatches: unclaimed.map((match) => quickMatchAnswer(world, match, viewer)),
    rewardBonus: QUICK_MATCH_BONUS,
    ...QUICK_MATCH_PRIZES,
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
