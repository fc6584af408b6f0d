/*
 * Names the notifications of the store and its personal offer, and types the bodies of five of
 * them. Store data, the active tab and the offer banner each have a typed body of their own, while
 * the product and offer purchase clicks carry plain strings.
 */
import type { StoreTabType } from '#game/constants/store/StoreTabType';
import type { PersonalOfferViewVO } from '#game/model/store/vo/PersonalOfferViewVO';
import type { StoreViewVO } from '#game/model/store/vo/StoreViewVO';

export const StoreNotifications = {
  CREATE_STORE: 'storeCreate',
  UPDATE: 'storeUpdate',
  PRODUCT_CLICKED: 'storeProductClicked',
  CLOSE: 'storeClose',
  OPEN: 'storeOpen',
  UPDATE_PERSONAL_OFFER_BANNER: 'storeUpdatePersonalOfferBanner',
  START_PERSONAL_OFFER_SCENARIO: 'storeStartPersonalOfferScenario',
  CREATE_PERSONAL_OFFER_POPUP: 'storeCreatePersonalOfferPopup',
  PERSONAL_OFFER_PURCHASE_CLICKED: 'storePersonalOfferPurchaseClicked',
  PERSONAL_OFFER_CLOSE_CLICKED: 'storePersonalOfferCloseClicked',
  PERSONAL_OFFER_LOADING_STEP_COMPLETED: 'storePersonalOfferLoadingStepCompleted',
  SET_DATA: 'storeSetData',
  SET_ACTIVE_TAB: 'storeSetActiveTab',
  SET_PERSONAL_OFFER_BANNER: 'storeSetPersonalOfferBanner',
  HIDE_PERSONAL_OFFER_BANNER: 'storeHidePersonalOfferBanner',
} as const;

declare module '#engine/framework/Notification' {
  interface Bodies {
    [StoreNotifications.SET_DATA]: StoreViewVO;
    [StoreNotifications.SET_ACTIVE_TAB]: StoreTabType;
    /**
     * Undefined is legal here even though HIDE_PERSONAL_OFFER_BANNER exists as a separate name, so
     * handlers must cover a body without an offer.
     */
    [StoreNotifications.SET_PERSONAL_OFFER_BANNER]: PersonalOfferViewVO | undefined;
    [StoreNotifications.PRODUCT_CLICKED]: string;
    [StoreNotifications.PERSONAL_OFFER_PURCHASE_CLICKED]: string;
  }
}
