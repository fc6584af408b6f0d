import { Clip, type ClipSettings } from '../animation/Clip';
import { clamp } from '../math/scalar';
import type { BonePose, Pose } from './Skeleton';

export type PoseKey = readonly [seconds: number, pose: Pose];

/**
 * Whole poses in the order of their times, the first at 0. The motion flows through them without a jolt and never
 * overshoots one. A looping clip ends with the pose it began with.
 */
export class SkeletalClip extends Clip {
  private readonly boneNames: readonly string[];

  constructor(
    name: string,
    private readonly keys: readonly PoseKey[],
    settings?: ClipSettings,
  ) {
    super(name, keys.at(-1)?.[0] ?? 0, settings);
    this.boneNames = [...new Set(keys.flatMap(([, pose]) => Object.keys(pose)))];
  }

  poseAt(seconds: number): Pose {
    const { keys } = this;
    const index = Math.max(
      keys.findLastIndex(([time]) => time <= seconds),
      0,
    );
    if (index >= keys.length - 1) return keys[index]?.[1] ?? {};
    const blend = (bone: string): BonePose => {
      const at = (channel: number) => this.valueAt(seconds, index, bone, channel);
      return [at(0), at(1), at(2), at(3), at(4), at(5)];
    };
    return Object.fromEntries(this.boneNames.map((bone) => [bone, blend(bone)]));
  }

  /** A cubic Hermite curve from the key at the index to the next. */
  private valueAt(seconds: number, index: number, bone: string, channel: number): number {
    const { keys } = this;
    const spans = keys.length - 1;
    const value = (key: number) => keys[key][1][bone]?.[channel] ?? 0;
    const slope = (span: number) => {
      const key = this.wrapMode === 'loop' ? (span + spans) % spans : clamp(span, 0, spans - 1);
      return (value(key + 1) - value(key)) / (keys[key + 1][0] - keys[key][0]);
    };
    const length = keys[index + 1][0] - keys[index][0];
    const t = Math.max((seconds - keys[index][0]) / length, 0);
    const own = slope(index);
    const [leaving, arriving] = [tangent(slope(index - 1), own), tangent(own, slope(index + 1))];
    return value(index) + length * t * (own * t * (3 - 2 * t) + leaving * (1 - t) ** 2 - arriving * t * (1 - t));
  }
}

/** Level where the motion turns round or rests, else the harmonic mean: that is what keeps it from overshooting. */
const tangent = (before: number, after: number): number =>
  before * after > 0 ? (2 * before * after) / (before + after) : 0;
