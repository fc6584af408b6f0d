export const SlotBonusUINotifications = {
  UPDATE: 'slotBonusUIUpdate',
  INFO_CLICKED: 'slotBonusUIInfoClicked',
  SET_DATA: 'slotBonusUISetData',
} as const;
