/*
 * Draws a rolling football as one motif. The patches are turned by the spin and the view, then
 * sorted into two path strings, one for pentagons and one for seams. Those are painted over the
 * leather, and a last gradient from the same light point adds gloss and a dark rim.
 */
import { Euler } from 'three';
import { BALL_RADIUS, patchesOf, pentagon, seam } from '../ballPattern';
import { oval } from '../outlines';
import { clipped, fill, line, radial } from '../paint';
import { BLUE, GOLD, SILVER, type Tones } from './tones';

const VIEW = new Euler(0.42, 0.2, 0.3);
const ARC_STEPS = 5;

/** A football. As `spin` goes from 0 to 1 it rolls forward until it looks the same again. */
export function ball(leather: Tones = SILVER, patches: Tones = BLUE, spin = 0): string {
  let [pentagons, seams] = ['', ''];
  // Euler angles are radians, so spin 1 is half a turn about x.
  for (const patch of patchesOf(new Euler(spin * Math.PI), VIEW)) {
    const { middle, corners, neighbours } = patch;
    if (corners.some(({ z }) => z >= 0)) pentagons += pentagon(patch, ARC_STEPS);
    // The first test takes a seam from its nearer patch. The second drops seams too far round:
    // with middle.z 0.3, a neighbour at -0.5 passes (0.1) and one at -0.7 fails.
    for (const other of neighbours.filter(({ z }) => z <= middle.z && 2 * middle.z + z > 0)) {
      seams += seam(middle, other, ARC_STEPS);
    }
  }
  const [disc, light] = [oval(BALL_RADIUS), { cx: 0.38, cy: 0.3, r: 0.75 }];
  return clipped(
    disc,
    radial(disc, [leather.shine, leather.light, leather.base], light),
    line(seams, 2.6, leather.shade),
    fill(pentagons, [patches.base, patches.shade, patches.deep]),
    line(pentagons, 2.6, patches.deep),
    radial(
      disc,
      [
        ['#ffffff66', 0],
        ['#ffffff00', 0.4],
        [`${leather.deep}00`, 0.6],
        [`${leather.deep}aa`, 1],
      ],
      light,
    ),
  );
}

export const goldenBall = (spin = 0) =>
  ball(GOLD, { ...GOLD, base: '#b8650a', shade: GOLD.deep, deep: '#5e2f02' }, spin);
