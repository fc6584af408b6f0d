/*
 * Stages the pass scene: players run in while the pitch slides towards the camera, the ball is
 * kicked to one of them, the rest turn to silhouettes, and the group leaves. The owner starts each
 * phase with its own call, and the appearance, the strike and the disappearance report their end
 * by events. The number of players and the stage given to runAppearance are remembered, as they
 * decide the clips and the length of the next run. The view must be freed, since it listens to
 * canvas resizes and may have a crowd loop playing.
 */
import { Easing } from '@tweenjs/tween.js';
import { Camera } from '#engine/3d/Camera';
import { Animation } from '#engine/animation/Animation';
import type { EasingFunction } from '#engine/animation/easing';
import { engine } from '#engine/core/Engine';
import { EngineEvent } from '#engine/core/events';
import type { Node } from '#engine/core/Node';
import type { Point } from '#engine/math/geometry';
import { AudioAssetsNames } from '#game/constants/assets/AudioAssetsNames';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import type { GoldenSkinVO } from '#game/model/goldenBoot/vo/GoldenSkinVO';
import type { PassAppearanceVO } from '#game/model/minigame/pass/vo/PassAppearanceVO';
import type { PassViewVO } from '#game/model/minigame/pass/vo/PassViewVO';
import { AnimationUtils } from '#game/utils/AnimationUtils';
import { AudioUtils } from '#game/utils/AudioUtils';
import { Event, eventName } from '#game/utils/Event';
import { NodeUtils } from '#game/utils/NodeUtils';
import { PlatformUtils } from '#game/utils/PlatformUtils';
import { AudioViewAction } from '#game/view/vl/actions/AudioViewAction';
import type { ViewAction } from '#game/view/vl/actions/ViewAction';
import { atOnce, inTurn, playClip, run, tweenTo, wait } from '#game/view/vl/actions/viewSteps';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { SoundLoop } from '../SoundLoop';
import { PassBallViewLogic } from './PassBallViewLogic';
import { PassPlayerViewLogic } from './PassPlayerViewLogic';

/** Which team-mates are shown for each count. */
const ACTIVE_PLAYERS_MAP: Readonly<Record<number, readonly number[] | undefined>> = {
  1: [4],
  2: [1, 2],
  3: [0, 3, 4],
  4: [0, 1, 2, 3],
  5: [0, 1, 2, 3, 4],
};

/** How far the pitch moves for a stage. The camera stands still. */
const FIELD_POSITION_DELTA = -40;
/** How far the camera backs away for each unit by which the screen is narrower than the design. */
const ZOOM_OUT_SCREEN_MULTIPLIER = 12;
const BALL_FADE_DURATION = 300;
const SOUND_FADE_DURATION = 1000;

const APPEARANCE_CLIP = 'PlayersAppearance';
const DISAPPEARANCE_CLIP = 'PlayersDisappearance';

/** A stretch of pitch seen from behind the ball, on which team-mates run in for each stage. */
export class PassMinigameViewLogic extends ViewLogic {
  static readonly APPEARANCE_COMPLETED = 'appearanceCompleted';
  /** Comes with the name of the scenario that waits for it. */
  static readonly DISAPPEARANCE_COMPLETED = eventName<string>('disappearanceCompleted');
  static readonly STRIKE_COMPLETED = 'strikeCompleted';

  private readonly camera = this.viewData.requireComponent(Camera, 'CameraContainer/Camera');
  private readonly animation = this.viewData.requireComponent(Animation, 'Players');
  private readonly players = this.animation.node.children.map((node) => new PassPlayerViewLogic(node));
  private readonly crowd = new SoundLoop(AudioAssetsNames.PASS_STADIUM_LOOP);
  private readonly ball: PassBallViewLogic;
  private playerCount = this.players.length;
  /**
   * Undefined until the first appearance, which is how runAppearance recognises it.
   */
  private lastStage: number | undefined;
  /** Apart from the rest, because the ball still fades while the others turn to silhouettes. */
  private strike: ViewAction | undefined;
  private action: ViewAction | undefined;

  constructor(node: Node, skin: GoldenSkinVO | null) {
    super(node);
    this.ball = new PassBallViewLogic(node.require('Ball'), skin);
    this.restorePlayers();
    this.animation.pose(APPEARANCE_CLIP, 0);
    // Called once by hand, as the listener below reacts only to later changes of size.
    this.fitScreen();
    engine.events.on(EngineEvent.CANVAS_RESIZE, this.fitScreen, this);
  }

  setData({ players }: PassViewVO): void {
    // The id serves as an index into the players, and data for an id without a player is skipped.
    for (const data of players) this.players[data.id]?.setData(data);
  }

