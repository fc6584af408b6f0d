import type { TeamAvatarViewVO } from './TeamAvatarViewVO';
import { TeamAvatarVO } from './TeamAvatarVO';
import type { TeamPlayerViewVO } from './TeamPlayerViewVO';

/** A team as rows, headers and the info window show it. Figures about members come only from a `TeamVO`. */
export interface TeamViewVO {
  id: string;
  name: string;
  description: string;
  teamAvatar: TeamAvatarViewVO;
  countryName: string;
  accessLimited: boolean;
  isCaptain: boolean;
  canJoin: boolean;
  maxMembers?: number;
  teamStars?: number;
  members?: TeamPlayerViewVO[];
  currentMembers?: number;
  leagueId?: number;
  teamOnline?: number;
  approvalPending?: boolean;
  /** Set only when the player's level is below it. */
  levelLimit?: number;
  transferLocked?: boolean;
  isMyTeam?: boolean;
}

/** Stands in for a team of which only the id is known. */
export const createEmptyTeamView = (id: string): TeamViewVO => ({
  id,
  name: '',
  description: '',
  teamAvatar: TeamAvatarVO.DEFAULT_VIEW,
  countryName: '',
  accessLimited: false,
  isCaptain: false,
  canJoin: false,
  teamStars: 0,
  teamOnline: 0,
});
