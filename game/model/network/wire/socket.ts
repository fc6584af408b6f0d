/*
 * Types what the server pushes over its sockets, as opposed to the answers to requests.
 * `ServerEvents` ties each event name to its payload, and handlers such as those of
 * PenaltyGameProxy take their argument types from it. The payloads are built from a few bases for
 * something done on the pitch, a team member and a player's profile.
 */
import type { ContestSegmentType } from '#game/constants/contest/ContestSegmentType';
import type { ChatMessageJson } from './chat';
import type { GoalJson, GoalPointsJson, QuickMatchJson } from './contest';
import type { PenaltyGameJson } from './penalty';
import type { TeamApplicationJson, TeamAvatarJson } from './team';

/** Who has done something, and where on the pitch. */
export interface PitchEventJson {
  contestId: string;
  segmentId: number;
  playerId: string;
  isLeft: boolean;
}

export interface SegmentsEventJson {
  contestId: string;
  segments?: { segmentId: number }[];
}

export interface ExtraTimeJson {
  type: ContestSegmentType;
  timeRange: [start: number, end: number];
  penaltyDistance: number;
  goalPoints: GoalPointsJson;
}

/**
 * Adds the outcome of a strike to the base that says who struck and where. `goalPoints` is an
 * object here, unlike the numeric player points beside it.
 */
export interface GoalStrikeJson extends PitchEventJson {
  success: boolean;
  goals?: GoalJson[];
  multiplier: number;
  playerDistance: number;
  playerPoints: number;
  playerPointsIncrement: number;
  goalPoints: GoalPointsJson;
}

export interface PlayerRemovedJson extends PitchEventJson {
  goalPoints: GoalPointsJson;
  goals?: GoalJson[];
  /**
   * Takes its type from `GoalJson`, so a change of the id's type there carries over.
   */
  goalsToRemove?: GoalJson['id'][];
  /**
   * `goalPoints` is a plain number for one user here, not the object of the same name above.
   */
  playersPoints?: { userId: string; goalPoints: number }[];
}

export interface MemberEventJson {
  playerId: string;
  teamId: string;
}

export interface ProfileEventJson {
  playerId: string;
  nickname: string;
  avatar?: string;
  avatarId?: number;
  premiumUntil?: number;
  viewType: number;
}

/**
 * `playerId` comes from both parents with the same type, so the two merge into one field; giving
 * it different types there would break this declaration.
 */
export interface PlayerJoinedJson extends MemberEventJson, ProfileEventJson {
  country?: string;
  playerLevel: number;
  isBot: boolean;
}

export interface PenaltyStartJson {
  target: string;
  gameInfo: PenaltyGameJson;
}

/** The payload of each event that the server pushes, by the name under which it travels. */
export interface ServerEvents {
  /**
   * The keys are the names used on the socket, so renaming one here without the server leaves its
   * handler waiting for an event that does not come.
   */
  serverSendChatMessage: ChatMessageJson;
  serverChatError: unknown;

  contestCreated: { contestId: string };
  /**
   * The segment list is optional in the base, so an event may name the contest alone.
   */
  contestSegmentClosed: SegmentsEventJson & { extraTime?: ExtraTimeJson | null };
  contestFinished: SegmentsEventJson & { hasReward: boolean };
  contestSegmentUpdate: PitchEventJson & { increment: number; multiplier: number; nickname: string };
  contestEmojiUpdate: PitchEventJson & { emoji: number | null };
  contestGoalStrike: GoalStrikeJson;
  contestPlayerRemoved: PlayerRemovedJson;
  seasonOver: { globalRegion: string };
  contestQuickMatchAnnouncement: { globalRegion: string; matchInfo: QuickMatchJson };
  /**
   * Comes without `viewType` and `isBot`, so it cannot be passed where a full `PlayerJoinedJson`
   * is expected.
   */
  quickMatchPlayerJoined: Omit<PlayerJoinedJson, 'viewType' | 'isBot'>;

  serverGateShot: { playerId: string; shieldCount: number; newsMessageId: string };
  serverNewsAdded: { newsMessageId: string };
  teamPlayerSentPresent: { newsMessageId: string };

  teamPlayerGoingOnline: MemberEventJson;
  teamPlayerGoingOffline: MemberEventJson;
  teamPlayerJoinedTeam: PlayerJoinedJson;
  teamPlayerLeft: MemberEventJson;
  teamPlayerLevelUp: MemberEventJson & { playerLevel: number };
  teamPlayerDataUpdated: ProfileEventJson;
  teamPlayerNewCaptain: { teamId: string; nextCaptainId: string };
  /**
   * Names no team, unlike `teamPlayerLeft`, so a handler has only the player to go by.
   */
  teamPlayerKicked: { playerId: string };
  teamApplicationAccepted: MemberEventJson & { teamName: string; teamAvatar?: TeamAvatarJson };
  teamApplicationRejected: { playerId: string };
  teamApplicationCreated: { application: TeamApplicationJson };
  teamApplicationCanceled: { playerId: string };

  /** Never to be logged whole: see `describeSignal`. */
  penaltyServerSignal: { signal: unknown };
  penaltyServerHostStart: PenaltyStartJson;
  penaltyServerPeerStart: PenaltyStartJson;
  /**
   * The payload is left untyped; PenaltyGameProxy ignores it and just counts one player up or
   * down.
   */
  penaltyServerPlayerGoesOnline: unknown;
  penaltyServerPlayerGoesOffline: unknown;
}
