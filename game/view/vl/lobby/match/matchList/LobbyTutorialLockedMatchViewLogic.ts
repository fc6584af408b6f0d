/*
 * Fills the tutorial's locked card with a league: the same value goes into the translated label
 * and to the loader that puts the icon on the LeagueIcon node.
 */
import type { LobbyTutorialLockedMatchVO } from '#game/model/lobby/vo/LobbyTutorialLockedMatchVO';
import { I18n } from '#game/utils/I18n';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { setLabel } from '#game/view/vl/label/setLabel';
import { LeagueIconLoader } from '#game/view/vl/team/LeagueIconLoader';

/** The last card during the tutorial: the league that waits after the training. */
export class LobbyTutorialLockedMatchViewLogic extends ViewLogic {
  private readonly leagueIcon = new LeagueIconLoader(this.viewData.require('LeagueIcon'));

  /**
   * Can be called again with another league, as text and icon are both set from the argument.
   */
  setData({ league }: LobbyTutorialLockedMatchVO): void {
    setLabel(this.viewData, 'Label', I18n.get('tutorial.lockedMatch', { value: league }));
    this.leagueIcon.loadLeague(league);
  }
}
