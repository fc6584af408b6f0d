/** What the client emits, and the records that it makes of pushed events. The events as they come are in `wire/socket`. */
import type { PenaltyGameVO } from '#game/model/penalty/vo/PenaltyGameVO';
import type { TeamApplicationVO } from '#game/model/team/vo/TeamApplicationVO';
import type { TeamAvatarVO } from '#game/model/team/vo/TeamAvatarVO';

/** Joins the team's room or the quick match room on the game socket. */
export interface GameSocketClientMessage {
  teamId: string | null | undefined;
  otherTeams: string[];
}

/** Joins the team's room on the chat socket. */
export interface JoinRoomMessage {
  roomId: string | null | undefined;
  avatar: string | undefined;
  nickname: string;
}

export interface ChatMessage {
  text: string;
  isSpecial: boolean;
}

export interface LogSocketClientMessage {
  text: string;
}

/** A signal for the opponent's peer link. `target` and `source` are connection ids. */
export interface PenaltySocketClientMessage {
  signal: unknown;
  target: string;
  source: string | undefined;
}

export interface SocketPenaltyServerMessage {
  /** The opponent's connection id. */
  target: string;
  gameInfo: PenaltyGameVO | null;
}

export interface GameSocketServerMessage {
  playerId: string;
  teamId?: string;
  teamName?: string;
  teamAvatar?: TeamAvatarVO | null;
}

/** One player on the pitch of one segment. */
export interface GameSocketContestMessage extends GameSocketServerMessage {
  contestId: string;
  segmentId: number;
  isLeft: boolean;
}

export interface GameSocketCaptainTeamApplicationMessage {
  application: TeamApplicationVO;
}
