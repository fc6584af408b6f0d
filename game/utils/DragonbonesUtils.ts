/*
 * Looks up timings and bone transforms in a skeleton's data without playing anything. Animation
 * lengths in the data count frames, which `frameRate` turns into milliseconds, while the playback
 * states of a display count seconds. Bone queries climb from the named bone through its parents
 * and sum what each one contributes at the given frame. Unknown animations and bones do not throw:
 * they count as zero length or no movement.
 */
import type { Node } from '#engine/core/Node';
import type { Vec3 } from '#engine/math/Vec3';
import type { ArmatureAnimationData, ArmatureData, BoneTimeline, Placement } from '#engine/skeleton/ArmatureData';
import type { ArmatureDisplay } from '#engine/skeleton/ArmatureDisplay';
import { indexAt, startOf, valueAt } from '#engine/skeleton/timeline';
import { RandomUtils } from './RandomUtils';

interface AnimationByWeightVO {
  readonly animation: string;
  readonly weight: number;
}

/** Reads the data of a 2D skeleton. Times are milliseconds. */
export class DragonbonesUtils {
  static getDragonbonesAsset(display: ArmatureDisplay): ArmatureData | undefined {
    return display.asset?.data;
  }

  /** With a list, each call draws one name by its weight. */
  static createIdleAnimationClipFunction(
    names: string | readonly string[],
    weights?: ReadonlyMap<string, number>,
  ): () => string {
    if (typeof names === 'string') return () => names;
    // Weights are read once, here, so later changes to the map do not reach the returned function.
    // A name missing from the map weighs 0.
    const choices = names.map(
      (animation): AnimationByWeightVO => ({ animation, weight: weights?.get(animation) ?? 0 }),
    );
    // The first name stands in when the draw yields nothing.
    return () => RandomUtils.getRandomItemByWeight(choices)?.animation ?? names[0];
  }

  /** The end of the event timeline when no entry carries the event. */
  static getEventFrame(eventName: string, data: ArmatureData, animationName: string): number {
    const entries = DragonbonesUtils.getAnimationAsset(animationName, data)?.frame ?? [];
    const index = entries.findIndex(({ events }) => events?.some(({ name }) => name === eventName));
    // Without a match the index is one past the last entry, so three entries give 3, which stands
    // for the end.
    return startOf(entries, index < 0 ? entries.length : index);
  }

  static getFrameTime(frames: number, data: ArmatureData): number {
    // At a `frameRate` of 24, 12 frames give 500 ms.
    return (1000 * frames) / data.frameRate;
  }

  /**
   * Rounds down to the frame already reached: 100 ms at 24 frames a second is 2.4, hence 2.
   */
  static getFrameFromTime(milliseconds: number, data: ArmatureData): number {
    return Math.floor((milliseconds * data.frameRate) / 1000);
  }

  static getLastAnimationName(display: ArmatureDisplay): string | undefined {
    return display.lastAnimationName;
  }

  static getAnimationAsset(animationName: string, data: ArmatureData): ArmatureAnimationData | undefined {
    return data.animation.find(({ name }) => name === animationName);
  }

  static getAnimationDuration(animationName: string, data: ArmatureData): number {
    return DragonbonesUtils.getFrameTime(DragonbonesUtils.getAnimationFramesDuration(animationName, data), data);
  }

  static getAnimationFramesDuration(animationName: string, data: ArmatureData): number {
    return DragonbonesUtils.getAnimationAsset(animationName, data)?.duration ?? 0;
  }

  /**
   * The data must be that of the display, since the playing animation is looked up in it by name.
   * With 48 frames at 24 a second and a state time of 0.5, 2000 - 500 leaves 1500. It is 0 when
   * nothing is current.
   */
  static getCurrentAnimationTimeLeft(display: ArmatureDisplay, data: ArmatureData): number {
    const state = display.currentState;
    return state ? DragonbonesUtils.getAnimationDuration(state.name, data) - 1000 * state.time : 0;
  }

  static getAnimationCurrentTime(animationName: string, display: ArmatureDisplay): number {
    return 1000 * (display.getState(animationName)?.time ?? 0);
  }

  /** Degrees, summed over the bone and its ancestors. Keys are taken as they stand, not interpolated. */
  static getBoneRotation(boneName: string, animationName: string, data: ArmatureData, frame: number): number {
    // The key's rotation is added to the rest pose, not put in its place: a bone resting at 10
    // with a key of 5, under a parent resting at 20, gives 35.
    return lineOf(boneName, animationName, data).reduce((sum, { rest, timeline }) => {
      const keys = timeline?.rotateFrame ?? [];
      return sum + (rest?.skX ?? 0) + (keys[indexAt(keys, frame)]?.rotate ?? 0);
    }, 0);
  }

  /** A world point, from the translations of the bone and its ancestors alone. */
  static getBonePosition(
    boneName: string,
    animationName: string,
    data: ArmatureData,
    frame: number,
    scaleX: number,
    node: Node,
    withRestPose = true,
  ): Vec3 {
    const along = (axis: 'x' | 'y') =>
      lineOf(boneName, animationName, data).reduce((sum, { rest, timeline }) => {
        // Without the rest pose, only the offsets that the animation adds are summed.
        const atRest = withRestPose ? (rest?.[axis] ?? 0) : 0;
        return sum + atRest + valueAt(timeline?.translateFrame, frame, (key) => key[axis]);
      }, 0);
    // Vertical offsets change sign between the skeleton's data and the node, and `scaleX` acts on
    // x alone. Sums of 30 and 40 with a `scaleX` of -1 shift the point by -30 and -40.
    const point = node.position.add({ x: along('x') * scaleX, y: -along('y') });
    // The node's position is relative to its parent, so the parent converts the point; without one
    // it already counts as a world point.
    return node.parent?.toWorld(point) ?? point;
  }
}

/**
 * One bone's share in a sum. Either part may be undefined, and then adds nothing.
 */
interface Joint {
  readonly rest: Placement | undefined;
  readonly timeline: BoneTimeline | undefined;
}

/** The bone and all its ancestors. */
function lineOf(boneName: string | undefined, animationName: string, data: ArmatureData): Joint[] {
  const bone = data.bone.find(({ name }) => name === boneName);
  // Ends the climb above the root, whose missing parent matches no bone. An unknown bone name also
  // lands here, so its sums are 0.
  if (!bone) return [];
  const timeline = DragonbonesUtils.getAnimationAsset(animationName, data)?.bone?.find(({ name }) => name === boneName);
  // The bone comes first and the root last. The parent links must not form a loop, or the
  // recursion would not end.
  return [{ rest: bone.transform, timeline }, ...lineOf(bone.parent, animationName, data)];
}
