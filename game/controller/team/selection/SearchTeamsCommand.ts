import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { RequestType } from '#game/constants/network/RequestType';
import { SceneNotifications } from '#game/constants/scene/SceneNotifications';
import { sendRequest } from '#game/model/network/requests';
import { TeamProxy } from '#game/model/team/TeamProxy';

export class SearchTeamsCommand extends SimpleCommand<string> {
  execute({ body: text }: Notification<string>): void {
    this.facade.retrieveProxy(TeamProxy).searchText = text;
    this.sendNotification(SceneNotifications.ADD_LOADING_OVERLAY);
    sendRequest(RequestType.SEARCH_TEAMS, { text });
  }
}
