/*
 * Composes the game's logo: two wings, a crest with a ball and stars, and a slanted word in thick
 * letters across it. Each part is drawn around the crest's top centre, and `logo` moves that point
 * to (500, 44) of the picture. The gradients are declared once there and the parts refer to them
 * by id, so a part drawn outside this picture would lose its colours.
 */
import { football } from '#assets/drawing/football';
import { lettering } from '#assets/drawing/lettering';
import { at, plump } from '#assets/drawing/paint';
import { blurred, linearGradient, place, radialGradient, svg, tag } from '#assets/drawing/svg';

const INK = '#071233';
const SHIELD = 'M0 0C60 34 130 46 204 44C214 250 196 420 0 536C-196 420 -214 250 -204 44C-130 46 -60 34 0 0Z';
const STAR = 'M0 -26L7.5 -8.5L26 -7L12 5.5L16 24L0 14L-16 24L-12 5.5L-26 -7L-7.5 -8.5Z';
const WORD = { size: 226, weight: 900, italic: true, letterSpacing: 5 } as const;
const DEPTH = 16;

/**
 * Callers give the full stroke width; `plump` gets half of it.
 */
const inked = (d: string, strokeWidth: number, color = INK) => plump(d, strokeWidth / 2, color);

/** Three feathers that sweep out from behind the crest. */
function wing(side: number): string {
  const feathers = [
    'M150 150C230 146 310 128 392 84C376 150 300 196 150 206Z',
    'M150 204C230 204 296 194 362 166C340 222 270 250 150 256Z',
    'M150 252C210 256 268 252 322 236C300 280 240 300 150 302Z',
  ];
  // Reversed, so that the top feather is drawn last and overlaps those below. The roots at x 150
  // vanish behind the crest, which is about 204 wide on either side.
  const drawn = [...feathers].reverse().map((d) => inked(d, 16) + tag('path', { d, fill: 'url(#gold)' }));
  return tag('g', { transform: `scale(${side} 1)` }, ...drawn);
}

function crest(): string {
  // Shrinks the shield to leave a gold border: its top moves to y 26 and its tip to 536 * 0.9 + 26
  // = 508. The clip needs the same transform, or the stripes would miss the blue field.
  const field = 'translate(0 26) scale(0.9)';
  const stripes = [-170, -30, 110].map((x) => tag('rect', { x, width: 60, height: 540, fill: '#ffffff1c' }));
  const stars = [
    [-52, 454, 0.6],
    [0, 468, 0.9],
    [52, 452, 0.6],
  ].map(([x, y, scale]) => at({ x, y, scale }, inked(STAR, 9), tag('path', { d: STAR, fill: 'url(#gold)' })));
  return [
    inked(SHIELD, 20),
    tag('path', { d: SHIELD, fill: 'url(#gold)' }),
    tag('clipPath', { id: 'field' }, tag('path', { d: SHIELD, transform: field })),
    tag('path', { d: SHIELD, transform: field, fill: 'url(#blue)', stroke: INK, strokeWidth: 8 }),
    tag('g', { clipPath: 'url(#field)' }, ...stripes, tag('circle', { cy: 164, r: 190, fill: 'url(#shine)' })),
    place(football(184), -92, 50),
    ...stars,
  ].join('');
}

function word(): string {
  const kick = lettering('KICK', { ...WORD, align: 'right', x: -22 });
  const vale = lettering('VALE', { ...WORD, align: 'left', x: -12 });
  // Copies from y 16 up to y 1, the lowest first, so each covers the one below and the letters
  // seem 16 deep.
  const sides = Array.from({ length: DEPTH }, (_, step) =>
    at({ y: DEPTH - step }, inked(kick, 4, '#3a6fd8') + inked(vale, 4, '#b4630a')),
  );
  // Both ink outlines and the bar filling the gaps between letters must come before the sides and
  // faces, which they would otherwise hide.
  return tag(
    'g',
    { transform: 'translate(-2 396) skewY(-4)' },
    at({ y: DEPTH + 2 }, inked(kick + vale, 38)),
    inked(kick + vale, 38),
    tag('rect', { x: -380, y: -150, width: 780, height: 160, fill: INK }),
    ...sides,
    tag('path', { d: kick, fill: 'url(#silver)', stroke: '#ffffff', strokeWidth: 3 }),
    tag('path', { d: vale, fill: 'url(#gold)', stroke: '#fff3b8', strokeWidth: 3 }),
  );
}

export function logo(): string {
  const whole = wing(-1) + wing(1) + crest() + word();
  return svg(
    1000,
    620,
    linearGradient('gold', ['#fff6c2', ['#ffd84f', 0.48], ['#f9b126', 0.52], '#f59a1b']),
    linearGradient('silver', ['#ffffff', ['#ffffff', 0.48], ['#dbe9ff', 0.52], '#b5d0ff']),
    linearGradient('blue', ['#2f8cff', '#1544b4', '#12307e']),
    radialGradient('shine', ['#c8f0ff', '#7fd0ff00']),
    tag('g', { transform: 'translate(500 44)' }, blurred(28, inked(SHIELD, 24, '#020820aa')), whole),
  );
}
