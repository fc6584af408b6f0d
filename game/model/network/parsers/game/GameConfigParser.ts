/*
 * Splits the game configuration into its sections, has each one read on its own and gathers the
 * results in one record. Features, multipliers, player and team go to parsers of their own, while
 * the pitch, referral and social sections are read by the private methods here.
 */
import type { GameConfigVO } from '#game/model/game/vo/GameConfigVO';
import type { PitchConfigVO } from '#game/model/game/vo/PitchConfigVO';
import type { GameConfigJson, PitchJson, ReferralJson, SocialConfigJson } from '#game/model/network/wire/config';
import type { ReferralConfigVO } from '#game/model/sharing/vo/ReferralConfigVO';
import type { SocialConfigVO } from '#game/model/social/vo/SocialConfigVO';
import { FeatureParser } from '../feature/FeatureParser';
import { NetworkResponseParser } from '../NetworkResponseParser';
import { PlayerConfigParser } from '../player/PlayerConfigParser';
import { type Maybe, pick } from '../reading';
import { GoodsRewardResponseParser } from '../score/GoodsRewardResponseParser';
import { TeamConfigResponseParser } from '../team/TeamConfigResponseParser';
import { MultiplierConfigParser } from './MultiplierConfigParser';

export class GameConfigParser extends NetworkResponseParser {
  private readonly goods = new GoodsRewardResponseParser();

  override parseResponse(data: Maybe<GameConfigJson>): Partial<GameConfigVO> {
    // Missing data gives an empty record, which is why the return type is Partial: a caller has to
    // expect any section to be absent.
    if (!data) return {};
    // The `satisfies` at the end checks this record against the full GameConfigVO. The Partial
    // return type alone would let a required section be forgotten.
    return {
      feature: new FeatureParser().parseResponse(data.feature),
      availalbeEmojis: data.availableEmojis ?? [],
      mutliplier: new MultiplierConfigParser().parseResponse(data.multiplier),
      player: new PlayerConfigParser().parseResponse(data.player),
      team: new TeamConfigResponseParser().parseResponse(data.team),
      minRequiredVersion: data.minRequiredVersion,
      pitch: this.parsePitchConfig(data.pitch),
      referral: this.parseReferralConfig(data.referral),
      social: this.parseSocialConfig(data.social),
    } satisfies GameConfigVO;
  }

  /**
   * A missing section still gives a record, with both members undefined.
   */
  private parsePitchConfig(json: Maybe<PitchJson>): PitchConfigVO {
    return {
      pitchLength: json?.pitchLength,
      zones: json?.zones?.map((zone) => pick(zone, 'range', 'availableMinigames')),
    };
  }

  /**
   * Unlike the pitch, a missing referral section gives null, and so does a missing social one.
   */
  private parseReferralConfig(json: Maybe<ReferralJson>): ReferralConfigVO | null {
    return json ? { ...pick(json, 'link', 'linkKeys'), reward: this.goods.parse(json.reward) } : null;
  }

  private parseSocialConfig(json: Maybe<SocialConfigJson>): SocialConfigVO | null {
    return json ? pick(json, 'socialPlatformConnectionReward') : null;
  }
}
