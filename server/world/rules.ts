import { ContestSegmentType } from '#game/constants/contest/ContestSegmentType';
import { MatchType } from '#game/constants/contest/MatchType';
import { GoodsType } from '#game/constants/score/GoodsType';
import type { GoodsJson } from '#game/model/network/wire/goods';
import type { Player } from './State';

export const goods = (type: GoodsType, value: number): GoodsJson => ({ type, value });
export const gold = (value: number) => goods(GoodsType.GOLD, value);
export const energy = (value: number) => goods(GoodsType.STAMINA, value);
export const boots = (value: number) => goods(GoodsType.GOLDEN_BOOT, value);
export const experience = (value: number) => goods(GoodsType.EXPERIENCE, value);
export const skillPoints = (value: number) => goods(GoodsType.SKILL_POINT, value);

/** One entry for each kind, in the order of first mention, and none of value 0: the client shows no other list well. */
export function sumOf(list: GoodsJson[]): GoodsJson[] {
  const sums = new Map<GoodsType, number>();
  for (const { type, value } of list) sums.set(type, (sums.get(type) ?? 0) + value);
  return [...sums].filter(([, value]) => value !== 0).map(([type, value]) => goods(type, value));
}

/** All countries share one season and one quick match. */
export const GLOBAL_REGION = 'World';

export const MAX_ENERGY = 50;
export const ENERGY_PER_REFILL = 5;
export const STARTING_GOODS = [energy(MAX_ENERGY), gold(100)];
export const CONNECTION_REWARD = energy(50);
export const REFERRAL_REWARD = energy(40);
export const WELCOME_PRESENT = energy(25);

export const FACES = [0, 1, 2, 3, 4, 5];
export const AVATARS = [1, 2, 3, 4, 5, 6, 7, 8, 9];
export const EMOJIS = [1, 2, 3, 4, 5, 6, 7];

export const PITCH_LENGTH = 100;
export const SHOOTING_DISTANCE = 67;
export const PENALTY_DISTANCE = 89;
export const POINTS_PER_GOAL = { [ContestSegmentType.NORMAL]: 150, [ContestSegmentType.PENALTY]: 100 };

export const MAX_MEMBERS = 15;
/** League 0 is the top one. */
export const LOWEST_LEAGUE = 5;
export const COMPETITIONS = [MatchType.LEAGUE, MatchType.NATIONAL_CHAMPIONSHIP] as const;
export const TABLE_POINTS = { win: 3, draw: 1, loss: 0 };
/** So many teams go up from each league at the end of a season, and as many go down. */
export const PROMOTED_TEAMS = 3;

/** For the first, second and third of a table. */
export const SEASON_REWARDS = [
  [gold(300), energy(150)],
  [gold(200), energy(100)],
  [gold(100), energy(50)],
];

export const TOP_LEVEL = 100;

export function levelStart(level: number): number {
  return 50 * level * (level - 1);
}

export function levelOf({ experience }: Player): number {
  let level = 1;
  while (level < TOP_LEVEL && experience >= levelStart(level + 1)) level++;
  return level;
}

/** Never experience, so that one level does not bring the next. */
export function levelRewards(level: number): GoodsJson[] {
  return [energy(Math.min(MAX_ENERGY, 15 + 5 * level)), gold(10), skillPoints(1)];
}

export function levelBonus(level: number): GoodsJson[] {
  return [GoodsType.GOAL_POINTS, GoodsType.DISTANCE, GoodsType.EXPERIENCE].map((type) =>
    goods(type, (level - 1) / 100),
  );
}
