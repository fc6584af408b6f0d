import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { RequestType } from '#game/constants/network/RequestType';
import { SceneNotifications } from '#game/constants/scene/SceneNotifications';
import { OverlayRequests } from '#game/constants/ui/OverlayRequests';
import { sendRequest } from '#game/model/network/requests';
import { beginTransfer } from './transferState';

export class ApplyTeamCommand extends SimpleCommand<string> {
  execute({ body: teamId }: Notification<string>): void {
    beginTransfer(teamId, OverlayRequests.APPLY_TEAM);
    this.sendNotification(SceneNotifications.ADD_LOADING_OVERLAY);
    sendRequest(RequestType.APPLY_TEAM, { teamId });
  }
}
