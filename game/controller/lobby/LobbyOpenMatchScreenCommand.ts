/*
 * Opens the match list in a fixed order: main screen, its inner list, then the overlays. An
 * overlay that was asked for before the lobby loaded wins over the news of a season's end, so at
 * most one of the two appears. Players in the tutorial or without a team get neither the season's
 * end nor the daily bonus check.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { DailyBonusNotifications } from '#game/constants/dailyBonus/DailyBonusNotifications';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { MainScreenType } from '#game/constants/lobby/MainScreenType';
import { MatchScreenType } from '#game/constants/lobby/MatchScreenType';
import { OverlayScreenType } from '#game/constants/lobby/OverlayScreenType';
import { SeasonNotifications } from '#game/constants/season/SeasonNotifications';
import { LocalStorageKey } from '#game/constants/storage/LocalStorageKey';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { LobbySetActiveScreenVO } from '#game/model/lobby/vo/LobbySetActiveScreenVO';
import { SeasonProxy } from '#game/model/season/SeasonProxy';
import { LocalStorageProxy } from '#game/model/storage/LocalStorageProxy';
import { TeamProxy } from '#game/model/team/TeamProxy';
import { TutorialProxy } from '#game/model/tutorial/TutorialProxy';
import { UIProxy } from '#game/model/ui/UIProxy';

const { GoldenBoot, MatchScreen, SET_ACTIVE_MAIN_SCREEN, SET_ACTIVE_OVERLAY_SCREEN } = LobbySceneNotifications;

/** Brings the match list to the front, and with it whatever has waited for the player to be there. */
export class LobbyOpenMatchScreenCommand extends SimpleCommand {
  execute(): void {
    this.sendNotification(SET_ACTIVE_MAIN_SCREEN, new LobbySetActiveScreenVO(MainScreenType.MATCH, true));
    this.sendNotification(MatchScreen.SET_ACTIVE_SCREEN, MatchScreenType.MATCH_LIST);
    this.sendNotification(UINotifications.UNBIND_CLOSE_BUTTON_NOTIFICATION);
    // Old overlays are closed before a waiting one is opened; the other way round, NONE would
    // close the new one.
    this.showOverlay(OverlayScreenType.NONE);
    // A tutorial that ends on the pitch passes through here on its way to the team list, which nothing may cover.
    const isNewcomer =
      this.facade.retrieveProxy(TutorialProxy).isTutorialActive || !this.facade.retrieveProxy(TeamProxy).getMyTeam();
    const ui = this.facade.retrieveProxy(UIProxy);
    if (ui.lobbyScreenOnLoad) this.showOverlay(ui.lobbyScreenOnLoad);
    else if (!isNewcomer && this.hasMissedSeasonEnd()) this.sendNotification(SeasonNotifications.SEASON_ENDED, false);
    // Cleared once used, so that the next opening of the match list does not show the same overlay
    // again.
    ui.lobbyScreenOnLoad = null;
    this.sendNotification(MatchScreen.UPDATE);
    this.sendNotification(GoldenBoot.UPDATE_NOTIFICATION_ICON_COUNT);
    if (!isNewcomer) this.sendNotification(DailyBonusNotifications.CHECK_TIME);
  }

  private showOverlay(screen: OverlayScreenType): void {
    this.sendNotification(SET_ACTIVE_OVERLAY_SCREEN, new LobbySetActiveScreenVO(screen, true));
  }

  /**
   * With nothing stored the number is 0 or NaN, and neither is above 0, so a first visit reports
   * no missed season. A stored 4 against a current season 5 gives true, a stored 5 gives false.
   */
  private hasMissedSeasonEnd(): boolean {
    const lastSeen = Number(this.facade.retrieveProxy(LocalStorageProxy).get(LocalStorageKey.LAST_SEASON));
    return lastSeen > 0 && lastSeen !== this.facade.retrieveProxy(SeasonProxy).seasonNumber;
  }
}
