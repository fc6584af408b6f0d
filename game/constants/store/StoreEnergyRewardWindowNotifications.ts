/*
 * Names the scenario start, view creation and locking of the energy reward window, and types all
 * three bodies. The scenario starts from a `StoreProductVO`, but the view is given a
 * `GoodsRewardVO`.
 */
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';
import type { StoreProductVO } from '#game/model/store/vo/StoreProductVO';

export const StoreEnergyRewardWindowNotifications = {
  START_SCENARIO: 'storeEnergyRewardStartScenario',
  CREATE_VIEW: 'storeEnergyRewardCreateView',
  SET_LOCKED: 'storeEnergyRewardSetLocked',
} as const;

declare module '#engine/framework/Notification' {
  interface Bodies {
    [StoreEnergyRewardWindowNotifications.START_SCENARIO]: StoreProductVO;
    /**
     * The reward may be undefined, so handlers must allow for none.
     */
    [StoreEnergyRewardWindowNotifications.CREATE_VIEW]: GoodsRewardVO | undefined;
    [StoreEnergyRewardWindowNotifications.SET_LOCKED]: boolean;
  }
}
