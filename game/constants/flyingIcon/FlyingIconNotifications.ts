/*
 * Names the steps of a flying icon and fixes what each one carries: a creation request for SHOW,
 * the icon itself for CREATE_ICON, an event object for MOVEMENT_COMPLETED.
 */
import type { CreateFlyingIconVO } from '#game/model/flyingIcon/vo/CreateFlyingIconVO';
import type { FlyingIconEventVO } from '#game/model/flyingIcon/vo/FlyingIconEventVO';
import type { FlyingIconVO } from '#game/model/flyingIcon/vo/FlyingIconVO';
import type { FlyingIconType } from './FlyingIconType';

export const FlyingIconNotifications = {
  SHOW: 'flyingIconShow',
  MOVEMENT_COMPLETED: 'flyingIconMovementCompleted',
  CREATE_ICON: 'flyingIconCreateIcon',
  DESTROY_ICONS: 'flyingIconDestroy',
} as const;

declare module '#engine/framework/Notification' {
  interface Bodies {
    [FlyingIconNotifications.SHOW]: CreateFlyingIconVO;
    [FlyingIconNotifications.MOVEMENT_COMPLETED]: FlyingIconEventVO;
    [FlyingIconNotifications.CREATE_ICON]: FlyingIconVO;
    /**
     * Takes a type, not one icon, so this body cannot single out an icon among several of its
     * kind.
     */
    [FlyingIconNotifications.DESTROY_ICONS]: FlyingIconType;
  }
}
