import { NetworkConfig } from '#game/model/network/NetworkConfig';
import { I18n } from '#game/utils/I18n';

/** Those of a picture of the images service, in the order in which they are tried: the player's language comes first. */
export function pictureAddresses(name: string): string[] {
  const stem = `${NetworkConfig.images}/${name}`;
  return [`${stem}_${I18n.getLanguage()}.png`, `${stem}.png`];
}
