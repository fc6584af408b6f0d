/*
 * Switches the lobby to the game screen and brings it to a playable state for the current contest
 * and segment, both read from ContestProxy. The screen is activated first, then the panels are
 * reset, the close button is bound and Game.UPDATE asks for the pitch. After that the state left
 * in the shared proxies is reset, namely the stop flag, the temporary score decrement and the
 * daily bonus timer. Hints for the player follow, and the last step checks whether the segment has
 * closed in the meantime, which relies on the stop flag having been cleared before.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { MatchType } from '#game/constants/contest/MatchType';
import { AdminNotifications } from '#game/constants/debug/AdminNotifications';
import { MultiplierNotifications } from '#game/constants/game/MultiplierNotifications';
import { StaminaNotifications } from '#game/constants/game/StaminaNotifications';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { MainScreenType } from '#game/constants/lobby/MainScreenType';
import { AvailableMinigamesNotifications } from '#game/constants/matchUI/AvailableMinigamesNotifications';
import { DistanceProgressBarNotifications } from '#game/constants/matchUI/DistanceProgressBarNotifications';
import { LowerUINotifications } from '#game/constants/matchUI/LowerUINotifications';
import { UpperUINotifications } from '#game/constants/matchUI/UpperUINotifications';
import { MonitoringFunnelEvent } from '#game/constants/monitoring/MonitoringFunnelEvent';
import { MonitoringNotifications } from '#game/constants/monitoring/MonitoringNotifications';
import { QuickMatchInfoWindowNotificiations } from '#game/constants/quickMatch/QuickMatchInfoWindowNotificiations';
import { LocalStorageKey } from '#game/constants/storage/LocalStorageKey';
import { TutorialAnnotationOverlayViewTarget } from '#game/constants/tutorial/TutorialAnnotationOverlayViewTarget';
import { TutorialNotifications } from '#game/constants/tutorial/TutorialNotifications';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { DailyBonusProxy } from '#game/model/dailyBonus/DailyBonusProxy';
import { GameProxy } from '#game/model/game/GameProxy';
import { LobbySetActiveScreenVO } from '#game/model/lobby/vo/LobbySetActiveScreenVO';
import { LocalStorageProxy } from '#game/model/storage/LocalStorageProxy';
import { TutorialProxy } from '#game/model/tutorial/TutorialProxy';
import { CloseButtonContextVO } from '#game/model/ui/CloseButtonContextVO';
import { UserProxy } from '#game/model/user/UserProxy';
import { noticeClosedSegment } from './noticeClosedSegment';

const { Game } = LobbySceneNotifications;

/** Opens the game screen for the current segment. */
export class PrepareGameContentCommand extends SimpleCommand {
  private readonly contests = this.facade.retrieveProxy(ContestProxy);
  /**
   * Read once when the command is created, so the Go button mode in preparePanels and the hint in
   * execute follow the same answer within one run.
   */
  private readonly isTutorial = this.facade.retrieveProxy(TutorialProxy).isTutorialActive;

