/*
 * Runs the choosing and sending of a present as one scenario, and continues the caller at the end.
 * The window stays open until the player taps, and then until both the server has answered and the
 * animation has ended. Inputs are blocked throughout, with the tap on the send button let through
 * only while the choice is open.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { MediatorNames } from '#game/constants/MediatorNames';
import { LowerUINotifications } from '#game/constants/matchUI/LowerUINotifications';
import { PresentNotifications } from '#game/constants/minigame/present/PresentNotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import { beginMinigame, canOpen, closeRankingWindow, isTimeOver } from '#game/controller/minigame/minigameSteps';
import { destroyViews } from '#game/controller/ui/windowSteps';
import {
  blockInputs,
  delay,
  hideLoadingOverlay,
  onlyIf,
  pause,
  runScenario,
  type Steps,
  send,
  showLateLoadingOverlay,
  unblockInputs,
  waitForEach,
} from '#game/model/actions/steps';
import { GameActionProxy } from '#game/model/game/GameActionProxy';

const SCENARIO_NAME = ScenarioNames.PRESENT_SCENARIO;
/**
 * Both loaded and checked by canOpen, so the window opens only on what was asked for here.
 */
const ASSETS = [AssetsNames.PRESENT_WINDOW];
/** Lets the player see the slot's three gifts before the window covers them. */
const OPENING_DELAY = 500;

/** The body names the scenario that waits for the present to be sent. */
export class StartPresentScenarioCommand extends SimpleCommand<string> {
  execute({ body: caller }: Notification<string>): void {
    // A missing action, missing presents and an empty list all count as nothing to send. The
    // caller is continued in each case, so it never stays waiting.
    if (isTimeOver() || !this.facade.retrieveProxy(GameActionProxy).action?.presentInfo?.length) {
      this.sendNotification(ScenarioNotifications.CONTINUE_SCENARIO_BY_NAME, caller);
      return;
    }
    // The first block names SEND_CLICKED as its exception. Unblocking and continuing the caller
    // stand outside the canOpen condition, so they run even if the window is skipped.
    runScenario({
      name: SCENARIO_NAME,
      beforeLoad: [beginMinigame(SCENARIO_NAME), blockInputs(SCENARIO_NAME, true, [PresentNotifications.SEND_CLICKED])],
      assets: ASSETS,
      steps: [
        delay(OPENING_DELAY),
        onlyIf(() => canOpen(ASSETS), this.play()),
        unblockInputs(SCENARIO_NAME),
        send(ScenarioNotifications.CONTINUE_SCENARIO_BY_NAME, caller),
      ],
    });
  }

  /**
   * The pause at CREATE_VIEW ends with the player's tap. Inputs are then blocked again without an
   * exception, which shuts out a second tap. The overlay is hidden only after both continues have
   * come in.
   */
  private play(): Steps {
    return [
      closeRankingWindow(),
      pause(PresentNotifications.CREATE_VIEW),
      send(LowerUINotifications.RESTORE_SLOT, { instant: true }),
      blockInputs(SCENARIO_NAME),
      showLateLoadingOverlay(),
      // The server's answer and the end of the window's animation, in either order.
      waitForEach([pause(), pause()]),
      hideLoadingOverlay(),
      destroyViews(MediatorNames.PRESENT_ACTION_WINDOW),
    ];
  }
}
