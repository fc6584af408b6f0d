import { Tween } from '@tweenjs/tween.js';
import { engine } from '../core/Engine';
import { type Ease, easingOf } from './easing';

export type NumbersOf<T> = { [Name in keyof T as T[Name] extends number ? Name : never]?: number };

interface TweenOptions {
  readonly ease?: Ease;
  /** After each frame's values are written, with the share of the step's time that has passed. */
  readonly onUpdate?: (progress: number) => void;
}

type Step = (next: () => void) => void;

/**
 * The engine's own tweens: steps on one target, in seconds. A chain ends by itself when its target, a node or a
 * component, is destroyed.
 *
 *   tween(node).to(0.2, { opacity: 255 }, { ease: 'quadOut' }).call(done).start();
 */
export class TweenChain<T extends object = object> {
  private readonly steps: Step[] = [];
  private current: Tween | undefined;
  /** Counts starts and stops, so that a step which is overtaken by one does not go on. */
  private run = 0;

  constructor(private readonly target: T) {}

  static stopAllOf(target: object): void {
    engine.tweens.groupOf(TweenChain).stopAllOf(target);
  }

  /** Starts from the values that the target has when the step begins. */
  to(seconds: number, values: NumbersOf<T>, { ease, onUpdate }: TweenOptions = {}): this {
    this.steps.push((next) => {
      this.current = new Tween(this.target)
        .to(values, seconds * 1000)
        .easing(easingOf(ease))
        .onUpdate((_, progress) => (Reflect.get(this.target, 'isValid') === false ? this.stop() : onUpdate?.(progress)))
        .onStop(() => this.run++)
        .onComplete(next);
      engine.tweens.groupOf(TweenChain).start(this.current, this.target);
    });
    return this;
  }

  call(callback: () => void): this {
    this.steps.push((next) => {
      callback();
      next();
    });
    return this;
  }

  /** Starts afresh, also when it is running. */
  start(): this {
    this.stop();
    const { run } = this;
    const runStep = (index: number) => {
      if (this.run === run) this.steps[index]?.(() => runStep(index + 1));
    };
    runStep(0);
    return this;
  }

  /** Leaves the target where it is; no later step runs. */
  stop(): void {
    this.current?.stop();
    this.run++;
  }
}

export const tween = <T extends object>(target: T): TweenChain<T> => new TweenChain(target);
