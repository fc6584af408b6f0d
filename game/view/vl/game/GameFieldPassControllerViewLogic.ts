import type { Node } from '#engine/core/Node';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import { Event } from '#game/utils/Event';
import { MathUtils } from '#game/utils/MathUtils';
import { RandomUtils } from '#game/utils/RandomUtils';
import { DelayViewAction } from '#game/view/vl/actions/DelayViewAction';
import type { ViewAction } from '#game/view/vl/actions/ViewAction';
import { AbstractGamePlayerAvatarsContainerViewLogic } from './AbstractGamePlayerAvatarsContainerViewLogic';
import { GameFieldBall2dViewLogic } from './GameFieldBall2dViewLogic';
import type { GamePlayerAvatarViewLogic } from './GamePlayerAvatarViewLogic';

type Avatar = GamePlayerAvatarViewLogic;
type Span = readonly [least: number, most: number];

interface Series {
  /** Where a receiver may stand: his column less the player's. */
  columnDelta: Span;
  length: Span;
  /** Milliseconds after each pass. */
  delay: number;
}

const PASS_COLUMN_DELTA: Span = [-1, 2];
const PASS_SERIES_LENGTH: Span = [1, 3];
const PASS_SERIES_DELAY = 500;
const IDLE_SERIES: Series = { columnDelta: PASS_COLUMN_DELTA, length: PASS_SERIES_LENGTH, delay: PASS_SERIES_DELAY };

const PASS_FORWARD_COLUMN_DELTA: Span = [0, 2];
const PASS_FORWARD_SERIES_LENGTH: Span = [1, 1];
const PASS_FORWARD_SERIES_DELAY = 0;
const FORWARD_SERIES: Series = {
  columnDelta: PASS_FORWARD_COLUMN_DELTA,
  length: PASS_FORWARD_SERIES_LENGTH,
  delay: PASS_FORWARD_SERIES_DELAY,
};

/** Milliseconds of rest before a series. */
const PASS_START_DELAY: Span = [3000, 5000];
const MOVEMENT_PASS_FORWARD_PROBABILITY = 0.5;

/** Keeps the ball moving between turns: a few passes among the team-mates near the player, back to him, and a rest. */
export class GameFieldPassControllerViewLogic extends AbstractGamePlayerAvatarsContainerViewLogic {
  static readonly UPDATE_LOCK_REMOVED = 'updateLockRemoved';

  readonly ballController = new GameFieldBall2dViewLogic(BundleAssetsLoader.instantiate(AssetsNames.GAME_FIELD_BALL));
  passLock = false;

  /** During a flight, the receiver. */
  private holder: Avatar | undefined;
  private inFlight = false;
  private pendingReturn: { resume: boolean } | undefined;
  /** The one flight or wait that is running. */
  private step: ViewAction | undefined;

  constructor(node: Node) {
    super(node);
    node.addChild(this.ballController.viewData);
  }

  initBallPosition(player: Avatar): void {
    this.handTo(player);
    this.ballController.setPosition(player.position, player.getBallTarget());
    this.ballController.viewData.setSiblingIndex(-1);
  }

  startPassScenario(preDelay: boolean): void {
    if (this.inFlight || this.holder !== this.myPlayer) this.returnBallToPlayer(true);
    else if (preDelay) this.wait(RandomUtils.getRandomNumber(...PASS_START_DELAY), () => this.startPassScenario(false));
    else this.runPassScenario(IDLE_SERIES);
  }

  /** A ball in the air lands first. With `resume`, the idle passing goes on afterwards. */
  returnBallToPlayer(resume: boolean): void {
    if (this.inFlight) this.pendingReturn = { resume };
    else this.passBallBack(resume);
  }

  /** The player's distance has changed: he may play a one-two, or else the ball rolls along with him. */
  processMovement(movedForward: boolean, moved: boolean): void {
    const me = this.myPlayer;
    if (this.inFlight || !me) return;
    if (
      movedForward &&
      this.selectPassTarget(FORWARD_SERIES) &&
      RandomUtils.chance(MOVEMENT_PASS_FORWARD_PROBABILITY)
    ) {
      this.runPassScenario(FORWARD_SERIES);
    } else if (moved && this.holder === me) {
      this.ballController.playMovementAnimation(movedForward !== me.isLeft);
    }
  }

  /** Someone leaves the field: if the ball is his, it is the player's at once. */
  takeBallFrom(player: Avatar): void {
    if (player !== this.holder || !this.myPlayer) return;
    this.stopPassAction();
    this.ballController.prepare();
    this.initBallPosition(this.myPlayer);
    this.startPassScenario(true);
  }

  stopPassAction(): void {
    this.step?.stop();
    this.handTo(undefined);
    this.inFlight = this.passLock = false;
    this.pendingReturn = undefined;
  }

  /** Each receiver is drawn only when his pass is due, so that he is sure to be on the field. */
  private runPassScenario(series: Series, passesLeft = RandomUtils.getRandomNumber(...series.length)): void {
    const receiver = passesLeft > 0 && this.selectPassTarget(series);
    if (receiver)
      this.pass(receiver, () => this.wait(series.delay, () => this.runPassScenario(series, passesLeft - 1)));
    else this.passBallBack(true);
  }

  private selectPassTarget({ columnDelta }: Series): Avatar | undefined {
    const myColumn = this.myPlayer?.columnId ?? 0;
    const isNear = ({ columnId }: Avatar) => MathUtils.isInRange(columnId - myColumn, columnDelta);
    return RandomUtils.getRandomItem(
      this.players.filter((player) => player.isMyTeam && player !== this.holder && isNear(player)),
    );
  }

  private passBallBack(resume: boolean): void {
    this.step?.stop();
    if (!this.myPlayer) return;
    const goOn = () => resume && this.startPassScenario(true);
    if (this.holder === this.myPlayer) goOn();
    else this.pass(this.myPlayer, goOn);
  }

  private pass(receiver: Avatar, next: () => void): void {
    this.inFlight = this.passLock = true;
    this.handTo(receiver);
    this.ballController.updateTarget(receiver.position);
    this.run(this.ballController.createTweenAction(receiver.getBallTarget()), () => this.land(next));
  }

  /** The lock goes at every landing, even if the next pass is already off, so that no change waits for long. */
  private land(next: () => void): void {
    const { pendingReturn } = this;
    this.inFlight = false;
    this.pendingReturn = undefined;
    if (pendingReturn) this.passBallBack(pendingReturn.resume);
    else next();
    this.passLock = false;
    this.dispatchEvent(new Event(GameFieldPassControllerViewLogic.UPDATE_LOCK_REMOVED));
  }

  private handTo(player: Avatar | undefined): void {
    this.holder?.removeFollower(this.ballController.viewData);
    this.holder = player;
    player?.setFollower(this.ballController.viewData);
  }

  private wait(milliseconds: number, next: () => void): void {
    this.run(new DelayViewAction(milliseconds), next);
  }

  private run(step: ViewAction, next: () => void): void {
    this.step?.stop();
    this.step = step;
    step.play(next);
  }
}
