import { Material3D } from '#engine/3d/Material3D';
import { Mesh } from '#engine/3d/Mesh';
import { shares } from '#engine/3d/MeshBuilder';
import { SkeletalAnimation } from '#engine/3d/SkeletalAnimation';
import { type PoseKey, SkeletalClip } from '#engine/3d/SkeletalClip';
import { type Pose, Skeleton } from '#engine/3d/Skeleton';
import { Texture } from '#engine/assets/Texture';
import { Vec3 } from '#engine/math/Vec3';
import type { NodeProps } from '#engine/prefab/jsx-runtime';
import { asset } from '#engine/prefab/refs';
import { MeshPair } from './parts';
import { PENALTY_SPOT } from './stadium/measures';

export const BALL_RADIUS = 0.125;
const GRAVITY = 9.81;
const KEYS_A_SECOND = 30;
/** Degrees of spin for each metre: less than a rolling ball's, which would only flicker. */
export const SPIN = 130;

const center = new Vec3(0, BALL_RADIUS);
const skeleton = new Skeleton([{ name: 'ball', joint: center }]);
const mesh = new Mesh((builder) => builder.ellipsoid(center, Vec3.ONE.scale(BALL_RADIUS), {}, 20), skeleton);
const material = new Material3D({ diffuseTexture: asset('textures/stadium/Ball', Texture) });

/** When the ball is where; y is the height of its underside. */
export type Touch = readonly [seconds: number, x: number, y: number, z: number];

/**
 * A clip in which the ball falls freely from each touch to the next. It starts on the model's origin,
 * unless the first touch is at 0 seconds.
 */
export function flight(name: string, ...touches: readonly Touch[]): SkeletalClip {
  const poseAt = ({ x, y, z }: Vec3): Pose => ({ ball: [z * SPIN, 0, 0, x, y, z] });
  const [[, ...origin], ...later] = touches[0][0] === 0 ? touches : [[0, 0, 0, 0] as const, ...touches];
  let [start, from] = [0, new Vec3(...origin)];
  const keys: PoseKey[] = [[0, poseAt(from)]];
  for (const [end, ...place] of later) {
    const [to, seconds] = [new Vec3(...place), end - start];
    for (const share of shares(Math.ceil(seconds * KEYS_A_SECOND)).slice(1)) {
      const rise = (GRAVITY / 2) * seconds ** 2 * share * (1 - share);
      keys.push([start + seconds * share, poseAt(from.lerp(to, share).add({ x: 0, y: rise }))]);
    }
    [start, from] = [end, to];
  }
  return new SkeletalClip(name, keys);
}

/** Shots from the penalty spot toward -z. A save meets the keeper's hands at 0.42 seconds. */
export const LINE = -PENALTY_SPOT;
const clips = [
  flight(
    'simpleGoalSide',
    [0.5, 3, 1.3, LINE - 1.9],
    [0.95, 2.9, 0, LINE - 1.4],
    [1.3, 2.8, 0, LINE - 1.1],
    [1.45, 2.78, 0, LINE - 1],
  ),
  flight(
    'simpleGoalCenter',
    [0.5, 0, 1.5, LINE - 1.9],
    [1, 0, 0, LINE - 1.4],
    [1.35, 0, 0, LINE - 1.1],
    [1.5, 0, 0, LINE - 1],
  ),
  flight('simpleDeflectionSide', [0.42, 2.65, 0.95, LINE + 0.42], [1.1, 5.4, 0, LINE + 2], [1.5, 6.8, 0, LINE + 2.7]),
  flight('simpleDeflectionCenter', [0.42, 0, 1.85, LINE + 0.6], [1.15, 0.5, 0, LINE + 3.4], [1.6, 0.8, 0, LINE + 4.8]),
];

const skin = <MeshPair names={['ballFullUV_geo', 'ballFullUV_RN_geo']} mesh={mesh} material={material} castsShadow />;

/** Lies on its node's origin. `moreClips` are a scene's own, written with `flight`. */
export const Ball = ({ moreClips = [], children, ...node }: NodeProps & { moreClips?: readonly SkeletalClip[] }) => (
  <node name="Ball" {...node}>
    <SkeletalAnimation skeleton={skeleton} clips={[...clips, ...moreClips]} />
    {skin}
    {children}
  </node>
);

const centered = new SkeletalClip('centered', [[0, { ball: [0, 0, 0, 0, -BALL_RADIUS] }]]);

/** Has its middle on its node's origin, for the physics to roll it. */
export const RollingBall = ({ children, ...node }: NodeProps) => (
  <node {...node}>
    <SkeletalAnimation skeleton={skeleton} clips={[centered]} />
    {skin}
    {children}
  </node>
);
