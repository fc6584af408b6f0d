import type { Tween } from '@tweenjs/tween.js';
import type { Clock } from '../core/Clock';
import { shielded } from '../core/faults';

/** A list of running tweens. One that ends or is stopped leaves it by itself. */
export class TweenGroup {
  private readonly running = new Map<Tween, object | undefined>();

  constructor(private readonly clock: Clock) {}

  get count(): number {
    return this.running.size;
  }

  /** @param target what `stopAllOf` knows the tween by */
  start(tween: Tween, target?: object): void {
    this.running.set(tween, target);
    tween.start(this.clock.now());
  }

  remove(tween: Tween): void {
    this.running.delete(tween);
  }

  stopAll(): void {
    for (const tween of this.running.keys()) tween.stop();
    this.running.clear();
  }

  stopAllOf(target: object): void {
    for (const [tween, itsTarget] of this.running) if (itsTarget === target) tween.stop();
  }

  /** Works on a copy: a tween that a completion starts gets its first update in the next frame. */
  update(now: number): void {
    for (const tween of [...this.running.keys()]) {
      // One that throws is dropped, or it would complete again in every frame.
      if (this.running.has(tween) && !shielded(() => tween.update(now))) this.running.delete(tween);
    }
  }
}
