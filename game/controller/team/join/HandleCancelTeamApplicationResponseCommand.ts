/*
 * Shows that no application is pending any more: showApplicationState gets no team id, so it
 * removes the old application and marks nothing in its place.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import type { TeamApplicationResponseVO } from '#game/model/team/vo/TeamApplicationResponseVO';
import { showApplicationState } from './showApplicationState';

export class HandleCancelTeamApplicationResponseCommand extends SimpleCommand<TeamApplicationResponseVO | null> {
  execute({ body: answer }: Notification<TeamApplicationResponseVO | null>): void {
    showApplicationState(answer);
  }
}
