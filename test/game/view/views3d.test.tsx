/*
 * Checks the 3D side of the views: skeletal clips played through actions, colours and textures of
 * skinned meshes, and a camera rig that adapts to the frame's proportions. The skeletal tests
 * share one looping clip but mount a new model for each use, then advance the clock and look at
 * speed, playing state and completion. The mesh tests hand one material to several nodes to show
 * that views do not disturb each other, and the rig tests compare the field of view before and
 * after init.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { Camera } from '#engine/3d/Camera';
import { Material3D } from '#engine/3d/Material3D';
import { SkeletalAnimation } from '#engine/3d/SkeletalAnimation';
import { SkeletalClip } from '#engine/3d/SkeletalClip';
import { SkinnedMeshRenderer } from '#engine/3d/SkinnedMeshRenderer';
import { Animation } from '#engine/animation/Animation';
import { engine } from '#engine/core/Engine';
import { Color } from '#engine/math/Color';
import { NodeUtils } from '#game/utils/NodeUtils';
import { ResourceLoader } from '#game/view/ResourceLoader';
import { SkeletonAnimationAcceleratingViewAction } from '#game/view/vl/actions/SkeletonAnimationAcceleratingViewAction';
import { SkeletonAnimationViewAction } from '#game/view/vl/actions/SkeletonAnimationViewAction';
import { Abstract3dCameraViewLogic } from '#game/view/vl/camera/Abstract3dCameraViewLogic';
import { Tweenable3dNodeViewLogic } from '#game/view/vl/core/Tweenable3dNodeViewLogic';
import { advance, bootEngine, mount } from '#test/support/engine';

beforeEach(() => void bootEngine());

describe('skeletal view actions', () => {
  // One second long with empty poses, since only timing matters here. The loop mode would keep it
  // running forever if an action relied on the clip to end by itself.
  const looping = new SkeletalClip(
    'dive',
    [
      [0, {}],
      [1, {}],
    ],
    { wrapMode: 'loop' },
  );
  const model = () =>
    mount(
      <node>
        <SkeletalAnimation clips={[looping]} />
      </node>,
    ).requireComponent(SkeletalAnimation);
  // Raises the speed from 0.1 to 1 within 166 ms. The name is passed through a function, which may
  // also return undefined.
  const ramp = (animation: SkeletalAnimation, name?: string, wait = true) =>
    new SkeletonAnimationAcceleratingViewAction(animation, () => name, 0.1, 1, 166, wait);

  it('play even a looping clip once', () => {
    const done = vi.fn();
    new SkeletonAnimationViewAction(model(), () => 'dive', 2).play(done);
    // One second at speed 2 takes 500 ms: nothing may be reported at 480, and the next 20 ms must
    // bring the completion.
    advance(480);
    expect(done).not.toHaveBeenCalled();
    advance(20);
    expect(done).toHaveBeenCalledOnce();
  });

  it('ramp the speed up evenly', () => {
    const [animation, done] = [model(), vi.fn()];
    ramp(animation, 'dive').play(done);
    // Samples at 0, 83, 166 and 249 ms. Halfway the speed is 0.1 + 0.9 / 2 = 0.55, and after the
    // ramp it is held at exactly 1.
    const speeds = [0, 83, 83, 83].map((milliseconds) => {
      advance(milliseconds);
      return animation.currentState?.speed;
    });
    expect(speeds).toEqual([0.1, expect.closeTo(0.55), expect.closeTo(1), 1]);
    // The ramp covers about 0.09 s of the clip and the 83 ms after it another 0.08, so roughly
    // 0.83 s are left at full speed and 900 ms are enough.
    advance(900);
    expect(done).toHaveBeenCalledOnce();
  });

  it.each([
    { what: 'no name', name: undefined, wait: true, plays: false },
    { what: 'a name in another case', name: 'Dive', wait: true, plays: false },
    { what: 'no waiting', name: 'dive', wait: false, plays: true },
  ])('complete a ramp before any clip starts: $what', ({ name, wait, plays }) => {
    const animation = model();
    const playingAtCompletion: boolean[] = [];
    // Records the playing state at the moment of completion. It is false in the three cases, but
    // without waiting the clip starts right afterwards, so completion comes before the start.
    // Names are matched with their case, which is why 'Dive' finds nothing.
    ramp(animation, name, wait).play(() => playingAtCompletion.push(animation.isPlaying()));
    expect([playingAtCompletion, animation.isPlaying()]).toEqual([[false], plays]);
  });

  it('do not complete once stopped', () => {
    const [animation, done] = [model(), vi.fn()];
    const action = ramp(animation, 'dive');
    action.play(done);
    action.stop();
    expect(animation.isPlaying()).toBe(false);
    // Plays the same clip again outside the action. A finish handler left behind by the stopped
    // action would answer to this run.
    animation.play('dive');
    advance(2000);
    expect(done).not.toHaveBeenCalled();
  });
});

describe('meshes', () => {
  const material = new Material3D({ diffuseColor: new Color(10, 20, 30) });
  const mesh = () =>
    mount(
      <node>
        <SkinnedMeshRenderer material={material} />
      </node>,
    );

  it('fade one by one, although they were given the same material', () => {
    // Both meshes receive the same material object, so fading one must not write to the shared
    // instance; the other stays at 255.
    const [faded, other] = [new Tweenable3dNodeViewLogic(mesh()), new Tweenable3dNodeViewLogic(mesh())];
    faded.opacity = 125;
    expect([faded.color, other.opacity]).toEqual([new Color(10, 20, 30, 125), 255]);
  });

  it('have no colour while the node has none', () => {
    const view = new Tweenable3dNodeViewLogic(mount(<node />));
    // Without a mesh this assignment has no effect and is not remembered either: once a renderer
    // is added, the view reports the material's own colour, not black.
    view.color = Color.BLACK;
    expect(view.color).toBeUndefined();
    view.getNode().addComponent(SkinnedMeshRenderer, { material });
    expect(view.color).toEqual(new Color(10, 20, 30));
  });

  it('take a loaded picture as their texture', async () => {
    const node = mesh();
    new ResourceLoader(node).loadResource('textures/ui/icons/Ball');
    await engine.assets.idle();
    const texture = node.requireComponent(SkinnedMeshRenderer).material.getProperty('diffuseTexture');
    expect(texture).toMatchObject({ path: 'textures/ui/icons/Ball' });
  });
});

describe('camera rig', () => {
  // Adds nothing; it exists because an abstract class cannot be instantiated directly.
  class Rig extends Abstract3dCameraViewLogic {}
  const rig = () =>
    new Rig(
      mount(
        <node>
          <Animation />
          <node name="RotateX">
            <node name="DistanceZ">
              <node name="TransitionXY">
                <node name="Camera" z={3}>
                  <Camera fov={32} />
                </node>
              </node>
            </node>
          </node>
        </node>,
      ),
    );

  // The factor compares height over width with that of 1080 by 1920: 2340 / 1920 = 1.21875 at
  // equal width. The 1536 by 2048 frame is relatively wider and would give 0.75, but the factor
  // does not fall below 1.
  it.each([
    { width: 1080, height: 2340, factor: 1.21875, z: -0.328125 },
    { width: 1080, height: 1920, factor: 1, z: 0 },
    { width: 1536, height: 2048, factor: 1, z: 0 },
  ])('fits $width by $height', ({ factor, z, ...frameSize }) => {
    bootEngine({ frameSize });
    const view = rig();
    // Before init the value is taken as it is; init then applies the factor, so 65 becomes about
    // 79.2 on the tall frame.
    view.currentFOV = 65;
    expect([view.fov, view.z]).toEqual([65, 0]);
    view.init();
    expect([view.fov, view.z]).toEqual([expect.closeTo(65 * factor), expect.closeTo(z, 6)]);
    // Zero stands for no override and brings back the camera's own 32, still multiplied by the
    // factor.
    view.currentFOV = 0;
    expect(view.fov).toBeCloseTo(32 * factor);
  });

  it('projects to the origin once its camera is gone', () => {
    const { camera } = rig();
    // Must be computed while the camera node still exists. A point straight ahead lands in the
    // middle of the 1080 by 1920 screen, at 540 and 960.
    const ahead = camera.node.toWorld({ x: 0, y: 0, z: -5 });
    expect(NodeUtils.convertWorldToScreen(camera, ahead)).toEqual({ x: 540, y: 960, z: 0 });
    camera.node.destroy();
    expect(NodeUtils.convertWorldToScreen(camera, ahead)).toEqual({ x: 0, y: 0, z: 0 });
  });
});
