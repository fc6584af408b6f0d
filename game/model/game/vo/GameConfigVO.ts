/*
 * Gathers the settings of the separate game areas, from features and multipliers to the pitch, in
 * one object.
 */
import type { FeatureVO } from '#game/model/feature/vo/FeatureVO';
import type { PlayerConfigVO } from '#game/model/player/vo/PlayerConfigVO';
import type { ReferralConfigVO } from '#game/model/sharing/vo/ReferralConfigVO';
import type { SocialConfigVO } from '#game/model/social/vo/SocialConfigVO';
import type { TeamConfigVO } from '#game/model/team/vo/TeamConfigVO';
import type { MultiplierConfigVO } from './MultiplierConfigVO';
import type { PitchConfigVO } from './PitchConfigVO';

export interface GameConfigVO {
  feature: FeatureVO[];
  /**
   * The spelling of this key and of `mutliplier` is part of the type, so readers must use it
   * unchanged.
   */
  availalbeEmojis: number[];
  /** Lowest multiplier first. */
  mutliplier: MultiplierConfigVO[];
  player: PlayerConfigVO;
  team: TeamConfigVO;
  minRequiredVersion: string;
  pitch: PitchConfigVO;
  /**
   * Null is allowed here and for `social`; the other blocks are required.
   */
  referral: ReferralConfigVO | null;
  social: SocialConfigVO | null;
}
