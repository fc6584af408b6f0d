/*
 * Builds a boot from flat layers, back to front: studs, lining, upper, laces, sole. The details of
 * the upper overrun its outline and are clipped to it before embossing, so the relief follows the
 * upper's own edge. The sole comes last and covers the tops of the studs.
 */
import { at, clipped, embossed, fill, line, plump, shadowed, times } from '../paint';
import { GOLD, GREEN, lit, NIGHT, SILVER, type Tones } from './tones';

const UPPER =
  'M-92 30Q-102 -8 -88 -50Q-76 -54 -70 -42Q-50 -22 -30 -46Q-22 -60 -10 -52Q18 -20 66 -10Q102 -2 100 22Q98 32 84 34Z';
const SOLE = 'M-90 30H96Q92 42 70 43H14Q-14 34 -38 43H-86Z';
const STUDS = [-74, -48, 22, 48, 73];

/** A football boot in mid-stride. */
export function boot(leather: Tones = GREEN, trim: Tones = SILVER, sole: Tones = NIGHT): string {
  const studs = STUDS.map((x) => `M${x - 7} 42h14l-3 16h-8Z`).join('');
  // The square term bends the row: the laces start at (-6, -47), (9, -35), (24, -25) and (39,
  // -17).
  const laces = times(4, (i) => `M${-6 + 15 * i} ${-47 + 13 * i - i * i}l-10 14`);
  return at(
    { y: -4, angle: 20, scale: 0.98 },
    embossed(2, plump(studs, 2, [trim.base, trim.light])),
    fill('M-86 -48Q-52 -58 -22 -52L-40 -20H-70Z', leather.deep),
    embossed(
      6,
      clipped(
        UPPER,
        fill(UPPER, lit(leather)),
        fill('M-104 -26Q-66 -14 -64 34H-104ZM74 -14Q56 8 64 34H104V-14Z', leather.shade),
        fill('M-58 -16L-20 -8L-18 -16L44 18L-4 12L-6 22Z', trim.shine),
      ),
    ),
    shadowed(1.5, line(laces, 6.5, trim.shine)),
    embossed(2.5, plump(SOLE, 2, [sole.shine, sole.light])),
  );
}

/**
 * The sole is painted with shine and light only, so those two are darkened.
 */
export const goldenBoot = () => boot(GOLD, GOLD, { ...GOLD, shine: GOLD.shade, light: GOLD.deep });
