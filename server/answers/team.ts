/*
 * Converts players, teams and applications into the client's formats. The small answers are
 * building blocks for the larger ones: a player's fields recur in socket events, member lists and
 * applications, and a team's general fields in its full answer. A field added to a small one
 * therefore shows up in all that spread it.
 */
import type { TeamStandingJson } from '#game/model/network/wire/leaderboard';
import type {
  GeneralPlayerJson,
  OnlineJson,
  TeamApplicationJson,
  TeamGeneralJson,
  TeamJson,
} from '#game/model/network/wire/team';
import { levelOf, MAX_MEMBERS } from '../world/rules';
import type { Application, Player, Team } from '../world/State';
import type { World } from '../world/World';

export function playerAnswer(player: Player): GeneralPlayerJson {
  const { id, name, viewType, avatarUrl, avatarId, premiumUntil, country } = player;
  // `avatar` is undefined for a player without a picture address of his own, and `avatarId` then
  // names the face.
  return { id, name, level: levelOf(player), viewType, avatar: avatarUrl, avatarId, premiumUntil, country };
}

/** A player as the socket events name the fields. */
export function profileEvent(player: Player) {
  // Only id, name and level are renamed. The remaining fields pass through under the names they
  // have in `playerAnswer`.
  const { id, name, level, ...looks } = playerAnswer(player);
  return { playerId: id, nickname: name, playerLevel: level, isBot: false, ...looks };
}

export function onlineAnswer({ id, online, lastSeen }: Player): OnlineJson {
  // The time is null as long as the player is online.
  return { userId: id, online, lastSeen: online ? null : lastSeen };
}

export function teamGeneralAnswer(team: Team): TeamGeneralJson {
  const { id, name, description, region, uniform, uniformColors, emblem, levelLimit, needsApproval } = team;
  return {
    id,
    name,
    description,
    region,
    uniform,
    colors: uniformColors ?? emblem.colors,
    avatar: emblem,
    levelLimit,
    accessLimited: needsApproval,
  };
}

/**
 * `win` is the team's own count here. A competition's table spreads this answer first and then
 * puts the wins of that table over it.
 */
export function teamStandingAnswer(world: World, team: Team, standing: number): TeamStandingJson {
  return {
    teamId: team.id,
    name: team.name,
    avatar: team.emblem,
    standing,
    win: team.wins,
    level: world.teams.stars(team),
  };
}

export function teamAnswer(world: World, team: Team, viewer?: Player): TeamJson {
  // A client lists them by level, and equals as they come here. So they come in the order in which others saw them rise.
  const members = world.teams.members(team).sort((a, b) => a.rankedAt - b.rankedAt);
  // Without a viewer nobody is `isMe`, and the transfer is not locked. For `online` the viewer is
  // copied before he is marked as present, so that the stored player stays as he is.
  return {
    ...teamGeneralAnswer(team),
    selectedLevelLimit: team.levelLimit > 0 ? team.levelLimit : undefined,
    league: team.league,
    maxPlayers: MAX_MEMBERS,
    players: members.map((member) => ({
      ...playerAnswer(member),
      isCaptain: member.id === team.captainId,
      isTrainee: false,
      isMe: member === viewer,
    })),
    // Clients leave bots out of the members that they count above a list.
    botCount: 0,
    approvalPending: team.applications.some(({ playerId }) => playerId === viewer?.id),
    transferLocked: viewer !== undefined && world.teams.isLockedFor(team, viewer),
    // Whoever asks is there, although his socket connects only after this answer.
    online: members.map((member) => onlineAnswer(member === viewer ? { ...member, online: true } : member)),
  };
}

export function applicationAnswer(world: World, application: Application, applicant: Player): TeamApplicationJson {
  // The team that the applicant belongs to now, not the one he applies to. It is undefined if he
  // has none.
  const team = world.teams.of(applicant);
  return {
    ...playerAnswer(applicant),
    status: application.status,
    createdTs: application.created,
    expirationTime: application.expires,
    team: team && teamAnswer(world, team),
  };
}

export function applicationsAnswer(world: World, team: Team): TeamApplicationJson[] {
  // An application whose player is not found yields no line.
  return team.applications.flatMap((application) =>
    world.players.byIds([application.playerId]).map((applicant) => applicationAnswer(world, application, applicant)),
  );
}
