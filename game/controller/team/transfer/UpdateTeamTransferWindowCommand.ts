/*
 * Redraws the transfer window, first the header through its own command and then the offers from
 * the stored sample.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { TeamNotifications } from '#game/constants/team/TeamNotifications';
import { TeamTransferNotifications } from '#game/constants/team/TeamTransferNotifications';
import { createOffer, hasLevelFor } from '#game/controller/team/teamOffers';
import { TeamProxy } from '#game/model/team/TeamProxy';

export class UpdateTeamTransferWindowCommand extends SimpleCommand {
  execute(): void {
    const sample = this.facade.retrieveProxy(TeamProxy).getTeamSample() ?? [];
    this.sendNotification(TeamTransferNotifications.UPDATE_HEADER);
    // Teams above the player's level stay listed but cannot be joined: a limit of 10 at level 8
    // makes 10 <= 8 false.
    this.sendNotification(
      TeamNotifications.SET_TEAM_DATA,
      sample.map((team) => createOffer(team, hasLevelFor(team))),
    );
  }
}
