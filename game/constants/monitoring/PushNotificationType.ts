/** Push topics. */
export enum PushNotificationType {
  FIRST_DAY_NOTIFICATION = 'firstDayNotification',
}
