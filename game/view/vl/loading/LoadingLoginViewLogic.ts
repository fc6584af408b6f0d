/*
 * Offers the login buttons and raises one event with the chosen platform, provided the agreement
 * is ticked. The tick box is the only store of that consent; the login data decides whether the
 * debug and Apple buttons are visible. A change in either runs updateView, which brings the
 * buttons in line. Each tap goes through choose, where the conditions are tested again before the
 * event is sent.
 */
import { engine } from '#engine/core/Engine';
import type { Node } from '#engine/core/Node';
import { Toggle } from '#engine/ui/Toggle';
import { LoadingSceneScreenType } from '#game/constants/loading/LoadingSceneScreenType';
import { SocialPlatformType } from '#game/constants/social/SocialPlatformType';
import { LoadingSceneLoginVO } from '#game/model/loading/vo/LoadingSceneLoginVO';
import { URLs } from '#game/platform/URLs';
import { Event, eventName } from '#game/utils/Event';
import { AbstractLoadingScreenViewLogic } from './AbstractLoadingScreenViewLogic';

/** The ways to log in. None of them answers while the agreement is not ticked. */
export class LoadingLoginViewLogic extends AbstractLoadingScreenViewLogic {
  /** Comes with the `SocialPlatformType`. */
  static readonly LOGIN_CLICKED = eventName<SocialPlatformType>('loginClicked');

  readonly type = LoadingSceneScreenType.LOGIN;

  private readonly toggle = this.viewData.requireComponent(Toggle, 'PrivacyPolicy/ToggleAgree');
  private readonly facebookButton = this.viewData.require('Layout/ButtonFacebook');
  private readonly googleButton = this.viewData.require('Layout/ButtonGoogle');
  private readonly appleButton = this.viewData.require('Layout/ButtonApple');
  private readonly debugLogin = this.viewData.require('DebugLogin');
  /**
   * A default until setData, because the constructor already calls updateView, which reads it.
   */
  private data = new LoadingSceneLoginVO();

  constructor(node: Node) {
    super(node);
    // Goes through the setter, so the buttons are updated as well. The box therefore starts
    // ticked.
    this.checkBoxState = true;
    // Covers ticks made by the player; the setter calls updateView itself.
    this.toggle.node.on(Toggle.TOGGLED, this.updateView, this);
    this.offer(this.facebookButton, SocialPlatformType.FB_STANDALONE);
    this.offer(this.googleButton, SocialPlatformType.GOOGLE_STANDALONE);
    this.offer(this.appleButton, SocialPlatformType.APPLE_STANDALONE);
    // Needs no field, since updateView does not touch this button.
    this.offer(node.require('Layout/ButtonGuest'), SocialPlatformType.GUEST);
    this.offer(this.debugLogin, SocialPlatformType.STAGE_GUEST);
    this.onTap('PrivacyPolicy/PrivacyPolicy', this.openPrivacyPolicy);
  }

  get checkBoxState(): boolean {
    return this.toggle.isChecked;
  }
  set checkBoxState(checked: boolean) {
    this.toggle.isChecked = checked;
    this.updateView();
  }

  /** What the tutorial hand points at. */
  get buttons(): Node[] {
    return [this.facebookButton, this.googleButton];
  }

  setData(data: LoadingSceneLoginVO): void {
    this.data = data;
    this.updateView();
  }

  private offer(button: Node, platform: SocialPlatformType): void {
    this.onTap(button, () => this.choose(platform));
  }

  private choose(platform: SocialPlatformType): void {
    // The debug button is hidden without this flag, and a tap that arrives all the same is
    // dropped.
    if (platform === SocialPlatformType.STAGE_GUEST && !this.data.debugLoginAvailable) return;
    // Decides for all platforms, including guest and Apple, whose buttons are not made
    // interactable or otherwise by updateView.
    if (this.checkBoxState) this.dispatchEvent(new Event(LoadingLoginViewLogic.LOGIN_CLICKED, platform));
  }

  private openPrivacyPolicy(): void {
    engine.host.openUrl(URLs.get('PRIVACY'));
  }

  private updateView(): void {
    this.debugLogin.active = this.data.debugLoginAvailable;
    this.appleButton.active = this.data.appleLoginAvailable;
    // Run on each tick and each new data, so unticking the box disables these three at once.
    for (const button of [this.facebookButton, this.googleButton, this.debugLogin]) {
      this.getButtonAnimationComponent(button).interactable = this.checkBoxState;
    }
  }
}
