export const ScenarioNotifications = {
  CONTINUE_SCENARIO_BY_NAME: 'continueScenarioByName',
  STOP_SCENARIO_BY_NAME: 'stopScenarioByName',
} as const;
