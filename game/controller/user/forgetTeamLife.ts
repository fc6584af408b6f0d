import { facade } from '#engine/framework/Facade';
import { ChatProxy } from '#game/model/chat/ChatProxy';
import { NewsProxy } from '#game/model/news/NewsProxy';
import { TeamApplicationsProxy } from '#game/model/team/TeamApplicationsProxy';
import { TransferWindowProxy } from '#game/model/team/TransferWindowProxy';

/** The next account must not find this one's messages, applications and transfers. */
export function forgetTeamLife(): void {
  facade.retrieveProxy(NewsProxy).setMessages([]);
  facade.retrieveProxy(ChatProxy).cleanUp();
  facade.retrieveProxy(TeamApplicationsProxy).cleanUp();
  facade.retrieveProxy(TransferWindowProxy).cleanUp();
}
