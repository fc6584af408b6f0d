import { slab, star } from '../outlines';
import { at, embossed, fill, line, plump, shadowed } from '../paint';
import { BLUE, GOLD, lit, NIGHT, SILVER, type Tones } from './tones';

const FINGERS = ['M-30 0L-44 -60', 'M-3 -4L-8 -74', 'M23 0L29 -66', 'M48 10L64 -40'];
const THUMB = 'M-30 42Q-56 28 -70 0';
const HAND = 'M-46 -12Q8 -32 65 -4Q66 40 44 66H-32Q-52 40 -46 -12Z';

/** An effect reaches only a little beyond the shapes it is given, and a line's width does not count. */
const ROOM = fill(slab(160, 160), '#00000000');

/** A goalkeeper's glove: what the player sees of a shield. */
export function glove(foam: Tones = SILVER, back: Tones = BLUE, strap: Tones = NIGHT): string {
  const padding = [foam.shine, foam.light];
  const finger = (d: string) =>
    line(d, 37, back.deep) + embossed(5, ROOM, line(d, 33, padding)) + line(d, 10, [back.light, back.base]);
  return at(
    { x: 3, angle: 8 },
    [THUMB, ...FINGERS].map(finger).join(''),
    plump(HAND, 3, back.deep),
    embossed(5, fill(HAND, lit(back))),
    at({ x: 8, y: 18 }, shadowed(2, plump(star(22), 2, padding))),
    shadowed(2, embossed(4, fill(slab(92, 34, 11, 6, 74), lit(strap)))),
    fill(slab(48, 10, 5, 6, 74), foam.light),
  );
}

export const goldenGlove = () =>
  glove(
    { ...GOLD, shine: GOLD.light, light: '#ffd24d' },
    { ...GOLD, light: GOLD.base, base: '#ee9a14', shade: '#c46c08' },
    { ...GOLD, light: GOLD.shade, base: '#a85c08', shade: GOLD.deep },
  );
