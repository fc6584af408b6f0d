import type { Clock } from '../core/Clock';
import { TweenGroup } from './TweenGroup';

/** Every running tween, in groups that can be stopped apart. All are updated first thing in a frame. */
export class Tweens {
  private readonly groups = new Map<object, TweenGroup>();

  constructor(private readonly clock: Clock) {}

  get count(): number {
    return [...this.groups.values()].reduce((sum, group) => sum + group.count, 0);
  }

  groupOf(owner: object): TweenGroup {
    const group = this.groups.get(owner) ?? new TweenGroup(this.clock);
    this.groups.set(owner, group);
    return group;
  }

  update(now: number): void {
    for (const group of this.groups.values()) group.update(now);
  }
}
