import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { ResourceLoader } from '../../ResourceLoader';

export class LeagueIconLoader extends ResourceLoader {
  /** Without a league the icon is empty. */
  loadLeague(league: number | null | undefined): void {
    this.loadResource(league == null ? undefined : AssetsNames.getLeagueIcon(league));
  }
}
