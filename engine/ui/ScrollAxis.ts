import type { Node } from '../core/Node';
import { clamp } from '../math/scalar';
import { bounce, glide, type Motion, overshootOf, pull, type Range, slide, velocityAt } from './scrollPhysics';

interface ScrollFeel {
  readonly endless: boolean;
  readonly brake: number;
  readonly bounceDuration: number;
}

const UNLIMITED: Range = { min: Number.NEGATIVE_INFINITY, max: Number.POSITIVE_INFINITY };

interface Movement {
  readonly motion: Motion;
  start: number;
  elapsed: number;
  /** A glide that has run into an end, and waits for `passEnd`. */
  atEnd?: boolean;
}

/** The place and the movement of scrolled content along x or y, within its parent, which is the view. */
export class ScrollAxis {
  private movement: Movement | undefined;

  constructor(
    readonly key: 'x' | 'y',
    private readonly content: Node,
    private readonly feel: ScrollFeel,
    /** Where content that is shorter than the view rests, given the places at which it is wholly inside. */
    private readonly restOfShort: (inside: Range) => number,
  ) {}

  get position(): number {
    return this.content[this.key];
  }
  set position(value: number) {
    this.content[this.key] = value;
  }

  get range(): Range {
    const { key, content } = this;
    const lowEdgesMeet = (content.parent ?? content).box[key] - content.box[key];
    const spare = this.viewLength - content[key === 'x' ? 'width' : 'height'];
    if (spare < 0) return { min: lowEdgesMeet + spare, max: lowEdgesMeet };
    const rest = this.restOfShort({ min: lowEdgesMeet, max: lowEdgesMeet + spare });
    return { min: rest, max: rest };
  }

  /** How far the content's left or top edge lies outside the view's. */
  get offset(): number {
    return this.key === 'x' ? this.range.max - this.position : this.position - this.range.min;
  }

  get maxOffset(): number {
    const { min, max } = this.range;
    return max - min;
  }

  get motion(): Motion | undefined {
    return this.movement?.motion;
  }

  get velocity(): number {
    return this.movement ? velocityAt(this.movement.motion, this.movement.elapsed) : 0;
  }

  get isAtEnd(): boolean {
    return this.movement?.atEnd === true;
  }

  private get limits(): Range {
    return this.feel.endless && this.key === 'x' ? UNLIMITED : this.range;
  }

  private get viewLength(): number {
    return this.content.parent?.[this.key === 'x' ? 'width' : 'height'] ?? 0;
  }

  moveWithinRange(distance = 0): void {
    const { min, max } = this.limits;
    this.position = clamp(this.position + distance, min, max);
  }

  drag(distance: number): void {
    if (this.maxOffset > 0) this.position = pull(this.position, distance, this.limits, this.viewLength);
    else this.moveWithinRange(distance);
  }

  /** Content let go beyond its range springs back, unless it is flung back hard enough to get there by itself. */
  release(velocity: number): void {
    const overshoot = overshootOf(this.position, this.limits);
    const coast = glide(velocity, this.feel.brake);
    const reach = coast.distanceAt(coast.seconds);
    if (overshoot !== 0 && reach / -overshoot <= 1) this.begin(bounce(overshoot, 0, this.feel.bounceDuration));
    else if (coast.seconds > 0 && this.maxOffset > 0) this.begin(coast);
  }

  scrollToOffset(offset: number, seconds: number): void {
    const { min, max } = this.range;
    const target = clamp(this.key === 'x' ? max - offset : min + offset, min, max);
    this.stop();
    if (seconds > 0) this.begin(slide(target - this.position, seconds));
    else this.position = target;
  }

  shiftMovement(distance: number): void {
    if (this.movement) this.movement.start += distance;
  }

  stop(): void {
    this.movement = undefined;
  }

  advance(seconds: number): void {
    const { movement } = this;
    if (!movement) return;
    const { motion } = movement;
    movement.elapsed = Math.min(movement.elapsed + seconds, motion.seconds);
    this.position = movement.start + motion.distanceAt(movement.elapsed);
    movement.atEnd = motion.kind === 'glide' && overshootOf(this.position, this.limits) * this.velocity > 0;
    if (movement.atEnd) this.moveWithinRange();
    else if (movement.elapsed === motion.seconds) this.finish();
  }

  /** Once the end has been reported, a glide goes on into content that has come meanwhile, or else bounces. */
  passEnd(): void {
    if (!this.isAtEnd) return;
    const { velocity, feel } = this;
    this.stop();
    if (overshootOf(this.position + Math.sign(velocity), this.limits) === 0) this.release(velocity);
    else if (this.maxOffset > 0) this.begin(bounce(0, velocity, feel.bounceDuration));
  }

  /** The range may have shrunk on the way. */
  private finish(): void {
    this.stop();
    if (Math.abs(overshootOf(this.position, this.limits)) < 1) this.moveWithinRange();
    else this.release(0);
  }

  private begin(motion: Motion): void {
    this.movement = { motion, start: this.position, elapsed: 0 };
  }
}
