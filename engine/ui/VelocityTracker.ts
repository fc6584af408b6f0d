import type { Point } from '../math/geometry';
import { Vec3 } from '../math/Vec3';

/** Only the last moments of a drag tell how it was let go. */
const WINDOW_MS = 100;

/** Estimates a finger's speed from the places it has been. */
export class VelocityTracker {
  private samples: { readonly time: number; readonly point: Vec3 }[] = [];

  add(time: number, point: Point): void {
    this.samples = this.samples.filter((sample) => time - sample.time <= WINDOW_MS);
    this.samples.push({ time, point: Vec3.from(point) });
  }

  /** Units a second. A finger that rested before its last sample has none. */
  get velocity(): Vec3 {
    const [first, last] = [this.samples[0], this.samples.at(-1)];
    if (!last || last.time === first.time) return Vec3.ZERO;
    return last.point.sub(first.point).scale(1000 / (last.time - first.time));
  }
}
