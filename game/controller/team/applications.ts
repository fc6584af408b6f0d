import { facade } from '#engine/framework/Facade';
import { TeamRequestsNotifications } from '#game/constants/team/TeamRequestsNotifications';
import { TeamProxy } from '#game/model/team/TeamProxy';
import type { TeamApplicationVO } from '#game/model/team/vo/TeamApplicationVO';

/** A team that is held already keeps its record, which the live events keep up to date. */
export function meetApplicantsTeam({ team }: TeamApplicationVO): void {
  const teams = facade.retrieveProxy(TeamProxy);
  if (team && !teams.isTeamKnown(team.id)) teams.addKnownTeam(team);
}

/** The captain's window first, since it drops what has expired, then the badge. */
export function refreshRequests(): void {
  facade.sendNotification(TeamRequestsNotifications.UPDATE);
  facade.sendNotification(TeamRequestsNotifications.UPDATE_NOTIFICATION);
}
