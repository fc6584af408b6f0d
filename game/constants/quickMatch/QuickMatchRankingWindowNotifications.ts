export const QuickMatchRankingWindowNotifications = {
  START_SCENARIO: 'quickMatchRankingWindowStartScenario',
  CREATE_VIEW: 'quickMatchRankingWindowCreateView',
  UPDATE: 'quickMatchRankingWindowUpdate',
  SET_DATA: 'quickMatchRankingWindowSetData',
} as const;
