import type { MatchScreenType } from '#game/constants/lobby/MatchScreenType';
import { AbstractLobbyMatchScreenViewLogic } from '../lobby/match/AbstractLobbyMatchScreenViewLogic';

/** Base of a page of the match screen that holds a ranking. */
export abstract class AbstractLeaderboardScreenViewLogic extends AbstractLobbyMatchScreenViewLogic {
  abstract readonly leaderboard: { updateState(): void };

  override setState(screen: MatchScreenType, reset: boolean): void {
    super.setState(screen, reset);
    this.leaderboard.updateState();
  }
}
