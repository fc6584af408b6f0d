/**
 * Names the notifications that create and remove the stadium view and disable its right gates.
 */
export const StadiumNotifications = {
  CREATE_VIEW: 'stadiumCreateView',
  REMOVE_VIEW: 'stadiumRemoveView',
  DISABLE_RIGHT_GATES: 'stadiumDisableRightGates',
} as const;
