/*
 * Shows one request as a speech bubble, waits for a tap or a time-out and takes the bubble away
 * again. setData comes first: it stores the request, sizes and places the bubble and starts the
 * invitation to tap. setOverlay is optional and has to come before playAppear, which otherwise
 * moves the bubble without the hole. A tap is only reported as ON_CLICK; the bubble stays until
 * playDisappear is called, which ends with DISAPPEAR_COMPLETED and the request.
 */
import { Animation } from '#engine/animation/Animation';
import type { Timer } from '#engine/core/Clock';
import { engine } from '#engine/core/Engine';
import { EngineEvent, NodeEventType } from '#engine/core/events';
import { BlockInput } from '#engine/input/BlockInput';
import type { Point } from '#engine/math/geometry';
import { clamp } from '#engine/math/scalar';
import { RichText } from '#engine/text/RichText';
import { Layout } from '#engine/ui/Layout';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { TutorialAnnotation } from '#game/constants/tutorial/TutorialAnnotation';
import type { TutorialAnnotationHoleOverlayAnimation } from '#game/constants/tutorial/TutorialAnnotationHoleOverlayAnimation';
import { TutorialAnnotationPosition } from '#game/constants/tutorial/TutorialAnnotationPosition';
import { TutorialAnnotationViewType } from '#game/constants/tutorial/TutorialAnnotationViewType';
import { TutorialNPCPosition } from '#game/constants/tutorial/TutorialNPCPosition';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import type { ShowTutorialAnnotationVO } from '#game/model/tutorial/vo/ShowTutorialAnnotationVO';
import type { TutorialAnnotationAnimationVO } from '#game/model/tutorial/vo/TutorialAnnotationAnimationVO';
import { AnimationUtils } from '#game/utils/AnimationUtils';
import { Event, eventName } from '#game/utils/Event';
import { I18n } from '#game/utils/I18n';
import type { ViewAction } from '#game/view/vl/actions/ViewAction';
import { atOnce, inTurn, playClip, run, wait } from '#game/view/vl/actions/viewSteps';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { HoleOverlayViewLogic } from './HoleOverlayViewLogic';
import { TutorialNPCViewLogic } from './TutorialNPCViewLogic';

const ANIMATION_APPEAR = 'AnnotationAppear';
const ANIMATION_DISAPPEAR = 'AnnotationDisappear';
/** Above and below the text, together. */
const Y_PADDING = 120;
const SCREEN_MARGIN = 24;
/** How far the character reaches down. He rises out of a low bubble, and leaves the strip beneath it clear. */
const CHARACTER_DEPTH = 150;

/**
 * With waitForClick, a COMPLETED text of "Well done!\nTap to go on" becomes "Well done!"; a text
 * without a line break stays whole.
 */
function textOf({ annotationId, waitForClick }: ShowTutorialAnnotationVO): string {
  const text = I18n.get(`tutorial.annotation_${annotationId}`);
  // The last lesson asks for a tap in its second line, which the strip would say again.
  return waitForClick && annotationId === TutorialAnnotation.COMPLETED ? text.split('\n')[0] : text;
}

/** The tutorial's speech bubble, over a backdrop or a darkness with a hole on what it explains. */
export class TutorialAnnotationViewLogic extends ViewLogic {
  static readonly ON_CLICK = 'onClick';
  static readonly DISAPPEAR_COMPLETED = eventName<ShowTutorialAnnotationVO>('disappearCompleted');

  private readonly animation = this.viewData.requireComponent(Animation);
  private readonly backdrop = this.viewData.require('Backdrop');
  private readonly bubble = this.viewData.require('Content/TutorialAnnotation');
  private readonly background = this.bubble.require('Background');
  private readonly tapToContinue = this.bubble.require('SkipContent');

  private request!: ShowTutorialAnnotationVO;
  private character: TutorialNPCViewLogic | undefined;
  private hole: HoleOverlayViewLogic | undefined;
  private transition: ViewAction | undefined;
  private invitation: ViewAction | undefined;
  private timeout: Timer | undefined;

  get data(): ShowTutorialAnnotationVO {
    return this.request;
  }

  /** The window must be on the scene by now, where its anchors have their places. */
  setData(request: ShowTutorialAnnotationVO): void {
    this.request = request;
    if (request.type === TutorialAnnotationViewType.HOVER) {
      // A HOVER bubble lets touches through to the screens beneath, so neither the blocker nor the
      // backdrop may stay in their way.
      this.viewData.removeComponent(this.viewData.requireComponent(BlockInput));
      this.backdrop.active = false;
    }
    // The order matters from here: placeBubble reads the height that setText gives the background
    // and the strip's active flag, and addCharacter reads that height too.
    this.setText(textOf(request));
    this.tapToContinue.active = !!request.waitForClick;
    this.placeBubble(request.position);
    if (request.waitForClick) this.inviteTap(request);
    this.addCharacter(request);
    AnimationUtils.prepareComplexAnimator(this.animation, true, ANIMATION_APPEAR);
  }

