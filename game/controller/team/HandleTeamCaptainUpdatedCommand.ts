/*
 * Moves the captaincy within a known team; for the player's own team it also refreshes the team
 * screen and the chat, and fetches the applications if he is the new captain.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { RequestType } from '#game/constants/network/RequestType';
import { call, request, runScenario } from '#game/model/actions/steps';
import { ChatProxy } from '#game/model/chat/ChatProxy';
import type { ServerEvents } from '#game/model/network/wire/socket';
import { TeamProxy } from '#game/model/team/TeamProxy';
import { isSameId } from '#game/utils/isSameId';
import { refreshRequests } from './applications';

type Payload = ServerEvents['teamPlayerNewCaptain'];

export class HandleTeamCaptainUpdatedCommand extends SimpleCommand<Payload> {
  execute({ body: { teamId, nextCaptainId } }: Notification<Payload>): void {
    const teams = this.facade.retrieveProxy(TeamProxy);
    const team = teams.getTeam(teamId);
    if (!team) return;
    // Every member is set anew, so the former captain loses the flag in the same pass that gives
    // it to the next.
    for (const member of team.players) member.isCaptain = isSameId(member.id, nextCaptainId);
    if (!teams.isMyTeam(teamId)) return;
    this.sendNotification(LobbySceneNotifications.TeamScreen.UPDATE);
    // Read after the flags have changed, so that the chat data can reflect the new captain.
    const captain = this.facade.retrieveProxy(ChatProxy).createChatCaptainData();
    this.sendNotification(LobbySceneNotifications.ChatScreen.SET_TEAM_CAPTAIN, captain);
    if (captain.isMe) this.fetchApplications();
  }

  /** The lobby's load has brought them only to the captain of that time. */
  private fetchApplications(): void {
    // The refresh comes second, so that it follows the request for the applications.
    runScenario({ steps: [request(RequestType.CAPTAIN_GET_APPLICATIONS), call(refreshRequests)] });
  }
}
