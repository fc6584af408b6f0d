/**
 * Names the start of the quick match info window's scenario and the creation of its view.
 */
export const QuickMatchInfoWindowNotificiations = {
  START_SCENARIO: 'quickMatchInfoWindowNotificiationsStartScenario',
  CREATE_VIEW: 'quickMatchInfoWindowNotificiationsCreateView',
} as const;
