/*
 * Plays one scripted stage of the pass minigame and completes when its outcome has been shown. The
 * stage number lives in TutorialProxy because it must outlast this action: each stage has an
 * action of its own, and the next one counts on from there. Running it stores the annotation and
 * the prepared result, then plays the stage as a scenario. In the last stage the parked turn may
 * be continued too, and the stored stage number is cleared.
 */
import { PassMinigameNotifications } from '#game/constants/minigame/pass/PassMinigameNotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { TutorialAnnotationOverlayViewTarget } from '#game/constants/tutorial/TutorialAnnotationOverlayViewTarget';
import { TutorialNotifications } from '#game/constants/tutorial/TutorialNotifications';
import { ModelActionsProxy } from '#game/model/actions/ModelActionsProxy';
import { call, pause, type Steps, send } from '#game/model/actions/steps';
import { GameActionProxy } from '#game/model/game/GameActionProxy';
import type { PassMinigameInfoVO } from '#game/model/minigame/pass/vo/PassMinigameInfoVO';
import type { PassMinigameResultVO } from '#game/model/minigame/pass/vo/PassMinigameResultVO';
import { TutorialProxy } from '../TutorialProxy';
import type { TutorialAnnotationVO } from '../vo/TutorialAnnotationVO';
import type { TutorialPassVO } from '../vo/TutorialPassVO';
import { finishParkedTurn } from './finishParkedTurn';
import { TutorialModelAction } from './TutorialModelAction';

const SCENARIO = ScenarioNames.TUTORIAL_PASS_SCENARIO;

/** One stage of a pass, in which any team-mate brings the same outcome. The first stage opens the minigame. */
export class PassTutorialAction extends TutorialModelAction {
  protected override readonly handAssistanceViewTargetType = TutorialAnnotationOverlayViewTarget.PASS_MINIGAME_TARGETS;
  /**
   * Replaces the base class's 3000, so the hand comes later here than in other tutorial actions.
   */
  protected override readonly HAND_ASSISTANCE_DELAY = 4000;

  private readonly tutorial = this.facade.retrieveProxy(TutorialProxy);

  constructor(
    private readonly pass: TutorialPassVO,
    private readonly isMinigameNext: boolean,
    private readonly annotation?: TutorialAnnotationVO,
  ) {
    super();
  }

  override execute(): void {
    super.execute();
    const { tutorial, pass } = this;
    // With no stage stored, -1 + 1 gives 0; after stage 0 the next action gets 1. This relies on
    // the last stage clearing the number, or a later pass would not start at 0.
    const currentStage = (tutorial.passStage ?? -1) + 1;
    tutorial.passStage = currentStage;
    // The annotation and the result are stored before the scenario starts, so they are in place
    // when its steps run.
    tutorial.setDelayedAnnotations(this.annotation);
    tutorial.setPassResult(this.createResult(currentStage));
    // When the selected target leads to a shot and a minigame comes next, the turn stays parked.
    // In other cases the last stage continues it.
    const leadsToShot = pass.targets[pass.selected]?.gateShot && this.isMinigameNext;
    this.completeAfter(SCENARIO, [
      send(TutorialNotifications.REMOVE_TUTORIAL_HAND),
      send(TutorialNotifications.CLOSE_ANNOTATION),
      this.playStage({ nextStageOptions: pass.targets.length, currentStage }),
      pass.finished && !leadsToShot && finishParkedTurn(),
      call(() => this.forgetStage()),
    ]);
  }

  /**
   * The selected index decides the outcome: with selected 1 and a second target that has fail set,
   * the whole result has fail true. An index outside the list gives false.
   */
  private createResult(currentStage: number): PassMinigameResultVO {
    const { finished, selected, targets } = this.pass;
    const options = targets.map(({ fail = false, gateShot = false, reward }) => ({
      fail,
      gateShot,
      reward: reward ?? [],
    }));
    return {
      currentStage,
      finished,
      options,
      targetId: selected,
      fail: options[selected]?.fail ?? false,
      nextStageOptions: null,
      gateShot: null,
      levelUpInfo: null,
    };
  }

  /** Lasts until the outcome has been revealed or, in the last stage, until the minigame has closed. */
  private playStage(info: PassMinigameInfoVO): Steps {
    // A waiting minigame scenario means the window is already open, so only the next stage's
    // actions run, and the pause lasts until this scenario is continued by name. Otherwise the
    // minigame has to be started first.
    return this.facade.retrieveProxy(ModelActionsProxy).findWaiting(ScenarioNames.PASS_MINIGAME_SCENARIO)
      ? [this.facade.retrieveProxy(GameActionProxy).createPassNextStageActions(info, SCENARIO), pause()]
      : [pause(PassMinigameNotifications.START_SCENARIO, { info })];
  }

  /**
   * Runs after the stage and any parked turn. The number is kept between stages and dropped only
   * after the last, while the annotations go after each one.
   */
  private forgetStage(): void {
    if (this.pass.finished) this.tutorial.passStage = undefined;
    this.tutorial.setDelayedAnnotations(undefined);
  }
}
