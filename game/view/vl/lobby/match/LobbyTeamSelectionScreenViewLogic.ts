/*
 * Wraps the team selection as a page of the match screen and points the tutorial's hand at its
 * button. The selection works on the page's own node, so both share one tree.
 */
import type { Node } from '#engine/core/Node';
import { MatchScreenType } from '#game/constants/lobby/MatchScreenType';
import { TutorialAnnotationOverlayViewTarget } from '#game/constants/tutorial/TutorialAnnotationOverlayViewTarget';
import { TeamSelectionViewLogic } from '#game/view/vl/team/selection/TeamSelectionViewLogic';
import type { TutorialHandTarget } from '#game/view/vl/tutorial/TutorialAnnotationTargetProviderViewLogic';
import { AbstractLobbyMatchScreenViewLogic } from './AbstractLobbyMatchScreenViewLogic';

/** The page on which the tutorial ends: the player picks a real team. */
export class LobbyTeamSelectionScreenViewLogic extends AbstractLobbyMatchScreenViewLogic {
  readonly type = MatchScreenType.TEAM_SELECTION;
  readonly teamSelection = new TeamSelectionViewLogic(this.viewData, true);

  get selectButton(): Node {
    return this.teamSelection.selectButton;
  }

  override getTutorialHandTarget(target: TutorialAnnotationOverlayViewTarget): TutorialHandTarget {
    // For any other target the page answers `null`, which lets the match screen go on to ask its
    // next page.
    return target === TutorialAnnotationOverlayViewTarget.TEAM_BUTTON ? this.selectButton : null;
  }
}
