import { MENS_PORTRAITS, WOMENS_PORTRAITS } from '#game/constants/user/portraits';
import type { TeamVO } from '#game/model/team/vo/TeamVO';
import { RandomUtils } from '#game/utils/RandomUtils';

const ALL = [...MENS_PORTRAITS, ...WOMENS_PORTRAITS];

const shuffled = (portraits: readonly number[]) => RandomUtils.getRandomUniqueItems(portraits, portraits.length);

/**
 * For players of a team whom nothing names: so many of its members' portraits, and strangers' once these run out. No
 * two are alike, and none is like somebody who is there already.
 */
export function pickPortraits(count: number, team?: TeamVO, present: readonly unknown[] = []): number[] {
  const members = team?.players.flatMap(({ avatar }) => avatar?.skinId ?? []) ?? [];
  const inOrder = new Set([...shuffled(members), ...shuffled(ALL)]);
  return [...inOrder].filter((portrait) => !present.includes(portrait)).slice(0, count);
}
