/*
 * Describes one quick match: its two sides, their players and its start and finish times. Left and
 * right are kept in paired fields, and the contest data or either avatar may be null.
 */
import type { ContestVO } from '#game/model/contest/vo/ContestVO';
import type { TeamAvatarVO } from '#game/model/team/vo/TeamAvatarVO';
import type { TeamPlayerOnlineResponseVO } from '#game/model/team/vo/TeamPlayerOnlineResponseVO';
import type { TeamPlayerVO } from '#game/model/team/vo/TeamPlayerVO';

export interface QuickMatchVO {
  matchId: string;
  contestInfo: ContestVO | null;
  players: TeamPlayerVO[];
  playersOnline: TeamPlayerOnlineResponseVO[];
  teamAvatarL: TeamAvatarVO | null;
  teamAvatarR: TeamAvatarVO | null;
  teamL: string;
  teamR: string;
  startTs: number;
  finishTs: number;
}
