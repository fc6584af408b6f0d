/**
 * The road from the launch to the lobby, walked by real taps against the real back-end.
 *
 *     const backend = await startGameBackend();
 *     const { recorder } = await enterLobby(backend);
 */
import { vi } from 'vitest';
import { engine } from '#engine/core/Engine';
import type { Node } from '#engine/core/Node';
import { facade } from '#engine/framework/Facade';
import { Label } from '#engine/text/Label';
import { MediatorNames } from '#game/constants/MediatorNames';
import { SocialSharingProxy } from '#game/model/sharing/SocialSharingProxy';
import type { Backend } from '#server/Backend';
import { online, playFor, startQuietBackend, until } from './backend';
import { tap } from './engine';
import { type GameOptions, launchGame, type TestGame } from './game';
import { isAllowed } from './scene';

/** Longer than any screen takes to come to rest. */
const SETTLING_TIME = 1100;

/** The topmost shown node whose path ends so, such as "MessagePopup/Message". */
export function shown(path: string): Node | undefined {
  const [first, ...rest] = path.split('/');
  let topmost: Node | undefined;
  // Waits call this in every frame, and most of the lobby's nodes are hidden.
  const search = (node: Node): void => {
    if (!node.activeInHierarchy) return;
    const match =
      node.name === first ? rest.reduce<Node | undefined>((parent, name) => parent?.find(name), node) : undefined;
    if (match?.activeInHierarchy) topmost = match;
    for (const child of node.children) search(child);
  };
  search(engine.scenes.stage);
  return topmost;
}

export function requireShown(path: string): Node {
  const node = shown(path);
  if (!node) throw new Error(`"${path}" is not shown`);
  return node;
}

export const textAt = (path: string): string | undefined => shown(path)?.requireComponent(Label).string;

export const textIn = (node: Node, path: string): string => node.requireComponent(Label, path).string;

/** Waits until the node shows and has come to rest, then taps it. */
export async function press(path: string): Promise<void> {
  await until(() => shown(path));
  await playFor(SETTLING_TIME);
  const node = shown(path);
  if (!node) throw new Error(`"${path}" went away before the tap`);
  tap(node);
}

export const isInLobby = (): boolean => facade.hasMediator(MediatorNames.LOBBY_SCENE) && isAllowed();

/** Errors still show; the game's ordinary console lines do not. */
export async function launchOnline(backend: Backend, options?: GameOptions): Promise<TestGame> {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  const game = await launchGame(online(backend, options));
  // Or a returning player's lobby would open one of two invitations, by chance.
  facade.retrieveProxy(SocialSharingProxy).lobbySocialPopupShown = true;
  return game;
}

/** Signs in by that button, and keeps the proposed nickname. */
export async function signUp(button = 'ButtonGuest'): Promise<void> {
  await press(button);
  await press('NicknameGroup/ConfirmButton');
}

/** A new guest. The recorder is empty afterwards. */
export async function enterLobby(backend: Backend, options?: GameOptions): Promise<TestGame> {
  const game = await launchOnline(backend, options);
  await signUp();
  await until(isInLobby);
  await playFor(SETTLING_TIME);
  game.recorder.clear();
  return game;
}

/** As `enterLobby`, on a back-end of `startQuietBackend`. */
export async function enterQuietLobby(prepare?: (backend: Backend) => unknown) {
  const backend = await startQuietBackend(prepare);
  return { ...(await enterLobby(backend)), backend, switches: backend.switches };
}
