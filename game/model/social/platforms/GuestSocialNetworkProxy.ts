import { SocialNetworkProxy } from '../SocialNetworkProxy';

/** The identity that this device keeps for itself. */
export class GuestSocialNetworkProxy extends SocialNetworkProxy {
  override async init(): Promise<void> {
    this.token = this.loginStorage.getGuestAuthToken();
  }
}
