/*
 * Plays the pitch side of a duel in two parts. The intro moves the attacker, the ball and the
 * camera together and reports its end. Once the result is known, playDuelAnimation takes the same
 * three through the slow-out and then the outcome, while the defender and the assistant run one
 * clip across both. The stadium's loop starts with the view and fades when it is freed; the
 * crowd's reaction falls between the two takes.
 */
import type { Node } from '#engine/core/Node';
import { AudioAssetsNames } from '#game/constants/assets/AudioAssetsNames';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import type { DuelAnimationVO } from '#game/model/minigame/duel/vo/DuelAnimationVO';
import type { DuelViewVO } from '#game/model/minigame/duel/vo/DuelViewVO';
import { AudioUtils } from '#game/utils/AudioUtils';
import { Event } from '#game/utils/Event';
import type { ViewAction } from '#game/view/vl/actions/ViewAction';
import { atOnce, inTurn, run, wait } from '#game/view/vl/actions/viewSteps';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { Ball3DViewLogic } from '#game/view/vl/stadium/Ball3DViewLogic';
import { Player3DViewLogic } from '#game/view/vl/stadium/Player3DViewLogic';
import { SoundLoop } from '../SoundLoop';
import { playCrowdReaction, randomKickSound } from '../sounds';
import { DuelMinigameCameraViewLogic } from './DuelMinigameCameraViewLogic';
import { type OutcomeClips, outcomeClips } from './duelOutcomes';

const AMBIENCE_FADE_IN = 2000;
/** What the crowd makes of an outcome, and for how many milliseconds. */
const CHEER_TIME = 5000;
const GROAN_TIME = 2500;

/**
 * The part of an outcome that is cut into takes. The intro and the slow-out have no feeling, so it
 * is optional.
 */
type Take = Pick<OutcomeClips, 'player' | 'ball' | 'camera'> & { readonly feeling?: string };

/** The duel on the pitch. The run-up ends in slow motion, holds while the cards are played, and goes on as they fall. */
export class DuelMinigameViewLogic extends ViewLogic {
  static readonly INTRO_ANIMATION_COMPLETED = 'introAnimationCompleted';
  static readonly DUEL_ANIMATION_COMPLETED = 'duelAnimationCompleted';
  static readonly CONTINUE_AUDIO_LOOP = 'continueAudioLoop';

  private readonly player = new Player3DViewLogic(this.viewData.require('Player')).init();
  private readonly assistant = new Player3DViewLogic(this.viewData.require('Assistant')).init();
  private readonly defender = new Player3DViewLogic(this.viewData.require('Defender')).init();
  private readonly ball = new Ball3DViewLogic(this.viewData.require('Ball')).init();
  private readonly camera = new DuelMinigameCameraViewLogic(this.viewData.require('CameraAim'));
  private readonly ambience = new SoundLoop(AudioAssetsNames.PASS_STADIUM_LOOP);
  private clips: ViewAction | undefined;
  private reaction: ViewAction | undefined;

  constructor(node: Node) {
    super(node);
    this.camera.init();
    // The kick sounds when this event reaches the camera's node, not at a time counted here.
    this.camera.getNode().on('ballPlayer', playKick, this);
    this.ambience.fadeIn(AMBIENCE_FADE_IN);
  }

  setData({ player, assistant, defender, ballSkin }: DuelViewVO): void {
    this.player.setData(player);
    this.assistant.setData(assistant);
    this.defender.setData(defender);
    this.ball.setData(ballSkin);
  }

  playIntro(): void {
    this.clips = this.createTake({
      player: Player3DViewLogic.ANIMATION_INTRO,
      ball: Ball3DViewLogic.ANIMATION_INTRO,
      camera: DuelMinigameCameraViewLogic.ANIMATION_INTRO,
    });
    this.clips.play(() => this.dispatchEvent(new Event(DuelMinigameViewLogic.INTRO_ANIMATION_COMPLETED)));
  }

  playDuelAnimation({ type, success }: DuelAnimationVO): void {
    const outcome = outcomeClips(type, success);
    // These two have one clip each for the slow-out and the outcome together.
    playAndHold(this.defender, outcome.defender);
    // He is shown only if the outcome names a clip for him, which in the tables is a won pass.
    // Otherwise his node is switched off.
    this.assistant.getNode().active = outcome.assistant !== undefined;
    if (outcome.assistant) playAndHold(this.assistant, outcome.assistant);
    this.clips = inTurn(
      this.createTake({
        player: Player3DViewLogic.ANIMATION_SLOWOUT,
        ball: Ball3DViewLogic.ANIMATION_SLOWOUT,
        camera: DuelMinigameCameraViewLogic.ANIMATION_SLOWOUT,
      }),
      run(() => this.playReaction(success)),
      this.createTake(outcome),
    );
    // Comes when the outcome's take is over. The held moods and the crowd's timer may still be
    // running then.
    this.clips.play(() => this.dispatchEvent(new Event(DuelMinigameViewLogic.DUEL_ANIMATION_COMPLETED)));
  }

  override free(): void {
    // The loop was started in the constructor, and this is where it is brought to an end.
    this.ambience.fadeOut();
    super.free();
  }

  /**
   * The feeling follows the attacker's own clip without waiting for the ball or the camera. It is
   * started inside a run step, so the take does not wait for it in turn.
   */
  private createTake({ player, feeling, ball, camera }: Take): ViewAction {
    return atOnce(
      inTurn(
        this.player.createClipAction(player),
        run(() => feeling && playAndHold(this.player, feeling)),
      ),
      this.ball.createClipAction(ball),
      this.camera.createClipAction(camera),
    );
  }

  /**
   * The timer runs apart from the clips and does not hold them up: 5000 milliseconds after a
   * success, 2500 after a failure. Its event may therefore come before or after
   * DUEL_ANIMATION_COMPLETED.
   */
  private playReaction(success: boolean): void {
    playCrowdReaction(this.ambience, success);
    this.reaction = wait(success ? CHEER_TIME : GROAN_TIME);
    this.reaction.play(() => this.dispatchEvent(new Event(DuelMinigameViewLogic.CONTINUE_AUDIO_LOOP)));
  }
}

/** Nobody waits for it: he goes on with the clip's mood for as long as the player looks on. */
function playAndHold(actor: Player3DViewLogic, clip: string): void {
  // Each clip passed here needs a partner whose name is its own plus "Held". A won attack, for
  // example, plays the attacker's clip name plus "Won", and then the same plus "WonHeld".
  actor.createClipAction(clip).play(() => actor.animation.play(`${clip}Held`));
}

/**
 * Draws the sound anew at each event, so one duel can have different kicks.
 */
function playKick(): void {
  AudioUtils.play(BundleAssetsLoader.getAudio(randomKickSound()));
}
