/*
 * The new bar backs a ScoreViewLogic, and its ScoreMediator goes to the shared facade.
 */
import type { Node } from '#engine/core/Node';
import { facade } from '#engine/framework/Facade';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import { ScoreViewLogic } from '#game/view/vl/score/ScoreViewLogic';
import { ScoreMediator } from './ScoreMediator';

/** Builds a scene's score bar from the preloaded prefab. */
export function registerScoreBar(container: Node): void {
  const bar = BundleAssetsLoader.getPrefab(AssetsNames.SCORE)?.instantiate();
  // Without a loaded prefab the scene gets neither a bar nor a ScoreMediator, and no error is
  // raised.
  if (!bar) return;
  container.addChild(bar);
  facade.registerMediator(new ScoreMediator(new ScoreViewLogic(bar)));
}
