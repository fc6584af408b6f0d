/*
 * Leads the player from the choice of a target to the end of the shot. The appear clip opens the
 * targets, a tap picks one, and setResult then plays the strike, the result and the fade-out as
 * one sequence, which pauses twice until continueAction is called. Two flags steer the taps: the
 * targets answer while neither locked nor completed is set, Continue while completed is set and
 * locked is not. The 3D shot itself is not played here but announced by STRIKE.
 */
import { Easing } from '@tweenjs/tween.js';
import { Animation } from '#engine/animation/Animation';
import type { Node } from '#engine/core/Node';
import { AudioAssetsNames } from '#game/constants/assets/AudioAssetsNames';
import type { FlyingIconType } from '#game/constants/flyingIcon/FlyingIconType';
import { GateShotTarget } from '#game/constants/minigame/gateShot/GateShotTarget';
import { TutorialAnnotationOverlayViewTarget } from '#game/constants/tutorial/TutorialAnnotationOverlayViewTarget';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import type { FlyingIconTargetVO } from '#game/model/flyingIcon/vo/FlyingIconTargetVO';
import type { GateShotViewStrikeVO } from '#game/model/minigame/gateShot/vo/GateShotViewStrikeVO';
import type { GateShotWindowResultVO } from '#game/model/minigame/gateShot/vo/GateShotWindowResultVO';
import type { GateShotWindowVO } from '#game/model/minigame/gateShot/vo/GateShotWindowVO';
import { AudioUtils } from '#game/utils/AudioUtils';
import { Event, eventName } from '#game/utils/Event';
import { I18n } from '#game/utils/I18n';
import { RandomUtils } from '#game/utils/RandomUtils';
import { ButtonAnimatedComponent } from '#game/view/component/ButtonAnimatedComponent';
import { CheckCallbackViewAction } from '#game/view/vl/actions/CheckCallbackViewAction';
import { fadeTo } from '#game/view/vl/actions/fadeTo';
import { PauseScenarioViewAction } from '#game/view/vl/actions/PauseScenarioViewAction';
import type { ViewAction } from '#game/view/vl/actions/ViewAction';
import { atOnce, inTurn, playClip, run, wait } from '#game/view/vl/actions/viewSteps';
import { WaitEventViewAction } from '#game/view/vl/actions/WaitEventViewAction';
import { WaitForAnimationEventViewAction } from '#game/view/vl/actions/WaitForAnimationEventViewAction';
import { AvatarLoader } from '#game/view/vl/avatar/AvatarLoader';
import { setLabel } from '#game/view/vl/label/setLabel';
import { playCrowdReaction } from '#game/view/vl/minigame/sounds';
import { RewardListViewLogic } from '#game/view/vl/rewards/RewardListViewLogic';
import { TeamAvatarViewLogic } from '#game/view/vl/team/TeamAvatarViewLogic';
import {
  TutorialAnnotationTargetProviderViewLogic,
  type TutorialHandTarget,
} from '#game/view/vl/tutorial/TutorialAnnotationTargetProviderViewLogic';
import { SoundLoop } from '../SoundLoop';
import { GateShotViewLogic } from './GateShotViewLogic';

const ANIM_APPEAR = 'UIFadeIn';
const ANIM_RESULT = 'GateShotWindowResult';

// Milliseconds.
const TIME_TARGET_FADE = 250;
/**
 * Also the length of the gloves' step when there are none to show, so the crowd reacts at the same
 * moment either way.
 */
const TIME_GLOVES_FADE = 300;
const TIME_END_FADE = 300;
const TIME_RESULT_DELAY = 300;
const TIME_CROWD_FADE_IN = 2000;

/** The goalkeeper dives to the ball for a save, and away from it for a goal. */
function jumpTarget(ballTarget: GateShotTarget, success: boolean): GateShotTarget {
  if (!success) return ballTarget;
  const divesLeft =
    ballTarget === GateShotTarget.CENTER ? RandomUtils.chance(0.5) : ballTarget === GateShotTarget.RIGHT;
  // A goal to the RIGHT sends him LEFT, and one to the LEFT sends him RIGHT. For the middle the
  // side is drawn by chance, since either dive leaves it open.
  return divesLeft ? GateShotTarget.LEFT : GateShotTarget.RIGHT;
}

