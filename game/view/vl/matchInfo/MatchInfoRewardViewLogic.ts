/*
 * Shows one reward as an icon with its amount, or hides itself when there is none.
 */
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';
import { ResourceLoader } from '#game/view/ResourceLoader';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { setLabel } from '#game/view/vl/label/setLabel';

export class MatchInfoRewardViewLogic extends ViewLogic {
  private readonly icon = new ResourceLoader(this.viewData.require('Icon'));

  setData(reward: GoodsRewardVO | undefined): void {
    // A hidden slot keeps its old label and icon, which the next reward overwrites.
    this.viewData.active = reward !== undefined;
    if (!reward) return;
    setLabel(this.viewData, 'Label', `+${reward.value}`);
    this.icon.loadResource(AssetsNames.getGoodsIcon(reward.type));
  }
}