  execute(): void {
    const contest = this.contests.getCurrentContest();
    const segment = this.contests.getCurrentContestSegment();
    // The end of a long turn may have led out of the match while its next segment was being joined.
    if (!contest || !segment) return;
    // The player's own record on his side of the segment. It may be missing, in which case the
    // selected emoji below is sent as undefined.
    const me = segment.getParticipantData(contest.isMyTeamLeft, this.facade.retrieveProxy(UserProxy).getUserId() ?? '');

    this.sendNotification(
      LobbySceneNotifications.SET_ACTIVE_MAIN_SCREEN,
      new LobbySetActiveScreenVO(MainScreenType.GAME),
    );
    this.preparePanels();
    // A click on the close button comes back as Game.BACK_CLICKED, which gameScreenCommands maps
    // to HandleGameSceneBackClickedCommand.
    const back = new CloseButtonContextVO(Game.BACK_CLICKED, MainScreenType.GAME);
    this.sendNotification(UINotifications.BIND_CLOSE_BUTTON_NOTIFICATION, back);
    this.sendNotification(LobbySceneNotifications.SET_ACTIVE_OVERLAY_SCREEN, new LobbySetActiveScreenVO(null, true));
    // Runs UpdateGameControllerCommand, which looks up the contest and segment again by itself and
    // sends nothing if the player or his team is not known.
    this.sendNotification(Game.UPDATE);
    this.sendNotification(Game.PLAY_AUDIO_LOOP);
    this.sendNotification(UpperUINotifications.CLOSE_GOAL_POINTS_UI, true);
    this.sendNotification(LowerUINotifications.SET_SELECTED_EMOJI, me?.emoji);
    this.sendNotification(Game.START_PASS_ACTION);

    // Has to precede noticeClosedSegment, which returns at once while this flag is set. A flag
    // left over from an earlier segment would keep a closed one from being noticed.
    this.facade.retrieveProxy(GameProxy).gameStopped = false;
    // A decrement belongs to the play in which it arose and must not carry over into this segment.
    this.contests.myPlayerTemporaryScoreDecrement = 0;
    this.facade.retrieveProxy(DailyBonusProxy).stopTimer();
    this.sendNotification(
      MonitoringNotifications.REPORT_FUNNEL_EVENT,
      MonitoringFunnelEvent.MainGameFlow.GAME_SCENE_LOADED,
    );
    // In the tutorial this hint is left out, and the Go button gets its tutorial mode in
    // preparePanels instead.
    if (!this.isTutorial) {
      this.sendNotification(TutorialNotifications.POINT_AT_THING, TutorialAnnotationOverlayViewTarget.GO_BUTTON);
    }
    if (contest.matchType === MatchType.QUICK_MATCH) this.explainQuickMatchOnce();
    this.sendNotification(AdminNotifications.TEST);
    // Comes last so that a TIME_OVER for a segment that closed during the join follows the whole
    // setup. Sent earlier, its effects could be undone by the resets above.
    noticeClosedSegment();
  }

  /**
   * Puts the panels around the pitch into their starting state. The screen is used again for each
   * segment, so the grey Go button and the segment closed display are switched off explicitly
   * instead of being assumed off.
   */
  private preparePanels(): void {
    this.sendNotification(StaminaNotifications.UPDATE_VIEW);
    this.sendNotification(UpperUINotifications.UPDATE);
    // The bar is initialised before its first update; UpdateDistanceScoreCommand later sends the
    // update alone.
    this.sendNotification(DistanceProgressBarNotifications.INIT);
    this.sendNotification(DistanceProgressBarNotifications.UPDATE);
    this.sendNotification(AvailableMinigamesNotifications.UPDATE, false);
    this.sendNotification(MultiplierNotifications.UPDATE, false);
    this.sendNotification(LowerUINotifications.SET_GO_BUTTON_GREY_STATE, false);
    this.sendNotification(LowerUINotifications.SET_GO_BUTTON_TUTORIAL_MODE, this.isTutorial);
    this.sendNotification(LowerUINotifications.SET_SEGMENT_CLOSED_UI_ACTIVE, false);
  }

  /**
   * Starts the quick match explanation unless local storage says it has been shown. Only a stored
   * true counts, so a missing entry leads to the window being shown.
   */
  private explainQuickMatchOnce(): void {
    const storage = this.facade.retrieveProxy(LocalStorageProxy);
    if (storage.getObject(LocalStorageKey.QUICK_MATCH_INFO_SHOWN) === true) return;
    this.sendNotification(QuickMatchInfoWindowNotificiations.START_SCENARIO);
    // Set as soon as the scenario is started, without waiting for the player to close the window.
    storage.set(LocalStorageKey.QUICK_MATCH_INFO_SHOWN, true);
  }
}
