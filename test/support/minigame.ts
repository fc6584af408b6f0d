/**
 * Minigames by real taps against the real back-end, and what must hold when one is over.
 *
 *     const table = await playUntilAction('VVV', ({ switches }) => switches.nextDuels('won'));
 *     …
 *     await expectPlayGoesOn(table);
 */

import { expect } from 'vitest';
import { engine } from '#engine/core/Engine';
import type { Node } from '#engine/core/Node';
import { facade } from '#engine/framework/Facade';
import { ApplicationNotifications } from '#game/constants/application/ApplicationNotifications';
import { MediatorNames } from '#game/constants/MediatorNames';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { GoodsType } from '#game/constants/score/GoodsType';
import { ModelActionsProxy } from '#game/model/actions/ModelActionsProxy';
import { GameProxy } from '#game/model/game/GameProxy';
import { PlayerProxy } from '#game/model/player/PlayerProxy';
import { CurrentSceneProxy } from '#game/model/scene/CurrentSceneProxy';
import { UserInputProxy } from '#game/model/ui/UserInputProxy';
import { ScoreMediator } from '#game/view/mediators/score/ScoreMediator';
import type { Backend } from '#server/Backend';
import { playFor, startGameBackend, until } from './backend';
import { sleep, tap } from './engine';
import type { TestGame } from './game';
import { enterMatch, playNextMatch } from './match';
import { isInLobby, press, shown } from './road';

const GO_BUTTON = 'GoButton/Button';
/** Longer than the last icon, count or fade of a turn takes. */
const AFTERMATH = 2500;

export interface Table extends TestGame {
  backend: Backend;
}

/** The targets of a gate shot on which a glove shows. */
export const shownGloves = () => [0, 1, 2].filter((index) => shown(`Gloves/Glove_${index}`));

export const isRunning = (scenario: string): boolean => facade.retrieveProxy(ModelActionsProxy).hasAction(scenario);

/** A new guest in his first match taps GO and is dealt these cards, such as "VVV". */
export async function playUntilAction(hand: string, prepare?: (backend: Backend) => void): Promise<Table> {
  const backend = await startGameBackend();
  const game = await enterMatch(backend);
  prepare?.(backend);
  backend.switches.nextTurns(hand);
  await press(GO_BUTTON);
  return { ...game, backend };
}

export const hasSent = ({ recorder }: TestGame, name: string) => until(() => recorder.names.includes(name));

/** Taps OK, if the level-up's window shows. */
export function acceptLevelUp(): void {
  const ok = shown('LevelUpWindow/Body/Layout/OkButton');
  if (ok) tap(ok);
}

/** Taps in every frame what `next` finds, until the scenario is over. */
export function tapThrough(scenario: string, next: () => Node | undefined): Promise<void> {
  return until(() => {
    const node = next();
    if (node) tap(node);
    return !isRunning(scenario);
  });
}

/** Waits until every scenario has ended, and says OK to a level-up on the way. */
export async function comeToRest(): Promise<void> {
  await until(() => {
    acceptLevelUp();
    return isInLobby() && facade.retrieveProxy(ModelActionsProxy).getAllActions().length === 0;
  });
  await playFor(AFTERMATH);
}

/** What may befall a player at any moment. Each is over when its promise is. */
export const mishaps = {
  async timeOver({ backend }: Table): Promise<void> {
    backend.switches.closeSegment();
    await until(() => facade.retrieveProxy(GameProxy).gameStopped);
  },

  /** A short stay in the background, without frames. */
  async pause(): Promise<void> {
    sleep(5000);
    facade.sendNotification(ApplicationNotifications.APPLICATION_RESUME_FROM_BACKGROUND);
    await until(() => !isRunning(ScenarioNames.RESUME_FROM_BACKGROUND_SCENARIO));
  },

  async reload(): Promise<void> {
    facade.sendNotification('applicationReload');
    await until(isInLobby);
  },
};

/** After a failed request: the player accepts the message, and the game starts over. */
export async function reconnect(): Promise<void> {
  await press('MessagePopup/ButtonContainer/ConfirmButton');
  await until(() => !facade.hasMediator(MediatorNames.LOBBY_SCENE));
  await until(isInLobby);
}

/** No 3D scene, window, block or overlay, and no loop but the game screen's crowd, which sounds if that screen shows. */
export function expectNothingLeft(): void {
  const namesIn = (node: Node | undefined) => node?.children.map(({ name }) => name);
  expect({
    scene: namesIn(facade.retrieveProxy(CurrentSceneProxy).getCurrentSceneNode()),
    windows: namesIn(shown('UIWindowContainer')),
    blocks: facade.retrieveProxy(UserInputProxy).activeBlocks,
    overlay: shown('LoadingOverlay')?.name,
    loops: engine.audio.playing.filter(({ loop }) => loop).map(({ clip }) => clip.name),
    lobby: shown('MainContent') !== undefined,
  }).toEqual({
    scene: ['Canvas'],
    windows: [],
    blocks: [],
    overlay: undefined,
    loops: shown(GO_BUTTON) ? ['StadiumLoop'] : [],
    lobby: true,
  });
}

/** The score bar shows what the back-end holds. */
export function expectCountersSettled({ switches }: Backend): void {
  const { EXPERIENCE, STAMINA, GOLD, SHIELD } = GoodsType;
  const counted = (type: GoodsType) => facade.retrieveMediator(ScoreMediator)?.getValue(type);
  const { levelStartXp } = facade.retrieveProxy(PlayerProxy);
  const held = (type: GoodsType) => switches.balance(type) - (type === EXPERIENCE ? levelStartXp : 0);
  const goods = [EXPERIENCE, STAMINA, GOLD, SHIELD];
  expect(goods.map(counted)).toEqual(goods.map(held));
}

/** The player is left with a sound game: he finds his way back into a match, if need be, and plays a plain turn. */
export async function expectPlayGoesOn({ backend }: Table): Promise<void> {
  await comeToRest();
  expectNothingLeft();
  expectCountersSettled(backend);
  if (!shown(GO_BUTTON)) await playNextMatch();
  const before = backend.switches.balance(GoodsType.EXPERIENCE);
  backend.switches.nextTurns('CCL');
  await press(GO_BUTTON);
  await until(() => backend.switches.balance(GoodsType.EXPERIENCE) > before);
  await comeToRest();
  expectCountersSettled(backend);
}
