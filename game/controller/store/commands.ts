/*
 * Binds the notifications of the store, its purchases, offers and windows to the commands that
 * answer them. Commands seldom call one another: they send a notification, and this table decides
 * who goes on. Opening the store thus runs from OPEN through CREATE_STORE to UPDATE, with a
 * command for each. A validated purchase runs from HANDLE_VALIDATION_RESPONSE to END_PURCHASE,
 * which wakes the scenarios that wait for the order. The popup chain of the lobby enters at
 * SOCIAL_SHARE_STEP_COMPLETED and leaves at PERSONAL_OFFER_LOADING_STEP_COMPLETED.
 */
import type { CommandList } from '#engine/framework/SimpleCommand';
import { SocialShareNotifications } from '#game/constants/sharing/SocialShareNotifications';
import { PurchaseNotifications } from '#game/constants/store/PurchaseNotifications';
import { SaleWindowNotifications } from '#game/constants/store/SaleWindowNotifications';
import { StoreEnergyRewardWindowNotifications } from '#game/constants/store/StoreEnergyRewardWindowNotifications';
import { StoreNotifications } from '#game/constants/store/StoreNotifications';
import { CreateStoreEnergyRewardWindowViewCommand } from '#game/controller/store/energyReward/CreateStoreEnergyRewardWindowViewCommand';
import { StartStoreEnergyRewardWindowScenarioCommand } from '#game/controller/store/energyReward/StartStoreEnergyRewardWindowScenarioCommand';
import { CreatePersonalOfferPopupCommand } from '#game/controller/store/offer/CreatePersonalOfferPopupCommand';
import { HandlePersonalOfferCloseClickedCommand } from '#game/controller/store/offer/HandlePersonalOfferCloseClickedCommand';
import { HandlePersonalOfferClosedResponseCommand } from '#game/controller/store/offer/HandlePersonalOfferClosedResponseCommand';
import { HandlePersonalOfferClosedResponseErrorCommand } from '#game/controller/store/offer/HandlePersonalOfferClosedResponseErrorCommand';
import { HandlePersonalOfferLoadingStepCompletedCommand } from '#game/controller/store/offer/HandlePersonalOfferLoadingStepCompletedCommand';
import { HandlePersonalOfferPurchaseClickedCommand } from '#game/controller/store/offer/HandlePersonalOfferPurchaseClickedCommand';
import { StartPersonalOfferScenarioCommand } from '#game/controller/store/offer/StartPersonalOfferScenarioCommand';
import { UpdateStorePersonalOfferBannerCommand } from '#game/controller/store/offer/UpdateStorePersonalOfferBannerCommand';
import { EndPurchaseCommand } from '#game/controller/store/purchase/EndPurchaseCommand';
import { HandlePurchaseValidationResponseCommand } from '#game/controller/store/purchase/HandlePurchaseValidationResponseCommand';
import { HandleStoreProductClickedCommand } from '#game/controller/store/purchase/HandleStoreProductClickedCommand';
import { MakePurchaseCommand } from '#game/controller/store/purchase/MakePurchaseCommand';
import { ValidatePurchaseCommand } from '#game/controller/store/purchase/ValidatePurchaseCommand';
import { CreateSaleWindowViewCommand } from '#game/controller/store/sale/CreateSaleWindowViewCommand';
import { HandleSaleWindowBuyClickedCommand } from '#game/controller/store/sale/HandleSaleWindowBuyClickedCommand';
import { HandleSaleWindowCloseClickedCommand } from '#game/controller/store/sale/HandleSaleWindowCloseClickedCommand';
import { StartSaleWindowScenarioCommand } from '#game/controller/store/sale/StartSaleWindowScenarioCommand';
import { CloseStoreCommand } from './CloseStoreCommand';
import { CreateStoreCommand } from './CreateStoreCommand';
import { HandleGetStoreConfigErrorCommand } from './HandleGetStoreConfigErrorCommand';
import { HandleGetStoreConfigResponseCommand } from './HandleGetStoreConfigResponseCommand';
import { HandleSocialShareStepCompletedCommand } from './HandleSocialShareStepCompletedCommand';
import { OpenStoreCommand } from './OpenStoreCommand';
import { UpdateStoreCommand } from './UpdateStoreCommand';

