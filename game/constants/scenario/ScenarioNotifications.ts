/**
 * Names the two notifications that continue or stop a scenario by its name.
 */
export const ScenarioNotifications = {
  CONTINUE_SCENARIO_BY_NAME: 'continueScenarioByName',
  STOP_SCENARIO_BY_NAME: 'stopScenarioByName',
} as const;

declare module '#engine/framework/Notification' {
  interface Bodies {
    [ScenarioNotifications.STOP_SCENARIO_BY_NAME]: string | undefined;
    /**
     * Continuing accepts one name or a list, and a list may hold undefined entries; stopping takes
     * a single name at most.
     */
    [ScenarioNotifications.CONTINUE_SCENARIO_BY_NAME]: string | undefined | readonly (string | undefined)[];
  }
}
