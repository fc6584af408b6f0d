import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { StringUtils } from '#game/utils/StringUtils';
import { ResourceLoader } from '../../ResourceLoader';

export class CountryFlagViewLogic extends ResourceLoader {
  /** A country without a flag leaves the picture as it is. */
  loadFlag(country: string | null | undefined): void {
    const name = StringUtils.countryNameToFlagResourceName(country);
    if (!name) return;
    const path = AssetsNames.getCountryFlagByUnicode(name);
    // While the flags load, none is better than another country's.
    if (path !== this.url) this.loadResource(undefined);
    this.loadResource(path);
  }
}
