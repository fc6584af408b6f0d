/*
 * Names the steps of the quick match ranking window and types the one body declared here, the
 * `QuickMatchRankingWindowVO` sent with SET_DATA.
 */
import type { QuickMatchRankingWindowVO } from '#game/model/quickMatch/vo/QuickMatchRankingWindowVO';

export const QuickMatchRankingWindowNotifications = {
  START_SCENARIO: 'quickMatchRankingWindowStartScenario',
  CREATE_VIEW: 'quickMatchRankingWindowCreateView',
  UPDATE: 'quickMatchRankingWindowUpdate',
  SET_DATA: 'quickMatchRankingWindowSetData',
} as const;

declare module '#engine/framework/Notification' {
  interface Bodies {
    [QuickMatchRankingWindowNotifications.SET_DATA]: QuickMatchRankingWindowVO;
  }
}
