/*
 * Gives the distance bar the player's avatar, his team's side and the pitch zones.
 */
import type { PitchZoneConfigVO } from '#game/model/game/vo/PitchZoneConfigVO';
import type { AvatarVO } from '#game/model/user/vo/AvatarVO';

export interface DistanceProgressBarVO {
  playerAvatar: AvatarVO;
  isMyTeamLeft: boolean;
  pitchZones: readonly PitchZoneConfigVO[];
}
