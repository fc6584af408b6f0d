import { FACE_PORTRAITS, MENS_PORTRAITS, WOMENS_PORTRAITS } from '#game/constants/user/portraits';
import type { Player } from './State';
import { isWomansName } from './words';

/** Those that people can choose from. */
export const FACES = [...FACE_PORTRAITS.keys()];

/** A person's portrait shows the face that he has chosen. */
export const withFace = (viewType: number) => ({ viewType, avatarId: FACE_PORTRAITS[viewType] });

export const portraitsFor = (name: string) => (isWomansName(name) ? WOMENS_PORTRAITS : MENS_PORTRAITS);

/** One that none of the others has, as far as the portraits go round. */
export function freshPortrait(player: Player, others: Player[]): number {
  const taken = new Set(others.map(({ avatarId }) => avatarId));
  const free = [player.avatarId, ...portraitsFor(player.name)].find((portrait) => !taken.has(portrait));
  return free ?? player.avatarId;
}

/** So that they can be told apart on the pitch. The first one keeps his portrait. */
export function varyPortraits(teamMates: Player[]): void {
  for (const [index, player] of teamMates.entries()) player.avatarId = freshPortrait(player, teamMates.slice(0, index));
}
