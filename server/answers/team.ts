import type { GeneralPlayerJson, OnlineJson, TeamApplicationJson, TeamJson } from '#game/model/network/wire/team';
import { levelOf, MAX_MEMBERS } from '../world/rules';
import type { Application, Player, Team } from '../world/State';
import type { World } from '../world/World';

export function playerAnswer(player: Player): GeneralPlayerJson {
  const { id, name, viewType, avatarUrl, avatarId, premiumUntil, country } = player;
  return { id, name, level: levelOf(player), viewType, avatar: avatarUrl, avatarId, premiumUntil, country };
}

/** A player as the socket events name the fields. */
export function profileEvent(player: Player) {
  const { id, name, level, ...looks } = playerAnswer(player);
  return { playerId: id, nickname: name, playerLevel: level, isBot: player.isBot, ...looks };
}

export function onlineAnswer({ id, online, lastSeen }: Player): OnlineJson {
  return { userId: id, online, lastSeen: online ? null : lastSeen };
}

export function teamAnswer(world: World, team: Team, viewer?: Player): TeamJson {
  const members = world.teams.members(team);
  return {
    id: team.id,
    name: team.name,
    description: team.description,
    region: team.region,
    uniform: team.uniform,
    colors: team.emblem.colors,
    avatar: team.emblem,
    levelLimit: team.levelLimit,
    selectedLevelLimit: team.levelLimit,
    accessLimited: team.needsApproval,
    league: team.league,
    maxPlayers: MAX_MEMBERS,
    players: members.map((member) => ({
      ...playerAnswer(member),
      isCaptain: member.id === team.captainId,
      isTrainee: false,
      isMe: member === viewer,
      isBot: member.isBot,
    })),
    botCount: members.filter(({ isBot }) => isBot).length,
    approvalPending: team.applications.some(({ playerId }) => playerId === viewer?.id),
    transferLocked: false,
    online: members.map(onlineAnswer),
  };
}

export function applicationAnswer(world: World, application: Application, applicant: Player): TeamApplicationJson {
  const team = world.teams.of(applicant);
  return {
    ...playerAnswer(applicant),
    status: application.status,
    createdTs: application.created,
    expirationTime: application.expires,
    team: team && teamAnswer(world, team),
  };
}
