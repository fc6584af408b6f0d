/**
 * Message names for sending a present, from scenario start to animation, without body types.
 */
export const PresentNotifications = {
  START_SCENARIO: 'presentStartScenario',
  CREATE_VIEW: 'presentCreateView',
  SEND_PRESENT: 'presentSendPresent',
  SEND_CLICKED: 'presentSendClicked',
  HANDLE_RESPONSE: 'presentHandleResponse',
  PLAY_ANIMATION: 'presentPlayAnimation',
} as const;
