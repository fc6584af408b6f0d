import type { GoldenSkinVO } from '../../goldenBoot/vo/GoldenSkinVO';
import type { GoodsBonusVO } from '../../score/vo/GoodsBonusVO';

export interface LobbyPlayerLevelBonusVO extends GoodsBonusVO {
  /** While the player owns the golden skin of these goods. */
  goldenSkin: GoldenSkinVO | null;
}
