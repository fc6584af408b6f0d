/**
 * From the launch into a running match, by real taps against the real back-end.
 *
 *     const backend = await startGameBackend();
 *     const { recorder } = await enterMatch(backend);
 */
import { engine } from '#engine/core/Engine';
import { facade } from '#engine/framework/Facade';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { LobbyMatchScreenMediator } from '#game/view/mediators/lobby/match/LobbyMatchScreenMediator';
import type { Backend } from '#server/Backend';
import { playFor, until } from './backend';
import { tap } from './engine';
import type { GameOptions, TestGame } from './game';
import { enterLobby, enterQuietLobby } from './road';

export function matchScreen(): LobbyMatchScreenMediator {
  const screen = facade.retrieveMediator<LobbyMatchScreenMediator>(LobbyMatchScreenMediator.NAME);
  if (!screen) throw new Error('The lobby is not shown');
  return screen;
}

export const matchList = () => matchScreen().viewLogic.matchListController;

/** Waits for the kick-off of the team's next match, taps its Play button, and waits until the player is in. */
export async function playNextMatch(): Promise<void> {
  const nextCard = () => matchList().cards.matches.find(({ isFirstActive }) => isFirstActive);
  await until(() => (nextCard()?.startTime ?? Number.POSITIVE_INFINITY) <= engine.clock.date(), 600_000);
  await playFor(100);
  const contests = facade.retrieveProxy(ContestProxy);
  contests.currentOpponentUserId = undefined;
  tap(nextCard()?.button ?? matchList().viewData);
  await until(() => contests.currentOpponentUserId !== undefined);
  await playFor(100);
}

/** A new guest in the first segment of his first match. The recorder holds what followed the lobby's arrival. */
export async function enterMatch(backend: Backend, options?: GameOptions): Promise<TestGame> {
  const game = await enterLobby(backend, options);
  await playNextMatch();
  return game;
}

/** As `enterMatch`, on a back-end of `startQuietBackend`. */
export async function enterQuietMatch(prepare?: (backend: Backend) => unknown) {
  const game = await enterQuietLobby(prepare);
  await playNextMatch();
  return game;
}
