import type { GamePlayerAvatarVO } from './GamePlayerAvatarVO';
import type { PitchZoneConfigVO } from './PitchZoneConfigVO';

/** All that a field shows of a segment. The field edits it as the segment goes on. */
export interface PrototypeControllerVO {
  /** The team-mates who take part, without the player. */
  myTeam: GamePlayerAvatarVO[];
  /** Without the `opponent`. */
  enemyTeam: GamePlayerAvatarVO[];
  myPlayer: GamePlayerAvatarVO;
  /** The keeper whom the player's shots face. */
  opponent?: GamePlayerAvatarVO;
  pitchZones: readonly PitchZoneConfigVO[];
  pitchLength: number;
  myTeamLeft: boolean;
  penalty: boolean;
  enemyTeamId: string;
  tutorialFormation?: number;
}
