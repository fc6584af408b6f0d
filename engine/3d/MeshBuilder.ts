import { Color } from '../math/Color';
import type { Point } from '../math/geometry';
import { Transform } from '../math/Transform';
import { Vec3 } from '../math/Vec3';
import type { Skeleton } from './Skeleton';

/** Each list but `indices` has an entry of a fixed length for every vertex. */
export interface MeshData {
  readonly positions: number[];
  readonly normals: number[];
  readonly uvs: number[];
  /** Red, green, blue and alpha, from 0 to 1. */
  readonly colors: number[];
  /** Two bones, and the share of the second. */
  readonly skin: number[];
  readonly indices: number[];
}

/** One bone, or two with the share of the second. */
export type Binding = string | readonly [first: string, second: string, share: number];

export interface Paint {
  readonly color?: Color | string;
  /** From the upper left corner of the texture. */
  readonly uv?: readonly [u: number, v: number];
  readonly bone?: Binding;
}

export interface Vertex extends Paint {
  readonly at: Vec3;
}

/** Gathers shapes into one mesh. Seen from outside, corners go round counter-clockwise. */
export class MeshBuilder {
  readonly data: MeshData = { positions: [], normals: [], uvs: [], colors: [], skin: [], indices: [] };
  private transform = Transform.IDENTITY;

  constructor(private readonly skeleton?: Skeleton) {}

  /** Whatever `build` adds is turned by the Euler angles and then moved. */
  placed(position: Point, angles: Point, build: () => void): void {
    const outer = this.transform;
    this.transform = outer.multiply(Transform.compose(Vec3.from(position), Vec3.from(angles), Vec3.ONE));
    build();
    this.transform = outer;
  }

  /** A flat, convex face. */
  polygon(corners: readonly (Vertex | Vec3)[], paint: Paint = {}): void {
    const vertices = corners.map((corner) => (corner instanceof Vec3 ? { at: corner } : corner));
    const [a, b, c] = vertices.map(({ at }) => at);
    const normal = b.sub(a).cross(c.sub(a));
    const [first, ...others] = vertices.map((vertex) => this.add({ ...paint, ...vertex }, normal));
    for (let index = 1; index < others.length; index++) this.data.indices.push(first, others[index - 1], others[index]);
  }

  /** A smooth sheet over rows of vertices. Seen from outside, the rows run to the right and follow each other upward. */
  sheet(rows: readonly (readonly Vertex[])[], paint: Paint = {}): void {
    const grid = rows.map((row, y) => row.map((vertex, x) => this.add({ ...paint, ...vertex }, normalAt(rows, x, y))));
    for (let y = 1; y < grid.length; y++) {
      const [below, above] = [grid[y - 1], grid[y]];
      for (let x = 1; x < above.length; x++) {
        this.data.indices.push(below[x - 1], below[x], above[x], below[x - 1], above[x], above[x - 1]);
      }
    }
  }

  /** Faces +z and shows the whole texture. */
  rectangle(center: Point, width: number, height: number, paint: Paint = {}): void {
    const corner = (u: number, v: number): Vertex => ({
      at: new Vec3((u - 0.5) * width, (0.5 - v) * height).add(center),
      uv: paint.uv ?? [u, v],
    });
    this.polygon([corner(0, 1), corner(1, 1), corner(1, 0), corner(0, 0)], paint);
  }

  box(center: Point, { x, y, z = 0 }: Point, paint: Paint = {}): void {
    const sides = [
      [0, 0, x, y, z],
      [0, 180, x, y, z],
      [0, 90, z, y, x],
      [0, -90, z, y, x],
      [-90, 0, x, z, y],
      [90, 0, x, z, y],
    ];
    for (const [pitch, yaw, width, height, depth] of sides) {
      this.placed(center, new Vec3(pitch, yaw), () => this.rectangle(new Vec3(0, 0, depth / 2), width, height, paint));
    }
  }

  /** The texture lies around it like a map of the world. */
  ellipsoid(center: Point, radii: Point, paint: Paint = {}, sides = 12): void {
    const { x, y, z = x } = radii;
    const rows = shares(Math.ceil(sides * 0.6)).map((v) =>
      shares(sides).map((u): Vertex => {
        const [around, girth] = [(u - 0.5) * 2 * Math.PI, Math.sin(v * Math.PI)];
        const at = new Vec3(x * girth * Math.sin(around), -y * Math.cos(v * Math.PI), z * girth * Math.cos(around));
        return { at: at.add(center), uv: paint.uv ?? [u, 1 - v] };
      }),
    );
    this.sheet(rows, paint);
  }

  /** A round bar with open ends. */
  rod(from: Vec3, to: Vec3, radius: number, paint: Paint = {}, sides = 8): void {
    const along = to.sub(from).normalize();
    const front = along.cross(Math.abs(along.x) < 0.9 ? new Vec3(1, 0, 0) : new Vec3(0, 1, 0)).normalize();
    const side = along.cross(front);
    const ring = shares(sides).map((u) =>
      front.scale(radius * Math.cos(u * 2 * Math.PI)).add(side.scale(radius * Math.sin(u * 2 * Math.PI))),
    );
    this.sheet(
      [from, to].map((end) => ring.map((offset) => ({ at: end.add(offset) }))),
      paint,
    );
  }

  private add({ at, uv = [0, 0], color = Color.WHITE, bone }: Vertex, direction: Vec3): number {
    const { data, transform } = this;
    const position = transform.apply(at);
    const normal = transform.applyToDirection(direction).normalize();
    const { r, g, b, a } = Color.from(color);
    const [first, second, share] = typeof bone === 'object' ? bone : [bone, bone, 0];
    data.positions.push(position.x, position.y, position.z);
    data.normals.push(normal.x, normal.y, normal.z);
    data.uvs.push(...uv);
    data.colors.push(r / 255, g / 255, b / 255, a / 255);
    data.skin.push(this.indexOf(first), this.indexOf(second), share);
    return data.uvs.length / 2 - 1;
  }

  private indexOf(bone: string | undefined): number {
    return bone === undefined ? 0 : (this.skeleton?.indexOf(bone) ?? 0);
  }
}

/** From 0 to 1 in so many even steps, both ends included. */
export const shares = (steps: number): number[] => Array.from({ length: steps + 1 }, (_, index) => index / steps);

const TOUCHING = 1e-6;

function normalAt(rows: readonly (readonly Vertex[])[], x: number, y: number): Vec3 {
  const row = rows[y];
  const last = row.length - 1;
  // A row that ends where it began is a ring, and must show no seam.
  const isRing = row[0].at.distanceTo(row[last].at) < TOUCHING;
  const [left, right] = [row[x - 1] ?? row[isRing ? last - 1 : 0], row[x + 1] ?? row[isRing ? 1 : last]];
  const [below, above] = [rows[y - 1] ?? row, rows[y + 1] ?? row];
  const across = right.at.sub(left.at);
  if (across.length > TOUCHING) return across.cross(above[x].at.sub(below[x].at));
  // At a pole, the ring beside it tells which way is out.
  const beside = (y === 0 ? above : below).slice(1);
  return beside.reduce((sum, { at }) => sum.add(row[x].at.sub(at)), Vec3.ZERO);
}
