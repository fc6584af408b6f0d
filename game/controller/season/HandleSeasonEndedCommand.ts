/*
 * Runs the scenario that shows the season's welcome window: load its assets, wait for a free
 * moment, claim the window, note the season as seen, then pause on the window and destroy it. An
 * announced end also drops lapsed extra shields, fetches the new season's data before the load,
 * and registers the live match handlers at the end.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { ContestNotifications } from '#game/constants/contest/ContestNotifications';
import { GoldenSkinNotificiations } from '#game/constants/goldenBoot/GoldenSkinNotificiations';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { MediatorNames } from '#game/constants/MediatorNames';
import { RequestType } from '#game/constants/network/RequestType';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { SeasonNotifications } from '#game/constants/season/SeasonNotifications';
import { LocalStorageKey } from '#game/constants/storage/LocalStorageKey';
import { TutorialNotifications } from '#game/constants/tutorial/TutorialNotifications';
import { waitForFreeMoment } from '#game/controller/ui/freeMoments';
import { claimWindow, destroyViews } from '#game/controller/ui/windowSteps';
import { ModelActionsProxy } from '#game/model/actions/ModelActionsProxy';
import type { Steps } from '#game/model/actions/steps';
import { call, pause, request, runScenario, send } from '#game/model/actions/steps';
import { refreshContests } from '#game/model/contest/refreshContests';
import { GoldenBootProxy } from '#game/model/goldenBoot/GoldenBootProxy';
import { PlayerProxy } from '#game/model/player/PlayerProxy';
import { SeasonProxy } from '#game/model/season/SeasonProxy';
import { LocalStorageProxy } from '#game/model/storage/LocalStorageProxy';
import { TimeUtils } from '#game/utils/TimeUtils';

/** Welcomes the player to a new season. The body is true when the old one has ended just now, and its data is stale. */
export class HandleSeasonEndedCommand extends SimpleCommand<boolean> {
  execute({ body: isAnnounced }: Notification<boolean>): void {
    const name = ScenarioNames.SEASON_ENDED_SCENARIO;
    // The scenario's name is the guard: a second notice during the wait or the window would
    // otherwise start the welcome and its requests again.
    if (this.facade.retrieveProxy(ModelActionsProxy).hasAction(name)) return;
    // Done outside the scenario, so the shields are put right before the first request goes out.
    if (isAnnounced) this.expireExtraShields();
    runScenario({
      name,
      // Unseen: the player has not asked for it, and plays on.
      beforeLoad: [isAnnounced && this.createRefreshSteps()],
      assets: [AssetsNames.SEASON_ENDED_WINDOW],
      steps: [
        waitForFreeMoment(name),
        claimWindow(name),
        send(TutorialNotifications.STOP_POINTING_AT_THING),
        // Not before: a reload during the wait would otherwise lose the welcome.
        call(() => this.rememberSeason()),
        pause(SeasonNotifications.OPEN_SEASON_ENDED_WINDOW),
        destroyViews(MediatorNames.SEASON_ENDED_WINDOW),
        // The new season's first matches came with the league room. The welcome goes before their start bonus.
        isAnnounced && send(ContestNotifications.LiveMatchRewardWindow.REGISTER_LIVE_MATCH_HANDLERS),
      ],
    });
  }

  /**
   * Changes nothing while the expiry lies in the future. A missing expiry counts as 0, so it is
   * treated as lapsed.
   */
  private expireExtraShields(): void {
    const player = this.facade.retrieveProxy(PlayerProxy);
    if ((player.extraShieldExpiresAt ?? 0) > TimeUtils.currentTime()) return;
    player.extraShields = 0;
    player.extraShieldExpiresAt = undefined;
    // The maximum is read after the extras are cleared, so it cannot still include them. The cap
    // only lowers: with a maximum of 3, 5 shields become 3, and 2 stay 2.
    player.shields = Math.min(player.shields, player.maxShields);
  }

  /**
   * The updates carry no data, so they stand after the requests; sent earlier, they would draw the
   * old season. The golden boot's data is cleaned up just before its own request, so nothing old
   * is left when the answer comes.
   */
  private createRefreshSteps(): Steps {
    return [
      request(RequestType.SEASON_INFO),
      refreshContests(),
      request(RequestType.GET_SCORE),
      call(() => this.facade.retrieveProxy(GoldenBootProxy).cleanUp()),
      request(RequestType.GOLDEN_BOOT_SEASON),
      send(LobbySceneNotifications.MatchScreen.UPDATE),
      send(LobbySceneNotifications.PlayerScreen.UPDATE),
      send(LobbySceneNotifications.LeaderboardGlobal.UPDATE),
      send(LobbySceneNotifications.GoldenBoot.UPDATE),
      send(LobbySceneNotifications.GoldenBoot.UPDATE_NOTIFICATION_ICON_COUNT),
      send(GoldenSkinNotificiations.UPDATE),
      // The frames of the golden pass end with the season too.
      send(LobbySceneNotifications.TeamScreen.UPDATE),
      send(LobbySceneNotifications.UPDATE_NAVIGATION_BAR_DATA),
    ];
  }

  /**
   * Reads the number when the step runs, not when the scenario is built. After an announced end,
   * the refresh has asked for the season by then, so the old number is not stored.
   */
  private rememberSeason(): void {
    const { seasonNumber } = this.facade.retrieveProxy(SeasonProxy);
    this.facade.retrieveProxy(LocalStorageProxy).set(LocalStorageKey.LAST_SEASON, seasonNumber);
  }
}
