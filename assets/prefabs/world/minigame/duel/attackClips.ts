/*
 * Choreographs the player's run-up, his three attacks with their outcomes, and the team-mate who
 * takes the pass. An attack is split in two: a start that is the same for both outcomes, and a
 * sequel for winning or losing that picks up from the start's last stance. The sequel has to be
 * played when the start ends. Places are x and z from the spot of the ball, and times within an
 * attack count from the end of the slow-out.
 */
import { FOLLOWING_THROUGH, STANDING, STRIDE, STRIKING, WINDING_UP } from '../../../../models/footballer/clips';
import {
  CHEERING,
  GRIEVING,
  HANDS_ON_HEAD,
  inTriumph,
  KNEE_SLIDE,
  KNEELING,
  LEAPING,
  lasting,
  type Mood,
  PRONE,
  PUMPING,
  REJOICING,
} from './feelings';
import { acting, INTRO, type Key, KICK, pose, running, SLOW_MOTION, SLOW_OUT, TO_GOAL } from './moves';

/**
 * He covers 9.9 metres by the start of the slow motion and only 1.1 after it. The run ends at z
 * 1.9, where `duelSlowout` takes over.
 */
const approach = running(0, [0, -0.3, 12.9], [SLOW_MOTION, -0.2, 3], [INTRO, -0.2, 1.9]);
/**
 * Ends the slow-out and begins each attack, so that the two clips join without a jump.
 */
const windUp = (seconds: number) => pose([seconds, -0.1, 0.58], WINDING_UP, TO_GOAL);
const touch: Key[] = [windUp(0), pose([KICK, -0.12, 0.32], STRIKING, TO_GOAL)];

/**
 * The heading changes only after the ball is hit, so a shot and a pass look alike up to `KICK`.
 */
const kick = (heading: number): Key[] => [
  ...touch,
  pose([0.28, -0.14, 0.06], FOLLOWING_THROUGH, heading),
  pose([0.55, -0.16, -0.3], STRIDE[3], heading),
];

/** Around the defender, and on toward the goal. */
const breakaway = running(3, [0.22, 0.15, -0.15], [0.72, 1.75, -2.1], [1.15, 1.8, -4.3], [1.55, 1.5, -5.9]);
/**
 * Counts the keys up to and including the first one after 0.55 seconds. The first leg is about
 * 2.52 metres, hence five steps with keys at 0.22, 0.32, 0.42, 0.52, 0.62 and 0.72: the key at
 * 0.62 has index 4, so this is 5. If no key came later than 0.55 it would be 0, and the whole run
 * would move into the sequel.
 */
const pastHim = breakaway.findIndex(([seconds]) => seconds > 0.55) + 1;

/** He looks after the ball, turns away from it, and sinks to his knees. */
const despairing = (heading: number, turned: number): Key[] => [
  pose([0.85, -0.18, -0.5], STANDING, heading),
  pose([1.15, -0.18, -0.52], HANDS_ON_HEAD, heading + (turned - heading) * 0.3),
  pose([1.6, -0.2, -0.5], HANDS_ON_HEAD, turned),
  pose([1.95, -0.2, -0.4], KNEELING, turned),
];

/** He begins in the same way whether he wins or loses. What follows goes by the same clock. */
function attack(name: string, start: readonly Key[], joy: Mood, won: readonly Key[], lost: readonly Key[]) {
  // The last key is where the outcomes part: its time becomes the zero of both sequels.
  const [turn, stance] = start[start.length - 1];
  // Outcome keys are written on the clock of the start and shifted here. The start of a shot ends
  // at 0.55, so a key at 0.85 plays 0.3 seconds into the sequel. Each outcome key must be later
  // than the start's last key, or its time would not come after the opening key at 0.
  const sequel = (keys: readonly Key[]): Key[] => [
    [0, stance],
    ...keys.map(([seconds, stance]): Key => [seconds - turn, stance]),
  ];
  // Five clips come out: the start, and for `Won` and `Lost` each a clip and its `Held` loop. The
  // time at which his face falls counts from the start of the `Lost` clip.
  return [
    acting(name, ...start),
    ...lasting(`${name}Won`, joy, ...sequel(won)),
    ...lasting(`${name}Lost`, GRIEVING, ...sequel(lost)),
  ];
}

/**
 * The knee slide is headed 360 and 366 because the run before it has a heading of about 352: the
 * numbers go on from there instead of dropping back to 0.
 */
export const playerClips = [
  acting('duelIntro', ...approach),
  acting(
    'duelSlowout',
    pose([0, -0.2, 1.9], STRIDE[2], TO_GOAL),
    pose([0.38, -0.17, 1.4], STRIDE[4], TO_GOAL),
    pose([0.62, -0.14, 0.95], STRIDE[5], TO_GOAL),
    windUp(SLOW_OUT),
  ),
  ...attack(
    'duelDribble',
    [...touch, ...breakaway.slice(0, pastHim)],
    REJOICING,
    [
      ...breakaway.slice(pastHim),
      pose([1.75, 1.35, -6.2], STANDING, 100),
      pose([1.95, 1.35, -6.2], LEAPING, 30),
      pose([2.2, 1.35, -6.2], CHEERING, 18),
    ],
    [
      pose([0.9, 1.7, -2.3], PRONE, TO_GOAL - 40),
      pose([1.3, 2, -2.7], PRONE, TO_GOAL - 50),
      pose([1.8, 1.8, -2.5], KNEELING, 10),
    ],
  ),
  ...attack(
    'duelShot',
    kick(TO_GOAL),
    PUMPING,
    [
      pose([0.85, -0.18, -0.5], STANDING, TO_GOAL),
      pose([1.05, -0.18, -0.5], LEAPING, TO_GOAL),
      ...inTriumph(running(0, [1.3, -0.3, -0.3], [1.8, -0.6, 1.8])),
      pose([2, -0.7, 2.6], KNEE_SLIDE, 360),
      pose([2.55, -0.7, 3.4], KNEE_SLIDE, 366),
    ],
    despairing(TO_GOAL, 28),
  ),
  ...attack(
    'duelPass',
    kick(TO_GOAL + 30),
    REJOICING,
    [
      ...inTriumph(running(4, [0.65, -0.3, -0.6], [1.9, -2.7, -8.3])),
      pose([2.1, -2.75, -8.5], LEAPING, 270),
      pose([2.4, -2.7, -8.5], CHEERING, 320),
    ],
    despairing(TO_GOAL + 30, -8),
  ),
];

/** From the slow-out on: he runs in on the left, takes the pass along, and waits for the one who played it. */
export const assistantClips = lasting(
  'duelPassAssist',
  { ...REJOICING, seconds: 0.29 },
  ...running(0, [0, -5.4, 1.6], [SLOW_OUT, -4.9, -1.2], [SLOW_OUT + 0.95, -4.2, -5.6], [SLOW_OUT + 1.55, -3.7, -8.2]),
  pose([SLOW_OUT + 1.9, -3.6, -8.6], STANDING, TO_GOAL - 60),
  pose([SLOW_OUT + 2.1, -3.6, -8.6], LEAPING, 90),
  pose([SLOW_OUT + 2.4, -3.7, -8.6], CHEERING, -10),
);
