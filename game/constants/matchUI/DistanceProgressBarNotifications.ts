/*
 * Messages that drive the distance progress bar: `SET_DATA` hands over a whole value object,
 * whereas `SET_VALUE` moves just a number. `UPDATE` and `INIT` have no body type here.
 */
import type { DistanceProgressBarVO } from '#game/model/matchUI/vo/DistanceProgressBarVO';

export const DistanceProgressBarNotifications = {
  UPDATE: 'distanceProgressBarUpdate',
  INIT: 'distanceProgressBarInit',
  SET_DATA: 'distanceProgressBarSetData',
  SET_VALUE: 'distanceProgressBarSetValue',
} as const;

declare module '#engine/framework/Notification' {
  interface Bodies {
    [DistanceProgressBarNotifications.SET_DATA]: DistanceProgressBarVO;
    [DistanceProgressBarNotifications.SET_VALUE]: number;
  }
}
