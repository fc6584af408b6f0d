/*
 * Models the footballer's body and the keeper's gloves out of stacked rings and a few ellipsoids.
 * Ring lists become tubes, which go into a mesh builder as sheets, each with a paint; every ring
 * also names the bone or bones it follows. The shirt alone gets its texture coordinates here, for
 * the print on its front and back. All the meshes hang on one skeleton, so the same clips move
 * them together.
 */
import { Mesh } from '#engine/3d/Mesh';
import type { Binding, MeshBuilder, Paint, Vertex } from '#engine/3d/MeshBuilder';
import type { Rect } from '#engine/math/geometry';
import { Vec3 } from '#engine/math/Vec3';
import { MASK_SIZE, SHIRT_BACK, SHIRT_FRONT } from '../../textures/playerMasks/layout';
import { addHead } from './head';
import { bare, CLOTH, kit, skin } from './paints';
import { SIDES, type Side, signOf, skeleton } from './skeleton';
import { type Ring, tube } from './tube';

/**
 * The print is stretched between these measures: the first two are the heights of the shirt's
 * lowest and highest ring, and the width is twice the 0.21 of its widest. A ring beyond them would
 * take its print from outside the mask area.
 */
const [HEM, NECKLINE, SHIRT_WIDTH] = [0.92, 1.49, 0.42];

/**
 * A ring gives its height, its centre's x and z, its half-width and half-depth, and its bone, or
 * two bones with a blend between them.
 */
const SHIRT: Ring[] = [
  [HEM, 0, 0, 0.183, 0.128, 'hips'],
  [1.0, 0, 0, 0.17, 0.12, ['hips', 'spine', 0.4]],
  [1.1, 0, 0.003, 0.166, 0.118, 'spine'],
  [1.2, 0, 0.006, 0.182, 0.128, ['spine', 'chest', 0.5]],
  [1.31, 0, 0.008, 0.203, 0.137, 'chest'],
  [1.4, 0, 0, 0.21, 0.12, 'chest'],
  [1.45, 0, -0.004, 0.175, 0.092, 'chest'],
  [NECKLINE, 0, -0.004, 0.066, 0.06, 'chest'],
];

/**
 * The last two rings share a height, which gives the collar a flat rim reaching inward to the
 * neck.
 */
const COLLAR: Ring[] = [
  [1.468, 0, 0, 0.102, 0.085, 'chest'],
  [1.5, 0, -0.002, 0.078, 0.072, 'chest'],
  [1.5, 0, -0.002, 0.05, 0.05, 'chest'],
];

/** @param mirrored prints it in reverse, so that the number reads right on a mirrored model */
function addShirt(builder: MeshBuilder, mirrored: boolean): void {
  // Lays a half of the shirt flat onto its area of the mask, by position and not by the distance
  // around the body.
  const printed = (rows: Vertex[][], area: Rect, sign: number) =>
    rows.map((row) =>
      row.map((vertex): Vertex => {
        // At x = 0.21 this is 0.5 + 0.21 / 0.42 = 1, at x = -0.21 it is 0. The back passes a sign
        // of -1, since left and right swap when seen from behind.
        const across = 0.5 + ((mirrored ? -sign : sign) * vertex.at.x) / SHIRT_WIDTH;
        // Runs from 0 at the neckline to 1 at the hem; a height of 1.205 gives 0.285 / 0.57 = 0.5.
        const down = (NECKLINE - vertex.at.y) / (NECKLINE - HEM);
        return {
          ...vertex,
          uv: [(area.x + across * area.width) / MASK_SIZE, (area.y + down * area.height) / MASK_SIZE],
        };
      }),
    );
  // Front and back are separate sheets because the vertices on the side seams need one coordinate
  // in each area.
  builder.sheet(printed(tube(SHIRT, { from: -0.25, to: 0.25 }), SHIRT_FRONT, 1), { color: CLOTH });
  builder.sheet(printed(tube(SHIRT, { from: 0.25, to: 0.75 }), SHIRT_BACK, -1), { color: CLOTH });
  builder.sheet(tube(COLLAR, { sides: 14 }), kit('trim'));
}

/**
 * Ring lists are written for one side; the sign carries their x over to the other.
 */
const partsOf = (builder: MeshBuilder, side: Side) => (paint: Paint, rings: Ring[]) =>
  builder.sheet(tube(rings, { sign: signOf(side) }), paint);

/**
 * `size` scales the hand around a fixed centre, so a larger one still sits on the same wrist. It
 * follows the forearm, as there is no bone of its own.
 */
function addHand(builder: MeshBuilder, side: Side, paint: Paint, size: number): void {
  const [sign, bone] = [signOf(side), `forearm${side}`];
  builder.ellipsoid(
    new Vec3(sign * 0.25, 0.865, 0.005),
    new Vec3(0.036, 0.06, 0.048).scale(size),
    { ...paint, bone },
    8,
  );
  // The offset in z grows with the size, or a glove's palm would swallow its thumb.
  const thumb = new Vec3(sign * 0.238, 0.878, 0.046 * size);
  builder.ellipsoid(thumb, new Vec3(0.017, 0.032, 0.019).scale(size), { ...paint, bone }, 6);
}

