/*
 * Draws the match screen's panels, buttons, drawers and team markers. Builders take a team's or
 * button's colours, so both sides get the same shapes, and glows are made at low resolution.
 * Panels without a width are left to stretch sideways.
 */
import { box, stretchy } from '#assets/drawing/box';
import { BUTTON_COLORS } from '#assets/drawing/buttonStyle';
import { CARD } from '#assets/drawing/motifs/card';
import { oval, slab } from '#assets/drawing/outlines';
import { coarse, insets, type Pictures } from '#assets/drawing/Picture';
import { fill, line, plump, scene } from '#assets/drawing/paint';
import { blurred } from '#assets/drawing/svg';
import { GO_BUTTON } from './layout';

const FOOT = '#050d26';
/**
 * Also serves as the type of a team's colours, so `OPPONENT` needs the same fields.
 */
const MY_TEAM = { fill: ['#3b67c9', '#17347a'], rim: '#8fd4ff' };
const OPPONENT = { fill: ['#b8343c', '#5e1630'], rim: '#ff9a8a' };

/**
 * Expects exactly the order top, bottom, foot; the foot colour forms the dark lower edge. The
 * gloss is 410 wide and centred at x 250, measured from the button's top left corner.
 */
function goButton([top, bottom, foot]: string[]) {
  const { width, height } = GO_BUTTON;
  return box({
    width,
    height,
    radius: height / 2,
    fill: [top, bottom],
    innerShadows: [
      { y: -16, color: foot },
      { y: 8, color: '#ffffff99' },
    ],
    shadows: [{ y: 12, blur: 22, color: '#00000099' }],
    content: fill(slab(width - 90, 62, 31, width / 2, 48), ['#ffffff66', '#ffffff00']),
  });
}

const teamPanel = ({ fill, rim }: typeof MY_TEAM) =>
  stretchy({
    height: 300,
    radius: 44,
    fill,
    innerShadows: [{ spread: 6, color: rim }],
    shadows: [
      { y: 22, blur: 36, color: '#00000099' },
      { y: 10, color: FOOT },
    ],
  });

/**
 * Points up, in the rim colour of the team's panel.
 */
const pointer = ({ rim }: typeof MY_TEAM) => scene(72, 40, plump('M-28 14L0 -14L28 14Z', 5, rim));

/** At a quarter of its size, since nothing in it is sharp. */
const teamGlow = (color: string) => scene(160, 80, blurred(24, fill(oval(52, 16), color)));

/** White light around a rounded shape, hanging over the shape's own box. */
function aura(width: number, height: number, radius: number) {
  // The shape is centred on the origin, as the scene around it is, so it needs no offset.
  const shape = slab(width, height, radius);
  const light = blurred(22, line(shape, 22, '#ffffff')) + line(shape, 6, '#ffffff');
  // The scene is 80 larger each way, which is 40 on every side, and the overhang must match that
  // for the light to line up with the shape. The go button's aura is thus 580 by 264.
  return coarse(0.5, { svg: scene(width + 80, height + 80, light), overhang: insets(40) });
}

/**
 * The lower panel rounds its top corners and casts its shadow upwards; the upper one does the
 * reverse. `GoAura` takes its size from the button's layout, with half the height as radius like
 * the button, so the two stay aligned. The drawer's rim has a fully transparent fill and repeats
 * the drawer's height and radius, so it can lie over it.
 */
export default {
  LowerPanel: stretchy({
    height: 400,
    radius: [56, 56, 0, 0],
    fill: ['#23489b', ['#0c1f4a', 0.7], '#0c1f4a'],
    innerShadows: [{ y: 6, color: '#ffffff4d' }],
    shadows: [{ y: -4, blur: 24, color: '#00000088' }],
  }),
  UpperPanel: stretchy({
    height: 400,
    radius: [0, 0, 44, 44],
    fill: ['#0c1f4a', ['#17347a', 0.6], '#0c1f4a'],
    shadows: [
      { y: 14, blur: 24, color: '#00000088' },
      { y: 8, color: FOOT },
    ],
  }),
  Go: goButton(['#a4ffae', '#1fae47', '#0b6127']),
  Stop: goButton(BUTTON_COLORS.Danger),
  GoAura: aura(GO_BUTTON.width, GO_BUTTON.height, GO_BUTTON.height / 2),
  CardAura: aura(CARD.width, CARD.height, 30),
  Chevron: scene(60, 120, line('M-16 -46L16 0L-16 46', 20, '#ffffff')),
  Drawer: stretchy({
    height: 140,
    radius: 34,
    fill: ['#12285fee', '#081433ee'],
    shadows: [{ y: 6, blur: 10, color: '#00000066' }],
  }),
  DrawerRim: stretchy({
    height: 140,
    radius: 34,
    fill: ['#ffffff00'],
    innerShadows: [
      { blur: 20, spread: 2, color: '#ffffff88' },
      { spread: 4, color: '#ffffff' },
    ],
  }),
  GaugeRing: scene(132, 132, fill(oval(64), '#061030'), line(oval(62), 6, ['#ffffff', '#8091b5'])),
  PanelMyTeam: teamPanel(MY_TEAM),
  PanelOpponent: teamPanel(OPPONENT),
  PointerMyTeam: pointer(MY_TEAM),
  PointerOpponent: pointer(OPPONENT),
  GlowMyTeam: teamGlow('#2a83f0'),
  GlowOpponent: teamGlow('#e8382a'),
} satisfies Pictures;
