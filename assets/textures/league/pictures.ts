/*
 * Draws the badges of leagues 0 to 5. `badge` stacks wings, crest, metal rim, enamel face and
 * sign, and `division` calls it with the league's number as the sign. The place in the list is the
 * league's number, as counting starts at 0.
 */
import { caption, crown, cutStar, wings } from '#assets/drawing/motifs/ornaments';
import {
  BLUE,
  BRONZE,
  GOLD,
  GREEN,
  gleaming,
  lit,
  ORANGE,
  PURPLE,
  RED,
  SILVER,
  STEEL,
  TEAL,
  type Tones,
} from '#assets/drawing/motifs/tones';
import { polygon } from '#assets/drawing/outlines';
import { numbered, type Pictures } from '#assets/drawing/Picture';
import { at, clipped, embossed, fill, icon, plump, SLANTED, shadowed } from '#assets/drawing/paint';

/**
 * Without feathers there are no wings and the shield grows from 0.98 to 1.06; a crest moves it
 * down by 14 to make room above.
 */
function badge(metal: Tones, enamel: Tones, feathers: number, sign: string, crest = ''): string {
  // The face of 64 lies on a hexagon of 74, whose uncovered edge is the metal rim.
  const face = polygon(6, 64);
  return icon(
    144,
    feathers ? at({ scale: 1.06 }, wings(metal, feathers)) : '',
    at(
      { y: crest ? 14 : 0, scale: feathers ? 0.98 : 1.06 },
      crest,
      shadowed(2, embossed(4, plump(polygon(6, 74), 7, gleaming(metal), SLANTED))),
      plump(face, 2, metal.deep),
      clipped(face, fill(face, lit(enamel).slice(1)), fill('M-64 -64H64V-22Q0 -16 -64 10Z', '#ffffff33')),
      sign,
    ),
  );
}

const division = (league: number, metal: Tones, enamel: Tones, feathers: number) =>
  badge(metal, enamel, feathers, caption(String(league), 112, enamel.deep));

/** League 0 is the super league; the higher a league, the richer its badge. */
export default numbered(
  'League',
  [
    badge(
      GOLD,
      PURPLE,
      4,
      at({ y: 3, scale: 0.5 }, shadowed(6, cutStar(GOLD))),
      at({ y: -82, scale: 0.52 }, crown(GOLD)),
    ),
    division(1, GOLD, RED, 4),
    division(2, SILVER, BLUE, 3),
    division(3, BRONZE, TEAL, 2),
    division(4, SILVER, ORANGE, 0),
    division(5, STEEL, GREEN, 0),
  ],
  0,
) satisfies Pictures;
