/**
 * Turns by real taps, in a match that `enterMatch` has opened.
 *
 *     await playTurn(backend, 'LLC');
 *     expectCountersSettled(backend);
 */
import { facade } from '#engine/framework/Facade';
import { GoResultProxy } from '#game/model/game/GoResultProxy';
import type { Backend } from '#server/Backend';
import { until } from './backend';
import { tap } from './engine';
import { comeToRest } from './minigame';
import { requireShown } from './road';

/** Without cards, chance deals them. */
export function tapGo({ switches }: Backend, cards?: string): void {
  if (cards) switches.nextTurns(cards);
  tap(requireShown('GoButton/Button'));
}

export const isTurnAnswered = (): boolean => facade.retrieveProxy(GoResultProxy).symbols !== undefined;

/** A turn without a minigame, until its last icon has landed. */
export async function playTurn(backend: Backend, cards: string): Promise<void> {
  tapGo(backend, cards);
  await until(isTurnAnswered);
  await comeToRest();
}
