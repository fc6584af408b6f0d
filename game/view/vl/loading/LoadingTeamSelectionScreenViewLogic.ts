/*
 * Shows the team selection as a screen of the loading scene and lets the block for creating a team
 * be switched on or off. The selection's logic shares the screen's node; its tutorial teams and
 * select button are passed through for the scene's tutorial targets.
 */
import type { Node } from '#engine/core/Node';
import { Widget } from '#engine/ui/Widget';
import { LoadingSceneScreenType } from '#game/constants/loading/LoadingSceneScreenType';
import { TeamSelectionViewLogic } from '#game/view/vl/team/selection/TeamSelectionViewLogic';
import { AbstractLoadingScreenViewLogic } from './AbstractLoadingScreenViewLogic';

/**
 * Space kept free below the list while the creation block is shown.
 */
const TEAM_CREATION_HEIGHT = 240;

export class LoadingTeamSelectionScreenViewLogic extends AbstractLoadingScreenViewLogic {
  readonly type = LoadingSceneScreenType.TEAM_SELECTION;
  readonly teamSelection = new TeamSelectionViewLogic(this.viewData, true);

  get tutorialTeams(): Node[] {
    return this.teamSelection.tutorialTeams;
  }

  get selectButton(): Node {
    return this.teamSelection.selectButton;
  }

  /** Without the creation block the list takes its room. */
  setTeamCreationAvailable(available: boolean): void {
    this.viewData.require('TeamList/TeamCreation').active = available;
    this.viewData.requireComponent(Widget, 'TeamList/ScrollView').bottom = available ? TEAM_CREATION_HEIGHT : 0;
  }
}