/**
 * Each notification stands here once, beside its one command. Scenarios rely on these entries too:
 * the personal offer's sends CREATE_PERSONAL_OFFER_POPUP and then plays the appearance of the
 * window which that command registers, so without the entry there would be no window to play.
 * Notifications that carry data to the views, such as SET_DATA and SET_PERSONAL_OFFER_BANNER, have
 * no command and are absent. Two of the bound commands do nothing on purpose; their entries mark a
 * failed closing of an offer and the end of the popup chain as handled. The body a sender passes
 * must fit the type its command declares, such as a product id for
 * PERSONAL_OFFER_PURCHASE_CLICKED.
 */
export const storeCommands: CommandList = [
  [PurchaseNotifications.VALIDATE_PURCHASE, ValidatePurchaseCommand],
  [PurchaseNotifications.HANDLE_VALIDATION_RESPONSE, HandlePurchaseValidationResponseCommand],
  [PurchaseNotifications.MAKE_PURCHASE, MakePurchaseCommand],
  [PurchaseNotifications.HANDLE_GET_STORE_CONFIG_RESPONSE, HandleGetStoreConfigResponseCommand],
  [PurchaseNotifications.HANDLE_GET_STORE_CONFIG_ERROR, HandleGetStoreConfigErrorCommand],
  [PurchaseNotifications.END_PURCHASE, EndPurchaseCommand],
  [PurchaseNotifications.HANDLE_PERSONAL_OFFER_CLOSED_RESPONSE, HandlePersonalOfferClosedResponseCommand],
  [PurchaseNotifications.HANDLE_PERSONAL_OFFER_CLOSED_RESPONSE_ERROR, HandlePersonalOfferClosedResponseErrorCommand],
  [StoreNotifications.CREATE_STORE, CreateStoreCommand],
  [StoreNotifications.UPDATE, UpdateStoreCommand],
  [StoreNotifications.PRODUCT_CLICKED, HandleStoreProductClickedCommand],
  [StoreNotifications.CLOSE, CloseStoreCommand],
  [StoreNotifications.OPEN, OpenStoreCommand],
  [StoreNotifications.UPDATE_PERSONAL_OFFER_BANNER, UpdateStorePersonalOfferBannerCommand],
  [StoreNotifications.START_PERSONAL_OFFER_SCENARIO, StartPersonalOfferScenarioCommand],
  [StoreNotifications.CREATE_PERSONAL_OFFER_POPUP, CreatePersonalOfferPopupCommand],
  [StoreNotifications.PERSONAL_OFFER_PURCHASE_CLICKED, HandlePersonalOfferPurchaseClickedCommand],
  [StoreNotifications.PERSONAL_OFFER_CLOSE_CLICKED, HandlePersonalOfferCloseClickedCommand],
  [StoreNotifications.PERSONAL_OFFER_LOADING_STEP_COMPLETED, HandlePersonalOfferLoadingStepCompletedCommand],
  [SocialShareNotifications.SOCIAL_SHARE_STEP_COMPLETED, HandleSocialShareStepCompletedCommand],
  [SaleWindowNotifications.CREATE_VIEW, CreateSaleWindowViewCommand],
  [SaleWindowNotifications.START_SCENARIO, StartSaleWindowScenarioCommand],
  [SaleWindowNotifications.BUY_CLICKED, HandleSaleWindowBuyClickedCommand],
  [SaleWindowNotifications.CLOSE_CLICKED, HandleSaleWindowCloseClickedCommand],
  [StoreEnergyRewardWindowNotifications.START_SCENARIO, StartStoreEnergyRewardWindowScenarioCommand],
  [StoreEnergyRewardWindowNotifications.CREATE_VIEW, CreateStoreEnergyRewardWindowViewCommand],
];
