import { ModelAction } from '#game/model/actions/ModelAction';
import { NetworkProxy } from '#game/model/network/NetworkProxy';
import { GeolocationProxy } from './GeolocationProxy';

/** Finds the player's country on the device, or else asks for it. It completes whether or not one is found. */
export class GetRegionModelAction extends ModelAction {
  override execute(): void {
    const geolocation = this.facade.retrieveProxy(GeolocationProxy);
    if (geolocation.tryGetRegionFromStorage()) {
      this.makeCompleteCallback();
      return;
    }
    const request = geolocation.createNetworkRequest(() => this.makeCompleteCallback());
    this.facade.retrieveProxy(NetworkProxy).sendRequest(request, false);
  }
}
