/**
 * The half of the goal's mouth at negative x, cut into the zones for which the keeper and the ball have save clips.
 * Each row also says how both are nudged from their clips, so that they meet at the very spot that was aimed at.
 */
import type { Point } from '#engine/math/geometry';

type Span = readonly [from: number, to: number];

export interface GateZone {
  /** Also that of the two clips. */
  readonly name: string;
  /** A clip that the keeper plays first. */
  readonly transition?: string;
  /** Top left and bottom right, edges included. */
  readonly size: readonly [Point, Point];
  /** Clip seconds: when the keeper's nudge starts, and when it reaches each of its places. */
  readonly goalkeeperTime?: readonly number[];
  /** His x at those times for a ball at the zone's outer edge. For one at the inner edge he stays at the first. */
  readonly goalkeeperDeltaX?: readonly number[];
  /** His y for a ball at the zone's bottom and at its top. */
  readonly goalkeeperDeltaY?: Span;
  readonly goalkeeperReturnY?: boolean;
  /** Clip seconds: when the ball's nudge starts, when it is met, and when it is back on its clip. */
  readonly ballTime: readonly [number, number, number];
  /** Its offsets for the zone's inner lower corner and for its outer upper one. */
  readonly ballWindow: readonly [Point, Point];
  readonly ballReturnX: boolean;
  readonly ballReturnY: boolean;
  /** The keeper may dive here when the ball goes elsewhere. */
  readonly availableForMiss: boolean;
}

const BALL_RADIUS = 0.125;
/** Further out or up, the ball would touch the frame. */
const LIMIT = { x: -3.45, y: 2.32 };
const STEP_WIDTH = 0.27;
/** The keeper's landing carries him this much further than the ball has drawn him. */
const FOLLOW_THROUGH = 1.3;

const point = (x: number, y: number): Point => ({ x, y });

/** A ball that is knocked away by a keeper who needs no nudge. Its clip flies to `clipX`, along the zone's bottom. */
function parry(id: number | string, [outer, inner]: Span, [bottom, top]: Span, clipX = 0): GateZone {
  const rise = Math.min(top, LIMIT.y) - Math.max(bottom, BALL_RADIUS);
  return {
    name: `penaltyDeflectionZone${id}`,
    size: [point(outer, top), point(inner, bottom)],
    ballTime: [0.133, 0.4, 0.765],
    ballWindow: [point(inner - clipX, 0), point(Math.max(outer, LIMIT.x) - clipX, rise)],
    ballReturnX: false,
    ballReturnY: true,
    availableForMiss: false,
  };
}

/** The ball ends in his hands. */
const held = (zone: GateZone): GateZone => ({ ...zone, ballTime: [0.133, 0.4, 0.466], ballReturnX: true });

/** In his clip his hands come to `handsX`; by default that is the zone's inner edge. */
function dive(id: number, x: Span, y: Span, handsX = x[1]): GateZone {
  const reach = Math.max(x[0], LIMIT.x) - handsX;
  // Where the clip overshoots the zone, he is held back.
  const start = (x[1] - handsX) / 2;
  return {
    ...parry(id, x, y),
    goalkeeperTime: [0.133, 0.4, 0.632],
    goalkeeperDeltaX: [start, reach, reach * FOLLOW_THROUGH],
    availableForMiss: true,
  };
}

/** Into a zone so tall that he also has to rise with the ball. */
const highDive = (id: number, x: Span, y: Span, rise: number): GateZone => ({
  ...dive(id, x, y),
  goalkeeperDeltaY: [0, rise],
  goalkeeperReturnY: true,
});

const cornerDive = (id: number, y: Span, rise: number): GateZone => ({
  ...parry(id, [-3.581, -2.962], y),
  goalkeeperTime: [0.333, 0.4666],
  goalkeeperDeltaX: [0, -0.569],
  ballTime: [0.133, 0.432, 0.766],
  ballWindow: [point(-2.871, 0), point(-3.431, rise)],
  availableForMiss: true,
});

/** He stays on his feet and gets his body behind the ball. */
const block = (id: number, x: Span, y: Span): GateZone => ({
  ...parry(id, x, y),
  goalkeeperTime: [0.133, 0.4],
  goalkeeperDeltaX: [0, x[0] - x[1]],
});

