import type { Node } from '#engine/core/Node';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';
import { ResourceLoader } from '#game/view/ResourceLoader';
import { setLabel } from '#game/view/vl/label/setLabel';

/** Fills the children "Label" and "Icon" of a line that promises a reward. */
export function showReward(line: Node, { type, value }: GoodsRewardVO): void {
  setLabel(line, 'Label', `+${value}`);
  new ResourceLoader(line.require('Icon')).loadResource(AssetsNames.getGoodsIcon(type));
}
