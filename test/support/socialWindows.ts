/** What the tests of the login invitation and of "add friends" share. */
import { vi } from 'vitest';
import { Sprite } from '#engine/2d/Sprite';
import { engine } from '#engine/core/Engine';
import type { Node } from '#engine/core/Node';
import { facade } from '#engine/framework/Facade';
import { Label } from '#engine/text/Label';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { GoodsType } from '#game/constants/score/GoodsType';
import { AssetsLoaderProxy } from '#game/model/assets/AssetsLoaderProxy';
import { until } from './backend';
import { isAllowed } from './scene';

export const find = (path: string) => engine.scenes.current?.find(`Canvas/${path}`);
/**
 * Without a scene or a container this is an empty list, so it can be polled while scenes change.
 */
export const windows = () => find('UIWindowContainer')?.children ?? [];
export const GOLD = { type: GoodsType.GOLD, value: 50 };

export async function appeared(): Promise<Node> {
  // Input must be free as well, so that the caller may tap the window at once.
  await until(() => windows().length > 0 && isAllowed());
  return windows()[0];
}

export function rewardIn(line: Node): [string, boolean] {
  const { spriteFrame } = line.requireComponent(Sprite, 'Icon');
  // Without the first check, an icon with no frame would pass for gold if the asset were missing
  // too, as undefined equals undefined.
  const showsGold = !!spriteFrame && spriteFrame === engine.assets.get(AssetsNames.getGoodsIcon(GoodsType.GOLD));
  return [line.requireComponent(Label, 'Label').string, showsGold];
}

export function losePrefab(path: string): void {
  const assets = facade.retrieveProxy(AssetsLoaderProxy);
  // Taken before the spy replaces the method, or the mock would call itself without end; bound, so
  // that it keeps its proxy.
  const getPrefab = assets.getPrefab.bind(assets);
  // Only this path comes back undefined, and every other prefab is still looked up as usual.
  vi.spyOn(assets, 'getPrefab').mockImplementation((name) => (name === path ? undefined : getPrefab(name)));
}
