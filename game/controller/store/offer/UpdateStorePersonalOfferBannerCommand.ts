/*
 * Sends the current personal offer's data to the banner; it reads the store proxy afresh, so the
 * offer must be set there before.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { StoreNotifications } from '#game/constants/store/StoreNotifications';
import { StoreProxy } from '#game/model/store/StoreProxy';

export class UpdateStorePersonalOfferBannerCommand extends SimpleCommand {
  execute(): void {
    const offer = this.facade.retrieveProxy(StoreProxy).createPersonalOfferData(true);
    this.sendNotification(StoreNotifications.SET_PERSONAL_OFFER_BANNER, offer);
  }
}
