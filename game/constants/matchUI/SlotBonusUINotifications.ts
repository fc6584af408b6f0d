/*
 * Messages of the slot bonus UI: a request to update, a click on the info button, and the data to
 * show. The flag of `UPDATE` may be undefined.
 */
import type { SlotBonusUIVO } from '#game/model/matchUI/vo/SlotBonusUIVO';

export const SlotBonusUINotifications = {
  UPDATE: 'slotBonusUIUpdate',
  INFO_CLICKED: 'slotBonusUIInfoClicked',
  SET_DATA: 'slotBonusUISetData',
} as const;

declare module '#engine/framework/Notification' {
  interface Bodies {
    [SlotBonusUINotifications.UPDATE]: boolean | undefined;
    [SlotBonusUINotifications.SET_DATA]: SlotBonusUIVO;
  }
}
