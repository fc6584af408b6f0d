/*
 * Pairs the notifications for leaving a team, kicking a member and naming a captain with their
 * commands. The last two both end in manageMember, while leaving has its own scenario.
 */
import type { CommandList } from '#engine/framework/SimpleCommand';
import { TeamNotifications } from '#game/constants/team/TeamNotifications';
import { KickPlayerFromTeamCommand } from './KickPlayerFromTeamCommand';
import { LeaveTeamCommand } from './LeaveTeamCommand';
import { MakeCaptainTeamCommand } from './MakeCaptainTeamCommand';

export const teamManagementCommands: CommandList = [
  [TeamNotifications.LEAVE_TEAM, LeaveTeamCommand],
  [TeamNotifications.KICK_PLAYER_FROM_TEAM, KickPlayerFromTeamCommand],
  [TeamNotifications.MAKE_CAPTAIN, MakeCaptainTeamCommand],
];
