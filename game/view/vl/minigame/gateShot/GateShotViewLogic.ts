/*
 * Plays a shot at the goal. The striker starts his run-up at once; after STRIKE_DELAY the kick
 * sound, the ball and the goalkeeper start together, and for a goal the net follows. Both targets
 * and the result arrive decided in the strike, and this class only turns them into clips and
 * mirrorings. The window waits the same STRIKE_DELAY after sending its strike, which keeps its
 * gloves and its crowd in step with the ball.
 */
import type { Node } from '#engine/core/Node';
import { GateShotTarget } from '#game/constants/minigame/gateShot/GateShotTarget';
import type { GateShotViewStrikeVO } from '#game/model/minigame/gateShot/vo/GateShotViewStrikeVO';
import type { GateShoViewVO } from '#game/model/minigame/gateShot/vo/GateShoViewVO';
import { AudioViewAction } from '#game/view/vl/actions/AudioViewAction';
import type { ViewAction } from '#game/view/vl/actions/ViewAction';
import { atOnce, inTurn, wait } from '#game/view/vl/actions/viewSteps';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { randomKickSound } from '#game/view/vl/minigame/sounds';
import { Ball3DViewLogic } from '#game/view/vl/stadium/Ball3DViewLogic';
import type { Gates3DViewLogic } from '#game/view/vl/stadium/Gates3DViewLogic';
import { Player3DViewLogic } from '#game/view/vl/stadium/Player3DViewLogic';
import { GateShotCameraViewLogic } from './GateShotCameraViewLogic';

/** From the kick until a ball that is not saved meets the net, in milliseconds. */
const TIME_TO_NET = 460;

/** The side clips go to the right; the mirrored model plays them to the left. */
const SIDE = {
  goal: Ball3DViewLogic.ANIMATION_PENALTY_SIDE_SUCCESS,
  save: Ball3DViewLogic.ANIMATION_PENALTY_SIDE_FAIL,
  net: 'netSide',
  goalkeeper: [
    Player3DViewLogic.ANIMATION_GOALKEEPER_DEFLECTION_SIDE_1,
    Player3DViewLogic.ANIMATION_GOALKEEPER_DEFLECTION_SIDE_2,
  ],
};
/**
 * The goalkeeper has one clip here and two at the side. Both are lists, so that createFlight can
 * chain either.
 */
const CENTER = {
  goal: Ball3DViewLogic.ANIMATION_PENALTY_CENTER_SUCCESS,
  save: Ball3DViewLogic.ANIMATION_PENALTY_CENTER_FAIL,
  net: 'netCenter',
  goalkeeper: [Player3DViewLogic.ANIMATION_GOALKEEPER_DEFLECTION_CENTER],
};

/**
 * LEFT and RIGHT share the side clips; playStrike tells them apart by mirroring.
 */
const clipsFor = (target: GateShotTarget) => (target === GateShotTarget.CENTER ? CENTER : SIDE);

/** The striker, the goalkeeper and the ball of a gate shot. */
export class GateShotViewLogic extends ViewLogic {
  /** From the start of the run-up until the foot meets the ball, in milliseconds. */
  static readonly STRIKE_DELAY = 630;

  private readonly goalkeeper = new Player3DViewLogic(this.viewData.require('Goalkeeper')).init();
  private readonly striker = new Player3DViewLogic(this.viewData.require('Striker')).init();
  private readonly ball = new Ball3DViewLogic(this.viewData.require('Ball')).init();
  private readonly camera = new GateShotCameraViewLogic(this.viewData.require('CameraAim'));
  private action: ViewAction | undefined;

  /** @param gates the stadium's goal, whose net gives way to the ball */
  constructor(
    node: Node,
    private readonly gates?: Gates3DViewLogic,
  ) {
    super(node);
    this.camera.init();
  }

  setData({ goalkeeper, striker, ball }: GateShoViewVO): void {
    this.goalkeeper.setData(goalkeeper);
    this.striker.setData(striker);
    this.ball.setData(ball);
  }

  /**
   * Played straight on the camera's animation: no step is kept and no event tells of its end.
   */
  playIntro(): void {
    this.camera.animation.play(GateShotCameraViewLogic.ANIMATION_INTRO);
  }

  /**
   * The mirroring is set anew for each strike, to false as well, or a shot to the left would leave
   * its mark on the next. The goalkeeper follows his own target: when a goal goes LEFT and he
   * dives RIGHT, the ball and the net are mirrored and he is not.
   */
  playStrike(strike: GateShotViewStrikeVO): void {
    this.ball.setFlipped(strike.ballTarget === GateShotTarget.LEFT);
    this.gates?.setFlipped(strike.ballTarget === GateShotTarget.LEFT);
    this.goalkeeper.setFlipped(strike.goalkeeperTarget === GateShotTarget.LEFT);
    this.action = atOnce(
      this.striker.createClipAction(Player3DViewLogic.ANIMATION_STRIKE),
      inTurn(wait(GateShotViewLogic.STRIKE_DELAY), this.createFlight(strike)),
    );
    this.action.play();
  }

  /**
   * The ball and the net take their clips from the ball's target, the goalkeeper from his own, so
   * a goal in the middle can go with a dive to the side. The net moves only for a goal and only if
   * gates were given: 460 milliseconds after the kick, which is 630 + 460 = 1090 after the run-up
   * began.
   */
  private createFlight({ ballTarget, goalkeeperTarget, success }: GateShotViewStrikeVO): ViewAction {
    const { goal, save, net } = clipsFor(ballTarget);
    return atOnce(
      new AudioViewAction(randomKickSound()),
      this.ball.createClipAction(success ? goal : save),
      inTurn(...clipsFor(goalkeeperTarget).goalkeeper.map((clip) => this.goalkeeper.createClipAction(clip))),
      ...(success && this.gates ? [inTurn(wait(TIME_TO_NET), this.gates.createClipAction(net))] : []),
    );
  }
}
