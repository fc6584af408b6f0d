/*
 * Combines the clock of a match card with its Play button. The base class keeps the time and the
 * icons, while this one adds the tap event, the button's text and size, and the animation that
 * runs while the match is live.
 */
import { Animation } from '#engine/animation/Animation';
import type { Node } from '#engine/core/Node';
import { Label } from '#engine/text/Label';
import { I18n } from '#game/utils/I18n';
import { ButtonAnimatedComponent } from '#game/view/component/ButtonAnimatedComponent';
import { LobbyMatchTimerViewLogic } from './LobbyMatchTimerViewLogic';

/**
 * Handed to the base class, which is told here where this layout keeps its clock label and icons.
 */
const PATHS = { time: 'Content/LabelGroup/TimerLabel', scheduled: 'Content/ClockIcon', live: 'Content/LiveIcon' };
const BIG = { sprite: 0, fontSize: 72 };
const SMALL = { sprite: 1, fontSize: 60 };

/** The Play button of a match card with the clock on top of it, which takes turns with "LIVE" during the match. */
export class LobbyMatchButtonTimerViewLogic extends LobbyMatchTimerViewLogic {
  static readonly BUTTON_CLICKED = 'buttonClicked';

  readonly button = this.viewData.require('Button');
  private readonly buttonLabel = this.button.requireComponent(Label, 'Label');
  private readonly animation = this.viewData.requireComponent(Animation, 'Content');

  constructor(node: Node) {
    super(node, true, PATHS);
    this.dispatchOnTap(this.button, LobbyMatchButtonTimerViewLogic.BUTTON_CLICKED);
  }

  override setTutorialMode(on: boolean): void {
    super.setTutorialMode(on);
    this.buttonLabel.string = I18n.get(on ? 'scene.lobby.match.buttonTutorial' : 'scene.lobby.match.buttonPlay');
  }

  override setIconLive(live: boolean): void {
    super.setIconLive(live);
    // The animation is tied to the live icon, so one call switches both.
    this.setAnimationState(live);
  }

  setButtonBig(big: boolean): void {
    const { sprite, fontSize } = big ? BIG : SMALL;
    this.button.requireComponent(ButtonAnimatedComponent).setSprite(sprite);
    this.buttonLabel.fontSize = fontSize;
  }

  setAnimationState(on: boolean): void {
    if (on) {
      // The check lets the live state be set repeatedly without starting a running animation
      // again.
      if (!this.animation.isPlaying()) this.animation.play();
      return;
    }
    this.animation.stop();
    // Stopping can leave the animation halfway through a change, so the time is made fully visible
    // and the description hidden by hand.
    this.timeLabel.node.opacity = 255;
    this.viewData.require('Content/LabelGroup/DescriptionLabel').opacity = 0;
  }
}
