import type { FlyingIconType } from '#game/constants/flyingIcon/FlyingIconType';
import type { CreateFlyingIconVO } from '#game/model/flyingIcon/vo/CreateFlyingIconVO';

export const FlyingIconNotifications = {
  SHOW: 'flyingIconShow',
  MOVEMENT_COMPLETED: 'flyingIconMovementCompleted',
  CREATE_ICON: 'flyingIconCreateIcon',
  DESTROY_ICONS: 'flyingIconDestroy',
} as const;

declare module '#engine/framework/Notification' {
  interface Bodies {
    [FlyingIconNotifications.DESTROY_ICONS]: FlyingIconType;
    [FlyingIconNotifications.SHOW]: CreateFlyingIconVO;
  }
}
