/*
 * Gathers what the lobby's match list displays: the season's title, the ordinary and quick
 * matches, the penalty game, the tutorial's locked match and the features.
 */
import type { FeatureViewVO } from '#game/model/feature/vo/FeatureViewVO';
import type { LobbyPenaltyGameButtonViewVO } from '#game/model/penalty/vo/LobbyPenaltyGameButtonViewVO';
import type { LobbyMatchVO } from './LobbyMatchVO';
import type { LobbyQuickMatchViewVO } from './LobbyQuickMatchViewVO';
import type { LobbySeasonTitleVO } from './LobbySeasonTitleVO';
import type { LobbyTutorialLockedMatchVO } from './LobbyTutorialLockedMatchVO';

export interface LobbyMatchListVO {
  matches: LobbyMatchVO[];
  quickMatches: LobbyQuickMatchViewVO[];
  /**
   * Null means that there is no penalty game button to show.
   */
  penaltyGame: LobbyPenaltyGameButtonViewVO | null;
  /** There exactly while the tutorial runs. */
  tutorialLockedMatch: LobbyTutorialLockedMatchVO | null;
  title: LobbySeasonTitleVO;
  seasonEnding: boolean;
  /** Of the player's team. */
  countryName?: string;
  features: FeatureViewVO[];
}
