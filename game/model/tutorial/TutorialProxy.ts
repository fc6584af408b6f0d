import type { Timer } from '#engine/core/Clock';
import { engine } from '#engine/core/Engine';
import { ModelProxy } from '#engine/framework/ModelProxy';
import { isLobbyButton } from '#game/constants/feature/FeatureType';
import type { SlotSymbolType } from '#game/constants/game/SlotSymbolType';
import { MediatorNames } from '#game/constants/MediatorNames';
import { MonitoringFunnelEvent } from '#game/constants/monitoring/MonitoringFunnelEvent';
import { ProxyNames } from '#game/constants/ProxyNames';
import { SceneNotifications } from '#game/constants/scene/SceneNotifications';
import { TutorialActionType } from '#game/constants/tutorial/TutorialActionType';
import { TutorialAnnotationOverlayViewTarget } from '#game/constants/tutorial/TutorialAnnotationOverlayViewTarget';
import { TutorialNotifications } from '#game/constants/tutorial/TutorialNotifications';
import type { FeatureViewVO } from '#game/model/feature/vo/FeatureViewVO';
import type { GateShotResultVO } from '#game/model/minigame/gateShot/vo/GateShotResultVO';
import type { PassMinigameResultVO } from '#game/model/minigame/pass/vo/PassMinigameResultVO';
import { MonitoringProxy } from '#game/model/monitoring/MonitoringProxy';
import { RemoveSceneMediatorVO } from '#game/model/scene/RemoveSceneMediatorVO';
import type { TeamVO } from '#game/model/team/vo/TeamVO';
import { TutorialSessionProxy } from './TutorialSessionProxy';
import type { TutorialAnnotationVO } from './vo/TutorialAnnotationVO';
import type { TutorialModuleVO } from './vo/TutorialModuleVO';
import type { TutorialStepVO } from './vo/TutorialStepVO';

/** The tutorial module being played, what it scripts for the minigames, and the pointing hand of the first launch. */
export class TutorialProxy extends ModelProxy {
  static readonly NAME = ProxyNames.TUTORIAL;
  /** Followed by the number of the training match. */
  static readonly MATCH_ID = 'trainingMatch_';
  static readonly MY_TEAM_ID = 'trainingTeamMy';
  static readonly ENEMY_TEAM_ID = 'trainingTeamEnemy';
  static readonly HAND_APPEAR_TIME = 500;
  /** The hand is no longer wanted on these once their event has been reported. */
  static readonly HAND_FUNNEL_MAP: ReadonlyMap<TutorialAnnotationOverlayViewTarget, string> = new Map([
    [TutorialAnnotationOverlayViewTarget.MATCH_BUTTON, MonitoringFunnelEvent.MainGameFlow.FIRST_MATCH_SELECTED],
    [TutorialAnnotationOverlayViewTarget.GO_BUTTON, MonitoringFunnelEvent.MainGameFlow.GO_CLICKED],
  ]);

  /** An index into the module's steps, not a step's `stepId`. */
  currentStepId: number | undefined;
  /** The player's distance goes back to 0 after the scripted shot. */
  gateShotResetToZero: boolean | undefined;
  passStage: number | undefined;

  private data: TutorialModuleVO | null | undefined;
  private active = false;
  private wasActive = false;
  private stepInProgress = false;
  private gateShotResult: GateShotResultVO | undefined;
  private passResult: PassMinigameResultVO | undefined;
  private myTeam: TeamVO | undefined;
  private delayedAnnotations: TutorialAnnotationVO[] = [];
  private hand: { target: TutorialAnnotationOverlayViewTarget; timer: Timer; shown: boolean } | undefined;

  constructor() {
    super(TutorialProxy.NAME);
  }

  get isTutorialActive(): boolean {
    return this.active;
  }

  /** A tutorial has been active at some time since the launch. */
  get isTutorialSession(): boolean {
    return this.wasActive;
  }

  get currentModule(): number | undefined {
    return this.data?.module;
  }

  /** The `stepId` before the current one; between two modules, that of the step that has just ended. */
  get lastCompletedStep(): number {
    const step = this.getCurrentStepData();
    return step ? step.stepId - 1 : (this.data?.steps.at(-1)?.stepId ?? 0);
  }

  get hasHand(): boolean {
    return this.hand?.shown ?? false;
  }

  get currentThing(): TutorialAnnotationOverlayViewTarget | undefined {
    return this.hand?.target;
  }

  setData(data: TutorialModuleVO | null | undefined): void {
    this.data = data;
  }

