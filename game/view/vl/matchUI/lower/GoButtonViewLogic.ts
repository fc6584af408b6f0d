/*
 * Turns touches on the GO button into requests for turns, single or repeated. A touch that starts
 * arms a timer: if it runs out, auto-spin begins and the end of that touch is swallowed; if not,
 * the end may count as a tap. Auto-spin has no loop of its own but asks for the next turn on an
 * unlock or when the last pause is lifted. The lock lives in the button's interactable flag, and
 * show() redraws everything from that flag, auto-spin and tutorial mode, so it has to follow a
 * change to any of them.
 */
import { Animation } from '#engine/animation/Animation';
import type { Timer } from '#engine/core/Clock';
import { engine } from '#engine/core/Engine';
import { NodeEventType } from '#engine/core/events';
import type { Node } from '#engine/core/Node';
import type { TouchEvent } from '#engine/input/TouchEvent';
import { Color } from '#engine/math/Color';
import { rectContains } from '#engine/math/geometry';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { AudioAssetsNames } from '#game/constants/assets/AudioAssetsNames';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import type { GoButtonAutoSpinPauseContextVO } from '#game/model/matchUI/vo/GoButtonAutoSpinPauseContextVO';
import { AudioUtils } from '#game/utils/AudioUtils';
import { Event } from '#game/utils/Event';
import { ButtonAnimatedComponent } from '#game/view/component/ButtonAnimatedComponent';
import { MultiSpriteComponent } from '#game/view/component/MultiSpriteComponent';
import { ResourceLoader } from '#game/view/ResourceLoader';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { setLabel } from '#game/view/vl/label/setLabel';
import { GoMultiplierMessageViewLogic } from './GoMultiplierMessageViewLogic';

/** The tint of a button that takes no tap just now. */
const DIMMED = new Color(165, 175, 195);

/** GO with the stake beside it. A tap asks for one turn; a hold asks for one after another, until the next tap. */
export class GoButtonViewLogic extends ViewLogic {
  static readonly GO_CLICKED = 'goClicked';
  static readonly MULTIPLIER_CLICKED = 'multiplierClicked';
  /** Milliseconds. */
  static readonly TIME_AUTOSPIN_HOLD = 400;

  /**
   * The bubble is a sibling of this view's node, hence the path that leads up first.
   */
  readonly mutliplierMessage = new GoMultiplierMessageViewLogic(this.viewData.require('../MultiplierMessage'));

  private readonly button = this.viewData.requireComponent(ButtonAnimatedComponent, 'Button');
  private readonly multiplierButton = this.viewData.requireComponent(ButtonAnimatedComponent, 'Multiplier/Button');
  private readonly multiplierPicture = new ResourceLoader(this.multiplierButton.node);
  private readonly invitation = this.viewData.requireComponent(Animation);
  /**
   * The contexts that hold auto-spin back. With two of them in the set, lifting one still leaves
   * it paused; a context added twice is gone after one removal.
   */
  private readonly pauses = new Set<string>();
  private autoSpin = false;
  private tutorialMode = false;
  private holdTimer: Timer | undefined;
  /** The touch under way has started auto-spin, so its end is no tap. */
  private holdFired = false;

  constructor(node: Node) {
    super(node);
    this.button.node.on(NodeEventType.TOUCH_START, this.onTouchStart, this);
    this.button.node.on(NodeEventType.TOUCH_MOVE, this.onTouchMove, this);
    this.button.node.on(NodeEventType.TOUCH_END, this.onTouchEnd, this);
    this.button.node.on(NodeEventType.TOUCH_CANCEL, this.forgetTouch, this);
    this.onTap('Multiplier', () => {
      // The lock is checked here because the tap listener itself knows nothing of it.
      if (this.multiplierButton.interactable) this.dispatchEvent(new Event(GoButtonViewLogic.MULTIPLIER_CLICKED));
    });
    this.show();
  }

  get autoSpinPaused(): boolean {
    return this.pauses.size > 0;
  }

  /**
   * Rules out starting auto-spin by a hold, while a tap still asks for a turn. Auto-spin that is
   * already on is not ended by it.
   */
  setTutorialMode(on: boolean): void {
    this.tutorialMode = on;
    this.show();
  }

  setStateGreyState(grey: boolean): void {
    this.button.enableAutoGray = grey;
    this.setLocked(grey);
  }

  /** Every turn ends by unlocking, which is what keeps auto-spin going. */
  setLocked(locked: boolean): void {
    // Set before show() and spinOn(), as both read it. Locking therefore gets nothing out of
    // spinOn(), while each unlock during unpaused auto-spin asks for a turn, even if the button
    // was not locked before.
    this.button.interactable = this.multiplierButton.interactable = !locked;
    // Otherwise a hold begun before the lock could start auto-spin in the midst of it.
    if (locked) this.holdTimer?.cancel();
    this.show();
    this.spinOn();
  }

