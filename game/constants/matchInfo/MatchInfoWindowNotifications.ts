/*
 * Messages of the match info window. The scenario start and the view creation both carry the match
 * type, and locking carries a boolean.
 */
import type { MatchType } from '../contest/MatchType';
export const MatchInfoWindowNotifications = {
  CREATE_VIEW: 'matchInfoWindowCreateView',
  START_SCENARIO: 'matchInfoWindowStartScenario',
  SET_LOCKED: 'matchInfoWindowSetLocked',
} as const;

declare module '#engine/framework/Notification' {
  interface Bodies {
    [MatchInfoWindowNotifications.CREATE_VIEW]: MatchType;
    [MatchInfoWindowNotifications.SET_LOCKED]: boolean;
    [MatchInfoWindowNotifications.START_SCENARIO]: MatchType;
  }
}
