/*
 * Builds hair and beards as functions that add geometry to a mesh builder in a given paint. Small
 * makers such as cap, locks and beard take measurements and return such functions, and together
 * runs several of them on one builder, so a style is a short list of parts. Caps, locks, balls and
 * beards name no bone of their own, so the caller's paint has to carry it.
 */
import { type MeshBuilder, type Paint, shares } from '#engine/3d/MeshBuilder';
import { lerp } from '#engine/math/scalar';
import { Vec3 } from '#engine/math/Vec3';
import type { Beard, Hairstyle } from '../../drawing/people';
import { HEAD, onSkull } from './head';
import { bare } from './paints';
import { type Ring, tube } from './tube';

type Hair = (builder: MeshBuilder, paint: Paint) => void;
type Lock = readonly [x: number, y: number, z: number, roll: number, size?: number];

/**
 * Latitudes are in radians from the height of 1.7 metres and must stay within a quarter turn up or
 * down, or the fractional power of the cosine in cap gives NaN. A lift of 0 already clears the
 * sides by a centimetre, 0.137 against the skull's 0.127, which leaves room for small negative
 * lifts.
 */
interface Cap {
  /** How far it stands off the skull, in metres. */
  readonly lift?: number;
  /** Its edge over the brow, over the ears and at the nape, as latitudes. */
  readonly brow?: number;
  readonly temples?: number;
  readonly nape?: number;
}

/** Fits like a swimming cap, around the height of the temples. */
const cap =
  ({ lift = 0, brow = 0.4, temples = -0.02, nape = -0.8 }: Cap = {}): Hair =>
  (builder, paint) => {
    const rows = shares(6).map((up) =>
      shares(16).map((share) => {
        const around = (share - 0.5) * 2 * Math.PI;
        const [side, front] = [Math.sin(around), Math.cos(around)];
        // The edge is at full brow height wherever front is at least 2/3, about 48 degrees to
        // either side. Both branches give the temples where front is 0, so there is no step over
        // the ears.
        const hairline = front > 0 ? lerp(temples, brow, Math.min(front * 1.5, 1)) : lerp(temples, nape, -front);
        // With up at 0 and at 1/6 the share is 0, so the two lowest rows both follow the hairline:
        // one is tucked in, the other is the visible edge. At the top row all points meet at the
        // pole and close the cap.
        const latitude = lerp(hairline, Math.PI / 2, Math.max(up * 1.2 - 0.2, 0));
        // The lowest row tucks in under the skin.
        const girth = Math.cos(latitude) ** 0.75 * (up === 0 ? 0.75 : 1);
        const y = 1.7 + (0.135 + lift) * Math.sin(latitude) + (up === 0 ? -0.004 : 0);
        return { at: new Vec3((0.137 + lift) * girth * side, y, (0.147 + lift) * girth * front) };
      }),
    );
    builder.sheet(rows, paint);
  };

/** Swept forward, each leaning to a side. */
const locks =
  (...places: Lock[]): Hair =>
  (builder, paint) => {
    for (const [x, y, z, roll, size = 1] of places) {
      builder.placed({ x, y, z }, new Vec3(-30, 0, roll), () =>
        builder.ellipsoid(Vec3.ZERO, new Vec3(0.052, 0.036, 0.062).scale(size), paint, 8),
      );
    }
  };

const ball =
  (x: number, y: number, z: number, width: number, height = width, depth = width): Hair =>
  (builder, paint) =>
    builder.ellipsoid({ x, y, z }, { x: width, y: height, z: depth }, paint, 10);

/**
 * The rings go from the bottom up, as tube expects. A ring of no width and depth closes an end, as
 * curtain does at its lower one.
 */
const strand =
  (...rings: (readonly [y: number, x: number, z: number, halfWidth: number, halfDepth: number])[]): Hair =>
  (builder, paint) =>
    builder.sheet(tube(rings.map((ring): Ring => [...ring, HEAD])), paint);

/** Behind the neck, and beside it down to the same height. */
const curtain = (end: number, flare = 0): Hair[] => [
  strand(
    [end, 0, -0.05, 0, 0],
    [end, 0, -0.06, 0.13 + flare, 0.07],
    [lerp(end, 1.62, 0.4), 0, -0.055, 0.142 + flare * 0.6, 0.085],
    [1.66, 0, -0.04, 0.142, 0.1],
    [1.74, 0, -0.03, 0.128, 0.1],
  ),
  ...[1, -1].map((sign) =>
    strand(
      [end, sign * (0.125 + flare), 0.01, 0, 0],
      [end, sign * (0.125 + flare), 0.01, 0.028, 0.05],
      [lerp(end, 1.66, 0.5), sign * (0.136 + flare * 0.6), 0.02, 0.026, 0.05],
      [1.7, sign * 0.126, 0.03, 0.026, 0.055],
      [1.77, sign * 0.09, 0.03, 0.03, 0.05],
    ),
  ),
];

