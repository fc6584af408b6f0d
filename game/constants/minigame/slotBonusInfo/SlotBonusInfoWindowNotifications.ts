/**
 * Names the messages that start the slot bonus info window and create its view.
 */
export const SlotBonusInfoWindowNotifications = {
  START_SCENARIO: 'slotBonusInfoWindowStartScenario',
  CREATE_VIEW: 'slotBonusInfoWindowCreateView',
} as const;
