/*
 * Checks the camera's projection in both directions, and which scenes each camera draws. The cases
 * place an eye in a turned or scaled rig, project a world point to the screen, and send a ray back
 * through the result. The last test reads the shared list of shots while scenes come and go.
 */
import { describe, expect, it } from 'vitest';
import { Camera } from '#engine/3d/Camera';
import { Scene3D } from '#engine/3d/Scene3D';
import { engine } from '#engine/core/Engine';
import type { NodeProps } from '#engine/prefab/jsx-runtime';
import { Prefab } from '#engine/prefab/Prefab';
import { bootEngine, mount } from '#test/support/engine';

/**
 * The eye stands 10 in front of the rig's origin and looks back at it. With 90 degrees of view,
 * half the screen's height covers as many units as the point is deep.
 */
function cameraIn(rig: NodeProps): Camera {
  const node = new Prefab(
    <node {...rig}>
      <node name="Eye" z={10}>
        <Camera fov={90} />
      </node>
    </node>,
  ).instantiate();
  engine.scenes.stage.addChild(node);
  return node.requireComponent(Camera, 'Eye');
}

describe('camera', () => {
  // The third number is the depth. For the upper edge, 10 units at depth 10 fill the half height
  // of 960, so x = 540 + 5 * 96 = 1020 and y = 1920. In the scaled rig, scaleZ moves the eye out
  // to 20, so x = 540 + 5 * 48 = 780, while scaleX leaves the picture unstretched.
  it.each([
    { what: 'the middle', rig: {}, point: { x: 0, y: 0, z: 0 }, screen: [540, 960, 10] },
    { what: 'the upper edge', rig: {}, point: { x: 5, y: 10, z: 0 }, screen: [1020, 1920, 10] },
    { what: 'turned', rig: { angleY: 90 }, point: { x: 5, y: 0, z: -1 }, screen: [732, 960, 5] },
    { what: 'from above', rig: { angleX: -90 }, point: { x: 0, y: 0, z: -5 }, screen: [540, 1440, 10] },
    { what: 'in a scaled rig', rig: { scaleZ: 2, scaleX: 3 }, point: { x: 5, y: 0, z: 0 }, screen: [780, 960, 20] },
  ])('projects a point, and its ray leads back to it: $what', ({ rig, point, screen }) => {
    bootEngine();
    const camera = cameraIn(rig);
    const seen = camera.worldToScreen(point);
    expect([seen.x, seen.y, seen.z]).toEqual(screen.map((value) => expect.closeTo(value)));
    const ray = camera.screenToRay(seen);
    expect(ray.pointAt(ray.origin.distanceTo(point)).distanceTo(point)).toBeCloseTo(0);
  });

  it('measures the screen in design units, on any frame', () => {
    bootEngine({ frameSize: { width: 360, height: 800 } });
    // The width stays 1080 units, so a 360 by 800 frame is 2400 high. A point at 5 of 10 lies
    // halfway up the upper half: 1200 + 600 = 1800.
    expect(cameraIn({}).worldToScreen({ x: 0, y: 5 })).toMatchObject({ x: 540, y: expect.closeTo(1800) });
  });

  it('sees its own scene and the scenery, but no other camera’s scene', () => {
    bootEngine();
    const scene = (name: string, hasCamera: boolean) =>
      mount(
        <node name={name}>
          <Scene3D />
          <node>{hasCamera && <Camera />}</node>
        </node>,
      );
    const shots = () => Scene3D.shots.map(({ scenes }) => scenes.map(({ node }) => node.name).join('+'));
    // The second scene is mounted but not kept in a variable. The scenery has no camera of its
    // own, so it joins the shots of both others.
    const [first, scenery] = [scene('First', true), scene('Scenery', false), scene('Second', true)];
    expect(shots()).toEqual(['Scenery+First', 'Scenery+Second']);
    first.active = false;
    scenery.destroy();
    expect(shots()).toEqual(['Second']);
  });
});
