/*
 * Shows a bubble and holds the scenario at that point until Play is tapped, then closes the bubble
 * and selects the training match. The match is written into `ContestProxy` before the game content
 * is prepared, so the preparation finds the new ids there.
 */
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { TutorialAnnotationOverlayViewTarget } from '#game/constants/tutorial/TutorialAnnotationOverlayViewTarget';
import { TutorialNotifications } from '#game/constants/tutorial/TutorialNotifications';
import { blockInputs, call, pause, send, unblockInputs } from '#game/model/actions/steps';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { TutorialProxy } from '../TutorialProxy';
import type { TutorialAnnotationVO } from '../vo/TutorialAnnotationVO';
import { TutorialModelAction } from './TutorialModelAction';

const NAME = ScenarioNames.TUTORIAL_ENTER_MATCH_SCENARIO;

/** Waits for the tap on Play, and opens the module's training match. */
export class EnterMatchTutorialAction extends TutorialModelAction {
  /**
   * `TutorialProxy.enqueueHand` turns this target down once its funnel event is no longer allowed.
   */
  protected override readonly handAssistanceViewTargetType = TutorialAnnotationOverlayViewTarget.MATCH_BUTTON;

  constructor(
    private readonly annotation: TutorialAnnotationVO,
    private readonly opponentId: string | undefined,
    private readonly module: number,
  ) {
    super();
  }

  override execute(): void {
    super.execute();
    // Only Play may close this bubble.
    this.annotation.waitClick = false;
    // Inputs are blocked except for the Play click, the one tap this step needs. They are released
    // before the match is selected, and under the same name that blocked them.
    this.completeAfter(NAME, [
      blockInputs(NAME, false, [LobbySceneNotifications.MatchScreen.PLAY_MATCH_CLICKED]),
      pause(TutorialNotifications.SHOW_ANNOTATION, this.annotation.createAnnotationData(NAME)),
      send(TutorialNotifications.CLOSE_ANNOTATION),
      call(() => this.endHandAssistance()),
      unblockInputs(NAME),
      call(() => this.selectMatch()),
      send(LobbySceneNotifications.Game.PREPARE_GAME_CONTENT),
    ]);
  }

  private selectMatch(): void {
    const contests = this.facade.retrieveProxy(ContestProxy);
    // Module 2 gives `trainingMatch_2`. `TutorialProxy.isTutorialMatch` recognises a match by this
    // prefix.
    contests.currentMatchId = `${TutorialProxy.MATCH_ID}${this.module}`;
    contests.currentSegmentId = 0;
    contests.currentOpponentUserId = this.opponentId;
  }
}
