/*
 * Choreographs the defender, who backs away during the intro, closes in during the slow-out and
 * then answers one of the three attacks. Each reaction is a single clip that contains the slow-out
 * as well, followed by a loop that holds its last stance. It therefore has to start together with
 * the slow-out, and not with the attack as the ball's clips do.
 */
import { READY } from '../../../../models/footballer/clips';
import { even, otherSide, type Stance } from '../../../../models/footballer/stance';
import { CHEERING, HANDS_ON_HEAD, LEAPING, lasting, type Mood, OWNING, REJOICING } from './feelings';
import { acting, INTRO, type Key, pose, SLOW_MOTION, SLOW_OUT, type Waypoint } from './moves';

/**
 * Crouched, with one side leading. Swapped with its mirror image from key to key, it becomes his
 * footwork.
 */
const JOCKEYING: Stance = {
  hips: [16, 10],
  back: [8, -8],
  head: [-16],
  armL: [6, 34, 46],
  armR: [24, 28, 56],
  legL: [54, 12, 50, -14],
  legR: [22, 14, 56, -18],
};
/** With the left leg, toward +x. */
const LUNGING: Stance = {
  hips: [10, 14, 14],
  back: [12, 0, -10],
  head: [6, 16],
  armL: [-10, 62, 24],
  armR: [30, 50, 40],
  legL: [34, 46, 8, 20],
  legR: [64, 0, 92, -30],
};
/**
 * Leaning far back with one leg stretched out. `slide` holds this stance for 0.35 seconds while he
 * glides on.
 */
const SLIDING: Stance = {
  hips: [-62, 0, -14],
  back: [30],
  head: [26],
  armL: [-46, 34, 14],
  armR: [70, 44, 40],
  legL: [56, 18, 62, 20],
  legR: [24, 2, 4, 24],
};
const SITTING = even([-44, 20, 8], [88, 10, 60, 20], { hips: [-34], back: [30], head: [24] });
const RISING = even([24, 20, 40], [84, 12, 112, -34], { hips: [22], back: [16], head: [-16] });
/**
 * In the air, 0.24 up, to block the shot.
 */
const WALL = even([-14, 12, 20], [12, 8, 30, 30], { air: 0.24, back: [8, 14], head: [10, 24] });

/**
 * The intro ends in this stance and place and each reaction begins in it, so the two join. With no
 * heading given he faces +z, toward the player.
 */
const waiting = (seconds: number) => pose([seconds, 0.55, -3.4], JOCKEYING);

/**
 * `griefAt` counts from the start of the clip, slow-out included: his face falls at 1.3 seconds,
 * half a second after the attack begins.
 */
const SORRY: Mood = { sway: { back: [14], head: [18] }, seconds: 1, griefAt: SLOW_OUT + 0.5 };

/** He closes in during the slow-out, and then acts: the keys count from its end. */
const reaction = (name: string, mood: Mood, ...keys: readonly Key[]) =>
  lasting(
    name,
    mood,
    waiting(0),
    pose([SLOW_OUT * 0.55, 0.4, -3.1], otherSide(JOCKEYING)),
    pose([SLOW_OUT, 0.2, -2.8], READY),
    ...keys.map(([seconds, stance]): Key => [SLOW_OUT + seconds, stance]),
  );

/** A slide to his right that is at full stretch at the waypoint. */
const slide = ([seconds, x, z]: Waypoint): Key[] => [
  pose([seconds / 2, x / 4, z - 0.15], otherSide(LUNGING), -40),
  pose([seconds, x, z], SLIDING, -70),
  pose([seconds + 0.35, x - 0.5, z + 0.15], SLIDING, -74),
  pose([seconds + 0.8, x - 0.6, z + 0.2], SITTING, -70),
];

/**
 * Seven keys, 0.33 seconds and 0.45 metres apart, take him from z -0.4 to -3.1 by the start of the
 * slow motion. Even steps are mirrored, the last one too, so the plain stance of `waiting` carries
 * on the alternation.
 */
const backingOff = Array.from({ length: 7 }, (_, step) =>
  pose([(SLOW_MOTION * step) / 6, 0.55, -0.4 - 0.45 * step], step % 2 ? JOCKEYING : otherSide(JOCKEYING)),
);

/**
 * The moments of contact repeat the ball's `TOUCHES` as plain numbers: 0.42 for the dribble and
 * the pass, 0.24 for the shot. If one changes, the other has to follow. A slide adds keys up to
 * 0.8 seconds after its waypoint, so what follows must come later: the one at 0.42 ends at 1.22,
 * and he rises at 1.45. On the clip's own clock all of these come 0.8 seconds later, after the
 * slow-out.
 */
export const defenderClips = [
  acting('duelIntro', ...backingOff, waiting(INTRO)),
  ...reaction(
    'duelDribbleDefWin',
    { sway: { back: [-2], head: [8, 14] }, seconds: 0.6 },
    pose([0.42, 0.3, -2.15], LUNGING),
    pose([0.8, 0.5, -1.6], JOCKEYING, -10),
    pose([1.1, 0.2, -1.2], otherSide(JOCKEYING), -24),
    pose([1.45, 0.05, -1.1], OWNING, 10),
  ),
  ...reaction('duelDribbleDefFail', SORRY, ...slide([0.45, -0.6, -2.3])),
  ...reaction(
    'duelShotDefWin',
    REJOICING,
    pose([0.24, 0, -2.6], WALL),
    pose([0.6, 0, -2.8], READY),
    pose([0.85, 0, -2.8], LEAPING, 10),
    pose([1.1, 0, -2.8], CHEERING, 24),
  ),
  ...reaction(
    'duelShotDefFail',
    SORRY,
    pose([0.3, 0.5, -2.6], LUNGING),
    pose([0.75, 0.7, -2.7], READY, -70),
    pose([1.2, 0.7, -2.8], HANDS_ON_HEAD, -160),
    pose([1.9, 0.7, -2.8], HANDS_ON_HEAD, -20),
  ),
  ...reaction(
    'duelPassDefWin',
    REJOICING,
    ...slide([0.42, -0.75, -2.55]),
    pose([1.45, -1.5, -2.3], RISING, -50),
    pose([1.7, -1.55, -2.25], LEAPING, -20),
    pose([1.95, -1.55, -2.25], CHEERING, -10),
  ),
  ...reaction('duelPassDefFail', SORRY, ...slide([0.7, -0.6, -2.6])),
];
