import type { Color } from '#engine/math/Color';
import type { TeamEditMode } from '#game/constants/team/TeamEditMode';
import type { TeamCreationLogoVO } from './TeamCreationLogoVO';

/** What the team wizard starts from. It may change the emblem and the colour lists: they are its own copies. */
export interface TeamCreationWindowVO {
  mode: TeamEditMode;
  priceGold: number;
  priceAffordable: boolean;
  logoColors: readonly Color[];
  uniformColors: readonly Color[];
  defaultLogo: TeamCreationLogoVO;
  defaultUniformType: number;
  defaultUniformColors: number[];
  defaultName: string | null;
  defaultDescription: string | null;
  /** Null for no limit. */
  defaultLevelLimit: number | null;
  defaultAccessLimited: boolean;
  maxNameLength: number;
  maxDescriptionLength: number;
  /** Null for a team that exists. */
  startLeague: number | null;
}
