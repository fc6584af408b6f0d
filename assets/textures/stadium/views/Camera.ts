/** Metres from the centre spot: to the right, up, and toward the far goal. */
export type Place = readonly [x: number, y: number, z: number];

/** The picture in design units, from the middle of its upper edge. */
export const VIEW = { width: 4800, height: 1920 };

const FOCAL_LENGTH = 1100;
const NEAREST = 1;

/** Looks along the pitch at the far goal. */
export class Camera {
  constructor(
    private readonly height: number,
    private readonly z: number,
    /** Where the horizon lies in the picture. */
    readonly horizon: number,
  ) {}

  /** `scale` is how large a metre is there. */
  see([x, y, z]: Place): { x: number; y: number; scale: number } {
    const scale = FOCAL_LENGTH / Math.max(z - this.z, NEAREST);
    return { x: x * scale, y: this.horizon + (this.height - y) * scale, scale };
  }

  shows(place: Place): boolean {
    return place[2] - this.z > NEAREST && Math.abs(this.see(place).x) < VIEW.width * 0.7;
  }

  /** The `d` of the polygon with these corners. */
  outline(corners: readonly Place[]): string {
    const points = corners.map((corner) => this.see(corner)).map(({ x, y }) => `${x.toFixed(1)} ${y.toFixed(1)}`);
    return `M${points.join('L')}Z`;
  }
}
