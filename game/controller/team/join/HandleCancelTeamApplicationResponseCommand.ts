import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { SceneNotifications } from '#game/constants/scene/SceneNotifications';
import { OverlayRequests } from '#game/constants/ui/OverlayRequests';
import type { TeamApplicationResponseVO } from '#game/model/team/vo/TeamApplicationResponseVO';
import { endTransfer, showApplicationState } from './transferState';

export class HandleCancelTeamApplicationResponseCommand extends SimpleCommand<TeamApplicationResponseVO | null> {
  execute({ body: answer }: Notification<TeamApplicationResponseVO | null>): void {
    this.sendNotification(SceneNotifications.REMOVE_LOADING_OVERLAY);
    endTransfer(OverlayRequests.CANCEL_TEAM_APPLICATION);
    showApplicationState(answer);
  }
}
