/*
 * Handles a click on play in the match list. A known, unfinished match ends the hint at the match
 * button and is reported to the funnel. In the tutorial the waiting scenario is then continued;
 * otherwise the match becomes the current one and its active segment is requested.
 */
import type { Notification } from '#engine/framework/Notification';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { MonitoringFunnelEvent } from '#game/constants/monitoring/MonitoringFunnelEvent';
import { MonitoringNotifications } from '#game/constants/monitoring/MonitoringNotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import { TutorialAnnotationOverlayViewTarget } from '#game/constants/tutorial/TutorialAnnotationOverlayViewTarget';
import { TutorialNotifications } from '#game/constants/tutorial/TutorialNotifications';
import { UserInputCommand } from '#game/controller/core/UserInputCommand';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { TutorialProxy } from '#game/model/tutorial/TutorialProxy';

export class HandleLobbyMatchPlayClickedCommand extends UserInputCommand<string> {
  protected handledExecute({ body: matchId }: Notification<string>): void {
    const contests = this.facade.retrieveProxy(ContestProxy);
    const contest = contests.getContest(matchId);
    // A schedule also lists matches that the player has no part in, and those that have ended since it was drawn.
    if (!contest || contest.finished) return;
    // Done before the tutorial branch, so the hint goes away in both cases.
    this.sendNotification(
      TutorialNotifications.STOP_POINTING_AT_THING,
      TutorialAnnotationOverlayViewTarget.MATCH_BUTTON,
    );
    this.sendNotification(
      MonitoringNotifications.REPORT_FUNNEL_EVENT,
      MonitoringFunnelEvent.MainGameFlow.FIRST_MATCH_SELECTED,
    );
    if (this.facade.retrieveProxy(TutorialProxy).isTutorialActive) {
      // The tutorial enters its training match by itself, without the server.
      this.sendNotification(
        ScenarioNotifications.CONTINUE_SCENARIO_BY_NAME,
        ScenarioNames.TUTORIAL_ENTER_MATCH_SCENARIO,
      );
      return;
    }
    // Has to be set before the segment is requested. The next notification carries only a segment
    // id, and HandleLobbyMatchSegmentPlayClickedCommand takes the match from this field.
    contests.currentMatchId = matchId;
    // The id is -1 when no segment is active; the notification is sent all the same.
    this.sendNotification(LobbySceneNotifications.MatchScreen.PLAY_SEGMENT_CLICKED, contest.getActiveSegmentId());
  }
}
