/*
 * Runs the pass minigame from start to finish as one scenario. It loads the prefabs and the team's
 * player material, plays the game if it can open, and then hands control back to whoever started
 * it. The stages themselves are driven by other commands while this scenario rests in its
 * appearance pause. Leaving that pause leads to the clean-up, in which the answer's animation is
 * stopped before the views are destroyed.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { MediatorNames } from '#game/constants/MediatorNames';
import { PassMinigameNotifications } from '#game/constants/minigame/pass/PassMinigameNotifications';
import { MonitoringFunnelEvent } from '#game/constants/monitoring/MonitoringFunnelEvent';
import { MonitoringNotifications } from '#game/constants/monitoring/MonitoringNotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import { destroyViews } from '#game/controller/ui/windowSteps';
import {
  blockInputs,
  call,
  hideLoadingOverlay,
  onlyIf,
  pause,
  runScenario,
  type Steps,
  send,
  unblockInputs,
} from '#game/model/actions/steps';
import { GameProxy } from '#game/model/game/GameProxy';
import { PassAppearanceVO } from '#game/model/minigame/pass/vo/PassAppearanceVO';
import type { StartPassMinigameVO } from '#game/model/minigame/pass/vo/StartPassMinigameVO';
import { Player3DVO } from '#game/model/stadium/vo/Player3DVO';
import { TeamProxy } from '#game/model/team/TeamProxy';
import { TutorialProxy } from '#game/model/tutorial/TutorialProxy';
import {
  beginMinigame,
  canOpen,
  handBack,
  isTimeOver,
  leaveGameScreen,
  returnToGameScreen,
  settleCounters,
} from '../minigameSteps';

const SCENARIO = ScenarioNames.PASS_MINIGAME_SCENARIO;
/**
 * Listed once, because the same prefabs are loaded and then checked before the game opens.
 */
const PREFABS = [AssetsNames.PASS_MINIGAME_VIEW, AssetsNames.PASS_MINIGAME_UI];

export class StartPassMinigameScenarioCommand extends SimpleCommand<StartPassMinigameVO> {
  execute({ body: { info, scenarioToContinue } }: Notification<StartPassMinigameVO>): void {
    // With no time left nothing is loaded or blocked, but the caller is still continued, as it
    // would otherwise wait forever.
    if (isTimeOver()) {
      this.sendNotification(ScenarioNotifications.CONTINUE_SCENARIO_BY_NAME, scenarioToContinue);
      return;
    }
    // Reset before any pick can be made, since each pick outside a tutorial reports this number
    // and raises it by one.
    this.facade.retrieveProxy(GameProxy).passMinigameStage = 1;
    // The uniform decides which player material is loaded, so it has to be known before the asset
    // list is put together.
    const { uniform } = Player3DVO.of(this.facade.retrieveProxy(TeamProxy).getMyTeam());
    // Only the game itself depends on canOpen. Unblocking the inputs, continuing the caller and
    // updating the distance stand outside that condition, so they also run when the game could not
    // open.
    runScenario({
      name: SCENARIO,
      beforeLoad: [beginMinigame(SCENARIO), blockInputs(SCENARIO)],
      assets: [...PREFABS, AssetsNames.getPassMinigamePlayerMaterial(uniform)],
      steps: [
        onlyIf(() => canOpen(PREFABS), this.gameSteps(PassAppearanceVO.of(info))),
        unblockInputs(SCENARIO),
        call(() => this.continueCaller(scenarioToContinue)),
        send(LobbySceneNotifications.Game.UPDATE_GAME_DISTANCE, true),
      ],
    });
  }

  /**
   * Order matters here: the views must exist before the appearance is played on them, and the game
   * screen comes back before the UI fades and the views are destroyed. The conditional clean-up is
   * given isTimeOver as a function, so it is judged when that step is reached and not while the
   * list is built.
   */
  private gameSteps(firstStage: PassAppearanceVO): Steps {
    return [
      leaveGameScreen(),
      send(PassMinigameNotifications.CREATE_VIEW),
      send(PassMinigameNotifications.AUDIO_PLAY_LOOP),
      // Lasts through all stages: until the last answer has been shown, or time is over.
      pause(PassMinigameNotifications.PLAY_APPEARANCE, firstStage),
      // Left waiting, an answer's scenario would wake at the next game's continues.
      send(ScenarioNotifications.STOP_SCENARIO_BY_NAME, ScenarioNames.PASS_ANIMATION_SCENARIO),
      // A pick may still wait for its answer, which need not hold up the next segment.
      onlyIf(isTimeOver, [hideLoadingOverlay(), call(settleCounters)]),
      returnToGameScreen(),
      send(PassMinigameNotifications.PLAY_UI_FADE),
      destroyViews(MediatorNames.PASS_MINIGAME),
    ];
  }

  private continueCaller(caller: string | undefined): void {
    // A tutorial has its own scenario waiting for the end of the game, so the given caller is not
    // continued and no finish is reported.
    if (this.facade.retrieveProxy(TutorialProxy).isTutorialActive) {
      this.sendNotification(ScenarioNotifications.CONTINUE_SCENARIO_BY_NAME, ScenarioNames.TUTORIAL_PASS_SCENARIO);
      return;
    }
    const { PASS_MINIGAME_FINISHED } = MonitoringFunnelEvent.MainGameFlow;
    this.sendNotification(MonitoringNotifications.REPORT_FUNNEL_EVENT, PASS_MINIGAME_FINISHED);
    // The caller may be undefined, as its type allows; it is passed on as it is.
    handBack(caller);
  }
}
