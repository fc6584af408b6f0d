/*
 * Describes three footballers by looks, strip and pose, and leaves the drawing to `footballer`.
 * They are functions, so nothing is drawn until one is called.
 */
import { footballer, type Strip } from './footballer';

const HOME: Strip = {
  shirt: ['#f2432e', '#a3162a'],
  shorts: ['#ffffff', '#9fb2e0'],
  trim: '#ffffff',
  boots: ['#ffd23c', '#d97c0c'],
};
const AWAY: Strip = {
  shirt: ['#ffd23c', '#d9820c'],
  shorts: ['#2a6fe6', '#16358f'],
  trim: '#173a94',
  boots: ['#35e0d0', '#0e8aa0'],
};

/**
 * In each pair the limb on the left of the picture comes first, and a smaller y is higher up.
 * Joints are absolute points, so nothing keeps a limb's length: across the three players a shin
 * measures 157 to 166 and a forearm 96 to 107. Move a wrist or ankle along with its elbow or knee
 * to stay in that range.
 */
export const striker = () =>
  footballer('10', { skin: ['#f7bd8f', '#cf7f5a'], hair: ['#6b3a1e', '#35190f'], hairstyle: 'quiff' }, HOME, {
    lean: 12,
    nod: 10,
    arms: [
      { elbow: [-158, -168], wrist: [-208, -80] },
      { elbow: [176, -76], wrist: [232, -156] },
    ],
    legs: [
      { knee: [-112, 152], ankle: [-262, 88], toes: 118 },
      { knee: [128, 152], ankle: [104, 316], toes: 4 },
    ],
  });

export const winger = () =>
  footballer(
    '7',
    { skin: ['#ffd2b0', '#dd9270'], hair: ['#ffb43c', '#b85c14'], hairstyle: 'ponytail', shouts: true },
    HOME,
    {
      lean: 6,
      nod: -6,
      arms: [
        { elbow: [-132, -100], wrist: [-126, -4] },
        { elbow: [176, -262], wrist: [182, -368] },
      ],
      legs: [
        { knee: [-70, 172], ankle: [-172, 296], toes: 52 },
        { knee: [176, 74], ankle: [116, 222], toes: 44 },
      ],
    },
  );

export const defender = () =>
  footballer('4', { skin: ['#a9683f', '#6b3722'], hair: ['#33262e', '#120c18'], hairstyle: 'curls' }, AWAY, {
    lean: 17,
    nod: 6,
    arms: [
      { elbow: [-134, -196], wrist: [-166, -100] },
      { elbow: [186, -76], wrist: [272, -134] },
    ],
    legs: [
      { knee: [-96, 160], ankle: [-244, 214], toes: 92 },
      { knee: [166, 106], ankle: [150, 270], toes: 16 },
    ],
  });
