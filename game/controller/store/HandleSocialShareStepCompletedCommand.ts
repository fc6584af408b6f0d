/*
 * Decides which popup, if any, ends the lobby's chain. The flag in the store proxy limits it to
 * one decision a run, and a time kept in local storage limits the offer to one a day.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LocalStorageKey } from '#game/constants/storage/LocalStorageKey';
import { SaleWindowNotifications } from '#game/constants/store/SaleWindowNotifications';
import { StoreNotifications } from '#game/constants/store/StoreNotifications';
import { LocalStorageProxy } from '#game/model/storage/LocalStorageProxy';
import { StoreProxy } from '#game/model/store/StoreProxy';
import { TimeUtils } from '#game/utils/TimeUtils';

/** The last of the lobby's popups, once a run: the sale while there is one, else the personal offer, once a day. */
export class HandleSocialShareStepCompletedCommand extends SimpleCommand {
  execute(): void {
    const store = this.facade.retrieveProxy(StoreProxy);
    if (store.storePopupOnLobbyLoadedShown) return;
    // Set before the choice, so the run's one chance is spent even when there is neither a sale
    // nor an offer.
    store.storePopupOnLobbyLoadedShown = true;
    if (store.isPromotionAvailable) this.sendNotification(SaleWindowNotifications.START_SCENARIO);
    else if (store.getCurrentPersonalOffer()) this.showOfferOnceADay();
  }

  private showOfferOnceADay(): void {
    const storage = this.facade.retrieveProxy(LocalStorageProxy);
    const now = TimeUtils.currentTime();
    // A missing or unreadable entry becomes 0, which counts as never shown.
    const lastShown = Number(storage.get(LocalStorageKey.LAST_PO_SHOWN)) || 0;
    if (lastShown >= TimeUtils.getLocalDayStart(now)) {
      // The scenario sends this same notification at its end, so the step is reported as done with
      // or without the popup.
      this.sendNotification(StoreNotifications.PERSONAL_OFFER_LOADING_STEP_COMPLETED);
      return;
    }
    this.sendNotification(StoreNotifications.START_PERSONAL_OFFER_SCENARIO);
    storage.set(LocalStorageKey.LAST_PO_SHOWN, now);
  }
}
