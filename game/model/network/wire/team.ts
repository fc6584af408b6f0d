/*
 * Shapes teams, their players, the applications to join and the transfer rules. A team is built in
 * two layers: the general design, and the full form with players, league and presence.
 * Free-transfer counters are a base of their own, shared by the transfer list and the answer to an
 * application.
 */
import type { TeamApplicationStatus } from '#game/constants/team/TeamApplicationStatus';
import type { GoodsJson } from './goods';

export interface TeamAvatarJson {
  colors: number[];
  frame: number;
  pattern: number;
  symbol: number;
}

export interface GeneralPlayerJson {
  id: string;
  name: string;
  level: number;
  viewType: number;
  avatar?: string;
  avatarId?: number;
  premiumUntil?: number;
  country?: string;
}

/**
 * The flags are optional, so absence has to count as not set; a comparison with `false` would miss
 * it.
 */
export interface TeamPlayerJson extends GeneralPlayerJson {
  isCaptain?: boolean;
  isTrainee?: boolean;
  isMe?: boolean;
  isBot?: boolean;
}

export interface OnlineJson {
  userId: string;
  online: boolean;
  lastSeen?: number | null;
}

export interface TeamGeneralJson {
  id: string;
  name: string;
  description: string;
  region: string;
  uniform: number;
  colors: number[];
  avatar?: TeamAvatarJson;
  levelLimit: number;
  accessLimited: boolean;
}

export interface TeamJson extends TeamGeneralJson {
  league: number;
  maxPlayers: number;
  players?: TeamPlayerJson[];
  botCount: number;
  selectedLevelLimit?: number;
  approvalPending?: boolean;
  transferLocked?: boolean;
  /**
   * Presence is kept apart from `players`, and its entries identify the player only by `userId`,
   * so the two lists have to be matched by id.
   */
  online?: OnlineJson[];
}

export interface TeamApplicationJson {
  id: string;
  name: string;
  level: number;
  avatar?: string;
  avatarId?: number;
  premiumUntil?: number;
  viewType: number;
  status: TeamApplicationStatus;
  createdTs: number;
  expirationTime: number;
  team?: TeamJson | null;
}

export interface TeamApplicationsJson {
  applications: TeamApplicationJson[];
}

export interface AcceptApplicationJson {
  expirationTime: number;
}

export interface FreeTransfersJson {
  freeTransferAvailable: boolean;
  freeTransfersLeft: number;
}

export interface TransfersJson extends FreeTransfersJson {
  teamSample: TeamJson[];
}

export interface ApplyTeamJson extends FreeTransfersJson {
  gold: GoodsJson;
}

export interface TeamUpdateJson {
  gold: GoodsJson;
  team?: TeamJson | null;
  applications?: TeamApplicationJson[];
}

/**
 * Each string has its own verdict, so one may fail while the other passes.
 */
export interface ValidateStringsJson {
  nameValid: boolean;
  descriptionValid: boolean;
}

export interface TeamConfigJson {
  createPrice: number;
  updatePrice: number;
  closedTransferPrice: number;
  createTeamAvailable: boolean;
  nameLength: number;
  descriptionLength: number;
  startLeague: number;
}
