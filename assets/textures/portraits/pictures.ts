import { face } from '#tools/art/face';
import type { Pictures } from '#tools/art/Picture';

/** Faces that belong to no player. */
export default {
  Striker: face('Striker', 200, {
    top: ['bob'],
    hairColor: ['4a312c'],
    skinColor: ['edb98a'],
    clothesColor: ['e8442e'],
    facialHairProbability: 0,
  }),
  Keeper: face('Keeper', 200, {
    top: ['shortFlat'],
    hairColor: ['2c1b18'],
    skinColor: ['ae5d29'],
    clothesColor: ['2a83f0'],
  }),
} satisfies Pictures;
