/** What an outcome does to them: stances, and how they hold them. */
import { SkeletalClip } from '#engine/3d/SkeletalClip';
import { FACE_FALLS } from '#game/view/component/LookComponent';
import { even, keysOf, type Stance } from '../../../../models/footballer/stance';
import type { Key } from './moves';

export const HANDS_ON_HEAD = even([160, 22, 50, -34], [4, 6, 8, -3], { back: [-10], head: [-6] });
export const KNEELING = even([160, 22, 50, -34], [28, 8, 118, 40], { hips: [-8], back: [8], head: [4] });
export const PRONE = even([160, 20, 40], [0, 8, 10, 60], { hips: [86], back: [-6], head: [-20] });

/** His arms make a V. */
export const CHEERING = even([-8, 132, 14], [14, 10, 26, -12], { back: [-6], head: [-10] });
export const LEAPING: Stance = { ...CHEERING, air: 0.4, legL: [-10, 10, 64, 40], legR: [34, 10, 78, 30] };
export const KNEE_SLIDE: Stance = { ...even([-8, 128, 16], [-22, 12, 96, 50]), hips: [-8], back: [-22], head: [-14] };
/** The arms of one who runs off in triumph. */
const WINGS: Partial<Stance> = { armL: [6, 100, 8], armR: [6, 100, 8], back: [-4], head: [-10] };
/** With a foot on the ball. */
export const OWNING = even([-20, 6, 56, 66], [0, 8, 4, -4], { legR: [44, 8, 58, -10], back: [-10], head: [-8] });

export const inTriumph = (run: readonly Key[]): Key[] =>
  run.map(([seconds, stance]) => [seconds, { ...stance, ...WINGS }]);

export interface Mood {
  /** What he does over and over, from the last stance and back to it. */
  readonly sway: Partial<Stance>;
  readonly seconds: number;
  /** When his face falls, if it does. */
  readonly griefAt?: number;
}

/** Down on his knees, he hides his face and looks up again. */
export const GRIEVING: Mood = {
  sway: { armL: [100, 30, 90, 15], armR: [100, 30, 90, 15], back: [38], head: [28] },
  seconds: 1,
  griefAt: 0.3,
};
/** On his knees, with both fists. */
export const PUMPING: Mood = { sway: { armL: [0, 108, 60], armR: [0, 108, 60], back: [-8] }, seconds: 0.3 };
/** He hops on the spot. */
export const REJOICING: Mood = { sway: { ...LEAPING, air: 0.22 }, seconds: 0.26 };

/** A clip, and what goes on after it for as long as the player looks on: under its name and "Held". */
export function lasting(name: string, { sway, seconds, griefAt }: Mood, ...keys: readonly Key[]): SkeletalClip[] {
  const [, last] = keys[keys.length - 1];
  return [
    new SkeletalClip(name, keysOf(...keys), { events: griefAt === undefined ? [] : [[griefAt, FACE_FALLS]] }),
    new SkeletalClip(`${name}Held`, keysOf([0, last], [seconds, { ...last, ...sway }], [2 * seconds, last]), {
      wrapMode: 'loop',
    }),
  ];
}
