import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { showApplicationState } from '#game/controller/team/join/showApplicationState';
import type { TeamApplicationResponseVO } from '#game/model/team/vo/TeamApplicationResponseVO';

/** The player's application was turned down, and what it cost has come back. */
export class HandleTeamRequestRejectionProcessingResponseCommand extends SimpleCommand<TeamApplicationResponseVO | null> {
  execute({ body: answer }: Notification<TeamApplicationResponseVO | null>): void {
    if (answer) showApplicationState(answer);
  }
}
