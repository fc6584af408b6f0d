/*
 * Checks how a row of reward groups is filled from data, where flying icons start and end, and
 * which picture the goal points icon takes. `createRow` mounts four entries with their assets
 * loaded and wraps them in the logic under test. Its `texts` probe gives the label of each group
 * in child order, or `false` for a hidden one. The golden ball tests also put remote pictures into
 * the shared `host` and wait for the assets to be idle before they read the sprite.
 */
import { beforeEach, expect, it } from 'vitest';
import { Sprite } from '#engine/2d/Sprite';
import { Material } from '#engine/assets/Material';
import { engine } from '#engine/core/Engine';
import type { HeadlessHost } from '#engine/headless/HeadlessHost';
import { Vec3 } from '#engine/math/Vec3';
import { Label } from '#engine/text/Label';
import { FlyingIconType } from '#game/constants/flyingIcon/FlyingIconType';
import { GoodsType } from '#game/constants/score/GoodsType';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import { I18n } from '#game/utils/I18n';
import { RewardListViewLogic } from '#game/view/vl/rewards/RewardListViewLogic';
import { RewardEntry } from '#kit';
import { mountLoaded } from '#test/support/engine';
import { assembleGame, BASE_ADDRESS } from '#test/support/game';

const { EXPERIENCE, GOLD, GOAL_POINTS, SHIELD } = GoodsType;
let host: HeadlessHost;

beforeEach(() => {
  // The parentheses are needed because a statement that begins with a brace would be parsed as a
  // block.
  ({ host } = assembleGame());
});

async function createRow(postfix?: string) {
  const node = await mountLoaded(
    <node>
      <RewardEntry name="XP" goods={EXPERIENCE} />
      <RewardEntry name="Gold" goods={GOLD} />
      <RewardEntry name="GoalPoints" goods={GOAL_POINTS} x={200} />
      <RewardEntry name="Decoration" goods={GOLD} text="kept" />
    </node>,
  );
  const texts = () => node.children.map((group) => group.active && group.requireComponent(Label, 'Label').string);
  return { node, row: new RewardListViewLogic(node, postfix), texts };
}

// Values are rounded to two decimals. A positive one gains a plus, a negative one has its own
// sign, and zero has none.
it.each([
  [12.345, '+12.35'],
  [0.75, '+0.75'],
  [-3, '-3'],
  [0, '0'],
])('writes %d as %s', async (value, text) => {
  const { row, texts } = await createRow();
  // Gold comes twice and the first entry wins, so 99 never shows. The row has no group for the
  // shield, which is passed over, and experience has no data, so its group is hidden. The
  // decoration also carries gold, yet keeps its own text.
  row.setData([
    { type: GOLD, value },
    { type: GOLD, value: 99 },
    { type: SHIELD, value: 1 },
  ]);
  expect(texts()).toEqual([false, text, false, 'kept']);
});

it.each([undefined, '%'])('with the postfix %s, and grey only where shown', async (postfix) => {
  const { node, row, texts } = await createRow(postfix);
  row.setData([{ type: EXPERIENCE, value: 5 }], true);
  // Without a postfix the experience label falls back to the translated unit; a given one replaces
  // it.
  expect(texts()[0]).toBe(`+5${postfix ?? I18n.get('score.xp')}`);
  const materials = ['XP/Icon', 'Gold/Icon'].map((path) => node.requireComponent(Sprite, path).material);
  // The gold group got no data and is hidden, so its icon keeps the normal material although grey
  // was asked for.
  expect(materials).toEqual([Material.GRAY_SPRITE, Material.SPRITE]);
});

it('lets icons fly from its own, and gives the zero point for those it lacks', async () => {
  const { node, row } = await createRow();
  const icon = Object.assign(node.require('GoalPoints/Icon'), { scale: 0.5 });
  expect(row.getFlyingIconSource(FlyingIconType.GOAL_POINTS)).toEqual({ position: icon.worldPosition, scale: 0.5 });
  for (const type of [FlyingIconType.STAMINA, FlyingIconType.SHIELD, FlyingIconType.SKIN]) {
    expect(row.getFlyingIconDestination(type)).toEqual(Vec3.ZERO);
  }
});

it('shows the downloaded golden ball, the localised one before the plain', async () => {
  const { node, row } = await createRow();
  const widths = [];
  // The order matters: in the first round only the plain picture is there, in the second both are,
  // so 22 shows that the localised one is preferred. The widths serve only to tell the two apart.
  for (const [ending, width] of [
    ['', 11],
    ['_en', 22],
  ] as const) {
    const url = `${BASE_ADDRESS}/images/premium_ball_7_score2${ending}.png`;
    host.remoteImages.set(url, { width, height: 1 });
    await new Promise((resolve) => BundleAssetsLoader.loadRemote(url, undefined, resolve));
    row.loadGoldenSkin({ season: '7', version: '2' });
    await engine.assets.idle();
    widths.push(node.requireComponent(Sprite, 'GoalPoints/Icon').spriteFrame?.size.width);
  }
  expect(widths).toEqual([11, 22]);
});

// A skin whose picture was not downloaded falls back to the default golden ball, while no skin at
// all gives the common icon.
it.each([
  [{ season: '99', version: '1' }, 'textures/goldenSkins/premium_ball_default_score'],
  [null, 'textures/commonSkins/GoalPoints'],
])('with the skin %j and no download shows %s', async (skin, path) => {
  const { node, row } = await createRow();
  row.loadGoldenSkin(skin);
  await engine.assets.idle();
  expect(node.requireComponent(Sprite, 'GoalPoints/Icon').spriteFrame?.path).toBe(path);
});
