import { MediatorNames } from '#game/constants/MediatorNames';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { SceneNotifications } from '#game/constants/scene/SceneNotifications';
import type { TutorialAnnotationOverlayViewTarget } from '#game/constants/tutorial/TutorialAnnotationOverlayViewTarget';
import { TutorialNotifications } from '#game/constants/tutorial/TutorialNotifications';
import { ModelAction } from '#game/model/actions/ModelAction';
import { ModelActionsProxy } from '#game/model/actions/ModelActionsProxy';
import type { SequenceModelAction } from '#game/model/actions/SequenceModelAction';
import { call, delay, pause, runScenario, type Steps, send, sequence, waitUntil } from '#game/model/actions/steps';
import { RemoveSceneMediatorVO } from '#game/model/scene/RemoveSceneMediatorVO';
import { findHandTarget } from '../targets';

/** An action of a tutorial step. If it names a target, a hand points there once the player hesitates. */
export class TutorialModelAction extends ModelAction {
  static readonly HAND_ASSISTANCE_SCENARIO_NAME = ScenarioNames.TUTORIAL_HAND_ASSISTANCE_SCENARIO;

  protected readonly HAND_ASSISTANCE_DELAY: number = 3000;
  protected readonly handAssistanceViewTargetType: TutorialAnnotationOverlayViewTarget | undefined;

  private handScenario: SequenceModelAction | undefined;

  get hasHandAssistance(): boolean {
    return this.handAssistanceViewTargetType !== undefined;
  }

  /** A subclass calls this first. */
  override execute(): void {
    if (this.hasHandAssistance) this.startHandAssistance();
  }

  override makeCompleteCallback(error?: unknown): void {
    this.endHandAssistance();
    super.makeCompleteCallback(error);
  }

  /** Runs the steps as a scenario of their own, which others continue by that name, and completes after the last. */
  protected completeAfter(name: string, steps: Steps): void {
    runScenario({ name, steps: [steps, call(() => this.makeCompleteCallback())] });
  }

  protected endHandAssistance(): void {
    this.handScenario?.stopScenario();
    this.handScenario = undefined;
    this.sendNotification(TutorialNotifications.REMOVE_TUTORIAL_HAND);
  }

  private startHandAssistance(): void {
    const target = this.handAssistanceViewTargetType;
    if (target === undefined) return;
    this.handScenario = this.createHandAssistanceScenario(target);
    this.facade.retrieveProxy(ModelActionsProxy).runAction(this.handScenario);
  }

  private createHandAssistanceScenario(target: TutorialAnnotationOverlayViewTarget): SequenceModelAction {
    return sequence([
      delay(this.HAND_ASSISTANCE_DELAY),
      // A minigame that took long to load has no targets yet.
      waitUntil(() => findHandTarget(target) !== null),
      pause(TutorialNotifications.CREATE_TUTORIAL_HAND, target),
      send(SceneNotifications.REMOVE_SCENE_MEDIATOR, new RemoveSceneMediatorVO(MediatorNames.TUTORIAL_HAND)),
    ]).setActionName(TutorialModelAction.HAND_ASSISTANCE_SCENARIO_NAME);
  }
}
