/*
 * Takes back a turn that the server has refused. The stake is returned first, then the waiting
 * turn scenario is continued, and last the error's code decides what the player sees. A closed
 * segment leads to a refresh of the contests, with a message only if the same segment still seems
 * to be running; any other code is explained at once.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { StaminaNotifications } from '#game/constants/game/StaminaNotifications';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { NetworkCodes } from '#game/constants/network/NetworkCodes';
import { NetworkNotifications } from '#game/constants/network/NetworkNotifications';
import { MessagePopupNotifications } from '#game/constants/popups/MessagePopupNotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import { GoodsType } from '#game/constants/score/GoodsType';
import { ScoreNotifications } from '#game/constants/score/ScoreNotifications';
import { call, onlyIf, runScenario } from '#game/model/actions/steps';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { refreshContests } from '#game/model/contest/refreshContests';
import { StaminaProxy } from '#game/model/game/StaminaProxy';
import type { NetworkError } from '#game/model/network/NetworkError';
import { MessagePopupVO } from '#game/model/popups/MessagePopupVO';
import { I18n } from '#game/utils/I18n';
import { noticeClosedSegment } from '../lobby/game/noticeClosedSegment';
import { isTimeOver } from '../minigame/minigameSteps';

const { CONTEST_MATCH_IS_NOT_VALID, CONTEST_SEGMENT_IS_INVALID } = NetworkCodes;

/** The refusals that a fresh lobby mends, with the texts of their messages. */
const MESSAGES = new Map<number, 'popup.matchInvalid' | 'popup.matchSegmentClosedFailure'>([
  [CONTEST_MATCH_IS_NOT_VALID, 'popup.matchInvalid'],
  [CONTEST_SEGMENT_IS_INVALID, 'popup.matchSegmentClosedFailure'],
]);

/** The panel stays locked: the only way on is the message's button, or the whistle. */
export class HandleGoResponseErrorCommand extends SimpleCommand<NetworkError> {
  execute({ body: error }: Notification<NetworkError>): void {
    this.giveStakeBack();
    // GO_SCENARIO waits for an answer of either kind: HandleGoResponseCommand continues it on
    // success, and without this line a refusal would leave it waiting.
    this.sendNotification(ScenarioNotifications.CONTINUE_SCENARIO_BY_NAME, ScenarioNames.GO_SCENARIO);
    if (error.code === CONTEST_SEGMENT_IS_INVALID) this.listenForWhistle(error);
    else this.explain(error);
  }

  private giveStakeBack(): void {
    const stamina = this.facade.retrieveProxy(StaminaProxy);
    // The stake has to be cleared before the counter and the view are refreshed, or they could
    // still be drawn with it taken off.
    stamina.clearTemporaryDecrement();
    this.sendNotification(ScoreNotifications.UPDATE_COUNTER, { type: GoodsType.STAMINA, value: stamina.getStamina() });
    this.sendNotification(StaminaNotifications.UPDATE_VIEW);
  }

  /** A tap that came a moment late needs no message: the banner leads on. The whistle may still be on its way. */
  private listenForWhistle(error: NetworkError): void {
    const contests = this.facade.retrieveProxy(ContestProxy);
    // The ids are noted at the moment of the refusal, so a later change of match or segment shows
    // up in the comparison.
    const { currentMatchId, currentSegmentId } = contests;
    // This is a function because it is tested twice, and the refresh in between can change the
    // answer. If the time is over at the first test, neither step runs and no message appears. If
    // the same segment is still current after the refresh and noticeClosedSegment, the player gets
    // the message after all.
    const isPlaying = () => !isTimeOver() && contests.isCurrentSegment(currentMatchId, currentSegmentId);
    runScenario({
      steps: [
        onlyIf(isPlaying, [refreshContests(), call(noticeClosedSegment)]),
        onlyIf(isPlaying, [call(() => this.explain(error))]),
      ],
    });
  }

  private explain(error: NetworkError): void {
    const texts = MESSAGES.get(error.code);
    // Codes that are not in MESSAGES go to the general handling of server errors, which gets the
    // whole error.
    if (!texts) {
      this.sendNotification(NetworkNotifications.HANDLE_SERVER_ERROR, error);
      return;
    }
    // One entry of MESSAGES stands for three texts: popup.matchInvalid gives
    // popup.matchInvalid.title, .text and .button, so a new entry needs all three. The button
    // loads the lobby scene anew, which is the way out of the locked panel.
    const message = new MessagePopupVO({
      title: I18n.get(`${texts}.title`),
      text: I18n.get(`${texts}.text`),
      buttonText: I18n.get(`${texts}.button`),
      okNotification: LobbySceneNotifications.LOAD_SCENE,
      addToCanvas: false,
    });
    this.sendNotification(MessagePopupNotifications.OPEN, message);
  }
}
