/** A player in the lobby of a quiet team, and the lists of its screens. */
import type { Node } from '#engine/core/Node';
import { MultiSpriteComponent } from '#game/view/component/MultiSpriteComponent';
import type { Backend } from '#server/Backend';
import { playFor, startGameBackend, until } from './backend';
import { centerOf, tap } from './engine';
import { enterLobby, requireShown, textAt } from './road';
import { isAllowed } from './scene';

/** A captain's team is a closed one. */
export async function enterTeam(seating: 'member' | 'captain', prepare?: (backend: Backend) => void) {
  const backend = await startGameBackend({ seating, lively: false });
  backend.switches.forNewcomer(() => {
    if (seating === 'captain') backend.switches.teams.close();
    prepare?.(backend);
  });
  return { ...(await enterLobby(backend)), backend, switches: backend.switches, world: backend.world };
}

/** The shown lines of the list in that node, in the order of their arrival. */
export const rowsOf = (owner: string): Node[] =>
  requireShown(`${owner}/ScrollView/Mask/Content`).children.filter(({ active }) => active);

export const lookOf = (row: Node, path: string): number =>
  row.requireComponent(MultiSpriteComponent, path).selectedSprite;

export const badgeOn = (button: string): string | undefined => textAt(`${button}/Notification/Label`);

/** Taps, and waits until the answer that the tap has asked for is in. */
export async function tapAndWait(node: Node): Promise<void> {
  tap(node);
  await playFor(100);
  await until(() => isAllowed());
  await playFor(100);
}

export function isInView(row: Node): boolean {
  const { y = 0, height = 0 } = row.parent?.parent?.worldBox ?? {};
  return centerOf(row).y > y && centerOf(row).y < y + height;
}
