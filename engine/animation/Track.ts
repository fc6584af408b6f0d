import type { ComponentType } from '../core/Component';
import type { Node } from '../core/Node';
import { Color } from '../math/Color';
import { lerp } from '../math/scalar';
import { Vec3 } from '../math/Vec3';
import { resolveSetting } from '../prefab/Ref';
import type { Sampler } from './ClipPlayer';
import { type Ease, type EasingFunction, easingOf } from './easing';

/** "Be at this value at this time"; the easing is that of the way there from the key before. */
export type KeyData<T> = readonly [seconds: number, value: T, ease?: Ease];

interface Key {
  readonly frame: number;
  readonly value: unknown;
  readonly easing: EasingFunction;
}

/** Numbers, vectors and colours blend; anything else holds until the next key. */
function blend(from: unknown, to: unknown, t: number): unknown {
  if (typeof from === 'number') return lerp(from, to as number, t);
  if (from instanceof Vec3) return from.lerp(to as Vec3, t);
  if (from instanceof Color) return from.lerp(to as Color, t);
  return from;
}

/** The keys of one property of a node, or of one of its components. */
export class Track {
  readonly keys: readonly Key[];

  constructor(
    /** From the animated node; "" is that node itself. */
    readonly path: string,
    readonly component: ComponentType | undefined,
    readonly property: string,
    keys: readonly KeyData<unknown>[],
  ) {
    this.keys = keys
      .map(([frame, value, ease]) => ({ frame, value, easing: easingOf(ease) }))
      .sort((a, b) => a.frame - b.frame);
  }

  /** Before the first key its value holds, after the last key that one's. */
  valueAt(seconds: number): unknown {
    const index = this.keys.findLastIndex(({ frame }) => frame <= seconds);
    const from = this.keys[Math.max(index, 0)];
    const to = this.keys[index + 1];
    if (index < 0 || !to) return from.value;
    return blend(from.value, to.value, to.easing((seconds - from.frame) / (to.frame - from.frame)));
  }

  /** Gives nothing when the node, the component or the property is missing. */
  bind(root: Node): Sampler | undefined {
    const node = root.find(this.path);
    const target = this.component ? node?.getComponent(this.component) : node;
    if (!target || !(this.property in target) || this.keys.length === 0) return undefined;
    return (seconds) => Reflect.set(target, this.property, resolveSetting(this.valueAt(seconds), node));
  }
}
