/*
 * Turns a skin name into picture addresses, adding "_banner" for the banner.
 */
import { pictureAddresses } from '#game/model/assets/pictureAddresses';

export class PersonalOfferUtils {
  static createUrls(skinId: string | undefined, isBanner: boolean): string[] {
    return pictureAddresses(`${skinId}${isBanner ? '_banner' : ''}`);
  }
}