/** A catch in the middle, and the three zones beside it, which he reaches after a step aside. */
function catches(id: number, y: Span, outer: number, lastTransition = 3): GateZone[] {
  const aside = (step: number, x: Span, transition = step): GateZone => ({
    ...parry(`${id}-${step}`, x, y, -STEP_WIDTH * step),
    transition: `penaltyDeflectionTransition${transition}`,
    goalkeeperTime: [0, 0.2666],
    goalkeeperDeltaX: [-STEP_WIDTH * step, -STEP_WIDTH * step],
  });
  return [
    held(parry(id, [-0.137, 0.137], y)),
    held(aside(1, [-0.41, -0.137])),
    aside(2, [-0.684, -0.41]),
    aside(3, [outer, -0.684], lastTransition),
  ];
}

const [overhead, besideOverhead, ...furtherOverhead] = catches(12, [1.939, 2.167], -0.957);

/** On a shared edge the earlier row holds. */
export const ZONES: readonly GateZone[] = [
  cornerDive(1, [0, 0.271], 0.2),
  cornerDive(2, [0.271, 0.541], 0.27),
  {
    ...highDive(3, [-3.581, -2.347], [1.466, 2.01], 0.389),
    goalkeeperTime: [0.133, 0.399, 0.632],
    goalkeeperDeltaX: [0, -1.105, -1.746],
    ballTime: [0.133, 0.399, 0.765],
    ballWindow: [point(-2.333, 0), point(-3.548, 0.506)],
  },
  highDive(4, [-3.581, -2.347], [0.922, 1.466], 0.43),
  highDive(5, [-3.581, -2.347], [0.541, 0.922], 0.27),
  highDive(6, [-3.581, -2.001], [2.01, 2.395], 0.22),
  dive(7, [-2.001, -1.19], [2.167, 2.395]),
  dive(8, [-2.001, -1.523], [2.01, 2.167]),
  dive(9, [-0.405, 0], [2.167, 2.395]),
  dive(10, [-1.19, -0.825], [2.167, 2.395]),
  dive(11, [-0.825, -0.405], [2.167, 2.395]),
  { ...overhead, ballWindow: [point(0.118, 0.081), point(-0.081, 0.185)] },
  { ...besideOverhead, ballWindow: [point(0.128, 0), point(-0.117, 0.215)] },
  ...furtherOverhead,
  {
    ...parry(13, [-2.962, -0.895], [0, 0.541]),
    goalkeeperTime: [0.233, 0.466],
    goalkeeperDeltaX: [0, -0.758],
    ballTime: [0.133, 0.466, 1.366],
    ballWindow: [point(-0.878, 0), point(-2.883, 0.468)],
    availableForMiss: true,
  },
  dive(14, [-2.347, -0.895], [0.541, 0.922], -1.6),
  dive(15, [-2.347, -0.895], [0.922, 1.482], -1.6),
  dive(16, [-2.347, -1.596], [1.831, 2.01]),
  dive(17, [-2.347, -1.674], [1.652, 1.831]),
  dive(18, [-2.347, -1.729], [1.482, 1.652]),
  dive(19, [-1.523, -1.121], [2.01, 2.167]),
  ...catches(20, [1.71, 1.939], -0.957),
  ...catches(21, [1.482, 1.71], -0.957),
  ...catches(22, [1.303, 1.482], -0.895),
  {
    ...held(parry(23, [-0.216, 0], [0, 0.593])),
    ballTime: [0.233, 0.433, 0.5],
    ballWindow: [point(0, 0), point(-0.117, 0.461)],
  },
  block(24, [-0.431, -0.216], [0, 0.593]),
  block(25, [-0.895, -0.431], [0, 0.593]),
  held(parry(26, [-0.137, 0], [0.593, 1.099])),
  ...catches(27, [1.099, 1.303], -0.895, 2),
  block(28, [-0.431, -0.137], [0.593, 1.099]),
  block(29, [-0.895, -0.431], [0.593, 1.099]),
  { ...parry(30, [-1.121, -0.957], [2.01, 2.167], -1.04), ballReturnX: true, availableForMiss: true },
  dive(31, [-1.596, -0.957], [1.831, 2.01]),
  dive(32, [-1.674, -0.957], [1.652, 1.831]),
  dive(33, [-1.729, -0.957], [1.482, 1.652]),
];
