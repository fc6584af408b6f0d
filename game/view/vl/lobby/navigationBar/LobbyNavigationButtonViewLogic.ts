/*
 * Runs one lobby button: its tap, its badge, its dimmed state and the growth and glow of its icon.
 * A tap only dispatches the screen type, and the look changes when setActiveState is called. The
 * isActive field links the two: it blocks taps on the button whose screen is already open, and it
 * cuts short a state call that would change nothing.
 */
import { Easing } from '@tweenjs/tween.js';
import type { Node } from '#engine/core/Node';
import type { OverlayScreenType } from '#game/constants/lobby/OverlayScreenType';
import type { LobbySetActiveScreenVO } from '#game/model/lobby/vo/LobbySetActiveScreenVO';
import { Event, eventName } from '#game/utils/Event';
import { ButtonAnimatedComponent } from '#game/view/component/ButtonAnimatedComponent';
import type { ViewAction } from '#game/view/vl/actions/ViewAction';
import { atOnce, tweenTo } from '#game/view/vl/actions/viewSteps';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { NotificationIconViewLogic } from '#game/view/vl/navigation/NotificationIconViewLogic';

const DURATION = 200;
const ACTIVE_SCALE = 1.2;
const INACTIVE_SCALE = 1;

/** It lights up when its screen has opened, not at the tap, which an input block may drop. */
export class LobbyNavigationButtonViewLogic extends ViewLogic {
  static readonly BUTTON_CLICKED = eventName<OverlayScreenType>('buttonClicked');

  private readonly button = this.viewData.requireComponent(ButtonAnimatedComponent);
  private readonly icon = this.viewData.require('Icon');
  private readonly glow = this.icon.require('Glow');
  /**
   * Undefined when the node has no Notification child, and counts are then dropped.
   */
  private readonly badge: NotificationIconViewLogic | undefined;
  private isActive: boolean | undefined;
  private change: ViewAction | undefined;

  constructor(
    node: Node,
    readonly type: OverlayScreenType,
  ) {
    super(node);
    const badge = node.find('Notification');
    this.badge = badge && new NotificationIconViewLogic(badge);
    // At this point isActive is still undefined, which differs from false, so the call gets past
    // the equality check and writes scale 1 and glow opacity 0 at once.
    this.setActiveState({ screen: null, instant: true });
    this.onTap(node, () => {
      if (this.isActive || !this.button.interactable) return;
      this.dispatchEvent(new Event(LobbyNavigationButtonViewLogic.BUTTON_CLICKED, type));
    });
  }

  set interactable(value: boolean) {
    this.button.interactable = value;
    // 110 of 255 leaves the button at about 43 percent opacity.
    this.viewData.opacity = value ? 255 : 110;
  }

  setNotificationCount(count: number): void {
    this.badge?.setNotificationCount(count);
  }

  setActiveState({ screen, instant }: LobbySetActiveScreenVO): void {
    const isActive = screen === this.type;
    if (isActive === this.isActive) return;
    this.isActive = isActive;
    // A tween still under way would go on writing the old scale and opacity over the new ones, in
    // the instant case too.
    this.change?.stop();
    const [scale, opacity] = isActive ? [ACTIVE_SCALE, 255] : [INACTIVE_SCALE, 0];
    if (instant) {
      this.icon.scale = scale;
      this.glow.opacity = opacity;
      return;
    }
    this.change = atOnce(
      tweenTo(this.icon, { scale }, DURATION, Easing.Quadratic.Out),
      tweenTo(this.glow, { opacity }, DURATION, Easing.Quadratic.Out),
    );
    this.change.play();
  }
}