  runAppearance({ playerCount, currentStage }: PassAppearanceVO): void {
    // Counts the stages to cover. A first run at stage 0 gives 0 - (-1) = 1, and a game entered at
    // stage 3 gives 4, so the pitch travels four times as far in four times the time. Going from
    // stage 3 to 4 gives 1, and repeating a stage is raised from 0 to 1.
    const stages = Math.max(currentStage - (this.lastStage ?? -1), 1);
    // The plain clip is measured even when the Alt one will play, so the timing relies on both
    // being equally long.
    const duration = AnimationUtils.getClipDuration(this.animation, APPEARANCE_CLIP) * stages;
    const easing = this.lastStage === undefined ? Easing.Quadratic.In : Easing.Quadratic.Out;
    // Must be set before createPlayersRun is called below, which picks the clip by it.
    this.playerCount = playerCount;
    this.lastStage = currentStage;
    // Puts the players ahead by the distance they are about to travel, so that they end at zero:
    // for two stages they start at 80 and move by -80. This has to come before createFieldMove,
    // which reads the current z when it builds the tween.
    this.animation.node.z = -FIELD_POSITION_DELTA * stages;
    // A count that is not in the map shows nobody.
    const shown = ACTIVE_PLAYERS_MAP[playerCount] ?? [];
    for (const [index, player] of this.players.entries()) player.active = shown.includes(index);
    // The ball's wait is the run's length less the time it needs to get back to its spot, so both
    // arrive together. If the run took 2000 ms and the return 600, the restore clip would start at
    // 1400.
    this.action = atOnce(
      this.createPlayersRun(APPEARANCE_CLIP),
      this.createFieldMove(stages, duration, easing),
      inTurn(wait(duration - this.ball.getRestoreAnimationDuration()), this.ball.createRestoreAnimation()),
    );
    this.action.play(() => this.dispatchEvent(new Event(PassMinigameViewLogic.APPEARANCE_COMPLETED)));
  }

  runDisappearance(scenarioName: string): void {
    // Speeds up towards its end, while the next appearance begins fast and slows down, so the two
    // read as one run.
    this.action = atOnce(
      this.createPlayersRun(DISAPPEARANCE_CLIP),
      this.createFieldMove(1, AnimationUtils.getClipDuration(this.animation, DISAPPEARANCE_CLIP), Easing.Quadratic.In),
    );
    this.action.play(() => {
      // The fades are undone before the event goes out, so a listener that starts the next stage
      // at once finds the players restored.
      this.restorePlayers();
      this.dispatchEvent(new Event(PassMinigameViewLogic.DISAPPEARANCE_COMPLETED, scenarioName));
    });
  }

  runStrikeAnimation(target: number): void {
    // A target without a player falls back to the first one, so the ball has somewhere to land.
    const landing = (this.players[target] ?? this.players[0]).getBallTargetWorldPosition();
    // The sound, the clip and the flight start together. The completion event goes out once they
    // are done and before the ball fades, so whoever listens need not wait the extra 300 ms.
    this.strike = inTurn(
      atOnce(
        new AudioViewAction(AudioAssetsNames.getPlayerKickSound(1)),
        this.ball.createStrikeAnimation(),
        this.ball.createPassTween(landing, this.ball.getStrikeAnimationDuration()),
      ),
      run(() => this.dispatchEvent(new Event(PassMinigameViewLogic.STRIKE_COMPLETED))),
      this.ball.createFadeTween(BALL_FADE_DURATION),
    );
    this.strike.play();
  }

  /** Everybody but the receiver steps back. */
  playPlayersFade(target: number): void {
    const others = this.players.filter((player, index) => player.active && index !== target);
    this.action = atOnce(...others.map((player) => player.createFadeInAnimation()));
    this.action.play();
  }

  /** A screen point over each team-mate; none for one who is not shown. */
  getUITargetPositions(): (Point | null)[] {
    // Players who are not shown keep their place as null, because the window looks positions up by
    // index.
    return this.players.map((player) =>
      player.active ? NodeUtils.convertWorldToScreen(this.camera, player.getUITargetWorldPosition()) : null,
    );
  }

  playAudioLoop(): void {
    this.crowd.fadeIn(SOUND_FADE_DURATION);
  }

  stopAudioLoop(): void {
    this.crowd.fadeOut(SOUND_FADE_DURATION);
  }

  playAudioSuccess(stage?: number): void {
    AudioUtils.play(BundleAssetsLoader.getAudio(AudioAssetsNames.getPassStadiumLoopByStage(stage)));
  }

  playAudioFail(): void {
    AudioUtils.play(BundleAssetsLoader.getAudio(AudioAssetsNames.PASS_STADIUM_FAIL));
  }

  override free(): void {
    // Takes the same function and context as the subscription, otherwise the listener would stay
    // and keep this view in use after it is freed.
    engine.events.off(EngineEvent.CANVAS_RESIZE, this.fitScreen, this);
    this.stopAudioLoop();
    super.free();
  }

  /** An even count closes the gap in the middle. */
  private createPlayersRun(clip: string): ViewAction {
    // Counts of 2 and 4 use the Alt clip, while 1, 3 and 5 use the plain one.
    return playClip(this.animation, this.playerCount % 2 === 0 ? `${clip}Alt` : clip);
  }

  /**
   * The end points are worked out from where the nodes stand when the action is built, not when it
   * is played. Content and StadiumBack are not set back here, so their moves add up from stage to
   * stage.
   */
  private createFieldMove(stages: number, duration: number, easing: EasingFunction): ViewAction {
    const moved = ['Content', 'Players', 'StadiumBack'].map((name) => this.viewData.require(name));
    return atOnce(
      ...moved.map((node) => tweenTo(node, { z: node.z + FIELD_POSITION_DELTA * stages }, duration, easing)),
    );
  }

  private restorePlayers(): void {
    for (const player of this.players) player.restoreFade();
  }

  private fitScreen(): void {
    if (PlatformUtils.hasForcedScreenRatio()) return;
    const { designSize, frameSize } = engine.view;
    // Compares the shape of the design with that of the screen. A design of 900 by 1600 on a
    // screen of 900 by 1800 gives 0.5625 / 0.5 = 1.125, so z becomes 0.125 * 12 = 1.5. On a wider
    // screen the difference is negative and is held at 0.
    const ratio = designSize.width / designSize.height / (frameSize.width / frameSize.height);
    this.camera.node.z = Math.max(ratio - 1, 0) * ZOOM_OUT_SCREEN_MULTIPLIER;
  }
}
