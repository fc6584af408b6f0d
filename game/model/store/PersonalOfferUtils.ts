import { NetworkConfig } from '#game/model/network/NetworkConfig';
import { I18n } from '#game/utils/I18n';

export class PersonalOfferUtils {
  /** The addresses of an offer's picture: in the player's language, then without one. */
  static createUrls(skinId: string | undefined, isBanner: boolean): string[] {
    const stem = `${NetworkConfig.images}/${skinId}${isBanner ? '_banner' : ''}`;
    return [`${stem}_${I18n.getLanguage()}.png`, `${stem}.png`];
  }
}
