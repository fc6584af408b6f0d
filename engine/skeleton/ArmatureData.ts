import type { BezierCurve } from '../animation/easing';

/**
 * A 2D skeleton as data. Unlike nodes, it is measured as drawings are: y grows downward and angles turn clockwise.
 * Durations are frames; a missing number is 0.
 */
export interface ArmatureData {
  readonly frameRate: number;
  /** A parent comes before its children. */
  readonly bone: readonly BoneData[];
  /** In drawing order, whatever their bones. */
  readonly slot: readonly SlotData[];
  readonly animation: readonly ArmatureAnimationData[];
}

export interface Placement {
  readonly x?: number;
  readonly y?: number;
  /** The rotation, in degrees. */
  readonly skX?: number;
}

interface BoneData {
  readonly name: string;
  readonly parent?: string;
  readonly transform?: Placement;
}

export interface SlotData {
  readonly name: string;
  /** The bone that carries it. */
  readonly parent: string;
  /** Where the middle of its picture lies on that bone. */
  readonly transform?: Placement;
  /** The paths of the pictures that it can show. */
  readonly display: readonly string[];
  readonly displayIndex?: number;
  /** The slot whose display index this one takes over, as arms go with a face. */
  readonly follows?: string;
}

/** A key lasts for its duration, in which it eases to the next. */
export interface BoneKey {
  readonly duration?: number;
  readonly curve?: BezierCurve;
}

/** Offsets from the bone's rest pose. */
export interface BoneTimeline {
  readonly name: string;
  readonly translateFrame?: readonly (BoneKey & { readonly x?: number; readonly y?: number })[];
  readonly rotateFrame?: readonly (BoneKey & { readonly rotate?: number })[];
}

export interface ArmatureAnimationData {
  readonly name: string;
  readonly duration: number;
  /** 0: without end. By default once. */
  readonly playTimes?: number;
  /** Seconds. */
  readonly fadeInTime?: number;
  /** The event timeline. */
  readonly frame?: readonly { readonly duration?: number; readonly events?: readonly { readonly name: string }[] }[];
  readonly bone?: readonly BoneTimeline[];
}
