/*
 * Shows one league on the tutorial's locked card, as a translated label and as an icon. The league
 * is turned into an asset name first, and a general resource loader bound to the icon node loads
 * that asset.
 */
import { Label } from '#engine/text/Label';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import type { LobbyTutorialLockedMatchVO } from '#game/model/lobby/vo/LobbyTutorialLockedMatchVO';
import { I18n } from '#game/utils/I18n';
import { ResourceLoader } from '#game/view/ResourceLoader';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';

/** The last card during the tutorial: the league that waits after the training. */
export class LobbyTutorialLockedMatchViewLogic extends ViewLogic {
  /**
   * Created once with the view and used again for each later league.
   */
  private readonly leagueIcon = new ResourceLoader(this.viewData.require('LeagueIcon'));

  setData({ league }: LobbyTutorialLockedMatchVO): void {
    this.viewData.requireComponent(Label, 'Label').string = I18n.get('tutorial.lockedMatch', { value: league });
    this.leagueIcon.loadResource(AssetsNames.getLeagueIcon(league));
  }
}
