/*
 * Checks the 3D models and their materials by building them without a picture to look at. Meshes
 * must yield finite numbers, portraits must have a flat figure and a face, and materials must hold
 * their mask. The last test poses a footballer and a ball at chosen moments and measures how far
 * the limb is from the ball.
 */
import { beforeEach, expect, it } from 'vitest';
import { MeshRenderer } from '#engine/3d/MeshRenderer';
import { SkeletalAnimation } from '#engine/3d/SkeletalAnimation';
import { Material } from '#engine/assets/Material';
import { SpriteFrame } from '#engine/assets/SpriteFrame';
import { Texture } from '#engine/assets/Texture';
import { engine } from '#engine/core/Engine';
import { Vec3 } from '#engine/math/Vec3';
import { ArmatureDisplay } from '#engine/skeleton/ArmatureDisplay';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { MENS_PORTRAITS, WOMENS_PORTRAITS } from '#game/constants/user/portraits';
import { bootEngine, mountLoaded } from '#test/support/engine';
import { BALL_RADIUS, Ball } from '../../assets/models/ball';
import { Footballer } from '../../assets/models/footballer/index';

beforeEach(() => void bootEngine());

it.each([1, 2, 3, 4, 5, 6, 7, 8, 9])('has the mask and the skins of uniform %i', async (uniform) => {
  await engine.assets.fetch(AssetsNames.getPlayerMasks(uniform), Texture);
  for (const path of [AssetsNames.getPlayerSkinMaterial(uniform), AssetsNames.getPassMinigamePlayerMaterial(uniform)]) {
    expect((await engine.assets.fetch(path, Material)).getProperty('maskTexture')).toBeInstanceOf(SpriteFrame);
  }
});

it.each([
  [AssetsNames.STADIUM, 'ObjectsGRP/GatesRight/gatesNet_rN'],
  [AssetsNames.PLAYER, 'Player_v4_RN'],
])('builds every mesh of %s, and its clips move bones that exist', async (path, promised) => {
  const root = await mountLoaded(path);
  root.require(promised);
  for (const { mesh, node } of root.getComponentsInChildren(MeshRenderer)) {
    // A renderer without a mesh falls back to empty arrays and then fails on the length of its
    // positions. Empty normals pass, because only the positions are required to be there.
    const { positions = [], normals = [] } = mesh?.build() ?? {};
    expect(positions.length > 0 && [...positions, ...normals].every(Number.isFinite), node.name).toBe(true);
  }
  for (const { clips, skeleton } of root.getComponentsInChildren(SkeletalAnimation)) {
    for (const bone of clips.flatMap((clip) => Object.keys(clip.poseAt(0)))) skeleton.indexOf(bone);
  }
});

it.each([...MENS_PORTRAITS, ...WOMENS_PORTRAITS])(
  'has the flat figure and the 3D face of portrait %i',
  async (portrait) => {
    expect(await engine.assets.fetch(AssetsNames.getFlatPlayer(portrait), SpriteFrame)).toBeDefined();
    const player = await mountLoaded(<Footballer portrait={portrait} />);
    const { positions = [], normals = [] } = player.requireComponent(MeshRenderer, 'Face').mesh?.build() ?? {};
    expect(positions.length > 0 && [...positions, ...normals].every(Number.isFinite)).toBe(true);
  },
);

it('shows the flat figure with a face and a ball that can be changed', async () => {
  const { armature } = (await mountLoaded(AssetsNames.PLAYER_PREVIEW)).requireComponent(ArmatureDisplay, 'Player_ske');
  const shown = armature?.slots.filter(({ sprite }) => sprite.node.activeInHierarchy).map(({ data }) => data.name);
  expect(shown).toEqual(expect.arrayContaining(['c_face_0', 'ballShadow', 'ballShading', 'ball']));
  const faces = armature?.getSlot('c_face_0')?.data.display ?? [];
  // The prefab was the last thing loaded, and get does not wait for a load, so a face that did not
  // come along with the prefab is listed here by its path.
  expect(faces.filter((path) => !engine.assets.get(path, SpriteFrame))).toEqual([]);
});

/** Where a point of the model is, at a moment of a clip. */
function pointAt(animation: SkeletalAnimation, clip: string, seconds: number, bone: string, point: Vec3): Vec3 {
  // The pose comes first, because the bone read on the next line has to belong to this clip and
  // moment. The bone takes the point into the model's space, and the node takes it on into the
  // world.
  animation.pose(clip, seconds);
  return animation.node.toWorld(animation.bones[animation.skeleton.indexOf(bone)].apply(point));
}

// A strike pairs 0.63 seconds of the player's clip with second 0 of the ball's, as the ball sets
// off at the contact. In the two deflections the ball is already flying, so both clips are read at
// 0.42.
it.each([
  ['simpleStrike', 0.63, 'footR', new Vec3(-0.1, 0.05, 0.12), 'simpleGoalSide', 0, { z: 11, angleY: 180 }],
  ['simpleDeflectionSide1', 0.42, 'forearmL', new Vec3(0.25, 0.86), 'simpleDeflectionSide', 0.42, {}],
  ['simpleDeflectionCenter', 0.42, 'forearmL', new Vec3(0.25, 0.86), 'simpleDeflectionCenter', 0.42, {}],
])('meets the ball in %s', async (clip, seconds, bone, limb, ballClip, ballSeconds, place) => {
  const scene = await mountLoaded(
    <node>
      <Footballer {...place} />
      <Ball z={11} />
    </node>,
  );
  // The order of the children in the scene above decides which is which: the footballer has to
  // stay before the ball.
  const [player, ball] = scene.getComponentsInChildren(SkeletalAnimation);
  // The centre of the ball lies one radius above the origin of its bone.
  const center = pointAt(ball, ballClip, ballSeconds, 'ball', new Vec3(0, BALL_RADIUS));
  const gap = pointAt(player, clip, seconds, bone, limb).sub(center);
  expect(gap.length, JSON.stringify(gap)).toBeLessThan(0.3);
});
