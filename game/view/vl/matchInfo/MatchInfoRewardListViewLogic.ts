/*
 * Fills the rewards page with a description above and one line for each place that wins something.
 * The description is set here, and the rest of the filling is left to the base class, for which
 * createLines supplies the lines.
 */
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import type { MatchInfoWindowVO } from '#game/model/matchInfo/vo/MatchInfoWindowVO';
import { I18n } from '#game/utils/I18n';
import { setLabel } from '#game/view/vl/label/setLabel';
import { AbstractMatchInfoListViewLogic } from './AbstractMatchInfoListViewLogic';
import { MatchInfoRewardLineViewLogic } from './MatchInfoRewardLineViewLogic';

export class MatchInfoRewardListViewLogic extends AbstractMatchInfoListViewLogic {
  override setData(data: MatchInfoWindowVO): void {
    setLabel(this.viewData, 'DescriptionLabel', I18n.get('popup.matchInfo.rewardDescription', data.description));
    super.setData(data);
  }

  /**
   * The window's rewards are a list of places, each with rewards of its own, hence the new name. A
   * place with an empty list gets no line.
   */
  protected createLines({ rewards: places }: MatchInfoWindowVO): MatchInfoRewardLineViewLogic[] {
    return places
      .filter(({ rewards }) => rewards.length > 0)
      .map((place) => {
        const line = new MatchInfoRewardLineViewLogic(
          BundleAssetsLoader.instantiate(AssetsNames.MATCH_INFO_REWARD_LINE),
        );
        line.setData(place);
        return line;
      });
  }
}
