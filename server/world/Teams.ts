import { ChatSystemMessage } from '#game/constants/chat/ChatSystemMessage';
import { SocketCustomEvent } from '#game/constants/network/SocketCustomEvent';
import { TeamApplicationStatus } from '#game/constants/team/TeamApplicationStatus';
import { profileEvent } from '../answers/team';
import { Refusal } from '../Refusal';
import { SMALLEST_SQUAD } from './Founder';
import { freshPortrait } from './faces';
import type { Audience } from './Pushes';
import { LOWEST_LEAGUE, levelOf, MAX_MEMBERS } from './rules';
import { isPerson, type Person, type Player, type Team } from './State';
import type { World } from './World';

const { TeamEvent } = SocketCustomEvent;

/** Who plays for whom, and who gets to hear of it. */
export class Teams {
  constructor(private readonly world: World) {}

  all(): Team[] {
    return [...this.world.state.teams.values()];
  }

  find(id: string | undefined): Team | undefined {
    return id === undefined ? undefined : this.world.state.teams.get(id);
  }

  get(id: string): Team {
    const team = this.find(id);
    if (!team) throw new Refusal('No such team');
    return team;
  }

  of(player: Player): Team | undefined {
    return player.teamId === undefined ? undefined : this.get(player.teamId);
  }

  members(team: Team): Player[] {
    return this.world.players.byIds(team.memberIds);
  }

  /** The sum of its members' levels, by which clients show how strong it is. */
  stars(team: Team): number {
    return this.members(team).reduce((sum, member) => sum + levelOf(member), 0);
  }

  /** An accepted application holds a place. */
  freePlaces(team: Team): number {
    const held = team.applications.filter(({ status }) => status === TeamApplicationStatus.ACCEPTED);
    return MAX_MEMBERS - this.members(team).length - held.length;
  }

  isLedByPerson(team: Team): boolean {
    return this.world.players.byIds([team.captainId]).some(isPerson);
  }

  isLockedFor(team: Team, player: Player): boolean {
    return team.lockedOut.some(({ playerId, until }) => playerId === player.id && until > this.world.now);
  }

  /** The teams that somebody is looking at. Only they get new matches and a team life. */
  watched(): Team[] {
    const { accounts, now, timing } = this.world;
    const present = accounts.all().filter(({ online, lastSeen }) => online || now - lastSeen < timing.attention);
    return [...new Set(present.flatMap((person) => this.find(person.teamId) ?? []))];
  }

  /** Finds a newcomer a place as the options say. Newcomers of one country meet in one team while it has room. */
  seat(person: Person): void {
    const { options, founder } = this.world;
    if (options.seating === 'none') return;
    founder.foundRegion(person.country);
    const team =
      this.all().find((each) => each.region === person.country && takesNewcomers(each)) ??
      founder.foundTeam(person.country, LOWEST_LEAGUE, false);
    this.join(person, team);
    if (options.seating === 'captain') this.appointCaptain(team, person);
  }

  join(player: Player, team: Team): void {
    this.world.applications.withdraw(player);
    this.leave(player);
    player.teamId = team.id;
    player.rankedAt = this.world.now;
    team.memberIds.push(player.id);
    this.tellApart(player);
    this.announce(player, TeamEvent.SERVER_TEAM_PLAYER_JOINED, profileEvent(player));
    // Clients take a newcomer for absent until they hear otherwise.
    if (player.online) this.announce(player, TeamEvent.SERVER_TEAM_PLAYER_GOING_ONLINE);
    this.world.chat.note(team, player, ChatSystemMessage.USER_JOINED_CHAT);
  }

  /** Of two team-mates who look alike, a simulated one takes another portrait. */
  tellApart(player: Player): void {
    const team = this.of(player);
    const members = team ? this.members(team) : [];
    const double = members.find((member) => member !== player && member.avatarId === player.avatarId);
    const simulated = [player, double].find((each) => each && !isPerson(each));
    if (!double || !simulated) return;
    const others = members.filter((member) => member !== simulated);
    this.world.players.edit(simulated, { avatarId: freshPortrait(simulated, others) });
  }

  kick(team: Team, member: Player): void {
    const { now, timing, pushes } = this.world;
    const stillLocked = team.lockedOut.filter(({ until }) => until > now);
    team.lockedOut = [...stillLocked, { playerId: member.id, until: now + timing.lockOut }];
    pushes.push({ players: team.memberIds }, TeamEvent.SERVER_TEAM_PLAYER_KICKED, { playerId: member.id });
    this.leave(member, ChatSystemMessage.USER_KICKED);
  }

  leave(player: Player, note = ChatSystemMessage.USER_LEFT_CHAT): void {
    const team = this.of(player);
    if (!team) return;
    for (const match of this.world.timetable.fixturesOf(team.id)) {
      this.world.pitch.withdraw(player, match, match.teamIds.L === team.id ? 'L' : 'R');
    }
    this.announce(player, TeamEvent.SERVER_TEAM_PLAYER_LEFT);
    player.teamId = undefined;
    if (isPerson(player)) player.account.isUnawareOfTeam = false;
    team.memberIds = team.memberIds.filter((id) => id !== player.id);
    this.world.chat.note(team, player, note);
    for (const match of this.world.timetable.matchesOf(team.id)) this.world.matchRewards.sendAfterLeavers(match);
    if (team.memberIds.length < SMALLEST_SQUAD) this.join(this.world.founder.createPlayer(team), team);
    if (team.captainId === player.id) this.replaceCaptain(team);
  }

  appointCaptain(team: Team, captain: Player): void {
    team.captainId = captain.id;
    this.announce(captain, TeamEvent.SERVER_TEAM_PLAYER_NEW_CAPTAIN, { nextCaptainId: captain.id });
    this.world.chat.note(team, captain, ChatSystemMessage.NEW_CAPTAIN);
  }

  /** Tells a player's team, and the teams that it meets, something about that player. */
  announce(player: Player, event: string, details: object = {}): void {
    const { id: playerId, teamId } = player;
    const audience = this.audience(this.circleOf(player).map(({ id }) => id));
    if (teamId !== undefined) this.world.pushes.push(audience, event, { playerId, teamId, ...details });
  }

  /** The player's team, and those that it meets. */
  circleOf({ teamId }: Player): Team[] {
    if (teamId === undefined) return [];
    const met = this.world.timetable.matchesOf(teamId).flatMap((match) => Object.values(match.teamIds));
    return [...new Set([teamId, ...met])].map((id) => this.get(id));
  }

  audience(teamIds: string[]): Audience {
    return { teamRoom: [...new Set(teamIds)].flatMap((id) => this.get(id).memberIds) };
  }

  /** A team outlives its last person, since it has a place in the season: a simulated captain takes it over. */
  private replaceCaptain(team: Team): void {
    const heirs = this.members(team);
    this.appointCaptain(team, heirs.find(isPerson) ?? heirs[0]);
  }
}

function takesNewcomers(team: Team): boolean {
  return team.league === LOWEST_LEAGUE && !team.needsApproval && team.memberIds.length < MAX_MEMBERS;
}
