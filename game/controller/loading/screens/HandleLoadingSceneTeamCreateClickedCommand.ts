/*
 * Starts the team creation scenario in creation mode when the player clicks create on the loading
 * scene. The tutorial pointer is taken down first, as its target has now been clicked.
 */
import { TeamCreationNotifications } from '#game/constants/team/TeamCreationNotifications';
import { TeamEditMode } from '#game/constants/team/TeamEditMode';
import { TutorialNotifications } from '#game/constants/tutorial/TutorialNotifications';
import { UserInputCommand } from '#game/controller/core/UserInputCommand';

export class HandleLoadingSceneTeamCreateClickedCommand extends UserInputCommand {
  protected handledExecute(): void {
    this.sendNotification(TutorialNotifications.STOP_POINTING_AT_THING);
    this.sendNotification(TeamCreationNotifications.START_SCENARIO, TeamEditMode.CREATION);
  }
}