function addArm(builder: MeshBuilder, side: Side): void {
  const [arm, forearm] = [`arm${side}`, `forearm${side}`];
  const add = partsOf(builder, side);
  // Narrows to a point inside the shirt, and blends toward the chest on the way, so that the
  // shoulder stays closed when the arm lifts.
  add(kit(side === 'L' ? 'leftSleeve' : 'rightSleeve'), [
    [1.25, 0.234, 0, 0.067, 0.07, arm],
    [1.34, 0.224, 0, 0.072, 0.076, arm],
    [1.405, 0.212, 0, 0.072, 0.076, arm],
    [1.445, 0.195, 0, 0.052, 0.056, [arm, 'chest', 0.25]],
    [1.458, 0.18, 0, 0, 0, [arm, 'chest', 0.5]],
  ]);
  // Starts at 0.045, inside the arm, and turns outward over the sleeve's edge, which closes the
  // gap between the two.
  add(kit('trim'), [
    [1.225, 0.236, 0, 0.045, 0.045, arm],
    [1.222, 0.236, 0, 0.066, 0.069, arm],
    [1.252, 0.234, 0, 0.069, 0.072, arm],
  ]);
  add(skin(), [
    [0.9, 0.25, 0, 0.03, 0.033, forearm],
    [0.98, 0.249, 0, 0.038, 0.041, forearm],
    [1.07, 0.247, 0, 0.048, 0.05, forearm],
    [1.13, 0.245, 0, 0.046, 0.052, [arm, forearm, 0.5]],
    [1.19, 0.24, 0, 0.052, 0.055, arm],
    [1.26, 0.233, 0, 0.055, 0.058, arm],
  ]);
  addHand(builder, side, skin(), 1);
}

function addLeg(builder: MeshBuilder, side: Side): void {
  const [thigh, shin] = [`thigh${side}`, `shin${side}`];
  const knee: Binding = [thigh, shin, 0.5];
  const add = partsOf(builder, side);
  // The upper rings move to x = 0 and onto the hips, where both legs' halves overlap under the
  // shirt.
  add(kit('shorts'), [
    [0.665, 0.104, 0.002, 0.1, 0.107, thigh],
    [0.77, 0.095, 0, 0.104, 0.114, thigh],
    [0.86, 0.066, -0.003, 0.122, 0.121, [thigh, 'hips', 0.55]],
    [0.92, 0.025, 0, 0.15, 0.12, 'hips'],
    [0.98, 0, 0, 0.15, 0.105, 'hips'],
  ]);
  add(kit('trim'), [
    [0.65, 0.104, 0.002, 0.07, 0.07, thigh],
    [0.645, 0.104, 0.002, 0.1, 0.107, thigh],
    [0.667, 0.104, 0.002, 0.101, 0.108, thigh],
  ]);
  add(skin(), [
    [0.42, 0.1, 0, 0.058, 0.062, shin],
    [0.49, 0.1, 0.006, 0.063, 0.072, knee],
    [0.56, 0.101, 0.004, 0.073, 0.079, thigh],
    [0.68, 0.102, 0.002, 0.085, 0.091, thigh],
  ]);
  add(kit('trim'), [
    [0.385, 0.1, -0.004, 0.068, 0.074, shin],
    [0.43, 0.1, 0, 0.066, 0.071, shin],
    [0.432, 0.1, 0, 0.05, 0.05, shin],
  ]);
  // The lowest ring follows the foot and the next one the shin, so the sock bends at the ankle.
  add(kit('socks'), [
    [0.07, 0.1, 0, 0.043, 0.047, `foot${side}`],
    [0.15, 0.1, 0, 0.043, 0.047, shin],
    [0.25, 0.1, -0.006, 0.059, 0.065, shin],
    [0.33, 0.1, -0.008, 0.068, 0.076, shin],
    [0.39, 0.1, -0.004, 0.066, 0.072, shin],
  ]);
}

function addBoot(builder: MeshBuilder, side: Side): void {
  const foot = `foot${side}`;
  const add = partsOf(builder, side);
  // The first ring has no radius and closes the sole. Its last ring is also the first of the
  // upper, so no gap shows between them.
  add(bare('#2a3052'), [
    [0, 0.1, 0.055, 0, 0, foot],
    [0, 0.1, 0.055, 0.056, 0.132, foot],
    [0.018, 0.1, 0.055, 0.06, 0.138, foot],
  ]);
  add(kit('trim'), [
    [0.018, 0.1, 0.055, 0.06, 0.138, foot],
    [0.052, 0.1, 0.05, 0.059, 0.13, foot],
    [0.082, 0.1, 0.02, 0.052, 0.088, foot],
    [0.115, 0.1, 0.002, 0.048, 0.055, foot],
  ]);
}

/**
 * Only the shirt's print differs between the two bodies; the geometry is the same.
 */
const bodyOf = (mirrored: boolean) =>
  new Mesh((builder) => {
    addHead(builder);
    addShirt(builder, mirrored);
    for (const side of SIDES) for (const add of [addArm, addLeg, addBoot]) add(builder, side);
  }, skeleton);

export const body = bodyOf(false);
export const mirroredBody = bodyOf(true);

/**
 * Worn over the body's own hands: at 1.45 times their size they cover them, and the cuffs are
 * wider than the forearm at that height.
 */
export const gloves = new Mesh((builder) => {
  for (const side of SIDES) {
    addHand(builder, side, bare('#f4fff0'), 1.45);
    partsOf(builder, side)(bare('#7dff4f'), [
      [0.91, 0.25, 0, 0.047, 0.055, `forearm${side}`],
      [0.975, 0.249, 0, 0.044, 0.047, `forearm${side}`],
    ]);
  }
}, skeleton);
