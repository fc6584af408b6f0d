import { AVATARS, WOMENS_AVATARS } from './rules';
import type { Player } from './State';
import { isWomansName } from './words';

export const facesFor = (name: string) => (isWomansName(name) ? WOMENS_AVATARS : AVATARS);

/** So that they can be told apart on the pitch, as far as the faces go round. The first one keeps his. */
export function varyFaces(teamMates: Player[]): void {
  const taken = new Set<number>();
  for (const player of teamMates) {
    if (taken.has(player.avatarId)) {
      player.avatarId = facesFor(player.name).find((face) => !taken.has(face)) ?? player.avatarId;
    }
    taken.add(player.avatarId);
  }
}