  /** @param position in world space */
  setOverlay(position: Point, radius: number | Point, holeAnimation?: TutorialAnnotationHoleOverlayAnimation): void {
    this.hole = new HoleOverlayViewLogic(this.viewData.require('OverlayContent'), position, radius, holeAnimation);
    this.backdrop.active = false;
  }

  playAppear({ instant }: TutorialAnnotationAnimationVO): void {
    // Only the bubble skips its clip when instant; a hole still gets an action made with the
    // clip's full duration.
    const bubble = instant
      ? run(() => AnimationUtils.prepareComplexAnimator(this.animation, false, ANIMATION_APPEAR))
      : playClip(this.animation, ANIMATION_APPEAR);
    this.playTransition(
      bubble,
      this.hole?.createAppear(AnimationUtils.getClipDuration(this.animation, ANIMATION_APPEAR)),
    );
  }

  playDisappear(): void {
    // A late tap or time-out would close the next window unread.
    this.refuseTaps();
    this.playTransition(
      playClip(this.animation, ANIMATION_DISAPPEAR),
      this.hole?.createDisappear(AnimationUtils.getClipDuration(this.animation, ANIMATION_DISAPPEAR)),
      () => this.dispatchEvent(new Event(TutorialAnnotationViewLogic.DISAPPEAR_COMPLETED, this.request)),
    );
  }

  override free(): void {
    // The clock and engine.events outlive this node, so a time-out or listener left there would
    // still call onClick after the window is gone.
    this.refuseTaps();
    super.free();
  }

  private setText(text: string): void {
    const label = this.background.requireComponent(RichText, 'Label');
    label.string = text;
    // Needs the height of the text just set. A label 80 high makes the background 200 high and
    // puts the strip at y -100.
    this.background.height = label.layoutNow().height + Y_PADDING;
    this.tapToContinue.y = -this.background.height / 2;
  }

  /** On its anchor, as far as a long text leaves it room between the screen's edges. */
  private placeBubble(position = TutorialAnnotationPosition.CENTER): void {
    const { viewData: root, background, tapToContinue } = this;
    const anchor = root.find(`Container_${position}`) ?? root.require(`Container_${TutorialAnnotationPosition.CENTER}`);
    // With a root 1000 high and a background of 200, reach is 400 - 24 = 376, so an anchor at 450
    // is pulled back to 376. An active strip 40 high raises the lower limit from -376 to -336.
    const reach = (root.height - background.height) / 2 - SCREEN_MARGIN;
    this.bubble.x = anchor.x;
    this.bubble.y = clamp(anchor.y, -reach + (tapToContinue.active ? tapToContinue.height : 0), reach);
  }

  private addCharacter({ npc, npcView, npcPosition }: ShowTutorialAnnotationVO): void {
    if (npc === undefined || npc === null) return;
    const node = BundleAssetsLoader.instantiate(AssetsNames.TUTORIAL_NPC);
    const isLeft = npcPosition === TutorialNPCPosition.LEFT;
    this.character = new TutorialNPCViewLogic(node);
    this.character.setData(npc, npcView);
    // He is drawn looking right, and should look at his words.
    node.scaleX = isLeft ? 1 : -1;
    // At a background height of 200 he is raised by 50, and from 300 on he stays at 0.
    node.y = Math.max(CHARACTER_DEPTH - this.background.height / 2, 0);
    this.background.addChild(node);
    this.background.requireComponent(Layout).rightToLeft = isLeft;
  }

  private inviteTap({ type, clickBlockedTime = 0, timeout = 0 }: ShowTutorialAnnotationVO): void {
    // Taps count only once the blocked time and the strip's clip are both over, and the time-out
    // starts from there too. With clickBlockedTime 500, a clip of 300 and timeout 5000, the first
    // tap can count at 800 and the time-out comes at 5800. A timeout of 0 means none.
    this.invitation = inTurn(wait(clickBlockedTime), playClip(this.tapToContinue.requireComponent(Animation)));
    this.invitation.play(() => {
      // A node that listens for touches keeps them from the screens beneath.
      if (type === TutorialAnnotationViewType.HOVER) engine.events.on(EngineEvent.POINTER_UP, this.onClick, this);
      else this.viewData.on(NodeEventType.TOUCH_END, this.onClick, this);
      if (timeout > 0) this.timeout = engine.clock.after(timeout, () => this.onClick());
    });
  }

  private refuseTaps(): void {
    // Covers each stage of the wait: an invitation still playing would add its listeners later,
    // and after it the listener sits on the node or on engine.events, depending on the type. Both
    // are cleared without asking which.
    this.invitation?.stop();
    this.timeout?.cancel();
    this.viewData.offOwner(this);
    engine.events.offOwner(this);
  }

  private onClick(): void {
    this.dispatchEvent(new Event(TutorialAnnotationViewLogic.ON_CLICK));
  }

  private playTransition(bubble: ViewAction, hole: ViewAction | undefined, onComplete?: () => void): void {
    // Appearing and disappearing drive the same Animation, so the earlier one is stopped before
    // the next begins. onComplete belongs to the joined action, not to the bubble's clip alone.
    this.transition?.stop();
    this.transition = hole ? atOnce(bubble, hole) : bubble;
    this.transition.play(onComplete);
  }
}
