/**
 * The keeper's and the ball's clips for each zone of the goal, on the keeper's left. A ball's clip flies straight ahead
 * and is as high as its zone's lower edge when it is met; the game adds the rest of the way to the very spot that was
 * aimed at, and moves the keeper after it.
 */
import { shares } from '#engine/3d/MeshBuilder';
import { SkeletalClip } from '#engine/3d/SkeletalClip';
import { BALL_RADIUS, flight, LINE, type Touch } from '../../../../models/ball';
import { LYING, READY, RESTING, SPRINGING, STANDING } from '../../../../models/footballer/clips';
import { gatheringAt, gripOf, stretchingTo } from '../../../../models/footballer/reach';
import { even, keysOf, type Stance } from '../../../../models/footballer/stance';

/** The keeper's hands come to (x, y) after so many seconds; the ball comes at the height `low`. */
type Save = readonly [zone: number, x: number, y: number, low: number, seconds?: number];

const FLIGHT_SECONDS = 0.4;

const DIVES: readonly Save[] = [
  [1, 2.87, 0.2, 0, 0.432],
  [2, 2.87, 0.4, 0.271, 0.432],
  [3, 2.33, 1.52, 1.466],
  [4, 2.33, 0.98, 0.922],
  [5, 2.33, 0.6, 0.541],
  [6, 2, 2.05, 2.01],
  [7, 1.19, 2.26, 2.167],
  [8, 1.52, 2.09, 2.01],
  [13, 2.12, 0.3, 0, 0.466],
  [14, 1.6, 0.73, 0.541],
  [15, 1.6, 1.2, 0.922],
  [16, 1.6, 1.92, 1.831],
  [17, 1.67, 1.74, 1.652],
  [18, 1.73, 1.57, 1.482],
];

/** He comes down on his feet. */
const LEAPS: readonly Save[] = [
  [9, 0, 2.26, 2.167],
  [10, 0.83, 2.26, 2.167],
  [11, 0.41, 2.26, 2.167],
  [19, 1.12, 2.09, 2.01],
  [30, 1.04, 2.09, 2.01],
  [31, 0.96, 1.92, 1.831],
  [32, 0.96, 1.74, 1.652],
  [33, 0.96, 1.57, 1.482],
];
/** The game does not steer the ball into this zone, so the clip does. */
const UNSTEERED_ZONE = 30;

const BLOCKS: readonly Save[] = [
  [24, 0.22, 0.3, 0],
  [25, 0.43, 0.3, 0],
  [28, 0.14, 0.85, 0.593],
  [29, 0.43, 0.85, 0.593],
];

const LOW_CATCHES: readonly Save[] = [
  [23, 0, 0.25, 0, 0.433],
  [26, 0, 0.72, 0.593],
];

/** Each has three zones beside it, "-1" to "-3", which he reaches after a step aside. */
const HIGH_CATCHES: readonly Save[] = [
  [12, 0, 1.98, 1.939],
  [20, 0, 1.76, 1.71],
  [21, 0, 1.54, 1.482],
  [22, 0, 1.36, 1.303],
  [27, 0, 1.16, 1.099],
];
const STEPS = [1, 2, 3];
const STEP = { width: 0.27, seconds: 0.2 };

const nameOf = (zone: number | string) => `penaltyDeflectionZone${zone}`;
const moved = (stance: Stance, x: number): Stance => ({ ...stance, at: [x, 0.3] });
const placeOf = (stance: Stance) => stance.at?.[0] ?? 0;

function dive([zone, x, y, , seconds = FLIGHT_SECONDS]: Save): SkeletalClip {
  const stretched = stretchingTo(x, y);
  const landing = seconds + 0.2 + y * 0.1;
  const keys = keysOf(
    [0, READY],
    [0.16, moved(SPRINGING, placeOf(stretched) * 0.3)],
    [seconds, stretched],
    [landing, moved(LYING, Math.max(placeOf(stretched) + 0.25, x - 0.75))],
    [1.4, moved(RESTING, Math.max(placeOf(stretched) + 0.35, x - 0.65))],
  );
  return new SkeletalClip(nameOf(zone), keys);
}

function leap([zone, x, y]: Save): SkeletalClip {
  const stretched = stretchingTo(x, y);
  const aside = placeOf(stretched) * 1.5;
  const keys = keysOf(
    [0, READY],
    [0.12, moved(gatheringAt(0, 0.9), 0)],
    [FLIGHT_SECONDS, stretched],
    [0.8, moved(READY, aside)],
    [1.4, moved(STANDING, aside)],
  );
  return new SkeletalClip(nameOf(zone), keys);
}

