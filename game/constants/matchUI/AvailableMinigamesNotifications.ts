/*
 * Messages that refresh the display of available minigames: `UPDATE` carries only a flag, and
 * `SET_DATA` carries the view data itself.
 */
import type { AvailableMinigamesUIVO } from '#game/model/matchUI/vo/AvailableMinigamesUIVO';

export const AvailableMinigamesNotifications = {
  UPDATE: 'availableMinigamesUpdate',
  SET_DATA: 'availableMinigamesSetData',
} as const;

declare module '#engine/framework/Notification' {
  interface Bodies {
    [AvailableMinigamesNotifications.UPDATE]: boolean;
    [AvailableMinigamesNotifications.SET_DATA]: AvailableMinigamesUIVO;
  }
}