/** Over the 3D scene: the opponent, the three targets, and then the result with its rewards. */
export class GateShotWindowViewLogic extends TutorialAnnotationTargetProviderViewLogic {
  static readonly TARGET_CLICKED = eventName<GateShotTarget>('targetClicked');
  static readonly TARGETS_APPEAR = 'targesAppear';
  static readonly APPEAR_COMPLETED = 'appearCompleted';
  /**
   * Carries both targets and the result to whoever plays the shot.
   */
  static readonly STRIKE = eventName<GateShotViewStrikeVO>('strike');
  static readonly ANIMATION_COMPLETED = 'animationCompleted';
  static readonly FADE_COMPLETED = 'fadeCompleted';

  private readonly animation = this.viewData.requireComponent(Animation);
  /**
   * A child's index is taken as its GateShotTarget, so the order of these nodes must match the
   * values of the enum.
   */
  private readonly targets = this.viewData.require('GameContent/Targets').children;
  private readonly gloves = this.viewData.require('GameContent/Gloves').children;
  private readonly continueButton = this.viewData.require('ResultContent/ButtonContinue');
  private readonly rewards = new RewardListViewLogic(this.viewData.require('ResultContent/RewardGroup/Layout'));
  private readonly teamLogo = new TeamAvatarViewLogic(this.viewData.require('PlayerInfoGroup/TeamLogo'));
  private readonly crowd = new SoundLoop(AudioAssetsNames.MINIGAME_STADIUM_LOOP);
  /**
   * Reads this.animation while it is being built, so it must stay below that field.
   */
  private readonly appear = this.createAppear();
  private readonly targetsFade = atOnce(
    ...this.targets.map((node) => fadeTo(node, 0, TIME_TARGET_FADE, Easing.Quadratic.Out)),
  );
  private outcome: ViewAction | undefined;
  /**
   * The middle counts until a tap picks something else.
   */
  private selectedTarget = GateShotTarget.CENTER;
  /**
   * Holds back the targets and Continue alike. It is lifted when the targets appear, set by the
   * tap on one of them, lifted again in the second pause, and set by the tap on Continue.
   */
  private locked = true;
  /**
   * Tells the two unlocked times apart: false while a target is being chosen, true once the result
   * has been shown.
   */
  private completed = false;

  constructor(node: Node) {
    super(node);
    for (const [index, target] of this.targets.entries()) this.onTap(target, () => this.onTargetTapped(index));
    this.onTap(this.continueButton, this.onContinueTapped);
    this.setTargetsInteractable(false);
    AudioUtils.play(BundleAssetsLoader.getAudio(AudioAssetsNames.GATE_SHOT_START));
    this.crowd.fadeIn(TIME_CROWD_FADE_IN);
  }

  setData({ playerName = '', playerAvatar, playerTeamAvatar, goldenSkin }: GateShotWindowVO): void {
    const info = this.viewData.require('PlayerInfoGroup');
    setLabel(info, 'NameLabel', playerName.toUpperCase());
    new AvatarLoader(info.require('Avatar'), info.require('Premium')).load(playerAvatar);
    this.teamLogo.setData(playerTeamAvatar);
    this.rewards.loadGoldenSkin(goldenSkin);
  }

  playAppear(): void {
    this.appear.play(() => this.dispatchEvent(new Event(GateShotWindowViewLogic.APPEAR_COMPLETED)));
  }

  /**
   * Call it after the tap, because the shot is built here from selectedTarget. The label, the
   * rewards and the button are filled before the sequence starts, so they are ready when the
   * result's clip runs.
   */
  setResult(result: GateShotWindowResultVO): void {
    const text = I18n.get(result.success ? 'popup.minigameGateShot.goal' : 'popup.minigameGateShot.defended');
    setLabel(this.viewData, 'ResultContent/Label', text);
    this.rewards.setData(result.rewards);
    // Where the button is not offered, the second pause has to be ended by a call of
    // continueAction from outside.
    this.continueButton.active = result.continueButtonAvailable;
    this.outcome = inTurn(this.createShot(result), this.createEnding());
    this.outcome.play(() => this.dispatchEvent(new Event(GateShotWindowViewLogic.FADE_COMPLETED)));
  }

  /** The outcome waits twice: for the reward icons, and then for the player. */
  continueAction(): void {
    // Before setResult there is no outcome, and the call does nothing.
    this.outcome?.continue();
  }

  getFlyingIconSource(type: FlyingIconType): FlyingIconTargetVO {
    return this.rewards.getFlyingIconSource(type);
  }

