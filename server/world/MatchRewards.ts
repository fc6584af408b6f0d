import { ContestResultType } from '#game/constants/contest/ContestResultType';
import { NewsMessageType } from '#game/constants/news/NewsMessageType';
import type { ContestRewardJson, QuickMatchRoomJson, StartBonusClaimJson } from '#game/model/network/wire/contest';
import type { GoodsJson, PlaceRewardJson } from '#game/model/network/wire/goods';
import { Refusal } from '../Refusal';
import { goalsOf, isQuickMatch, playedSide, resultFor, sideOf, startOf } from './matches';
import { boots, energy, experience, gold, rewardOfPlace, sumOf, times } from './rules';
import { isPerson, type Match, type Person, type Side } from './State';
import type { World } from './World';

const { WIN, DRAW, LOSS } = ContestResultType;

export const FOR_RESULT = {
  [WIN]: [energy(10), gold(10), boots(10)],
  [DRAW]: [energy(7), gold(5), boots(6)],
  [LOSS]: [energy(5), boots(3)],
};
const FOR_GOAL = [experience(30), boots(3)];
const FOR_ASSIST = [experience(15), boots(1)];
const START_BONUS = [energy(5), gold(2)];

/** Rewards by place in a quick match; `scale` grows with what was scored there. */
function placeRewards(scale: number): PlaceRewardJson[] {
  return [
    { place: 1, reward: times([energy(6), boots(5)], scale) },
    { placeRange: [2, 3], reward: times([energy(4), boots(3)], scale) },
    { isDefault: true, reward: times([energy(2), boots(1)], scale) },
  ];
}

/** The client works out every line of its live ranking from these, so a claim must follow them to the letter. */
export const QUICK_MATCH_PRIZES: Omit<QuickMatchRoomJson, 'currentMatch' | 'finishedMatches' | 'rewardBonus'> = {
  rewardSetConfig: [
    { goalsRange: [0, 2], rewards: placeRewards(1) },
    { isDefault: true, rewards: placeRewards(2) },
  ],
  goalsQualificationBorder: 10,
  rewardMultiplier: [
    { result: WIN, value: 2 },
    { result: DRAW, value: 1.5 },
    { result: LOSS, value: 1 },
  ],
};

type Earnings = Pick<ContestRewardJson, 'matchReward' | 'goalReward' | 'assistReward' | 'myPlace'>;

/** What a match pays at its start and after its end, each once. */
export class MatchRewards {
  constructor(private readonly world: World) {}

  /** It is announced before the kick-off, and paid from then on. */
  offersStartBonus(person: Person, match: Match): boolean {
    const isOffered = this.world.options.startBonus && !isQuickMatch(match) && !match.finished;
    return isOffered && !match.startBonusPaid.includes(person.id);
  }

  startBonus(person: Person, match: Match): GoodsJson[] | undefined {
    // The client asks by its own clock, which may be a little ahead.
    const hasBegun = this.world.now + this.world.timing.breather >= startOf(match);
    return hasBegun && this.offersStartBonus(person, match) ? START_BONUS : undefined;
  }

  /** A window that stood open past the final whistle, or past a change of team, closes without a reward, and without an error. */
  claimStartBonus(person: Person, matchId: string): StartBonusClaimJson {
    const { state, wallets } = this.world;
    const match = state.matches.get(matchId);
    const reward = (match && sideOf(match, person) && this.startBonus(person, match)) ?? [];
    if (reward.length > 0) match?.startBonusPaid.push(person.id);
    wallets.grant(person, ...reward);
    return { reward, timeToStaminaUpdate: wallets.stamina(person).timeToStaminaUpdate };
  }

  claim(person: Person, matchId: string): ContestRewardJson {
    const { state, wallets } = this.world;
    const match = state.matches.get(matchId);
    const side = match?.rewardsDue.includes(person.id) ? playedSide(match, person) : undefined;
    if (!match || !side) throw new Refusal('No reward is due');
    match.rewardsDue = match.rewardsDue.filter((id) => id !== person.id);

    const earnings = isQuickMatch(match) ? byPlace(person, match, side) : byResult(person, match, side);
    const levelUp = wallets.grant(person, ...goodsOf(earnings));
    return { ...earnings, levelUp, timeToStaminaUpdate: wallets.stamina(person).timeToStaminaUpdate };
  }

  /** A client can show a match only as one of its own team, so whoever has left gets his reward with the news. */
  sendAfterLeavers(match: Match): void {
    const { players, news } = this.world;
    for (const person of players.byIds(match.rewardsDue).filter(isPerson)) {
      const side = playedSide(match, person);
      if (!side || side === sideOf(match, person)) continue;
      match.rewardsDue = match.rewardsDue.filter((id) => id !== person.id);
      for (const reward of sumOf(goodsOf(byResult(person, match, side)))) {
        news.add(person, NewsMessageType.SYSTEM_PRESENT, { reward });
      }
    }
  }
}

function goodsOf({ matchReward, goalReward, assistReward }: Earnings): GoodsJson[] {
  return [...matchReward, ...goalReward, ...assistReward];
}

function byResult({ id }: Person, match: Match, side: Side): Earnings {
  const goals = goalsOf(match, side);
  return {
    matchReward: FOR_RESULT[resultFor(match, side)],
    goalReward: times(FOR_GOAL, goals.filter(({ striker }) => striker === id).length),
    assistReward: times(FOR_ASSIST, goals.filter(({ assist }) => assist === id).length),
  };
}

/** Equal points share a place, and the next place follows without a gap. */
function byPlace({ id }: Person, match: Match, side: Side): Earnings {
  const { rewardSetConfig, goalsQualificationBorder, rewardMultiplier } = QUICK_MATCH_PRIZES;
  const { participants, goals } = match.segments[0][side];
  const own = participants.find(({ userId }) => userId === id)?.totalPoints ?? 0;
  if (own < goalsQualificationBorder) return { matchReward: [], goalReward: [], assistReward: [] };

  const myPlace = new Set(participants.map(({ totalPoints }) => totalPoints).filter((points) => points >= own)).size;
  const set = rewardSetConfig.find(({ goalsRange }) => !goalsRange || goals.length <= goalsRange[1]);
  const factor = rewardMultiplier.find(({ result }) => result === resultFor(match, side))?.value ?? 1;
  return {
    myPlace,
    matchReward: times(rewardOfPlace(set?.rewards ?? [], myPlace), factor),
    goalReward: [],
    assistReward: [],
  };
}
