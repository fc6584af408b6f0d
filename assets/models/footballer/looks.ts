/*
 * Turns each person into what the game needs to dress a footballer: a skin colour, a scale and two
 * face meshes, one cheerful and one sad. Both faces get the same hair and beard, and differ only
 * in the brows and the mouth.
 */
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

/** In metres, as the next. */
const MODEL_HEIGHT = 1.85;
/**
 * The height about which a smile is mirrored to make a sad mouth: corners at 1.604 go to 1.57.
 */
const MOUTH_HEIGHT = 1.587;

function addFeatures(builder: MeshBuilder, brows: Paint, isSad: boolean): void {
  const blob = (paint: Paint, center: Vec3, radii: Vec3, angles = Vec3.ZERO) =>
    builder.placed(center, angles, () => builder.ellipsoid(Vec3.ZERO, radii, { ...paint, bone: HEAD }, 8));
  for (const sign of [1, -1]) {
    const outward = new Vec3(0, sign * 20);
    blob(bare('#ffffff'), new Vec3(sign * 0.048, 1.668, 0.121), new Vec3(0.024, 0.023, 0.012), outward);
    // The pupil's front comes to 0.137 and the white's to 0.133, so the pupil shows through it.
    blob(bare('#1b2140'), new Vec3(sign * 0.046, 1.667, 0.13), new Vec3(0.014, 0.017, 0.007), outward);
    const worry = new Vec3(0, sign * 20, isSad ? -sign * 22 : 0);
    blob(brows, new Vec3(sign * 0.05, 1.707, 0.123), new Vec3(0.03, 0.008, 0.011), worry);
  }
  addMouth(builder, bare('#7c2a2c'), 0.024, 0.007, isSad);
  // The teeth are lifted 2 millimetres further than the dark mouth, or they would be hidden behind
  // it.
  if (!isSad) addMouth(builder, bare('#ffffff'), 0.009, 0.009, false);
}

/** From corner to corner, and so far open in the middle. Sad, it is upside down. */
function addMouth(builder: MeshBuilder, paint: Paint, open: number, lift: number, isSad: boolean): void {
  const edge = (lower: number) =>
    shares(8).map((share) => {
      const across = 2 * share - 1;
      // At the corners both edges are at 1.604 and meet; in the middle the upper is at 1.592 and
      // the lower is below it by open.
      const smile = 1.592 + 0.012 * across ** 2 - lower * open * (1 - across ** 2);
      return { at: onSkull(0.36 * across, isSad ? 2 * MOUTH_HEIGHT - smile : smile, lift) };
    });
  // Mirroring makes the upper edge the lower one, so the order is swapped to keep the rows going
  // from the bottom up.
  builder.sheet(isSad ? [edge(0), edge(1)] : [edge(1), edge(0)], { ...paint, bone: HEAD });
}

const faceOf = ({ hairstyle, hair, beard }: Person, isSad: boolean) =>
  new Mesh((builder) => {
    // The bone goes into the paint because most hair parts give none themselves.
    const paint = { ...bare(hair), bone: HEAD };
    addFeatures(builder, paint, isSad);
    HAIR[hairstyle](builder, paint);
    if (beard) BEARDS[beard](builder, paint);
  }, skeleton);

const lookOf = (person: Person): Look => ({
  skin: Color.fromHex(person.skin),
  size: person.height / MODEL_HEIGHT,
  face: faceOf(person, false),
  sadFace: faceOf(person, true),
});

/** By the number of the portrait. */
export const LOOKS: Readonly<Record<number, Look>> = Object.fromEntries(
  Object.entries(PEOPLE).map(([portrait, person]) => [portrait, lookOf(person)]),
);
