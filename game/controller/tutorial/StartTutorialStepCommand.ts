/*
 * Runs the current tutorial step as a scenario. Each action record of the step is translated into
 * an action object, and the list is framed by the in-progress flag, a funnel report and the
 * notification that the step is completed. HandleTutorialStepCompletedCommand then moves the
 * counter and starts this command again, until no step is left.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { MonitoringFunnelEvent } from '#game/constants/monitoring/MonitoringFunnelEvent';
import { MonitoringNotifications } from '#game/constants/monitoring/MonitoringNotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { TutorialActionType } from '#game/constants/tutorial/TutorialActionType';
import { TutorialNotifications } from '#game/constants/tutorial/TutorialNotifications';
import { call, runScenario, type Steps, send, unblockInputs } from '#game/model/actions/steps';
import { TeamProxy } from '#game/model/team/TeamProxy';
import { AnnotationTutorialAction } from '#game/model/tutorial/actions/AnnotationTutorialAction';
import { BackToLobbyTutorialAction } from '#game/model/tutorial/actions/BackToLobbyTutorialAction';
import { EnterMatchTutorialAction } from '#game/model/tutorial/actions/EnterMatchTutorialAction';
import { GateShotTutorialAction } from '#game/model/tutorial/actions/GateShotTutorialAction';
import { GoTutorialAction } from '#game/model/tutorial/actions/GoTutorialAction';
import { LevelUpTutorialAction } from '#game/model/tutorial/actions/LevelUpTutorialAction';
import { PassTutorialAction } from '#game/model/tutorial/actions/PassTutorialAction';
import { ScrollLobbyTutorialAction } from '#game/model/tutorial/actions/ScrollLobbyTutorialAction';
import { TutorialProxy } from '#game/model/tutorial/TutorialProxy';
import type { TutorialActionVO } from '#game/model/tutorial/vo/TutorialActionVO';

const NAME = ScenarioNames.TUTORIAL_SCENARIO;

/** Plays the actions of the current step, one after another. */
export class StartTutorialStepCommand extends SimpleCommand {
  /**
   * Fetched when the command is created, so the proxy must be registered by then.
   */
  private readonly tutorial = this.facade.retrieveProxy(TutorialProxy);

  execute(): void {
    const step = this.tutorial.getCurrentStepData();
    const module = this.tutorial.currentModule;
    // The module is compared with undefined because it is a number, and 0 would fail a plain truth
    // test. A module without steps ends here at once.
    if (!step || module === undefined) {
      this.sendNotification(TutorialNotifications.HANDLE_TUTORIAL_MODULE_COMPLETED);
      return;
    }
    // All actions are created while this list is built, before the flag is set and the first one
    // plays. The flag is cleared before the completion is sent, because that notification can
    // start the next step, which sets the flag again.
    runScenario({
      name: NAME,
      steps: [
        call(() => this.tutorial.setStepInProgress(true)),
        step.actions.map((action, index) => this.createActions(action, module, this.tutorial.isMinigameNext(index))),
        send(
          MonitoringNotifications.REPORT_FUNNEL_EVENT,
          MonitoringFunnelEvent.Utils.createTutorialEvent(module, step.stepId),
        ),
        unblockInputs(NAME),
        call(() => this.tutorial.setStepInProgress(false)),
        send(TutorialNotifications.HANDLE_TUTORIAL_STEP_COMPLETED),
      ],
    });
  }

  /** An action of an unknown type, or without the record that its type needs, is left out. */
  private createActions(action: TutorialActionVO, module: number, isMinigameNext: boolean): Steps[number] {
    // A missing list counts as empty, so first is then undefined. GO and the pass minigame accept
    // that, while ENTER_MATCH is left out without it.
    const annotations = action.annotations ?? [];
    const first = annotations.at(0);
    switch (action.type) {
      case TutorialActionType.GO:
        return action.go && new GoTutorialAction(action.go, action.rewards, isMinigameNext, first);
      case TutorialActionType.GATE_SHOT:
        // Gets the whole list of annotations, unlike the kinds that take just the first.
        return action.gateShot && new GateShotTutorialAction(action.gateShot, annotations);
      case TutorialActionType.PASS_MINIGAME:
        // A missing record and an empty target list both end in undefined: the length is undefined
        // or 0, and neither passes the test.
        return action.passMinigame?.targets.length
          ? new PassTutorialAction(action.passMinigame, isMinigameNext, first)
          : undefined;
      case TutorialActionType.ANNOTATION:
        // One action for each annotation, in their order. Three annotations give a nested list of
        // three, and none gives an empty list.
        return annotations.map((annotation) => new AnnotationTutorialAction(annotation));
      case TutorialActionType.LEVEL_UP:
        return action.levelUpData && new LevelUpTutorialAction(action.levelUpData);
      case TutorialActionType.ENTER_MATCH: {
        // The opponent is generated while the step is being built, not when the match is entered,
        // and its id is handed to the action.
        const opponentId = this.facade.retrieveProxy(TeamProxy).generateTutorialOpponent();
        return first && new EnterMatchTutorialAction(first, opponentId, module);
      }
      case TutorialActionType.BACK_TO_LOBBY:
        // Needs no record of its own, so this action is never left out.
        return new BackToLobbyTutorialAction(action.removeMatch);
      case TutorialActionType.SCROLL_LOBBY:
        return action.scrollLobby && new ScrollLobbyTutorialAction(action.scrollLobby);
      default:
        return undefined;
    }
  }
}
