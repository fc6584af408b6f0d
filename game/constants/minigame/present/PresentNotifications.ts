/**
 * Message names and body types for sending a present. The scenario starts with a string, while the
 * click, the sending and the animation each carry a number. `CREATE_VIEW` and `HANDLE_RESPONSE`
 * have no body type here.
 */
export const PresentNotifications = {
  START_SCENARIO: 'presentStartScenario',
  CREATE_VIEW: 'presentCreateView',
  SEND_PRESENT: 'presentSendPresent',
  SEND_CLICKED: 'presentSendClicked',
  HANDLE_RESPONSE: 'presentHandleResponse',
  PLAY_ANIMATION: 'presentPlayAnimation',
} as const;

declare module '#engine/framework/Notification' {
  interface Bodies {
    [PresentNotifications.START_SCENARIO]: string;
    [PresentNotifications.SEND_PRESENT]: number;
    [PresentNotifications.SEND_CLICKED]: number;
    [PresentNotifications.PLAY_ANIMATION]: number;
  }
}
