import { Mesh } from '#engine/3d/Mesh';
import { type MeshBuilder, type Paint, shares } from '#engine/3d/MeshBuilder';
import { Color } from '#engine/math/Color';
import { Vec3 } from '#engine/math/Vec3';
import type { Look } from '#game/view/component/LookComponent';
import { PEOPLE, type Person } from '../../drawing/people';
import { BEARDS, HAIR } from './hair';
import { HEAD, onSkull } from './head';
import { bare } from './paints';
import { skeleton } from './skeleton';

/** In metres. */
const MODEL_HEIGHT = 1.85;

function addFeatures(builder: MeshBuilder, brows: Paint): void {
  const blob = (paint: Paint, center: Vec3, radii: Vec3, angles = Vec3.ZERO) =>
    builder.placed(center, angles, () => builder.ellipsoid(Vec3.ZERO, radii, { ...paint, bone: HEAD }, 8));
  for (const sign of [1, -1]) {
    const outward = new Vec3(0, sign * 20);
    blob(bare('#ffffff'), new Vec3(sign * 0.048, 1.668, 0.121), new Vec3(0.024, 0.023, 0.012), outward);
    blob(bare('#1b2140'), new Vec3(sign * 0.046, 1.667, 0.13), new Vec3(0.014, 0.017, 0.007), outward);
    blob(brows, new Vec3(sign * 0.05, 1.707, 0.123), new Vec3(0.03, 0.008, 0.011), outward);
  }
  addSmile(builder, bare('#7c2a2c'), 0.024, 0.007);
  addSmile(builder, bare('#ffffff'), 0.009, 0.009);
}

/** From corner to corner, and so far open in the middle. */
function addSmile(builder: MeshBuilder, paint: Paint, open: number, lift: number): void {
  const edge = (lower: number) =>
    shares(8).map((share) => {
      const across = 2 * share - 1;
      const y = 1.592 + 0.012 * across ** 2 - lower * open * (1 - across ** 2);
      return { at: onSkull(0.36 * across, y, lift) };
    });
  builder.sheet([edge(1), edge(0)], { ...paint, bone: HEAD });
}

const lookOf = ({ hairstyle, hair, skin, height, beard }: Person): Look => ({
  skin: Color.fromHex(skin),
  size: height / MODEL_HEIGHT,
  face: new Mesh((builder) => {
    const paint = { ...bare(hair), bone: HEAD };
    addFeatures(builder, paint);
    HAIR[hairstyle](builder, paint);
    if (beard) BEARDS[beard](builder, paint);
  }, skeleton),
});

/** By the number of the portrait. */
export const LOOKS: Readonly<Record<number, Look>> = Object.fromEntries(
  Object.entries(PEOPLE).map(([portrait, person]) => [portrait, lookOf(person)]),
);
