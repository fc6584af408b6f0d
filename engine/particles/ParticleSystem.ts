import type { SpriteFrame } from '../assets/SpriteFrame';
import { Component } from '../core/Component';
import { engine } from '../core/Engine';
import { Color } from '../math/Color';
import type { Point } from '../math/geometry';
import { DEGREES_TO_RADIANS, lerp } from '../math/scalar';
import type { Transform } from '../math/Transform';
import { Vec3 } from '../math/Vec3';
import type { Particle } from './Particle';

/** Each particle draws its own value between the two. */
type Spread = readonly [min: number, max: number];

/** What chance gave a particle. All else follows from its age, so that the frame rate changes nothing. */
interface Birth {
  readonly time: number;
  readonly life: number;
  /** Where in the world the emitter was. */
  readonly origin: Vec3;
  readonly offset: Vec3;
  readonly velocity: Vec3;
  readonly size: number;
  readonly angle: number;
  readonly spin: number;
  readonly color: Color;
}

const draw = ([min, max]: Spread): number => lerp(min, max, engine.random());
const around = (reach = 0): number => draw([-reach, reach]);

/**
 * Throws small pictures from its node: flat among 2D nodes, facing the camera in a 3D scene.
 * Lengths are in the node's units, times in seconds, angles in degrees.
 */
export class ParticleSystem extends Component {
  spriteFrame: SpriteFrame | undefined = undefined;
  additive = false;
  playOnLoad = true;
  /** Particles thrown at once by `play`. */
  burst = 0;
  /** Particles a second, from `play` on. */
  rate = 0;
  /** Destroys the node once the emission is over and the last particle gone. */
  autoRemove = false;

  life: Spread = [1, 1];
  /** How far from the node a particle may begin, to either side. */
  positionVariance: Point = Vec3.ZERO;
  /** In the x-y plane: 0 is right, 90 up. */
  direction: Spread = [0, 360];
  speed: Spread = [0, 0];
  gravity: Point = Vec3.ZERO;
  /** Air resistance, per second; a falling particle ends at the speed gravity / drag. */
  drag = 0;
  /** The width at birth; the height keeps the picture's shape. */
  size: Spread = [32, 32];
  /** The size at the end of life, as a share of the first. */
  endScale = 1;
  /** Degrees a second. A particle that spins begins at any angle. */
  spin: Spread = [0, 0];
  /** Turns a second about a particle's own width, as confetti tumbles. */
  flutter = 0;
  /** Each particle takes one of them. */
  colors: readonly (Color | string)[] = [Color.WHITE];
  /** The share of a life in which a particle vanishes. */
  fadeOut = 0.4;

  private births: Birth[] = [];
  private time = 0;
  /** When the emission began; none while it is stopped. */
  private startedAt: number | undefined;
  private hasPlayed = false;
  private lastOrigin = Vec3.ZERO;

  get particleCount(): number {
    return this.births.length;
  }

  get isEmitting(): boolean {
    return this.startedAt !== undefined;
  }

  /** The living particles, oldest first. */
  get particles(): Particle[] {
    const transform = this.node.worldTransform;
    return this.births.map((birth) => this.particleOf(birth, transform));
  }

  /** Begins the emission anew; particles already in the air stay. */
  play(): void {
    this.hasPlayed = true;
    this.startedAt = this.time;
    this.lastOrigin = this.node.worldPosition;
    for (let count = 0; count < this.burst; count++) this.throwOne(this.time, this.lastOrigin);
    this.redraw();
  }

  /** Ends the emission; the particles live out their lives. */
  stop(): void {
    this.hasPlayed = true;
    this.startedAt = undefined;
  }

  clear(): void {
    this.births = [];
    this.redraw();
  }

  override lateUpdate(seconds: number): void {
    const before = this.time;
    this.time += seconds;
    if (this.startedAt !== undefined) this.emit(this.startedAt, before);
    else if (this.playOnLoad && !this.hasPlayed) this.play();
    if (this.births.length > 0) this.redraw();
    this.births = this.births.filter(({ time, life }) => this.time - time < life);
    if (this.autoRemove && this.hasPlayed && !this.isEmitting && this.births.length === 0) this.node.destroy();
  }

  /** Each particle gets its own moment within the frame and its place on the node's way, so a trail has no gaps. */
  private emit(startedAt: number, frameStart: number): void {
    const origin = this.node.worldPosition;
    // After a long frame, those that would be dead already are not thrown at all.
    const from = Math.max(frameStart, this.time - this.life[1]);
    const countAt = (time: number) => Math.floor((time - startedAt) * this.rate + 1e-6);
    for (let index = countAt(from) + 1; index <= countAt(this.time); index++) {
      const time = startedAt + index / this.rate;
      this.throwOne(time, this.lastOrigin.lerp(origin, (time - frameStart) / (this.time - frameStart)));
    }
    this.lastOrigin = origin;
    if (this.rate === 0) this.stop();
  }

  private throwOne(time: number, origin: Vec3): void {
    const direction = draw(this.direction) * DEGREES_TO_RADIANS;
    const heading = new Vec3(Math.cos(direction), Math.sin(direction));
    const { x, y, z } = this.positionVariance;
    const spin = draw(this.spin);
    this.births.push({
      time,
      origin,
      spin,
      life: draw(this.life),
      offset: new Vec3(around(x), around(y), around(z)),
      velocity: heading.scale(draw(this.speed)),
      size: draw(this.size),
      angle: spin === 0 ? 0 : around(180),
      color: Color.from(this.colors[Math.floor(engine.random() * this.colors.length)]),
    });
  }

  private particleOf(birth: Birth, transform: Transform): Particle {
    const { drag, fadeOut } = this;
    const age = Math.max(this.time - birth.time, 0);
    const lived = age / birth.life;
    const coasted = drag > 0 ? (1 - Math.exp(-drag * age)) / drag : age;
    const fallen = drag > 0 ? (age - coasted) / drag : (age * age) / 2;
    const origin = transform.unapply(birth.origin) ?? Vec3.ZERO;
    const width = birth.size * lerp(1, this.endScale, lived);
    const shape = this.spriteFrame?.size ?? { width: 1, height: 1 };
    const tumble = this.flutter > 0 ? Math.cos(2 * Math.PI * this.flutter * age + birth.angle) : 1;
    const alpha = Math.min(1, fadeOut > 0 ? (1 - lived) / fadeOut : 1);
    return {
      position: origin.add(birth.offset).add(birth.velocity.scale(coasted)).add(Vec3.from(this.gravity).scale(fallen)),
      width,
      height: ((width * shape.height) / shape.width) * tumble,
      angle: birth.angle + birth.spin * age,
      color: birth.color.withAlpha(birth.color.a * alpha),
    };
  }
}
