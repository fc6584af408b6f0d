export const StoreEnergyRewardWindowNotifications = {
  START_SCENARIO: 'storeEnergyRewardStartScenario',
  CREATE_VIEW: 'storeEnergyRewardCreateView',
  SET_LOCKED: 'storeEnergyRewardSetLocked',
} as const;
