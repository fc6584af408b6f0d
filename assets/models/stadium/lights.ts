/*
 * Builds the floodlights along the roof, the glare in front of them and the night sky. Lamps and
 * glare are both placed by overEachBlock, so they stay lined up when the ring of blocks or the
 * roof's edge changes.
 */
import { Material3D } from '#engine/3d/Material3D';
import { Mesh } from '#engine/3d/Mesh';
import { type MeshBuilder, shares } from '#engine/3d/MeshBuilder';
import { Color } from '#engine/math/Color';
import { DEGREES_TO_RADIANS } from '#engine/math/scalar';
import { Vec3 } from '#engine/math/Vec3';
import { BLOCKS, pointOf } from './ring';
import { ROOF_EDGE } from './stands';

/** Calls `build` on the roof's edge over each block, with +z toward the pitch. */
function overEachBlock(builder: MeshBuilder, build: () => void): void {
  for (const block of BLOCKS) {
    // The sum of the outward directions at both ends points away from the pitch between them, and
    // its negative gives the turn. If both point along -z, the angle is 0.
    const { x, z } = block.left.outward.add(block.right.outward);
    builder.placed(pointOf(block, ROOF_EDGE, 0.5), new Vec3(0, Math.atan2(-x, -z) / DEGREES_TO_RADIANS), build);
  }
}

/**
 * The first share is dropped because on a full circle it falls on the last. At z 0.5 the lamps
 * stand just in front of the housing, whose face is at 0.45.
 */
const LAMP = shares(12)
  .slice(1)
  .map((turn) => new Vec3(0.34 * Math.cos(turn * 2 * Math.PI), 0.34 * Math.sin(turn * 2 * Math.PI), 0.5));

export const floodlights = new Mesh((builder) =>
  overEachBlock(builder, () => {
    builder.box(new Vec3(0, 0.7, 0.2), new Vec3(4.3, 1.9, 0.5), { color: '#27407f' });
    for (const x of [-1.6, -0.8, 0, 0.8, 1.6]) {
      for (const y of [0.3, 1.1]) builder.polygon(LAMP.map((corner) => corner.add({ x, y })));
    }
  }),
);

/** A halo, a streak, and a wide haze. */
export const glare = new Mesh((builder) =>
  overEachBlock(builder, () => {
    // The three layers are set 0.1 apart so that they do not lie in one plane. The last two digits
    // of each colour are its opacity, which the glow shader fades toward the rim.
    builder.rectangle(new Vec3(0, 0.7, 1), 13, 10, { color: '#a8ccffd0' });
    builder.rectangle(new Vec3(0, 0.7, 1.1), 15, 1.3, { color: '#ffffff90' });
    builder.rectangle(new Vec3(0, -1.5, 1.2), 22, 20, { color: '#4f8cff50' });
  }),
);

const GLOW = `
vec4 surface(vec4 color) {
  float nearness = max(1.0 - length(vUv * 2.0 - 1.0), 0.0);
  return vec4(color.rgb, color.a * nearness * nearness);
}`;

export const glow = new Material3D({}, { shader: GLOW, unlit: true, blend: 'add' });

const SKY_RADIUS = 400;

/** A dome seen from within, brightest where the stadium lights it. */
export const sky = new Mesh((builder) => {
  const rows = shares(12).map((up) => {
    // The dark colour is reached at about 47 degrees up, where up * 1.9 passes 1.
    const color = Color.fromHex('#2a62d0').lerp(Color.fromHex('#060e2a'), Math.min(up * 1.9, 1) ** 0.7);
    const [girth, y] = [Math.cos((up * Math.PI) / 2), Math.sin((up * Math.PI) / 2)];
    return shares(24).map((share) => {
      const around = share * 2 * Math.PI;
      // The minus before z runs the rows round the opposite way to those of tube, which turns the
      // surface inward.
      return { at: new Vec3(girth * Math.sin(around), y, -girth * Math.cos(around)).scale(SKY_RADIUS), color };
    });
  });
  builder.sheet(rows);
});
