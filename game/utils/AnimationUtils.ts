import type { Animation } from '#engine/animation/Animation';
import type { Clip } from '#engine/animation/Clip';
import type { ClipPlayer } from '#engine/animation/ClipPlayer';
import { Vec3 } from '#engine/math/Vec3';
import { RandomUtils } from './RandomUtils';

/** Reads clips without playing them. Where a clip's name is left out, the default clip is meant. */
export class AnimationUtils {
  static getClipByName<C extends Clip>(animation: ClipPlayer<C>, name: string): C | undefined {
    return name ? animation.getClip(name) : undefined;
  }

  static hasAnimationClip(animation: ClipPlayer, name: string): boolean {
    return AnimationUtils.getClipByName(animation, name) !== undefined;
  }

  /** In milliseconds; 0 without such a clip. */
  static getClipDuration(animation: ClipPlayer, name: string): number {
    return 1000 * (AnimationUtils.getClipByName(animation, name)?.duration ?? 0);
  }

  /** Poses the node tree at the first key of each of the clip's tracks, or at the last. */
  static prepareComplexAnimator(animation: Animation, first = true, clipName?: string): void {
    animation.pose(clipName, first ? 0 : Number.POSITIVE_INFINITY);
  }

  static playRandomClip(animation: ClipPlayer, speed?: number): void {
    const state = animation.play(RandomUtils.getRandomItem(animation.clips)?.name);
    if (state && speed) state.speed = speed;
  }

  static getAnimationFirstFramePosition(animation: Animation, clipName?: string): Vec3 {
    const tracks = animation.getClip(clipName)?.tracks.filter(({ path, component }) => !path && !component);
    const first = <T>(name: string) =>
      tracks?.find(({ property }) => property === name)?.keys[0]?.value as T | undefined;
    return first<Vec3>('position') ?? new Vec3(first('x'), first('y'), first('z'));
  }

  /** Milliseconds between the events of a clip that has exactly two; otherwise up to its first. */
  static getAnimationEventInterval(animation: ClipPlayer, clipName: string, speed = 1): number {
    const times = animation.getClip(clipName)?.events.map(({ frame }) => frame) ?? [];
    return (1000 * (times.length === 2 ? times[1] - times[0] : (times[0] ?? 0))) / speed;
  }

  /** Milliseconds up to an event, from another one or from the clip's start. */
  static getAnimationEventIntervalByName(
    animation: ClipPlayer,
    clipName: string,
    speed = 1,
    eventName: string,
    fromEventName?: string,
  ): number {
    const clip = animation.getClip(clipName);
    const from = fromEventName ? AnimationUtils.getEventFrame(clip, fromEventName) : 0;
    return (1000 * (AnimationUtils.getEventFrame(clip, eventName) - from)) / speed;
  }

  /** Seconds; 0 when the clip has no such event. */
  static getEventFrame(clip: Clip | undefined, eventName: string): number {
    return clip?.events.find(({ params }) => params[0] === eventName)?.frame ?? 0;
  }
}
