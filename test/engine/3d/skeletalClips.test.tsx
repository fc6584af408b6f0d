/*
 * Checks how skeletal clips move bones and how they blend between their keys. One test plays a
 * clip through the animation component and follows a point on the skinned mesh; the others ask a
 * clip directly for its pose at a time. A small arm and hand serve as the skeleton, lying along
 * the x axis in their rest pose.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { SkeletalAnimation } from '#engine/3d/SkeletalAnimation';
import { type PoseKey, SkeletalClip } from '#engine/3d/SkeletalClip';
import { Skeleton } from '#engine/3d/Skeleton';
import { SkinnedMeshRenderer } from '#engine/3d/SkinnedMeshRenderer';
import { Vec3 } from '#engine/math/Vec3';
import { advance, bootEngine, mount } from '#test/support/engine';

const skeleton = new Skeleton([
  { name: 'arm', joint: new Vec3(1, 0) },
  { name: 'hand', parent: 'arm', joint: new Vec3(2, 0) },
]);
const FINGERTIP = new Vec3(3, 0);
/**
 * Each bone has three angles, then an offset; numbers left out count as zero, and the empty first
 * pose is the rest pose.
 */
const raise = new SkeletalClip('raise', [
  [0, {}],
  [1, { arm: [0, 0, 90, 0, 0, 4], hand: [0, 0, 90] }],
]);

const pitches = (...keys: [seconds: number, pitch: number][]) =>
  keys.map(([seconds, pitch]): PoseKey => [seconds, { arm: [pitch] }]);
const pitchAt = (clip: SkeletalClip, seconds: number) => clip.poseAt(seconds).arm[0] ?? 0;

describe('skeletal clips', () => {
  beforeEach(() => void bootEngine());

  it('turns each bone about its joint, at a speed that may change, and finishes in the last pose', () => {
    const model = mount(
      <node>
        <SkeletalAnimation skeleton={skeleton} clips={[raise]} />
        <node name="Mesh">
          <SkinnedMeshRenderer />
        </node>
      </node>,
    );
    const animation = model.requireComponent(SkeletalAnimation);
    // Carries the resting fingertip along with the hand, the second bone, whose matrix includes
    // the movement of its parent arm.
    const fingertip = () => model.requireComponent(SkinnedMeshRenderer, 'Mesh').bones[1].apply(FINGERTIP);
    const finished = vi.fn();
    animation.on(SkeletalAnimation.FINISHED, finished);
    expect(fingertip()).toEqual(FINGERTIP);
    const state = animation.play('raise');
    advance(500);
    // Halfway, both joints are bent by 45 degrees. The arm carries the hand's joint to 1 + √½, √½,
    // and the hand, now at 90 degrees in all, adds 1 upwards. The offset has reached 2 of 4.
    expect(fingertip().distanceTo({ x: 1 + Math.SQRT1_2, y: 1 + Math.SQRT1_2, z: 2 })).toBeCloseTo(0);
    if (state) state.speed = 2;
    // At double speed, 250 ms cover the remaining half second of the clip.
    advance(250);
    expect(fingertip().distanceTo({ x: 0, y: 1, z: 4 })).toBeCloseTo(0);
    expect(finished).toHaveBeenCalledOnce();
  });

  it('holds still between equal poses, and overshoots none', () => {
    // The steep rise to 80 just before the flat stretch would carry a plain smooth curve beyond
    // 90, so the samples must stay within the keys' own range.
    const clip = new SkeletalClip('hold', pitches([0, 0], [0.1, 80], [1, 90], [2, 90], [2.1, 0]));
    const samples = Array.from({ length: 210 }, (_, step) => pitchAt(clip, step / 100));
    expect([Math.min(...samples), Math.max(...samples)]).toEqual([0, 90]);
    expect(pitchAt(clip, 1.5)).toBe(90);
  });

  it('keeps its speed through a key and over the seam of a loop', () => {
    const clip = new SkeletalClip('swing', pitches([0, 0], [1, 10], [2, 40], [3, -30], [4, 0]), { wrapMode: 'loop' });
    const speedAt = (seconds: number) => (pitchAt(clip, seconds + 1e-5) - pitchAt(clip, seconds)) / 1e-5;
    // The first slope is measured just before the key and the second from the key onwards; a
    // corner in the curve would make them differ.
    expect(speedAt(1 - 2e-5)).toBeCloseTo(speedAt(1));
    expect(speedAt(4 - 2e-5)).toBeCloseTo(speedAt(0));
    // The first second alone averages 10 degrees a second. The climb from -30 to 0 before the seam
    // has to raise the speed at the start above that.
    expect(speedAt(0)).toBeGreaterThan(10);
  });
});
