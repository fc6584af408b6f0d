/*
 * Plays the 3D side of the daily bonus in separate sequences: the intro, the mixing of the targets
 * and the strike. Each is built from steps, kept in `action` and ended by an event, on which the
 * owner can start the next. `getTargets` projects the targets to the screen, so that flat views
 * can be laid over them. Mixing leaves the beckoning clip running, and the strike puts an end to
 * it.
 */
import { Animation } from '#engine/animation/Animation';
import type { Node } from '#engine/core/Node';
import type { Point } from '#engine/math/geometry';
import type { DailyBonusMixTargetVO } from '#game/model/dailyBonus/vo/DailyBonusMixTargetVO';
import type { DailyBonusViewVO } from '#game/model/dailyBonus/vo/DailyBonusViewVO';
import { ArrayUtils } from '#game/utils/ArrayUtils';
import { Event, eventName } from '#game/utils/Event';
import { NodeUtils } from '#game/utils/NodeUtils';
import type { ViewAction } from '../actions/ViewAction';
import { atOnce, inTurn, playClip, run, staggered, wait } from '../actions/viewSteps';
import { WaitForAnimationEventViewAction } from '../actions/WaitForAnimationEventViewAction';
import { ViewLogic } from '../core/ViewLogic';
import { Ball3DViewLogic } from '../stadium/Ball3DViewLogic';
import { DailyBonusMinigameCameraViewLogic } from './DailyBonusMinigameCameraViewLogic';
import { DailyBonusTargetViewLogic } from './DailyBonusTargetViewLogic';

const CAMERA_INTRO_ANIMATION = 'CameraIntro';
const TARGETS_MIX_ANIMATION = 'Aim_mix';
const TARGETS_BECKON_ANIMATION = 'Aim_beckon';

/** Milliseconds. */
const APPEAR_TARGET_DELAY = 150;

/** The ball and the six targets of the daily bonus, in the stadium. */
export class DailyBonusMinigameViewLogic extends ViewLogic {
  static readonly INTRO_COMPLETED = 'introCompleted';
  /** Comes with the name of the scenario that waits for it. */
  static readonly TARGETS_MIX_COMPLETED = eventName<string>('targetsMixCompleted');
  static readonly STRIKE_COMPLETED = 'strikeCompleted';
  /** From the kick until the ball breaks its target, in milliseconds. */
  static readonly TIME_TO_TARGET = 400;

  private readonly ball = new Ball3DViewLogic(this.viewData.require('Ball')).init();
  private readonly camera = new DailyBonusMinigameCameraViewLogic(this.viewData.require('CameraAim'));
  private readonly mixer = this.viewData.requireComponent(Animation, 'Targets');
  /**
   * A target's id is its place among the children of 'Targets'. `playStrike` finds it by that
   * index, so reordering the nodes changes which target an id means.
   */
  private readonly targets = this.mixer.node.children.map((node, id) => new DailyBonusTargetViewLogic(node, id));
  private action: ViewAction | undefined;

  constructor(node: Node) {
    super(node);
    this.camera.init();
  }

  setData({ ball }: DailyBonusViewVO): void {
    this.ball.setData(ball);
  }

  /** Where the targets are seen on the screen. */
  getTargets(): Point[] {
    // The points hold for the camera's pose at the time of the call and have to be asked for again
    // once it has moved.
    return this.targets.map((target) => NodeUtils.convertWorldToScreen(this.camera.camera, target.getWorldPosition()));
  }

  /** Completes with the targets; the ball may still be on its way. */
  playIntro(): void {
    const { animation } = this.camera;
    // Two tracks run side by side. The first moves the camera, brings in the targets and announces
    // the end as a step of its own, since the callback of `play` would wait for the ball too. The
    // second has to be listening from the start to catch 'ballAnimation' during the camera clip.
    // With six targets 150 ms apart, the last starts 750 ms after the first. The shuffle works on
    // a copy, which keeps `targets` in id order.
    this.action = atOnce(
      inTurn(
        playClip(animation, CAMERA_INTRO_ANIMATION),
        staggered(ArrayUtils.shuffle([...this.targets]), APPEAR_TARGET_DELAY, (target) => target.playAppear()),
        run(() => this.dispatchEvent(new Event(DailyBonusMinigameViewLogic.INTRO_COMPLETED))),
      ),
      inTurn(new WaitForAnimationEventViewAction(animation, 'ballAnimation'), this.createBallAppearance()),
    );
    this.action.play();
  }

  playTargetsMix({ scenario, playBall }: DailyBonusMixTargetVO): void {
    const mix = playClip(this.mixer, TARGETS_MIX_ANIMATION);
    // With the ball included, completion waits for whichever of the two takes longer.
    this.action = playBall ? atOnce(mix, this.createBallAppearance()) : mix;
    this.action.play(() => {
      // Started before the event goes out: a listener that strikes at once then finds this clip
      // running and stops it. The other way round, beckoning would start on top of the strike.
      this.mixer.play(TARGETS_BECKON_ANIMATION);
      this.dispatchEvent(new Event(DailyBonusMinigameViewLogic.TARGETS_MIX_COMPLETED, scenario));
    });
  }

  playStrike(targetId: number): void {
    const target = this.targets[targetId];
    // The ball's clip is chosen by the target's name and does not follow where the target has
    // drifted. Stopping the mixer and posing the targets at the start of the beckoning clip puts
    // them in a known place before the kick.
    this.mixer.stop();
    this.mixer.pose(TARGETS_BECKON_ANIMATION, 0);
    // For the target 'TopMid' the clip name is the prefix followed by 'TopMid'. The shatter starts
    // 400 ms into the flight, and the event waits until both the ball's clip and the shatter are
    // over.
    this.action = atOnce(
      this.ball.createClipAction(Ball3DViewLogic.ANIMATION_TARGET_STRIKE_PREFIX + target.name),
      inTurn(wait(DailyBonusMinigameViewLogic.TIME_TO_TARGET), target.createShatterAnimation()),
    );
    this.action.play(() => this.dispatchEvent(new Event(DailyBonusMinigameViewLogic.STRIKE_COMPLETED)));
  }

  private createBallAppearance(): ViewAction {
    // Wrapped in a step, so the ball becomes visible when the sequence reaches this point and not
    // when it is put together.
    const show = run(() => {
      this.ball.getNode().opacity = 255;
    });
    return atOnce(this.ball.createClipAction(Ball3DViewLogic.ANIMATION_DAILY_BONUS_INTRO), show);
  }
}
