/*
 * Scrolls the lobby's match list as a tutorial action, with inputs blocked while it moves. The
 * steps run as a named scenario, and the action completes after the last of them.
 */
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { TutorialNotifications } from '#game/constants/tutorial/TutorialNotifications';
import { blockInputs, pause, send, unblockInputs } from '#game/model/actions/steps';
import type { TutorialScrollLobbyVO } from '../vo/TutorialScrollLobbyVO';
import { TutorialModelAction } from './TutorialModelAction';

const NAME = ScenarioNames.TUTORIAL_SCROLL_LOBBY_SCENARIO;

export class ScrollLobbyTutorialAction extends TutorialModelAction {
  constructor(private readonly scroll: TutorialScrollLobbyVO) {
    super();
  }

  override execute(): void {
    // No hand target is named in this class, so this starts no hand.
    super.execute();
    const { direction, instant = false } = this.scroll;
    // The block is added and lifted under the same name. The scroll request carries that name too,
    // so that its receiver can continue this scenario; until then the inputs stay blocked.
    this.completeAfter(NAME, [
      blockInputs(NAME),
      send(TutorialNotifications.REMOVE_TUTORIAL_HAND),
      send(TutorialNotifications.CLOSE_ANNOTATION),
      pause(LobbySceneNotifications.MatchScreen.SCROLL_MATCH_LIST, { direction, instant, scenarioToContinue: NAME }),
      unblockInputs(NAME),
    ]);
  }
}
