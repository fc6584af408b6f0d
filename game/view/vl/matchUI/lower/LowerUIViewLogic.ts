/*
 * Builds the views of the panel and stands between them and the rest of the game. Events of the GO
 * button, the reward card and the slot are sent on under this class's own names, so that a
 * listener for them needs only this object. When time is over it swaps the controls for a banner
 * and plays a clip, whose event tells the outside that the sequence has come far enough. Questions
 * about flying icons and the tutorial's hand are passed to the child that has the node.
 */
import { Animation } from '#engine/animation/Animation';
import type { Node } from '#engine/core/Node';
import type { Point } from '#engine/math/geometry';
import { FlyingIconType } from '#game/constants/flyingIcon/FlyingIconType';
import { TutorialAnnotationOverlayViewTarget } from '#game/constants/tutorial/TutorialAnnotationOverlayViewTarget';
import type { FlyingIconTargetVO } from '#game/model/flyingIcon/vo/FlyingIconTargetVO';
import type { GameEmojiControllerVO } from '#game/model/matchUI/vo/GameEmojiControllerVO';
import { AnimationUtils } from '#game/utils/AnimationUtils';
import { Event, eventName } from '#game/utils/Event';
import { atOnce, onClipEvent, playClip, run } from '#game/view/vl/actions/viewSteps';
import {
  TutorialAnnotationTargetProviderViewLogic,
  type TutorialHandTarget,
} from '#game/view/vl/tutorial/TutorialAnnotationTargetProviderViewLogic';
import { GameEmojiControllerViewLogic } from './GameEmojiControllerViewLogic';
import { GoButtonViewLogic } from './GoButtonViewLogic';
import { RewardCardViewLogic } from './RewardCardViewLogic';
import { SegmentClosedUIViewLogic } from './SegmentClosedUIViewLogic';
import { SlotViewLogic } from './SlotViewLogic';
import { StaminaViewLogic } from './StaminaViewLogic';

/** The panel on which a turn is played. */
export class LowerUIViewLogic extends TutorialAnnotationTargetProviderViewLogic {
  static readonly GO_CLICKED = 'goClicked';
  static readonly GO_MULTIPLIER_CLICKED = 'goMultiplierUpdated';
  /** These two come with the scenario to continue. */
  static readonly REWARD_DISPLAYED = eventName<string>('rewardDisplayed');
  static readonly SLOT_SPIN_COMPLETED = eventName<string | undefined>('slotSpinCompleted');
  static readonly TIME_OVER_ANIMATION_COMPLETED = 'timeOverAnimationCompleted';

  readonly stamina = new StaminaViewLogic(this.viewData.require('StaminaView'));
  readonly goButton = new GoButtonViewLogic(this.viewData.require('GoButton'));
  readonly rewardDisplay = new RewardCardViewLogic(this.viewData.require('RewardCard'));
  readonly slot = new SlotViewLogic(this.viewData.require('Slot'));
  readonly closedUI = new SegmentClosedUIViewLogic(this.viewData.require('SegmentClosedUI'));
  /**
   * Not created in place like its neighbours, because it needs the constructor's list of emojis.
   */
  readonly emojiController: GameEmojiControllerViewLogic;

  private readonly animation = this.viewData.requireComponent(Animation);
  /**
   * The completion event hangs on a mark inside the clip, not on the clip's end. A clip without an
   * event named 'event' would play through and never report.
   */
  private readonly finish = atOnce(
    playClip(this.animation),
    onClipEvent(
      this.animation,
      'event',
      run(() => this.dispatchEvent(new Event(LowerUIViewLogic.TIME_OVER_ANIMATION_COMPLETED))),
    ),
  );

  constructor(node: Node, emojis: GameEmojiControllerVO) {
    super(node);
    this.forward(this.goButton, GoButtonViewLogic.GO_CLICKED, LowerUIViewLogic.GO_CLICKED);
    this.forward(this.goButton, GoButtonViewLogic.MULTIPLIER_CLICKED, LowerUIViewLogic.GO_MULTIPLIER_CLICKED);
    this.forward(this.rewardDisplay, RewardCardViewLogic.REWARD_DISPLAYED, LowerUIViewLogic.REWARD_DISPLAYED);
    this.forward(this.slot, SlotViewLogic.SPIN_COMPLETED, LowerUIViewLogic.SLOT_SPIN_COMPLETED);
    // Its own events are not forwarded; whoever wants them listens to the controller directly.
    this.emojiController = new GameEmojiControllerViewLogic(node.require('EmojiContent'), emojis);
  }

  /** The banner in place of the controls, which its clip shows once more while they fade. */
  setClosedUIActive(active: boolean): void {
    // A finish still running from an earlier call has to end before the nodes are set, or it would
    // go on changing them.
    this.finish.stop();
    AnimationUtils.prepareComplexAnimator(this.animation);
    this.closedUI.setActive(active);
    // The reward card is left out, as it shows and hides itself. While the GO button's node is
    // off, its setAutoSpinPaused() ignores calls.
    for (const control of [this.slot, this.stamina, this.goButton, this.emojiController]) {
      control.viewData.active = !active;
    }
    // Comes last, because the clip takes over the visibility just set. When the panel opens again
    // there is no clip: the controls are simply back.
    if (active) this.finish.play();
  }

  /**
   * Undefined for a type that has no group on the card.
   */
  getFlyingIconSource(type: FlyingIconType): FlyingIconTargetVO | undefined {
    return this.rewardDisplay.getFlyingIconSource(type);
  }

  /**
   * Skins land at the same place as stamina. Undefined tells the caller that the icon's goal is
   * not on this panel.
   */
  getFlyingIconDestination(type: FlyingIconType): Point | undefined {
    const landsHere = type === FlyingIconType.STAMINA || type === FlyingIconType.SKIN;
    return landsHere ? this.stamina.flyingIconPosition : undefined;
  }

  /**
   * Null for every target but the GO button.
   */
  override getTutorialHandTarget(target: TutorialAnnotationOverlayViewTarget): TutorialHandTarget {
    return target === TutorialAnnotationOverlayViewTarget.GO_BUTTON ? this.goButton.viewData : null;
  }
}
