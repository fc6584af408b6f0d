// Only types and names are imported: in the bench this runs inside the built game, which has its own engine.
import type { Engine } from '#engine/core/Engine';
import type { Node } from '#engine/core/Node';
import type { Facade } from '#engine/framework/Facade';
import type { Point } from '#engine/math/geometry';
import { ProxyNames } from '#game/constants/ProxyNames';
import type { ModelActionsProxy } from '#game/model/actions/ModelActionsProxy';
import { LOBBY_SCREENS, type Way, WINDOWS } from './tour';

// All in the game's time.
const GLANCE = 200;
const HOLD_TIME = 600;
/** Longer than any screen takes to come to rest. */
const SETTLING_TIME = 1200;
const PATIENCE = 30 * 60_000;

const GO = 'GoButton/Button';
const WAYS_BACK = ['CloseButton', 'BackButton', 'BackButtonContainer'];
/** Whatever a turn may wait for. */
const TURN_TAPS = [
  'OkButton',
  'TapToContinue',
  'ButtonContinue',
  'Targets/Target_1',
  'MyCards/DuelCard_1',
  'Option_0',
  ...[0, 1, 2, 3, 4].map((index) => `Target_${index}/Target`),
];

/** Plays the game by real taps, in a page or in Node. A path names shown nodes and may begin anywhere in the tree. */
export class Pilot {
  private lastPlace = '';

  /** @param wait lets so many milliseconds of the game's time pass */
  constructor(
    private readonly engine: Engine,
    private readonly facade: Facade,
    readonly wait: (milliseconds: number) => Promise<void>,
  ) {}

  async reachLogin(): Promise<void> {
    await this.until('the login', () => this.reach('ButtonGuest'));
    await this.wait(SETTLING_TIME);
  }

  /** As a new guest, who is given a team. */
  async enterLobby(): Promise<void> {
    await this.open(['ButtonGuest', 'NicknameGroup/ConfirmButton']);
    await this.until('the lobby', () => this.isAtMatchList);
    await this.wait(SETTLING_TIME);
  }

  /** Waits for the kick-off of the first match on the list. */
  async enterMatch(): Promise<void> {
    await this.open(['LiveIcon/../../Button']);
    await this.until('the match', () => this.reach(GO) && this.isIdle);
    await this.wait(SETTLING_TIME);
  }

  /** Holds GO until it spins by itself. */
  async startAutoSpin(): Promise<void> {
    const place = await this.until(GO, () => this.reach(GO));
    this.engine.input.pointerDown(0, place);
    await this.wait(HOLD_TIME);
    this.engine.input.pointerUp(0, place);
  }

  /** With its minigame and its level-up, if it brings any. */
  async playTurn(): Promise<void> {
    await this.open([GO]);
    await this.until("the turn's end", () => !this.tapAny(TURN_TAPS) && this.isIdle);
  }

  async open(way: Way): Promise<void> {
    for (const path of way) {
      await this.press(path);
      await this.wait(SETTLING_TIME);
    }
  }

  async press(path: string): Promise<void> {
    this.tap(await this.find(path));
  }

  /** Gives its place as soon as it has come to rest. */
  find(path: string): Promise<Point> {
    return this.until(path, () => this.isAtRest(path) && this.reach(path));
  }

  async returnToMatchList(): Promise<void> {
    await this.until('the match list', () => !this.tapAny(WAYS_BACK) && this.isAtMatchList);
    await this.wait(SETTLING_TIME);
  }

  /** From the match list into the match for so many turns, then into every screen, and back. */
  async playRound(turns: number): Promise<void> {
    await this.enterMatch();
    for (let turn = 0; turn < turns; turn++) await this.playTurn();
    await this.returnToMatchList();
    for (const way of Object.values({ ...LOBBY_SCREENS, ...WINDOWS })) {
      await this.open(way);
      if (this.isAtMatchList) throw new Error(`Nothing opened at ${way}`);
      await this.returnToMatchList();
    }
  }

  private get isIdle(): boolean {
    return this.facade.retrieveProxy<ModelActionsProxy>(ProxyNames.MODEL_ACTIONS).getAllActions().length === 0;
  }

  private get isAtMatchList(): boolean {
    return this.isIdle && this.reach('MatchSelection/AddFriendsButton') !== undefined;
  }

  /** Whether the node is where it was at the last look. */
  private isAtRest(path: string): boolean {
    const before = this.lastPlace;
    this.lastPlace = JSON.stringify([path, this.reach(path)]);
    return before === this.lastPlace;
  }

  private tapAny(paths: readonly string[]): boolean {
    const place = paths.map((path) => this.reach(path)).find(Boolean);
    if (place) this.tap(place);
    return place !== undefined;
  }

  private tap(place: Point): void {
    this.engine.input.pointerDown(0, place);
    this.engine.input.pointerUp(0, place);
  }

  /** The middle of the first shown node with that path, among those that nothing covers there. */
  private reach(path: string): Point | undefined {
    const [first, ...rest] = path.split('/');
    const search = (node: Node): Point | undefined => {
      const match = node.name === first ? node.find(rest.join('/')) : undefined;
      if (match?.activeInHierarchy && this.engine.input.pick(middleOf(match))?.isWithin(match)) return middleOf(match);
      for (const child of node.children) {
        const place = child.active && search(child);
        if (place) return place;
      }
    };
    return search(this.engine.scenes.stage);
  }

  /** The longer it takes, the more seldom it looks. */
  private async until<T>(what: string, look: () => T | undefined | false): Promise<T> {
    const start = this.engine.clock.now();
    for (let waited = 0; waited < PATIENCE; waited = this.engine.clock.now() - start) {
      const found = look();
      if (found) return found;
      await this.wait(Math.max(GLANCE, waited / 50));
    }
    throw new Error(`It never came to ${what}`);
  }
}

function middleOf({ worldBox: { x, y, width, height } }: Node): Point {
  return { x: x + width / 2, y: y + height / 2 };
}
