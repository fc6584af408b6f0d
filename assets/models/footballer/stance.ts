import type { PoseKey } from '#engine/3d/SkeletalClip';
import type { BonePose, Pose } from '#engine/3d/Skeleton';
import { Vec3 } from '#engine/math/Vec3';
import { SIDES, type Side, signOf, skeleton } from './skeleton';

/** Degrees: forward, toward his left, and tipped to his right. */
type Turn = readonly [bow?: number, twist?: number, tip?: number];
type Arm = readonly [forward: number, out: number, elbow: number, inward?: number];
type Leg = readonly [forward: number, out: number, knee: number, toesDown: number];

/** A pose in a footballer's words. His height is not among them: whatever is lowest touches the ground. */
export interface Stance {
  /** Where his hips are over the ground, in metres. */
  readonly at?: readonly [x: number, z: number];
  /** How far he is off the ground. */
  readonly air?: number;
  readonly hips?: Turn;
  readonly back?: Turn;
  readonly head?: Turn;
  readonly armL: Arm;
  readonly armR: Arm;
  readonly legL: Leg;
  readonly legR: Leg;
}

/** What he may stand, kneel or lie on: a bone, a point of it at rest, and the flesh around that point. */
const SUPPORTS = SIDES.flatMap((side) => {
  const support = (bone: string, x: number, y: number, z: number, radius: number) =>
    [skeleton.indexOf(bone), new Vec3(signOf(side) * x, y, z), radius] as const;
  return [
    support(`foot${side}`, 0.1, 0.02, 0.17, 0.02),
    support(`foot${side}`, 0.1, 0.02, -0.06, 0.02),
    support(`shin${side}`, 0.1, 0.49, 0, 0.06),
    support('hips', 0.09, 0.88, 0, 0.1),
    support('chest', 0.2, 1.39, 0, 0.08),
  ];
});

function limbsOf(stance: Stance, side: Side): Pose {
  const sign = signOf(side);
  const [armForward, armOut, elbow, inward = 0] = stance[`arm${side}`];
  const [legForward, legOut, knee, toesDown] = stance[`leg${side}`];
  return {
    [`arm${side}`]: [-armForward, -sign * inward, sign * armOut],
    [`forearm${side}`]: [-elbow],
    [`thigh${side}`]: [-legForward, sign * 6, sign * legOut],
    [`shin${side}`]: [knee],
    [`foot${side}`]: [toesDown],
  };
}

export function poseOf(stance: Stance): Pose {
  const { at: [x, z] = [0, 0], air = 0, hips: [bow, twist, tip] = [], back = [], head = [] } = stance;
  const half: BonePose = [(back[0] ?? 0) / 2, (back[1] ?? 0) / 2, (back[2] ?? 0) / 2];
  const pose = { spine: half, chest: half, head, ...limbsOf(stance, 'L'), ...limbsOf(stance, 'R') };
  const bones = skeleton.transformsOf({ ...pose, hips: [bow, twist, tip] });
  const lowest = Math.min(...SUPPORTS.map(([bone, point, radius]) => bones[bone].apply(point).y - radius));
  return { ...pose, hips: [bow, twist, tip, x, air - lowest, z] };
}

export const keysOf = (...keys: readonly (readonly [seconds: number, stance: Stance])[]): PoseKey[] =>
  keys.map(([seconds, stance]) => [seconds, poseOf(stance)]);

/** The same with left and right changed. */
export function otherSide(stance: Stance): Stance {
  const turned = ([bow, twist = 0, tip = 0]: Turn = []): Turn => [bow, -twist, -tip];
  const { at: [x, z] = [0, 0], air, hips, back, head, armL, armR, legL, legR } = stance;
  const turns = { hips: turned(hips), back: turned(back), head: turned(head) };
  return { at: [-x, z], air, ...turns, armL: armR, armR: armL, legL: legR, legR: legL };
}

/** Both arms and both legs alike. */
export const even = (arm: Arm, leg: Leg, rest: Partial<Stance> = {}): Stance => ({
  armL: arm,
  armR: arm,
  legL: leg,
  legR: leg,
  ...rest,
});
