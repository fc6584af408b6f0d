/*
 * Turns the server's verdict on the wizard's texts into the next step. The player goes on only if
 * both are valid: a good name with a bad description shows the error, and so does an answer of
 * null.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { TeamCreationNotifications } from '#game/constants/team/TeamCreationNotifications';
import type { TeamCreationValidateStringsResponseVO } from '#game/model/team/vo/TeamCreationValidateStringsResponseVO';

export class HandleTeamValidateStringsResponseCommand extends SimpleCommand<TeamCreationValidateStringsResponseVO | null> {
  execute({ body: verdict }: Notification<TeamCreationValidateStringsResponseVO | null>): void {
    const { PROCEED_TO_NEXT_SCREEN, SHOW_STRINGS_ERROR } = TeamCreationNotifications;
    this.sendNotification(verdict?.nameValid && verdict.descriptionValid ? PROCEED_TO_NEXT_SCREEN : SHOW_STRINGS_ERROR);
  }
}
