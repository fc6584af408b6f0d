import { engine } from '#engine/core/Engine';
import type { Random } from '#server/world/Random';
import type { Target } from './screen';

/** What came of a touch. */
export type Effect = 'nothing' | 'change' | 'request' | 'reload';

/** Talking to the server is how the game goes forward; starting over loses all depth. */
const WORTH: Record<Effect, number> = { nothing: 0.05, change: 0.6, request: 8, reload: 0.3 };
const CURIOSITY = 2;

/** Leads the player deep into a game that it does not know: toward the untried, and toward what got it on before. */
export class Tastes {
  private readonly worth = new Map<string, number>();
  /** A player's whims, so that one seed lives in the match and another in the menus. */
  private readonly liking = new Map<string, number>();

  constructor(private readonly random: Random) {}

  /** @param isOpenMinded disregards all that was learnt, to find a way out that once led nowhere */
  choose(targets: readonly Target[], isOpenMinded = false): Target | undefined {
    const kin = (target: Target) => targets.filter(({ path }) => path === target.path).length;
    const weights = targets.map((target) => (isOpenMinded ? 1 : this.weigh(target)) / kin(target));
    let lot = this.random.next() * weights.reduce((sum, weight) => sum + weight, 0);
    return targets.find((_, index) => {
      lot -= weights[index];
      return lot <= 0;
    });
  }

  learn({ path }: Target, effect: Effect): void {
    const before = this.worth.get(path);
    this.worth.set(path, before === undefined ? WORTH[effect] : 0.7 * before + 0.3 * WORTH[effect]);
  }

  private weigh(target: Target): number {
    const liking = this.liking.get(target.path) ?? 4 ** (2 * this.random.next() - 1);
    this.liking.set(target.path, liking);
    return liking * (this.worth.get(target.path) ?? (isLarge(target) ? CURIOSITY / 10 : CURIOSITY));
  }
}

/** A backdrop, a list or a field for swipes rather than a button. */
export function isLarge({ node: { worldBox } }: Target): boolean {
  const { width, height } = engine.view.visibleSize;
  return worldBox.width * worldBox.height > 0.2 * width * height;
}
