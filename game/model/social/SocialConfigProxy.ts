/*
 * Keeps the social part of the configuration and gives out the reward for connecting a platform.
 * Until setConfig has supplied a configuration, or after it was given null, the reward reads as
 * undefined.
 */
import { ModelProxy } from '#engine/framework/ModelProxy';
import { ProxyNames } from '#game/constants/ProxyNames';
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';
import type { SocialConfigVO } from './vo/SocialConfigVO';

/** What the game configuration says about login platforms. */
export class SocialConfigProxy extends ModelProxy {
  static readonly NAME = ProxyNames.SOCIAL_CONFIG;

  private config: SocialConfigVO | null | undefined;

  constructor() {
    super(SocialConfigProxy.NAME);
  }

  setConfig(config: SocialConfigVO | null | undefined): void {
    this.config = config;
  }

  getSocialPlatformConnectionReward(): GoodsRewardVO | undefined {
    return this.config?.socialPlatformConnectionReward;
  }
}
