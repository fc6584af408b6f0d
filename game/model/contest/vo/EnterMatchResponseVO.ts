import type { QuickMatchVO } from '#game/model/quickMatch/vo/QuickMatchVO';

export interface EnterMatchResponseVO {
  /** The user whom the player faces in this segment. */
  opponent?: string;
  quickMatchInfo: QuickMatchVO | null;
}
