/*
 * Names the notifications for making, validating and ending a purchase, along with those for
 * purchase history, the store configuration and closed personal offers. Five of the names get a
 * body type; the two error names get none here, so their handlers have no typed details to read.
 */
import type { GetStoreConfigResponseVO } from '#game/model/store/vo/GetStoreConfigResponseVO';
import type { PersonalOfferClosedResponseVO } from '#game/model/store/vo/PersonalOfferClosedResponseVO';
import type { PurchaseTransactionVO } from '#game/model/store/vo/PurchaseTransactionVO';
import type { PurchaseValidationResponseVO } from '#game/model/store/vo/PurchaseValidationResponseVO';

export const PurchaseNotifications = {
  VALIDATE_PURCHASE: 'purchaseValidate',
  HANDLE_VALIDATION_RESPONSE: 'purchaseHandleValidationResponse',
  CHECK_PURCHASE_HISTORY: 'checkPurchaseHistory',
  HANDLE_GET_PURCHASE_HISTORY_RESPONSE: 'handleGetPurchaseHistoryResponse',
  MAKE_PURCHASE: 'makePurchase',
  HANDLE_GET_STORE_CONFIG_RESPONSE: 'handleGetStoreConfigResponse',
  HANDLE_GET_STORE_CONFIG_ERROR: 'purchaseNotificationsHandleGetStoreConfigError',
  END_PURCHASE: 'purchaseNotificationEndPurchase',
  HANDLE_PERSONAL_OFFER_CLOSED_RESPONSE: 'purchaseNotificationHandlePersonalOfferClosedResponse',
  HANDLE_PERSONAL_OFFER_CLOSED_RESPONSE_ERROR: 'purchaseNotificationHandlePersonalOfferClosedResponseError',
} as const;

declare module '#engine/framework/Notification' {
  interface Bodies {
    /**
     * `Partial` lets any field of the configuration be absent, so read each one with a check or a
     * default.
     */
    [PurchaseNotifications.HANDLE_GET_STORE_CONFIG_RESPONSE]: Partial<GetStoreConfigResponseVO>;
    [PurchaseNotifications.VALIDATE_PURCHASE]: PurchaseTransactionVO;
    /**
     * A purchase is requested with a plain string, while validation above takes a whole
     * `PurchaseTransactionVO`.
     */
    [PurchaseNotifications.MAKE_PURCHASE]: string;
    [PurchaseNotifications.HANDLE_VALIDATION_RESPONSE]: PurchaseValidationResponseVO;
    [PurchaseNotifications.HANDLE_PERSONAL_OFFER_CLOSED_RESPONSE]: PersonalOfferClosedResponseVO;
  }
}
