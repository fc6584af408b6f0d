import { SocketCustomEvent } from '#game/constants/network/SocketCustomEvent';
import { TeamApplicationStatus } from '#game/constants/team/TeamApplicationStatus';
import { applicationAnswer } from '../answers/team';
import type { Application, Player, Team } from './State';
import type { World } from './World';

const { TeamEvent } = SocketCustomEvent;

/** Requests to join a team, which wait for its captain until they lapse. */
export class Applications {
  constructor(private readonly world: World) {}

  apply(applicant: Player, team: Team): void {
    const { now, timing, pushes } = this.world;
    if (team.applications.some(({ playerId }) => playerId === applicant.id)) return;
    const application: Application = {
      playerId: applicant.id,
      created: now,
      expires: now + timing.application,
      status: TeamApplicationStatus.PENDING,
    };
    team.applications.push(application);
    pushes.push({ players: [team.captainId] }, TeamEvent.SERVER_TEAM_APPLICATION_CREATED, {
      application: applicationAnswer(this.world, application, applicant),
    });
  }

  dropExpired(team: Team): void {
    const { now, pushes } = this.world;
    for (const { playerId } of team.applications.filter(({ expires }) => expires <= now)) {
      pushes.push({ players: [team.captainId] }, TeamEvent.SERVER_TEAM_APPLICATION_CANCELED, { playerId });
    }
    team.applications = team.applications.filter(({ expires }) => expires > now);
  }
}
