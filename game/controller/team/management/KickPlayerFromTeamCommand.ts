/*
 * Asks the server to remove the member whose id is in the notification. The steps are those of
 * manageMember, shared with MakeCaptainTeamCommand; only scenario name and request differ.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { RequestType } from '#game/constants/network/RequestType';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { manageMember } from './manageMember';

export class KickPlayerFromTeamCommand extends SimpleCommand<string> {
  execute({ body: memberId }: Notification<string>): void {
    manageMember(ScenarioNames.TEAM_KICK_USER_SCENARIO, RequestType.KICK_PLAYER_FROM_TEAM, memberId);
  }
}
