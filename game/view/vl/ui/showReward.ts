import type { Node } from '#engine/core/Node';
import { Label } from '#engine/text/Label';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';
import { ResourceLoader } from '#game/view/ResourceLoader';

/** Fills the children "Label" and "Icon" of a line that promises a reward. */
export function showReward(line: Node, { type, value }: GoodsRewardVO): void {
  line.requireComponent(Label, 'Label').string = `+${value}`;
  new ResourceLoader(line.require('Icon')).loadResource(AssetsNames.getGoodsIcon(type));
}
