import type { TeamAvatarVO } from './TeamAvatarVO';

/** What the player has entered in the team wizard. */
export interface TeamCreationResultVO {
  name: string;
  description: string;
  /** Null for no limit. */
  levelLimit: number | null;
  accessLimited: boolean;
  logo: TeamAvatarVO;
  uniformPattern: number;
  uniformColors: number[];
}
