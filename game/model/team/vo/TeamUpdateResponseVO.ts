import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';
import type { TeamApplicationVO } from './TeamApplicationVO';
import type { TeamVO } from './TeamVO';

export interface TeamUpdateResponseVO {
  /** The balance afterwards. */
  gold: GoodsRewardVO;
  team: TeamVO | null;
  /** Null leaves the captain's list as it is. */
  applications: TeamApplicationVO[] | null;
}
