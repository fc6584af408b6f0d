// Only types are imported: in the bench this runs inside the built game, beside an engine that is bundled already.
import type { Engine } from '#engine/core/Engine';
import type { Node } from '#engine/core/Node';
import type { Point } from '#engine/math/geometry';

/** In game time: for how long a step may keep the pilot waiting. */
const PATIENCE = 600_000;
/** Longer than any screen takes to come to rest. */
const SETTLING_TIME = 1200;
const GO = 'GoButton/Button';

/** Plays the game by real taps, in a page or in Node. A path names shown nodes and may begin anywhere in the tree. */
export class Pilot {
  /** @param wait lets so many milliseconds of the game's time pass */
  constructor(
    private readonly engine: Engine,
    readonly wait: (milliseconds: number) => Promise<void>,
  ) {}

  async reachLogin(): Promise<void> {
    await this.until(() => this.find('ButtonGuest'));
    await this.wait(SETTLING_TIME);
  }

  /** As a new guest, who is given a team. */
  async enterLobby(): Promise<void> {
    await this.press('ButtonGuest');
    await this.press('NicknameGroup/ConfirmButton');
    await this.until(() => this.find('MatchSelection'));
    await this.wait(SETTLING_TIME);
  }

  /** Waits for the kick-off of the first match on the list. */
  async enterMatch(): Promise<void> {
    const card = await this.until(() => this.find('TimeGroup/Content/LiveIcon')?.find('../..'));
    await this.wait(SETTLING_TIME);
    this.tap(card.require('Button'));
    await this.until(() => this.find(GO));
    await this.wait(2 * SETTLING_TIME);
  }

  /** Waits until the node shows and has come to rest, then taps it. */
  private async press(path: string): Promise<void> {
    const node = await this.until(() => this.find(path));
    await this.wait(SETTLING_TIME);
    this.tap(node);
  }

  private tap(node: Node): void {
    this.engine.input.pointerDown(0, middleOf(node));
    this.engine.input.pointerUp(0, middleOf(node));
  }

  /** The first shown node with that path. */
  private find(path: string, node = this.engine.scenes.stage): Node | undefined {
    const [first, ...rest] = path.split('/');
    const search = (node: Node): Node | undefined => {
      const match = node.name === first ? node.find(rest.join('/')) : undefined;
      if (match?.activeInHierarchy) return match;
      for (const child of node.children) {
        const found = child.active && search(child);
        if (found) return found;
      }
    };
    return search(node);
  }

  private async until<T>(look: () => T | undefined | false): Promise<T> {
    for (let waited = 0; waited < PATIENCE; waited += 100) {
      const found = look();
      if (found) return found;
      await this.wait(100);
    }
    throw new Error(`It never came to: ${look}`);
  }
}

function middleOf({ worldBox: { x, y, width, height } }: Node): Point {
  return { x: x + width / 2, y: y + height / 2 };
}
