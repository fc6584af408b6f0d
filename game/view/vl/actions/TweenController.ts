import type { Tween } from '@tweenjs/tween.js';
import type { TweenGroup } from '#engine/animation/TweenGroup';
import { engine } from '#engine/core/Engine';

/** The game's running tweens, updated once a frame. The engine's own (`tween(…)`) are not among them. */
export class TweenController {
  static start(tween: Tween): void {
    TweenController.running.start(tween);
  }

  /** Each stays where it is and does not complete. */
  static stopAll(): void {
    TweenController.running.stopAll();
  }

  /** Takes a tween off the list without stopping it. */
  static remove(tween: Tween): void {
    TweenController.running.remove(tween);
  }

  private static get running(): TweenGroup {
    return engine.tweens.groupOf(TweenController);
  }
}
