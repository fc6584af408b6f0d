/*
 * Draws the lobby's stretchable surfaces: cards, list rows, buttons, tabs and tags. Small builders
 * fix the shape and take the colours, so variants of a surface stay the same size. Slices mark the
 * borders that keep their shape, and they have to enclose corners, slants and glows.
 */
import { box } from '#assets/drawing/box';
import { BUTTON_COLORS, buttonStyle } from '#assets/drawing/buttonStyle';
import { oval, slab } from '#assets/drawing/outlines';
import { insets, type Picture } from '#assets/drawing/Picture';
import { ACROSS, clipped, fill, line, scene } from '#assets/drawing/paint';
import { svg } from '#assets/drawing/svg';

const FOOT = '#050d26';
const GOLD = '#ffd257';

/** The kit's panel in other colours. */
const card = (colors: string[]) =>
  box({
    width: 200,
    height: 294,
    radius: 44,
    fill: colors,
    innerShadows: [
      { spread: 4, color: '#ffffff1a' },
      { y: 5, color: '#ffffff44' },
    ],
    shadows: [
      { y: 26, blur: 40, color: '#00000088' },
      { y: 14, color: FOOT },
    ],
    slice: insets(48, 54),
  });

/** Lies on the left half of a match card: slanted floodlight over a goal area. */
function ownSide(): string {
  // Both beams shift left by 70 over the full height, so their edges run parallel. The clip rounds
  // the left corners only, since the right edge meets the middle of the card.
  const light = ['#5fa0ffcc', '#4f8dff22'];
  return svg(
    420,
    286,
    clipped(
      'M40 0H420V286H40A40 40 0 0 1 0 246V40A40 40 0 0 1 40 0Z',
      fill('M0 0H340L270 286H0Z', light, ACROSS),
      fill('M356 0H378L308 286H286Z', '#4f8dff30'),
    ),
  );
}

const pitchLines = () =>
  scene(520, 143, line(`M0 -72V72${oval(58)}M-260 -46H-204V46H-260M260 -46H204V46H260`, 2, '#ffffff'));

const ROW_WIDTH = 560;
/**
 * Two ends of 270 leave 20 of the 560 free in the middle, so the glows never meet.
 */
const ROW_END = 270;

/** A list row whose ends may glow. It stretches between them. */
function litRow(left?: string, right?: string, rim = { spread: 3, color: '#ffffff12' }): Picture {
  // The box's content is measured from its top left corner, hence the centre at (280, 64).
  const shape = slab(ROW_WIDTH, 128, 28, ROW_WIDTH / 2, 64);
  const end = (x: number, colors: string[]) => fill(`M${x} 0h${ROW_END}v128H${x}Z`, colors, ACROSS);
  // Alpha digits are appended, so the colours must be six-digit hex. Each glow fades towards the
  // middle: the right one runs from x 290 to 560.
  const glows = [
    left ? end(0, [`${left}aa`, `${left}00`]) : '',
    right ? end(ROW_WIDTH - ROW_END, [`${right}00`, `${right}aa`]) : '',
  ];
  // The sideways slice is 274, a little more than a glow's 270, so the glows keep their width
  // while the 12 between the slices stretch.
  return box({
    width: ROW_WIDTH,
    height: 128,
    radius: 28,
    fill: ['#2a4c9a', '#1b3677'],
    innerShadows: [rim, { y: 4, color: '#ffffff30' }],
    shadows: [{ y: 6, color: `${FOOT}cc` }],
    content: clipped(shape, ...glows),
    slice: insets(32, ROW_END + 4),
  });
}

/**
 * Builds a small coloured label; it is not the SVG helper that other files import under this name.
 */
const tag = (colors: string[]) =>
  box({
    width: 48,
    height: 44,
    radius: 14,
    fill: colors,
    innerShadows: [{ y: 3, color: '#ffffff66' }],
    shadows: [{ y: 3, color: '#00000066' }],
    slice: insets(16),
  });

/**
 * `CardShade` and `CardRim` repeat the cards' radius of 44 and must follow it to fit over them.
 * The buttons set `width` after the spread, or the style's own could win. The splash's right edge
 * slants by 36, within its slice of 44.
 */
export const surfaces = {
  QuickMatchCard: card(['#7a45d6', '#4c279e', '#341a73']),
  PenaltyCard: card(['#17936f', '#0e634f', '#0a453f']),
  /** White, to be tinted. */
  CardShade: box({ width: 104, height: 104, radius: 44, fill: ['#ffffff'], slice: insets(48) }),
  /** Goes over the card that wants a tap. */
  CardRim: box({
    width: 104,
    height: 104,
    radius: 44,
    fill: ['#ffffff0a'],
    innerShadows: [{ spread: 5, color: GOLD }],
    slice: insets(48),
  }),
  OwnSide: ownSide(),
  PitchLines: pitchLines(),
  TitleTab: box({
    width: 72,
    height: 54,
    radius: [0, 0, 26, 26],
    fill: ['#ffe27a', '#f5a524'],
    slice: insets(8, 30, 28),
  }),
  PlayBig: box({ ...buttonStyle(BUTTON_COLORS.Primary, 1), width: 380 }),
  PlaySmall: box({ ...buttonStyle(BUTTON_COLORS.Secondary, 0.88), width: 340 }),

  RowMine: litRow(undefined, undefined, { spread: 4, color: GOLD }),
  RowLeftWon: litRow('#22b84a'),
  RowRightWon: litRow(undefined, '#22b84a'),
  RowDraw: litRow('#7f93c4', '#7f93c4'),
  RowOurGoal: litRow('#2aa9ff'),
  RowTheirGoal: litRow('#e8442e'),
  Splash: {
    svg: svg(160, 128, fill('M28 0H160L124 128H28A28 28 0 0 1 0 100V28A28 28 0 0 1 28 0Z', ['#4f8dff88', '#2353b888'])),
    slice: insets(32, 44, 32, 32),
  },

  TagRed: tag(['#ff6354', '#e0281c']),
  TagGold: tag(['#ffe27a', '#f5a524']),
  TagSilver: tag(['#eaf1fd', '#a9b9da']),
};
