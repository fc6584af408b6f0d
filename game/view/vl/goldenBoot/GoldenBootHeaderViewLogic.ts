/*
 * Fills the season header's day label from two day distances that share one origin, the season's
 * start: up to the present moment for the current day, and up to the season's end for the total.
 */
import type { GoldenBootHeaderVO } from '#game/model/goldenBoot/vo/GoldenBootHeaderVO';
import { I18n } from '#game/utils/I18n';
import { TimeParser } from '#game/utils/TimeParser';
import { TimeUtils } from '#game/utils/TimeUtils';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { setLabel } from '#game/view/vl/label/setLabel';

export class GoldenBootHeaderViewLogic extends ViewLogic {
  setData({ seasonStartTs, seasonEndTs }: GoldenBootHeaderVO): void {
    const current = TimeParser.distanceInDays(seasonStartTs, TimeUtils.currentTime());
    const max = TimeParser.distanceInDays(seasonStartTs, seasonEndTs);
    setLabel(this.viewData, 'DayLabel', I18n.get('scene.lobby.goldenBoot.seasonDays', { current, max }));
  }
}
