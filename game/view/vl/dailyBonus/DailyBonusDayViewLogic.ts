import type { DailyBonusDayViewVO } from '#game/model/dailyBonus/vo/DailyBonusDayViewVO';
import { I18n } from '#game/utils/I18n';
import { setLabel } from '#game/view/vl/label/setLabel';
import { MultiSpriteComponent } from '../../component/MultiSpriteComponent';
import { ViewLogic } from '../core/ViewLogic';

/** The tile of one day. */
export class DailyBonusDayViewLogic extends ViewLogic {
  setData({ day, currentDay }: DailyBonusDayViewVO): void {
    setLabel(this.viewData, 'Label', `${I18n.get('popup.dailyBonus.day')} ${day}`);
    this.viewData.require('Frame').active = day === currentDay;
    // The last day's icon is a gift, which has no states.
    const icon = this.viewData.find('Icon')?.getComponent(MultiSpriteComponent);
    if (icon) icon.selectedSprite = day < currentDay ? 1 : 0;
  }
}
