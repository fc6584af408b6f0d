/*
 * Draws a cartoon head as a string of SVG elements, layered from back to front. The looks pick a
 * hairstyle, whose two outlines go below and above the rest, and perhaps a beard, while the darker
 * tones of skin and hair are reused for nose, ear and brows. Later pieces cover earlier ones, so
 * the order of joining decides what shows. All paths share one origin, so moving the face means
 * moving hair, beard, eyes and mouth with it.
 */
import { line } from '#assets/drawing/paint';
import { tag } from '#assets/drawing/svg';
import { INK, solid, type Tone } from './shapes';

const FACE = 'M-62 -30C-62 -92 66 -92 66 -26C69 4 67 30 58 50C50 68 34 84 14 84C-12 84 -44 64 -55 34Z';
const EAR = 'M-52 -4C-66 -20 -84 -10 -80 10C-78 26 -66 38 -52 32Z';
const BEARDS = {
  full: 'M-54 4H-43Q-38 40 -18 38Q18 28 48 36Q60 34 65 22C62 60 40 86 14 86C-14 86 -46 66 -56 34Z',
  moustache: 'M-24 46Q-16 28 8 30L20 33L30 30Q50 28 54 44Q36 40 18 41Q0 40 -24 46Z',
};

/**
 * An empty `behind` adds nothing to the head. `over` must hold a path, because it is drawn for
 * every hairstyle.
 */
const HAIRSTYLES = {
  quiff: {
    behind: '',
    over: 'M-54 10L-66 -8C-82 -40 -74 -76 -48 -90L-56 -104C-36 -104 -26 -104 -14 -106L-16 -122C6 -112 22 -110 40 -112L44 -126C58 -112 72 -110 92 -112C92 -78 80 -58 62 -48C36 -42 0 -46 -28 -52C-28 -34 -38 -24 -44 -18L-43 10Z',
  },
  curls: {
    behind: '',
    over: 'M-54 6L-66 -8A22 22 0 0 1 -76 -46A24 24 0 0 1 -58 -84A26 26 0 0 1 -18 -106A28 28 0 0 1 28 -108A24 24 0 0 1 64 -86A22 22 0 0 1 66 -46C40 -56 0 -56 -30 -50C-32 -34 -40 -26 -44 -20L-44 6Z',
  },
  crop: {
    behind: '',
    over: 'M-54 8L-65 -8C-78 -62 -44 -94 4 -94C48 -94 70 -70 67 -42C40 -58 2 -58 -30 -52C-30 -36 -38 -26 -44 -20L-44 8Z',
  },
  bun: {
    behind: 'M-64 -104a34 32 0 1 0 68 0a34 32 0 1 0 -68 0Z',
    over: 'M-54 6L-66 -6C-82 -58 -48 -96 4 -96C52 -96 76 -66 67 -30C58 -50 42 -60 24 -62C4 -46 -18 -32 -43 -20Z',
  },
  ponytail: {
    behind:
      'M-46 -76C-76 -128 -132 -116 -152 -76C-162 -56 -178 -44 -204 -44C-190 -26 -168 -22 -150 -28C-156 -16 -164 -8 -176 -2C-120 4 -96 -30 -66 -44Z',
    over: 'M-54 6L-66 -6C-84 -56 -50 -100 6 -98C56 -98 82 -62 68 -18C62 -36 54 -48 40 -58C20 -34 -12 -24 -42 -20Z',
  },
  long: {
    behind: 'M-56 -40L-62 96Q-20 112 12 98Q52 108 66 90C76 56 74 20 66 -10Z',
    over: 'M-34 100Q-70 108 -96 90C-86 44 -96 4 -86 -38C-74 -84 -36 -102 6 -100C56 -98 82 -62 68 -18C62 -36 54 -48 40 -58C20 -34 -6 -26 -36 -20C-48 12 -38 60 -34 100Z',
  },
  bob: {
    behind: 'M-56 -40L-66 66Q-20 92 12 78Q58 84 78 56C82 30 76 10 66 -10Z',
    over: 'M-36 74C-62 92 -96 86 -108 58C-92 34 -98 0 -88 -36C-76 -86 -36 -106 8 -104C62 -102 90 -58 76 -12C68 -32 58 -44 44 -52C30 -36 -6 -24 -38 -18C-48 10 -42 46 -36 74Z',
  },
  afro: {
    behind:
      'M-40 64A46 46 0 0 1 -104 22A48 48 0 0 1 -118 -48A50 50 0 0 1 -76 -108A52 52 0 0 1 -8 -138A52 52 0 0 1 64 -122A48 48 0 0 1 104 -66A46 46 0 0 1 100 4A40 40 0 0 1 62 44Z',
    over: 'M-52 -2L-64 -10C-76 -62 -44 -94 4 -94C48 -94 70 -70 67 -38C44 -62 -2 -62 -34 -46C-38 -32 -44 -20 -44 -6Z',
  },
};

