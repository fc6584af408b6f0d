/*
 * Asks the server to make the member whose id is in the notification captain, through the same
 * manageMember steps that KickPlayerFromTeamCommand uses with another request.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { RequestType } from '#game/constants/network/RequestType';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { manageMember } from './manageMember';

export class MakeCaptainTeamCommand extends SimpleCommand<string> {
  execute({ body: memberId }: Notification<string>): void {
    manageMember(ScenarioNames.TEAM_MAKE_CAPTAIN_SCENARIO, RequestType.MAKE_CAPTAIN, memberId);
  }
}