  setAutoSpinPaused({ state, context }: GoButtonAutoSpinPauseContextVO): void {
    // While the button is hidden, pausing and lifting a pause are both ignored.
    if (!this.viewData.activeInHierarchy) return;
    // Lifting a pause that was never set removes nothing and so asks for no turn.
    if (state) this.pauses.add(context);
    else if (this.pauses.delete(context)) this.spinOn();
  }

  /**
   * Clears the pauses without going through spinOn(), so that no turn is set off by the reset.
   */
  resetAutoSpin(): void {
    this.pauses.clear();
    this.holdTimer?.cancel();
    this.setAutoSpin(false);
  }

  selectMultiplier(multiplier: number): void {
    this.multiplierPicture.loadResource(AssetsNames.getGoButtonMultiplier(multiplier));
    setLabel(this.multiplierButton.node, 'Label', `X${multiplier}`).node.requireComponent(Animation).play();
  }

  override free(): void {
    // A timer left running would still fire and ask for a turn after the view is gone.
    this.holdTimer?.cancel();
    this.button.node.offOwner(this);
    super.free();
  }

  private onTouchStart(): void {
    // Clears what an earlier touch may have left, so that its holdFired cannot swallow this
    // touch's end.
    this.forgetTouch();
    if (!this.button.interactable || this.tutorialMode) return;
    // Auto-spin is on before go(), so that an unlock coming straight in answer already finds it on
    // and asks for the next turn.
    this.holdTimer = engine.clock.after(GoButtonViewLogic.TIME_AUTOSPIN_HOLD, () => {
      this.holdFired = true;
      this.playTapSound();
      this.setAutoSpin(true);
      this.go();
      this.button.unpress();
    });
  }

  /** A finger that slides off has thought better of it. */
  private onTouchMove({ touch }: TouchEvent): void {
    // Only the timer is cancelled, and it is not armed again if the finger slides back.
    if (!rectContains(touch.startBox, touch.location)) this.holdTimer?.cancel();
  }

  private onTouchEnd(): void {
    // Copied before forgetTouch(), which resets the field.
    const { holdFired, button } = this;
    this.forgetTouch();
    // A new turn needs the button unlocked both when the touch began and when it ends. Stopping
    // auto-spin does not, so STOP works in the middle of a turn. A touch of 150 ms on a free
    // button gives one turn; one held past 400 ms had its turn from the timer and does nothing
    // here.
    const startsTurn = button.interactable && button.lastTouchStartInteractibility;
    if (holdFired || !(this.autoSpin || startsTurn)) return;
    this.playTapSound();
    if (this.autoSpin) this.setAutoSpin(false);
    else this.go();
  }

  private forgetTouch(): void {
    this.holdTimer?.cancel();
    this.holdFired = false;
  }

  /** Not while locked: that is a turn still running, or a segment that is over. */
  private spinOn(): void {
    if (this.autoSpin && !this.autoSpinPaused && this.button.interactable) this.go();
  }

  private go(): void {
    this.dispatchEvent(new Event(GoButtonViewLogic.GO_CLICKED));
  }

  private setAutoSpin(on: boolean): void {
    this.autoSpin = on;
    this.show();
  }

  private playTapSound(): void {
    AudioUtils.play(BundleAssetsLoader.getAudio(AudioAssetsNames.TAP_BUTTON));
  }

  /**
   * Can be called at any time and as often as needed, since it derives the look from the state
   * alone.
   */
  private show(): void {
    const { autoSpin, invitation } = this;
    const { node, interactable } = this.button;
    node.requireComponent(MultiSpriteComponent).selectedSprite = autoSpin ? 1 : 0;
    node.require('Layout/AutospinLabel').active = !autoSpin && !this.tutorialMode;
    setLabel(node, 'Layout/Label', autoSpin ? 'STOP' : 'GO!');
    // During auto-spin the button stays bright even when locked, because a tap still stops it. The
    // stake's button follows the lock alone.
    node.color = interactable || autoSpin ? Color.WHITE : DIMMED;
    this.multiplierButton.node.color = interactable ? Color.WHITE : DIMMED;

    // Going back to the start of the clip keeps the button from freezing in mid-movement. A clip
    // that already plays is left alone, so that repeated calls do not make it jump.
    if (autoSpin || !interactable) {
      invitation.stop();
      invitation.pose(undefined, 0);
    } else if (!invitation.isPlaying()) invitation.play();
  }
}
