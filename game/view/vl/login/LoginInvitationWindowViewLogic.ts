/*
 * Offers a button per login platform and sends the chosen one out as an event. setData decides
 * which buttons and which reward line are shown, while the taps are registered for every platform,
 * hidden ones too. The stored data is needed again at tap time, to check the debug login.
 */
import { Layout } from '#engine/ui/Layout';
import { SocialPlatformType } from '#game/constants/social/SocialPlatformType';
import type { LoginInvitationWindowVO } from '#game/model/login/vo/LoginInvitationWindowVO';
import { Event, eventName } from '#game/utils/Event';
import { AbstractWindowAnimatedUIViewLogic } from '#game/view/vl/ui/AbstractWindowAnimatedUIViewLogic';
import { showReward } from '#game/view/vl/ui/showReward';

const APPLE_BUTTON = 'Content/Layout/ButtonApple';
const DEBUG_LOGIN = 'Content/Back/TopContent/DebugLogin';

/** Invites a guest to attach a platform to the account. */
export class LoginInvitationWindowViewLogic extends AbstractWindowAnimatedUIViewLogic {
  /** Comes with the `SocialPlatformType`. */
  static readonly LOGIN_CLICKED = eventName<SocialPlatformType>('loginClicked');
  static readonly CLOSE_CLICKED = 'closeClicked';

  private data: LoginInvitationWindowVO | undefined;

  /** Call it once: the panel grows for the Apple button. */
  setData(data: LoginInvitationWindowVO): void {
    this.data = data;
    const rewardLine = this.viewData.require('Content/Layout/TextBack/RewardLayout');
    const appleButton = this.viewData.require(APPLE_BUTTON);
    this.viewData.require(DEBUG_LOGIN).active = data.debugLoginAvailable;
    rewardLine.active = !!data.reward;
    // Filled only when there is a reward; without one the line is just hidden.
    if (data.reward) showReward(rewardLine, data.reward);
    appleButton.active = data.appleLoginAvailable;
    if (data.appleLoginAvailable) {
      const { spacingY } = this.viewData.requireComponent(Layout, 'Content/Layout');
      // Added to the present height, so a second call would add it again. With a spacing of 20 and
      // a button 100 high, the panel grows by 120.
      this.viewData.require('Content/Back').height += spacingY + appleButton.height;
    }
  }

  protected override registerListeners(): void {
    this.offer('Content/Layout/ButtonFacebook', SocialPlatformType.FB_STANDALONE);
    this.offer('Content/Layout/ButtonGoogle', SocialPlatformType.GOOGLE_STANDALONE);
    this.offer(APPLE_BUTTON, SocialPlatformType.APPLE_STANDALONE);
    // Registered even when the button is hidden; choose checks whether it may be used.
    this.offer(DEBUG_LOGIN, SocialPlatformType.STAGE_GUEST);
    this.dispatchOnTap('Content/Back/TopContent/CloseButton', LoginInvitationWindowViewLogic.CLOSE_CLICKED);
  }

  private offer(path: string, platform: SocialPlatformType): void {
    this.onTap(path, () => this.choose(platform));
  }

  private choose(platform: SocialPlatformType): void {
    // Before setData has run there is no data, so the debug login is refused then too. The other
    // platforms pass without a check.
    if (platform === SocialPlatformType.STAGE_GUEST && !this.data?.debugLoginAvailable) return;
    this.dispatchEvent(new Event(LoginInvitationWindowViewLogic.LOGIN_CLICKED, platform));
  }
}
