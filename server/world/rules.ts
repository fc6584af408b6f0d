import { GoodsType } from '#game/constants/score/GoodsType';
import type { GoodsJson, PlaceRewardJson } from '#game/model/network/wire/goods';
import type { TeamConfigJson } from '#game/model/network/wire/team';
import type { Person, Player, SeasonPass } from './State';

export const goods = (type: GoodsType, value: number): GoodsJson => ({ type, value });
export const gold = (value: number) => goods(GoodsType.GOLD, value);
export const energy = (value: number) => goods(GoodsType.STAMINA, value);
export const boots = (value: number) => goods(GoodsType.GOLDEN_BOOT, value);
export const experience = (value: number) => goods(GoodsType.EXPERIENCE, value);
export const skillPoints = (value: number) => goods(GoodsType.SKILL_POINT, value);
export const metres = (value: number) => goods(GoodsType.DISTANCE, value);
export const shields = (value: number) => goods(GoodsType.SHIELD, value);
export const goalPoints = (value: number) => goods(GoodsType.GOAL_POINTS, value);

export const clamp = (value: number, min: number, max: number) => Math.min(max, Math.max(min, value));

/** One entry for each kind, in the order of first mention, and none of value 0: the client shows no other list well. */
export function sumOf(list: GoodsJson[]): GoodsJson[] {
  const sums = new Map<GoodsType, number>();
  for (const { type, value } of list) sums.set(type, (sums.get(type) ?? 0) + value);
  return [...sums].filter(([, value]) => value !== 0).map(([type, value]) => goods(type, value));
}

export function valueIn(list: GoodsJson[], type: GoodsType): number {
  return list.reduce((sum, each) => sum + (each.type === type ? each.value : 0), 0);
}

/** Rounded down. */
export function times(list: GoodsJson[], factor: number): GoodsJson[] {
  return sumOf(list.map(({ type, value }) => goods(type, Math.floor(value * factor))));
}

/** From the first row that fits. */
export function rewardOfPlace(rows: PlaceRewardJson[], place: number): GoodsJson[] {
  const fits = ({ place: single, placeRange: range, isDefault }: PlaceRewardJson) =>
    single === place || (range && range[0] <= place && place <= range[1]) || isDefault;
  return rows.find(fits)?.reward ?? [];
}

/** All countries share one season and one quick match. */
export const GLOBAL_REGION = 'World';

export const MAX_ENERGY = 50;
export const ENERGY_PER_REFILL = 5;
/** What the golden pass adds to each refill. */
export const PASS_REFILL_BONUS = 0.2;
export const STARTING_GOODS = [energy(MAX_ENERGY), gold(100)];
export const CONNECTION_REWARD = energy(50);
export const REFERRAL_REWARD = energy(40);
export const WELCOME_PRESENT = gold(25);

export const EMOJIS = [1, 2, 3, 4, 5, 6, 7];

const SHIELDS = 3;

/** Bots take no place. */
export const MAX_MEMBERS = 15;
/** League 0 is the top one. */
export const LOWEST_LEAGUE = 5;

export const TEAM_RULES: TeamConfigJson = {
  createPrice: 100,
  updatePrice: 50,
  closedTransferPrice: 50,
  createTeamAvailable: true,
  nameLength: 20,
  descriptionLength: 120,
  startLeague: LOWEST_LEAGUE,
};
export const DESIGN_VARIANTS = { emblemParts: 10, uniforms: 9, colors: 16 };
/** In each season. */
export const FREE_TRANSFERS = 2;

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
  return [energy(Math.min(MAX_ENERGY, 2 * level)), gold(10), skillPoints(1)];
}

export function maxShields({ account }: Person): number {
  return SHIELDS + account.pass.extraShields;
}

export function createPass(): SeasonPass {
  return { claimed: { free: [], premium: [] }, skins: [], extraShields: 0 };
}
