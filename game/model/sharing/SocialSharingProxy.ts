import { ModelProxy } from '#engine/framework/ModelProxy';
import { ProxyNames } from '#game/constants/ProxyNames';
import { OverlayRequests } from '#game/constants/ui/OverlayRequests';
import { UINotifications } from '#game/constants/ui/UINotifications';
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';
import { BlockInputsVO } from '#game/model/ui/BlockInputsVO';
import type { ShareOptions } from '#game/platform/PhoneBridge';
import { platform } from '#game/platform/Platform';
import { I18n } from '#game/utils/I18n';
import type { ReferralConfigVO } from './vo/ReferralConfigVO';

/** The player's referral link, and the share sheet that passes it on. */
export class SocialSharingProxy extends ModelProxy {
  static readonly NAME = ProxyNames.SOCIAL_SHARING;

  /** What each entry of the configuration's `linkKeys` stands for. */
  static readonly LinkKeyIndex = { REFERRAL_KEY: 0 } as const;

  referralKey: string | undefined;
  /** The lobby offers a social window at most once a run. */
  lobbySocialPopupShown = false;

  private config: ReferralConfigVO | null | undefined;

  constructor() {
    super(SocialSharingProxy.NAME);
  }

  setConfig(config: ReferralConfigVO | null | undefined): void {
    this.config = config;
  }

  getReferralReward(): GoodsRewardVO | undefined {
    return this.config?.reward ?? undefined;
  }

  /** Input is blocked while the sheet is open. Without a sheet, or a link to share, nothing opens. */
  async share(): Promise<void> {
    this.sendNotification(
      UINotifications.ADD_BLOCK_INPUTS_REQUEST,
      new BlockInputsVO(OverlayRequests.SOCIAL_SHARING, true),
    );
    try {
      const { sharing } = platform.phone;
      const options = this.createOptions();
      if (!sharing || !options) return;
      const { completed, app } = await sharing.shareWithOptions(options);
      console.log(`Share completed: ${completed}; app: ${app}`);
    } catch (error) {
      console.log('Sharing failed:', error);
    } finally {
      this.sendNotification(UINotifications.REMOVE_BLOCK_INPUTS_REQUEST, OverlayRequests.SOCIAL_SHARING);
    }
  }

  createOptions(): ShareOptions | undefined {
    const url = this.createLink();
    return url ? { message: this.createMessage(), url } : undefined;
  }

  createLink(): string | undefined {
    const placeholder = this.config?.linkKeys[SocialSharingProxy.LinkKeyIndex.REFERRAL_KEY];
    // Through a function, so that a "$" in the key is not read as a replacement pattern.
    return placeholder ? this.config?.link.replace(placeholder, () => this.referralKey ?? '') : this.config?.link;
  }

  createMessage(): string {
    return I18n.get('popup.addFriends.shareMessage');
  }
}