  /**
   * The overlay asks for a single target by its index and gets null for one outside the list. The
   * other kind gets all the targets, but only while the window is unlocked.
   */
  override getTutorialHandTarget(target: TutorialAnnotationOverlayViewTarget, targetId = 0): TutorialHandTarget {
    const { GATE_SHOT_MINIGAME_OVERLAY, GATE_SHOT_MINIGAME_TARGETS } = TutorialAnnotationOverlayViewTarget;
    if (target === GATE_SHOT_MINIGAME_OVERLAY) return this.targets[targetId] ?? null;
    return target === GATE_SHOT_MINIGAME_TARGETS && !this.locked ? this.targets : null;
  }

  override free(): void {
    this.crowd.fadeOut();
    super.free();
  }

  /**
   * Opens the targets in two steps. The clip's "targetsAppear" event lifts the lock and tells the
   * listeners; the end of the clip makes the buttons interactable, unless a tap in between has set
   * the lock again.
   */
  private createAppear(): ViewAction {
    const openTargets = () => {
      this.locked = false;
      this.dispatchEvent(new Event(GateShotWindowViewLogic.TARGETS_APPEAR));
    };
    return atOnce(
      inTurn(new WaitForAnimationEventViewAction(this.animation, 'targetsAppear'), run(openTargets)),
      inTurn(
        playClip(this.animation, ANIM_APPEAR),
        run(() => this.setTargetsInteractable(!this.locked)),
      ),
    );
  }

  /**
   * Counted from the strike, the gloves begin to show at 630 milliseconds, the crowd reacts at 630
   * + 300 = 930, and the result may follow at 1230.
   */
  private createShot({ success, shields }: GateShotWindowResultVO): ViewAction {
    const ballTarget = this.selectedTarget;
    // Settled once, while the sequence is built, because the dive may be drawn by chance.
    const strike = { ballTarget, goalkeeperTarget: jumpTarget(ballTarget, success), success };
    // The shields are indices of the gloves: 0 and 2 pick the first and the third. An index
    // without a glove is passed over.
    const gloves = this.gloves.filter((_, index) => shields.includes(index));
    return inTurn(
      run(() => this.dispatchEvent(new Event(GateShotWindowViewLogic.STRIKE, strike))),
      wait(GateShotViewLogic.STRIKE_DELAY),
      run(() => {
        // Switched on unseen, so that the fade to 255 brings them up from nothing.
        for (const glove of gloves) Object.assign(glove, { active: true, opacity: 0 });
      }),
      atOnce(wait(TIME_GLOVES_FADE), ...gloves.map((glove) => fadeTo(glove, 255, TIME_GLOVES_FADE))),
      run(() => playCrowdReaction(this.crowd, success)),
      wait(TIME_RESULT_DELAY),
    );
  }

  private createEnding(): ViewAction {
    // Hears the event that playAppear sends from this same window.
    const appeared = new WaitEventViewAction(this, GateShotWindowViewLogic.APPEAR_COMPLETED);
    return inTurn(
      // After an early tap and a stall the first clip may still run. Cut off, it would never report its end.
      new CheckCallbackViewAction(appeared, () => this.appear.isPlaying()),
      playClip(this.animation, ANIM_RESULT),
      // Inside the pause, because a shot without a reward is continued before the event returns.
      new PauseScenarioViewAction(() => {
        // The lock is still set here, so a tap on Continue cannot end this first pause; it takes a
        // direct call of continueAction.
        this.completed = true;
        this.dispatchEvent(new Event(GateShotWindowViewLogic.ANIMATION_COMPLETED));
      }),
      new PauseScenarioViewAction(() => {
        // From here on a tap on Continue is accepted, and it ends this second pause.
        this.locked = false;
      }),
      fadeTo(this.viewData, 0, TIME_END_FADE, Easing.Quadratic.Out),
    );
  }

  private onTargetTapped(target: GateShotTarget): void {
    // The lock alone would not do: the second pause lifts it again, and a target tapped then must
    // not count as a new choice.
    if (this.locked || this.completed) return;
    this.locked = true;
    this.setTargetsInteractable(false);
    this.selectedTarget = target;
    // Sent after the lock is set and the target is stored, so a listener that calls setResult at
    // once gets the right shot.
    this.dispatchEvent(new Event(GateShotWindowViewLogic.TARGET_CLICKED, target));
    this.targetsFade.play();
  }

  private onContinueTapped(): void {
    if (this.locked || !this.completed) return;
    // Set before going on, so a double tap continues the outcome only once.
    this.locked = true;
    this.continueAction();
  }

  /**
   * Changes only the buttons' own component. Whether a tap counts is decided by the flags in
   * onTargetTapped.
   */
  private setTargetsInteractable(interactable: boolean): void {
    for (const target of this.targets) target.requireComponent(ButtonAnimatedComponent).interactable = interactable;
  }
}
