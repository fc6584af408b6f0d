/*
 * Counts in seconds outside and in frames inside: event times and length are divided by the frame
 * rate once, while each pose is worked out on demand from the seconds asked for.
 */
import { Clip } from '../animation/Clip';
import type { ArmatureAnimationData, Placement } from './ArmatureData';
import { startOf, valueAt } from './timeline';

/** How far a bone is from its rest pose. */
export type BoneOffset = Required<Placement>;

export class ArmatureClip extends Clip {
  constructor(
    readonly data: ArmatureAnimationData,
    private readonly frameRate: number,
  ) {
    const { frame: entries = [] } = data;
    // After entries of 12 and 6 frames at 24 a second, the third's events lie at 0.75.
    const events = entries.flatMap(({ events = [] }, index) =>
      events.map(({ name }) => [startOf(entries, index) / frameRate, name] as const),
    );
    super(data.name, data.duration / frameRate, { events, wrapMode: 'loop' });
  }

  /**
   * A bone without keys gets zeros, its rest pose.
   */
  offsetOf(bone: string, seconds: number): BoneOffset {
    const timeline = this.data.bone?.find(({ name }) => name === bone);
    const frame = seconds * this.frameRate;
    return {
      x: valueAt(timeline?.translateFrame, frame, ({ x }) => x),
      y: valueAt(timeline?.translateFrame, frame, ({ y }) => y),
      skX: valueAt(timeline?.rotateFrame, frame, ({ rotate }) => rotate),
    };
  }
}