/** Worn in the hair, from ear to ear. */
const band: Hair = (builder) =>
  builder.placed({ x: 0, y: 1.69, z: 0.01 }, new Vec3(-50), () =>
    builder.sheet(
      tube([
        [-0.018, 0, 0, 0.142, 0.152, HEAD],
        [0.018, 0, 0, 0.142, 0.152, HEAD],
      ]),
      bare('#8fd3ff'),
    ),
  );

const together =
  (...parts: Hair[]): Hair =>
  (builder, paint) => {
    for (const add of parts) add(builder, paint);
  };

/** Combed over the brow from a parting: a broad sweep to one side, and what is left to the other. */
const parted = locks([-0.045, 1.772, 0.082, 28, 1.25], [0.065, 1.778, 0.07, -38, 0.95]);

const QUIFF: Lock[] = [
  [-0.055, 1.79, 0.095, 22],
  [0, 1.805, 0.105, 14],
  [0.055, 1.803, 0.088, -6],
];

const KNOTS = shares(3).flatMap((row) =>
  shares(4).map((column): Lock => {
    const [x, z] = [lerp(-0.095, 0.095, column), lerp(-0.08, 0.1, row)];
    // The knots follow a dome that falls away from the crown: 1.845 in the middle, but about 1.798
    // at the front corners, where x is 0.095 and z is 0.1.
    return [x, 1.845 - 2.6 * x * x - 2.4 * z * z, z, 0, 0.62];
  }),
);

export const HAIR: Record<Hairstyle, Hair> = {
  shortRound: together(cap(), locks([-0.02, 1.79, 0.085, 8, 0.9], [0.04, 1.79, 0.08, -8, 0.9])),
  shortWaved: together(cap(), locks(...QUIFF, [0.03, 1.83, 0.06, -12, 1.1])),
  shortCurly: together(cap(), locks(...QUIFF, [-0.04, 1.83, 0.04, 10], [0.05, 1.825, 0.03, -10], [0, 1.84, -0.03, 0])),
  dreads01: together(cap({ brow: 0.45 }), locks(...KNOTS)),
  theCaesar: cap({ lift: -0.004 }),
  theCaesarAndSidePart: cap({ lift: -0.002, brow: 0.42 }),
  frizzle: together(
    cap({ lift: -0.006, brow: 0.95, temples: 0.8, nape: 0.7 }),
    locks(...QUIFF, [0.07, 1.85, 0.08, 30]),
  ),
  shaggyMullet: together(cap({ lift: 0.006 }), ...curtain(1.56, 0.012), parted),
  bob: together(cap({ lift: 0.008 }), ...curtain(1.53, 0.02), parted),
  longButNotTooLong: together(cap({ lift: 0.004 }), ...curtain(1.52), parted),
  straight02: together(cap({ lift: 0.004 }), ...curtain(1.36)),
  curvy: together(cap({ lift: 0.012, brow: 0.22 }), ...curtain(1.36, 0.03)),
  froBand: together(
    ball(0, 1.75, -0.07, 0.22, 0.19, 0.16),
    ball(-0.12, 1.69, -0.06, 0.125),
    ball(0.12, 1.69, -0.06, 0.125),
    band,
  ),
  bun: together(cap({ lift: -0.004 }), ball(0, 1.855, -0.03, 0.055)),
};

/** From ear to ear under the mouth, or around it. */
const beard =
  (underLip: number, lift: number): Hair =>
  (builder, paint) => {
    const rows = shares(5).map((up) =>
      shares(14).map((share) => {
        const around = (share - 0.5) * 1.15 * Math.PI;
        // The lower edge stays level at 1.517, just above the skull's lowest ring at 1.515, below
        // which onSkull has no pair of rings to work with. The upper edge climbs from underLip in
        // the middle to 1.69 at the ends; halfway there, beardLight has risen by only 0.35 of the
        // way, to about 1.616.
        const y = lerp(1.517, lerp(underLip, 1.69, Math.abs(2 * share - 1) ** 1.5), up);
        return { at: onSkull(around, y, lift) };
      }),
    );
    builder.sheet(rows, paint);
  };

const moustache: Hair = (builder, paint) => {
  for (const sign of [1, -1]) {
    // Each half reaches 0.03 sideways from a centre only 0.024 off the middle, so the two overlap
    // and leave no gap. Both angles change sign with the side to keep them mirror images.
    builder.placed({ x: sign * 0.024, y: 1.606, z: 0.13 }, new Vec3(0, sign * 14, -sign * 12), () =>
      builder.ellipsoid(Vec3.ZERO, new Vec3(0.03, 0.009, 0.01), paint, 8),
    );
  }
};

export const BEARDS: Record<Beard, Hair> = {
  beardLight: together(beard(1.576, 0.004), moustache),
  beardMedium: together(beard(1.6, 0.009), moustache),
  moustacheMagnum: moustache,
};
