/*
 * Checks how the stadium, the footballers and the ball look once their prefabs are in the scene or
 * mounted by themselves. The stadium is driven by notifications, while players and balls are
 * wrapped in their view logic and handed data objects. The tests then compare node states, meshes
 * and material properties with those of untouched copies or with the expected assets. A game is
 * assembled before each test because the notifications and assets depend on it.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { MeshRenderer } from '#engine/3d/MeshRenderer';
import { SpriteFrame } from '#engine/assets/SpriteFrame';
import { engine } from '#engine/core/Engine';
import type { Node } from '#engine/core/Node';
import { facade } from '#engine/framework/Facade';
import { Color } from '#engine/math/Color';
import { ArmatureDisplay } from '#engine/skeleton/ArmatureDisplay';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { StadiumNotifications } from '#game/constants/stadium/StadiumNotifications';
import { Player3DVO } from '#game/model/stadium/vo/Player3DVO';
import { Ball3DViewLogic } from '#game/view/vl/stadium/Ball3DViewLogic';
import { Player3DViewLogic } from '#game/view/vl/stadium/Player3DViewLogic';
import { PlayerAppearanceController } from '#game/view/vl/stadium/PlayerAppearanceController';
import { mountLoaded, play } from '#test/support/engine';
import { assembleGame } from '#test/support/game';
import { enterEmptyScene } from '#test/support/scene';

const [RED, BLUE] = [new Color(255, 0, 0), new Color(0, 0, 255)];

/**
 * Searches the whole tree by name, for nodes whose path the test doesn't spell out, and takes the
 * first match in walking order.
 */
const descendant = (root: Node, name: string): Node => {
  const found: Node[] = [];
  root.walk((node) => void (node.name === name && found.push(node)));
  return found[0];
};

beforeEach(() => void assembleGame());

describe('the stadium', () => {
  const stadiums = (scene: Node) => scene.children.filter(({ name }) => name === 'Stadium');
  // The prefab is loaded beforehand because the tests look for the stadium straight after the
  // notification, without waiting.
  beforeEach(async () => void (await engine.assets.fetch(AssetsNames.STADIUM)));

  it('stands once however often it is created, each time with both goals', async () => {
    const scene = await enterEmptyScene();
    facade.sendNotification(StadiumNotifications.CREATE_VIEW);
    facade.sendNotification(StadiumNotifications.DISABLE_RIGHT_GATES);
    expect(scene.require('Stadium/ObjectsGRP/GatesRight').active).toBe(false);
    // Creating again with the right goal switched off must leave a single stadium with that goal
    // back, not a second one beside it and not the old state.
    facade.sendNotification(StadiumNotifications.CREATE_VIEW);
    expect(stadiums(scene).map((node) => node.require('ObjectsGRP/GatesRight').active)).toEqual([true]);
  });

  it('can be removed although the last one went down with its scene', async () => {
    await enterEmptyScene();
    facade.sendNotification(StadiumNotifications.CREATE_VIEW);
    // Entering the next scene takes the first stadium down without REMOVE_VIEW. Creating and
    // removing must still work on the new one instead of the lost one.
    const scene = await enterEmptyScene('nextScene');
    facade.sendNotification(StadiumNotifications.CREATE_VIEW);
    expect(stadiums(scene)).toHaveLength(1);
    facade.sendNotification(StadiumNotifications.REMOVE_VIEW);
    expect(stadiums(scene)).toEqual([]);
  });
});

it('dresses both sides of a flipped footballer, with white for a missing colour', async () => {
  const mask = await engine.assets.fetch(AssetsNames.getPlayerMasks(4));
  const node = await mountLoaded(AssetsNames.PLAYER);
  const player = new Player3DViewLogic(node).init();
  const shownMeshes = () => player.meshPaths.filter((path) => node.find(path)?.active);
  // The flip is set before the data arrives and has to survive it. Flipped, the node is mirrored
  // by scaleX -1 and shows the _RN mesh; flipped back, the plain mesh of the same variant.
  player.setFlipped(true);
  player.setData(new Player3DVO(4, [RED, BLUE]));
  expect([node.scaleX, shownMeshes()]).toEqual([-1, ['Player_v4_RN']]);
  player.setFlipped(false);
  expect([node.scaleX, shownMeshes()]).toEqual([1, ['Player_v4']]);
  const looks = player.variants.map((material) =>
    ['maskTexture', 'color1', 'color2', 'color3'].map((name) => material.getProperty(name)),
  );
  // Both materials must carry the same mask and colours, including the one for the side that is
  // hidden at the moment. Two colours are given, so color3 falls back to white.
  expect(looks).toEqual(Array(2).fill([mask, RED, BLUE, Color.WHITE]));
});

it('gives a footballer the looks of a portrait, and leaves others as they are', async () => {
  const [blonde, other] = [await mountLoaded(AssetsNames.PLAYER), await mountLoaded(AssetsNames.PLAYER)];
  const looks = (node: Node) =>
    node.getComponentsInChildren(MeshRenderer).map(({ mesh, material }) => [mesh, material.getProperty('skinColor')]);
  // One record serves for both players, since they come from the same prefab and start out alike.
  const before = looks(blonde);
  // The third argument, 23, is the portrait. The second player gets none and has to keep the
  // meshes and skin colours of the prefab.
  new Player3DViewLogic(blonde).init().setData(new Player3DVO(1, [], 23));
  new Player3DViewLogic(other).init().setData(new Player3DVO(1, []));
  expect(looks(other)).toEqual(before);
  expect(looks(blonde)).not.toEqual(before);
  // A set of size one means that the meshes of the footballer agree on one skin colour, so no part
  // of the body is left with the old one.
  expect(new Set(looks(blonde).map(([, skin]) => skin)).size).toBe(1);
});

it('turns the ball golden only for a skin', async () => {
  const ball = new Ball3DViewLogic(descendant(await mountLoaded(AssetsNames.GATE_SHOT_VIEW), 'Ball')).init();
  const textures = () => ball.variants.map((material) => material.getProperty('diffuseTexture'));
  const plain = textures();
  ball.setData({ skin: null });
  // Time passes before the check, so that a texture which arrives late would be noticed as well.
  await play();
  expect(textures()).toEqual(plain);
  ball.setData({ skin: { season: '1', version: '1' } });
  await play();
  // The texture is compared by identity with the loaded asset, and both materials of the ball must
  // have it.
  const golden = engine.assets.get('textures/goldenSkins/premium_ball_default_3dtex', SpriteFrame);
  expect(textures().map((texture) => texture === golden)).toEqual([true, true]);
});

it('keeps the colours of two flat figures in one uniform apart', async () => {
  // Each call mounts its own copy of the prefab, with the same appearance numbers, so the colour
  // is the one thing in which the figures differ.
  const dress = async (color: Color) => {
    const display = (await mountLoaded(AssetsNames.PLAYER_PREVIEW)).requireComponent(ArmatureDisplay, 'Player_ske');
    const figure = new PlayerAppearanceController(display);
    figure.setAppearance(9, 2, [color]);
    figure.setBallActive(false);
    return display;
  };
  const [first, second] = [await dress(RED), await dress(BLUE)];
  // The colours are read after both figures are dressed. If they shared a material, the second
  // call would overwrite the first and both would be blue.
  expect([first, second].map(({ material }) => material.getProperty('color1'))).toEqual([RED, BLUE]);
  // A display index of -1 selects none of the slot's displays, which is how the inactive ball
  // disappears.
  expect(['c_face_0', 'ball'].map((slot) => first.armature?.getSlot(slot)?.displayIndex)).toEqual([2, -1]);
});
