import { engine } from '#engine/core/Engine';
import type { Random } from '#server/world/Random';
import type { Target } from './screen';

/** What came of a touch. */
export type Effect = 'nothing' | 'change' | 'request' | 'reload';

/** Talking to the server is how the game goes forward; starting over loses all depth. */
const WORTH: Record<Effect, number> = { nothing: 0.05, change: 0.6, request: 8, reload: 0.3 };
const CURIOSITY = 2;
/** Each player has one, and is drawn to whatever is named so. Most come for the match. */
const HOBBIES = [
  ...Array<RegExp>(3).fill(/TimeGroup\/Button|GoButton\/Button/),
  /Penalty/,
  /QuickMatch/,
  /(League|NationalChamp|Global|GoldenBoot)$|Tabs\//,
  /(Tournament|Cup)$|Tabs\//,
  /Team/,
  /Player|Settings|Trophy/,
  /Shop|Store|Offer/,
];
const HOBBY_LIKING = 10;
/** Or it would leave a screen before it has tried what is on it. */
const WAY_OUT_LIKING = 0.4;

/** Leads the player deep into a game that it does not know: toward the untried, and toward what got it on before. */
export class Tastes {
  private readonly worth = new Map<string, number>();
  /** A player's whims, so that one seed lives in the match and another in the menus. */
  private readonly liking = new Map<string, number>();

  private readonly hobby: RegExp;

  constructor(private readonly random: Random) {
    this.hobby = random.pick(HOBBIES);
  }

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

  private takeLiking({ path }: Target): number {
    const whim = 4 ** (2 * this.random.next() - 1);
    if (path.endsWith('CloseButton')) return whim * WAY_OUT_LIKING;
    return this.hobby.test(path) ? whim * HOBBY_LIKING : whim;
  }

  private weigh(target: Target): number {
    const liking = this.liking.get(target.path) ?? this.takeLiking(target);
    this.liking.set(target.path, liking);
    return liking * (this.worth.get(target.path) ?? (isLarge(target) ? CURIOSITY / 10 : CURIOSITY));
  }
}

/** A backdrop, a list or a field for swipes rather than a button. */
export function isLarge({ node: { worldBox } }: Target): boolean {
  const { width, height } = engine.view.visibleSize;
  return worldBox.width * worldBox.height > 0.2 * width * height;
}