export interface Looks {
  skin: Tone;
  hair: Tone;
  hairstyle: keyof typeof HAIRSTYLES;
  beard?: keyof typeof BEARDS;
  shouts?: boolean;
}

/**
 * A negative `width` mirrors the white of the eye. The pupil and its glint take the sign of
 * `width`, which cancels the mirroring, so both eyes look right: for x 46 and width -0.8 the pupil
 * lands at 46 + (-4 * -0.8) = 49.2.
 */
function eye(x: number, width: number): string {
  const white = 'M-15 -6C-8 -15 8 -12 15 0C14 14 -14 16 -15 -6Z';
  return tag(
    'g',
    { transform: `translate(${x} 2) scale(${width} 1.1)` },
    tag('path', { d: white, fill: '#fff' }),
    tag('circle', { cx: 4 * Math.sign(width), r: 8.5, fill: '#2a1a14' }),
    tag('circle', { cx: 7 * Math.sign(width), cy: -3, r: 2.8, fill: '#fff' }),
    line('M-17 -6C-8 -16 8 -13 16 0', 4.5, INK),
  );
}

function mouth(shouts?: boolean): string {
  // The outline serves three times: as clip, as dark filling and as the ink line. The line comes
  // last and hides the cut edges of teeth and tongue.
  const outline = shouts
    ? 'M-12 42Q18 46 42 40C40 60 30 72 16 72C2 72 -10 60 -12 42Z'
    : 'M-14 42Q16 52 44 42C38 58 28 64 16 64C2 64 -8 56 -14 42Z';
  const inside = shouts
    ? tag('ellipse', { cx: 15, cy: 72, rx: 17, ry: 11, fill: '#f0626a' }) + line('M-12 44Q18 48 42 42', 14, '#fff')
    : line('M-14 44Q16 54 44 44', 20, '#fff');
  // One id for each expression, so that mouths sharing an id also share the outline it clips to.
  const id = shouts ? 'shout' : 'grin';
  return [
    tag('clipPath', { id }, tag('path', { d: outline })),
    tag('g', { clipPath: `url(#${id})` }, tag('path', { d: outline, fill: '#5c1220' }), inside),
    line(outline, 3.5, INK),
  ].join('');
}

/** Looks to the right; the origin is between the ears. Long hair falls behind the neck. */
export function head({ skin, hair, hairstyle, beard, shouts }: Looks, neck = ''): string {
  const { behind, over } = HAIRSTYLES[hairstyle];
  const brows = 'M-30 -24Q-12 -32 10 -18L8 -10Q-12 -21 -30 -18ZM32 -18Q46 -30 60 -28L61 -21Q46 -20 34 -10Z';
  // The neck goes over the back hair but under the chin. Face and ear form one solid, which keeps
  // ink from running between them. The beard has to precede the mouth, or it would cover it, and
  // the front hair closes over brow and ear.
  return [
    behind && solid(behind, hair),
    neck,
    solid([FACE, EAR], skin, line('M-62 4Q-72 0 -69 14Q-67 22 -60 22', 4, skin[1]), 12),
    beard ? tag('path', { d: BEARDS[beard], fill: hair[0] }) : '',
    eye(-8, 1.05),
    eye(46, -0.8),
    tag('path', { d: brows, fill: hair[1], stroke: hair[1], strokeWidth: 2, strokeLinejoin: 'round' }),
    line('M27 10Q38 24 33 29Q26 33 17 30', 5, skin[1]),
    mouth(shouts),
    solid(over, hair, '', 16),
  ].join('');
}
