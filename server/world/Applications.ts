import { SocketCustomEvent } from '#game/constants/network/SocketCustomEvent';
import { NewsMessageType } from '#game/constants/news/NewsMessageType';
import { TeamApplicationStatus } from '#game/constants/team/TeamApplicationStatus';
import { applicationAnswer } from '../answers/team';
import { outdated } from '../Refusal';
import { type Application, type Fee, isPerson, type Person, type Player, type Team } from './State';
import type { World } from './World';

const { TeamEvent } = SocketCustomEvent;
const { PENDING, ACCEPTED } = TeamApplicationStatus;

/**
 * Requests to join a closed team, one for each player. An application waits for the captain until it lapses; once
 * accepted it holds a place for a countdown, at whose end the applicant moves. Any other end gives his fee back.
 */
export class Applications {
  constructor(private readonly world: World) {}

  find(team: Team, playerId: string): Application | undefined {
    return team.applications.find((each) => each.playerId === playerId);
  }

  teamAppliedTo(player: Player): Team | undefined {
    return this.world.teams.all().find((team) => this.find(team, player.id));
  }

  /** What the player's pending application has cost him. */
  feeOf(player: Player): Fee {
    const team = this.teamAppliedTo(player);
    return (team && this.find(team, player.id)?.fee) ?? {};
  }

  apply(applicant: Player, team: Team): void {
    const { now, timing, pushes, transfers } = this.world;
    if (this.find(team, applicant.id)) return;
    const obstacle = team.needsApproval ? transfers.obstacle(applicant, team) : 'This team is open to all';
    if (obstacle) throw outdated(obstacle);
    const fee = isPerson(applicant) ? transfers.charge(applicant) : undefined;
    this.withdraw(applicant);

    const application = {
      playerId: applicant.id,
      created: now,
      expires: now + timing.application,
      status: PENDING,
      fee,
    };
    team.applications.push(application);
    pushes.push({ players: [team.captainId] }, TeamEvent.SERVER_TEAM_APPLICATION_CREATED, {
      application: applicationAnswer(this.world, application, applicant),
    });
    this.tell(team.captainId, NewsMessageType.CAPTAIN_JOIN_REQUEST, applicant.id);
  }

  /** The applicant's own word, which comes too late if he was let in without hearing of it. */
  cancel(person: Person, team: Team): void {
    if (person.account.isUnawareOfTeam) throw outdated('Already let into a team');
    if (this.find(team, person.id)) this.withdraw(person);
  }

  withdraw(applicant: Player): void {
    const team = this.teamAppliedTo(applicant);
    if (team) this.drop(team, applicant.id);
  }

  accept(team: Team, application: Application): void {
    const { teams, now, timing } = this.world;
    if (application.status === ACCEPTED) return;
    if (teams.freePlaces(team) <= 0) throw outdated('The team is full');
    Object.assign(application, { status: ACCEPTED, expires: now + timing.approval });
  }

  cancelAcceptance(application: Application): void {
    const { now, timing } = this.world;
    if (application.status === ACCEPTED)
      Object.assign(application, { status: PENDING, expires: now + timing.application });
  }

  reject(team: Team, application: Application): void {
    this.turnAway(team, application);
    this.tell(application.playerId, NewsMessageType.PLAYER_TEAM_REQUEST_REJECTED, team.captainId);
  }

  /** Only now does the applicant hear of it, since his client reloads at the news and must find the new team. */
  admit(team: Team, { playerId }: Application): void {
    const { players, pushes, teams } = this.world;
    team.applications = team.applications.filter((each) => each.playerId !== playerId);
    const player = players.find(playerId);
    if (!player) return;
    const isUnaware = !pushes.isConnected(playerId) && player.teamId === undefined;
    pushes.push({ players: [playerId] }, TeamEvent.SERVER_TEAM_APPLICATION_ACCEPTED, {
      playerId,
      teamId: team.id,
      teamName: team.name,
      teamAvatar: team.emblem,
    });
    teams.join(player, team);
    if (isPerson(player)) player.account.isUnawareOfTeam = isUnaware;
    this.tell(playerId, NewsMessageType.PLAYER_TEAM_REQUEST_ACCEPTED, team.captainId);
  }

  /** For a team that has opened to all: its applicants come in while there is room. */
  settle(team: Team): void {
    for (const application of team.applications) {
      if (application.status === ACCEPTED || this.world.teams.freePlaces(team) > 0) this.admit(team, application);
      else this.reject(team, application);
    }
  }

  closeDue(team: Team): void {
    const { now, timing } = this.world;
    for (const application of team.applications) {
      const { status, created, expires } = application;
      // A clock that was set back must not keep the applicant waiting until it has caught up again.
      application.created = Math.min(created, now);
      application.expires = Math.min(expires, now + (status === ACCEPTED ? timing.approval : timing.application));
      if (application.expires > now) continue;
      if (status === ACCEPTED) this.admit(team, application);
      else this.turnAway(team, application);
    }
  }

  private turnAway(team: Team, { playerId }: Application): void {
    this.drop(team, playerId);
    this.world.pushes.push({ players: [playerId] }, TeamEvent.SERVER_TEAM_APPLICATION_REJECTED, { playerId });
  }

  /** The fee comes back at once: an applicant who is away would never ask for it. */
  private drop(team: Team, playerId: string): void {
    const { players, pushes, transfers } = this.world;
    const applicant = players.find(playerId);
    const fee = this.find(team, playerId)?.fee;
    team.applications = team.applications.filter((each) => each.playerId !== playerId);
    if (fee && applicant && isPerson(applicant)) transfers.refund(applicant, fee);
    pushes.push({ players: [team.captainId] }, TeamEvent.SERVER_TEAM_APPLICATION_CANCELED, { playerId });
  }

  private tell(receiverId: string, type: NewsMessageType, senderId: string): void {
    const { players, news } = this.world;
    const receiver = players.find(receiverId);
    if (receiver && isPerson(receiver)) news.add(receiver, type, { from: players.find(senderId) });
  }
}
