/*
 * Announces the end of a season, with the league part shown or hidden as a whole depending on
 * whether the data names a league.
 */
import type { SeasonEndedWindowVO } from '#game/model/season/vo/SeasonEndedWindowVO';
import { I18n } from '#game/utils/I18n';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { setLabel } from '#game/view/vl/label/setLabel';

export class SeasonEndedWindowViewLogic extends ViewLogic {
  static readonly OK_CLICKED = 'okClicked';

  setData({ seasonId, league }: SeasonEndedWindowVO): void {
    const node = this.viewData;
    setLabel(node, 'TitleLabel', I18n.get('popup.seasonEnd.title', { value: seasonId }));
    for (const name of ['LeagueBack', 'LeagueCaption', 'LeagueLabel']) node.require(name).active = league !== undefined;
    if (league === undefined) return;
    // League 0 has a text of its own, which is why a missing league is tested as undefined above
    // and not as falsy.
    const key = league === 0 ? 'popup.seasonEnd.superLeague' : 'popup.seasonEnd.league';
    setLabel(node, 'LeagueLabel', I18n.get(key, { value: league }));
  }

  protected override registerListeners(): void {
    this.dispatchOnTap('OkButton', SeasonEndedWindowViewLogic.OK_CLICKED);
  }
}
