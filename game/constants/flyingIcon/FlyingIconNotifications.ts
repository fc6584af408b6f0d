export const FlyingIconNotifications = {
  SHOW: 'flyingIconShow',
  MOVEMENT_COMPLETED: 'flyingIconMovementCompleted',
  CREATE_ICON: 'flyingIconCreateIcon',
  DESTROY_ICONS: 'flyingIconDestroy',
} as const;
