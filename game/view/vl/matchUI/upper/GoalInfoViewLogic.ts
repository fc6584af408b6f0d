/*
 * Announces a goal with a sequence that is built once and played anew for each goal: wait, show
 * the card, run its clip, hide it again. The celebration hangs on the clip's 'celebrate' event and
 * reads `isMyTeam` only then, so setData has to come before playAnimation. Every playback first
 * goes through reset, which lets a new goal interrupt the card of the previous one.
 */
import { Animation } from '#engine/animation/Animation';
import { AudioClip } from '#engine/audio/AudioClip';
import type { Node } from '#engine/core/Node';
import { ParticleSystem } from '#engine/particles/ParticleSystem';
import { AudioAssetsNames } from '#game/constants/assets/AudioAssetsNames';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import type { GoalInfoVO } from '#game/model/game/vo/GoalInfoVO';
import { AnimationUtils } from '#game/utils/AnimationUtils';
import { AudioUtils } from '#game/utils/AudioUtils';
import { I18n } from '#game/utils/I18n';
import { atOnce, inTurn, onClipEvent, playClip, run, wait } from '#game/view/vl/actions/viewSteps';
import { AvatarLoader } from '#game/view/vl/avatar/AvatarLoader';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { setLabel } from '#game/view/vl/label/setLabel';
import { showTeam } from './showTeam';

/** Until the score's own ball sets off. */
const SHOW_DELAY = 1500;

/** The card that announces a goal. */
export class GoalInfoViewLogic extends ViewLogic {
  private readonly animation = this.viewData.requireComponent(Animation);
  private readonly rays = this.viewData.requireComponent(Animation, 'RadialRotationFX');
  private readonly striker = this.viewData.require('PlayerInfo/MainPlayer');
  private readonly avatar = new AvatarLoader(this.striker.require('Avatar/Sprite'), this.striker.require('Premium'));
  private readonly display = inTurn(
    wait(SHOW_DELAY),
    run(() => {
      this.viewData.active = true;
      this.rays.play();
    }),
    atOnce(
      playClip(this.animation, 'GoalInfo'),
      // During a minigame the card is hidden, and holds its clip until the player is back.
      onClipEvent(
        this.animation,
        'celebrate',
        run(() => this.celebrate()),
      ),
    ),
    run(() => this.prepareAnimation()),
  );
  private isMyTeam = false;

  /**
   * Keeps the card hidden from the start, whatever state its node was created in.
   */
  constructor(node: Node) {
    super(node);
    this.prepareAnimation();
  }

  setData({ distance, minute, isMyTeam, mainPlayer, assistPlayer }: GoalInfoVO): void {
    this.isMyTeam = isMyTeam;
    showTeam(this.viewData.require('Back'), isMyTeam);
    this.avatar.load(mainPlayer.avatar);
    setLabel(this.striker, 'NameLabel', mainPlayer.name);
    setLabel(this.striker, 'DescriptionLabel', `${distance}${I18n.get('score.distance')}, ${minute}'`);
    const assist = this.viewData.require('PlayerInfo/AssistPlayer');
    // A goal without an assist hides the whole line, so the name left from an earlier goal does
    // not show.
    assist.active = assistPlayer !== undefined;
    if (assistPlayer) setLabel(assist, 'NameLabel', `${assistPlayer.name} ${I18n.get('popup.goalinfo.assisted')}`);
  }

  playAnimation(): void {
    this.reset();
    this.display.play();
  }

  /**
   * Hides the card and rewinds it without stopping the sequence, which is why the sequence can use
   * it as its own last step.
   */
  prepareAnimation(): void {
    this.rays.stop();
    this.viewData.active = false;
    AnimationUtils.prepareComplexAnimator(this.animation);
  }

  /**
   * The sequence is stopped first; a step still pending could otherwise show the card again after
   * it was hidden.
   */
  reset(): void {
    this.display.stop();
    this.prepareAnimation();
  }

  private celebrate(): void {
    const confetti = this.viewData.requireComponent(ParticleSystem, 'Confetti');
    // Switched off for the opponent's goal, so confetti from an earlier one cannot show either.
    confetti.node.active = this.isMyTeam;
    if (this.isMyTeam) confetti.play();
    const roar = this.isMyTeam ? AudioAssetsNames.MINIGAME_STADIUM_SUCCESS : AudioAssetsNames.MINIGAME_STADIUM_FAIL;
    // The sound starts from the callback, once the loader hands over the clip.
    BundleAssetsLoader.loadAsset(roar, (clip) => AudioUtils.play(clip), AudioClip);
  }
}
