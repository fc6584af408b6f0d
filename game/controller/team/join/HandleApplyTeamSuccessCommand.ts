import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { SceneNotifications } from '#game/constants/scene/SceneNotifications';
import { OverlayRequests } from '#game/constants/ui/OverlayRequests';
import { TeamProxy } from '#game/model/team/TeamProxy';
import type { TeamApplicationResponseVO } from '#game/model/team/vo/TeamApplicationResponseVO';
import { endTransfer, showApplicationState } from './transferState';

export class HandleApplyTeamSuccessCommand extends SimpleCommand<TeamApplicationResponseVO | null> {
  execute({ body: answer }: Notification<TeamApplicationResponseVO | null>): void {
    const { teamToTransfer } = this.facade.retrieveProxy(TeamProxy);
    this.sendNotification(SceneNotifications.REMOVE_LOADING_OVERLAY);
    endTransfer(OverlayRequests.APPLY_TEAM);
    showApplicationState(answer, teamToTransfer);
  }
}
