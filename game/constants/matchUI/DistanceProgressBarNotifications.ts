export const DistanceProgressBarNotifications = {
  UPDATE: 'distanceProgressBarUpdate',
  INIT: 'distanceProgressBarInit',
  SET_DATA: 'distanceProgressBarSetData',
  SET_VALUE: 'distanceProgressBarSetValue',
} as const;