  setTutorialActive(active: boolean): void {
    this.active = active;
    this.wasActive ||= active;
  }

  getCurrentStepData(): TutorialStepVO | undefined {
    return this.currentStepId === undefined ? undefined : this.data?.steps[this.currentStepId];
  }

  /** Whether a minigame follows the current step's action of that index, with at most annotations between. */
  isMinigameNext(actionIndex: number): boolean {
    const actions = this.data?.steps.slice(this.currentStepId).flatMap((step) => step.actions) ?? [];
    const next = actions.slice(actionIndex + 1).find(({ type }) => type !== TutorialActionType.ANNOTATION);
    return Boolean(next?.gateShot || next?.passMinigame?.targets.length);
  }

  setStepInProgress(inProgress: boolean): void {
    this.stepInProgress = inProgress;
  }

  isStepInProgress(): boolean {
    return this.stepInProgress;
  }

  isTutorialMatch(matchId: string | null | undefined): boolean {
    return String(matchId).includes(TutorialProxy.MATCH_ID);
  }

  getAvailableMinigames(sector: number): readonly SlotSymbolType[] {
    const match = this.data?.match.find((each) => each?.id === this.currentModule);
    return match?.availableMinigames.find((zone) => zone?.sector === sector)?.minigames ?? [];
  }

  /** Locks the lobby's buttons, in place, while the tutorial is active. */
  processFeatures(features: readonly FeatureViewVO[]): void {
    if (!this.active) return;
    for (const feature of features) {
      if (isLobbyButton(feature.type)) feature.enabled = false;
    }
  }

  setGateShotResult(result: GateShotResultVO | undefined): void {
    this.gateShotResult = result;
  }

  getGateShotResult(): GateShotResultVO | undefined {
    return this.gateShotResult;
  }

  setPassResult(result: PassMinigameResultVO | undefined): void {
    this.passResult = result;
  }

  getPassResult(): PassMinigameResultVO | undefined {
    return this.passResult;
  }

  setMyTeam(team: TeamVO): void {
    this.myTeam = team;
  }

  /** The training team. */
  getMyTeam(): TeamVO | undefined {
    return this.myTeam;
  }

  /** A list itself becomes the queue, and is used up. */
  setDelayedAnnotations(annotations: TutorialAnnotationVO | TutorialAnnotationVO[] | null | undefined): void {
    if (Array.isArray(annotations)) this.delayedAnnotations = annotations;
    else this.delayedAnnotations = annotations ? [annotations] : [];
  }

  /** The next one, which stays in the queue. */
  getDelayedAnnotations(): TutorialAnnotationVO | undefined {
    return this.delayedAnnotations.at(0);
  }

  shiftDelayedAnnotations(): TutorialAnnotationVO | undefined {
    return this.delayedAnnotations.shift();
  }

  /** In the first session only. A later request takes the place of one that is still waiting. */
  enqueueHand(target: TutorialAnnotationOverlayViewTarget): void {
    const monitoring = this.facade.retrieveProxy(MonitoringProxy);
    const event = TutorialProxy.HAND_FUNNEL_MAP.get(target);
    if (!monitoring.firstSession || (event && !monitoring.isEventAllowed(event))) return;
    this.reset();
    const timer = engine.clock.after(TutorialProxy.HAND_APPEAR_TIME, () => {
      this.hand = { target, timer, shown: true };
      this.sendNotification(TutorialNotifications.CREATE_TUTORIAL_HAND, target);
    });
    this.hand = { target, timer, shown: false };
  }

  /** Forgets the queued hand; one that is on screen already stays there. */
  reset(): void {
    this.hand?.timer.cancel();
    this.hand = undefined;
  }

  cleanUp(): void {
    this.data = undefined;
    this.delayedAnnotations = [];
    this.myTeam = undefined;
    this.gateShotResult = undefined;
    this.gateShotResetToZero = undefined;
    this.passResult = undefined;
    this.passStage = undefined;
    this.currentStepId = undefined;
    this.active = false;
    this.stepInProgress = false;
    for (const name of [MediatorNames.TUTORIAL_ANNOTATION, MediatorNames.TUTORIAL_HAND]) {
      this.sendNotification(SceneNotifications.REMOVE_SCENE_MEDIATOR, new RemoveSceneMediatorVO(name));
    }
    this.facade.removeProxy(TutorialSessionProxy);
  }

  override onReload(): void {
    this.cleanUp();
    this.reset();
  }
}