const HUGGING = even([14, 4, 92, 22], [8, 6, 12, -5], { back: [8], head: [8] });
const STEPPING: Stance = { ...READY, air: 0.06, armL: [60, 12, 60], armR: [60, 12, 60], legL: [34, 24, 36, -10] };

function gather(name: string, [, x, y]: Save, from: Stance, seconds: number, last: Stance): SkeletalClip {
  const meeting = gatheringAt(x, y);
  const keys = keysOf([0, from], [seconds, meeting], [seconds + 0.12, meeting], [seconds + 0.9, moved(last, x)]);
  return new SkeletalClip(name, keys);
}

const onTheSpot = (save: Save, last: Stance) => gather(nameOf(save[0]), save, READY, save[4] ?? FLIGHT_SECONDS, last);

/** Only the first step leaves him the time to hold the ball. */
const afterStep = (save: Save, step: number) =>
  gather(`${nameOf(save[0])}-${step}`, save, STEPPING, FLIGHT_SECONDS - STEP.seconds, step === 1 ? HUGGING : STANDING);

/** The ball bounces off his hands and away toward the side. */
function parried({ name }: SkeletalClip, [, reach, , low, seconds = FLIGHT_SECONDS]: Save, x: number, z: number) {
  const aside = 0.6 + reach * 0.6;
  return flight(
    name,
    [seconds, x, Math.max(low - BALL_RADIUS, 0), z],
    [seconds + 0.65, x + aside, 0, z + 2.2],
    [seconds + 1, x + aside * 1.4, 0, z + 3.1],
    [seconds + 1.2, x + aside * 1.55, 0, z + 3.4],
    [seconds + 1.3, x + aside * 1.58, 0, z + 3.46],
  );
}

/** Where the ball lies in the keeper's hands, at a moment of his clip. */
function inHands(keeper: SkeletalClip, seconds: number): { y: number; z: number } {
  const { y, z } = gripOf(keeper.poseAt(seconds));
  return { y: y - BALL_RADIUS, z: LINE + z + BALL_RADIUS / 2 };
}

/** @param delay how much later than the ball's clip the keeper's starts */
function held(keeper: SkeletalClip, [, , , low, seconds = FLIGHT_SECONDS]: Save, x = 0, delay = 0): SkeletalClip {
  const carrying = shares(12).map((share): Touch => {
    const time = seconds + share * (keeper.duration + delay - seconds);
    const { y, z } = inHands(keeper, time - delay);
    return [time, x, share === 0 ? Math.max(low - BALL_RADIUS, 0) : y, z];
  });
  return flight(keeper.name, ...carrying);
}

type Pair = readonly [keeper: SkeletalClip, ball: SkeletalClip];

function parry(keeper: SkeletalClip, save: Save, x = 0, delay = 0): Pair {
  const { z } = inHands(keeper, (save[4] ?? FLIGHT_SECONDS) - delay);
  return [keeper, parried(keeper, save, x, z + BALL_RADIUS)];
}

const hold = (keeper: SkeletalClip, save: Save, x = 0, delay = 0): Pair => [keeper, held(keeper, save, x, delay)];

const pairs = [
  ...DIVES.map((save) => parry(dive(save), save)),
  ...LEAPS.map((save) => parry(leap(save), save, save[0] === UNSTEERED_ZONE ? save[1] : 0)),
  ...BLOCKS.map((save) => parry(onTheSpot(save, STANDING), save)),
  ...[...LOW_CATCHES, ...HIGH_CATCHES].map((save) => hold(onTheSpot(save, HUGGING), save)),
  ...HIGH_CATCHES.flatMap((save) =>
    STEPS.map((step) => (step === 1 ? hold : parry)(afterStep(save, step), save, step * STEP.width, STEP.seconds)),
  ),
];

/** On the spot: the game moves him aside. */
const transition = (step: number) =>
  new SkeletalClip(
    `penaltyDeflectionTransition${step}`,
    keysOf([0, READY], [STEP.seconds / 2, { ...STEPPING, hips: [16, 0, -5 * step] }], [STEP.seconds, STEPPING]),
  );

export const keeperSaves = [...pairs.map(([keeper]) => keeper), ...STEPS.map(transition)];
export const ballSaves = pairs.map(([, ball]) => ball);
