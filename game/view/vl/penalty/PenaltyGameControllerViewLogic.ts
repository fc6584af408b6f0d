/*
 * Drives a penalty game through its rounds: an intro, a timed choice, the kick, the closing of the
 * controls and the outcome, after which the roles swap or the game ends. Each stage leads to the
 * next through a step or a callback, starting from initiateNewGame. The controls and the link
 * store their choices in shared fields, from which processGameResult decides the round. With a
 * link, a round also waits for the other side before it starts and before it is decided.
 */
import { engine } from '#engine/core/Engine';
import type { Node } from '#engine/core/Node';
import type { Point } from '#engine/math/geometry';
import { Vec3 } from '#engine/math/Vec3';
import { AudioAssetsNames } from '#game/constants/assets/AudioAssetsNames';
import { getOpposite, PenaltyGameMode } from '#game/constants/penalty/PenaltyGameMode';
import { PenaltyGameStatus } from '#game/constants/penalty/PenaltyGameStatus';
import { ShootState } from '#game/constants/penalty/ShootState';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import type { PenaltyStartGameVO } from '#game/model/penalty/vo/PenaltyStartGameVO';
import { AudioUtils } from '#game/utils/AudioUtils';
import { Event, eventName } from '#game/utils/Event';
import { playCrowdReaction } from '#game/view/vl/minigame/sounds';
import type { ViewAction } from '../actions/ViewAction';
import { atOnce, inTurn, run, wait } from '../actions/viewSteps';
import { ViewLogic } from '../core/ViewLogic';
import { SoundLoop } from '../minigame/SoundLoop';
import { PenaltyFieldViewLogic, STRIKE_DELAY } from './field/PenaltyFieldViewLogic';
import { PenaltyGameGateZonesUtils } from './field/PenaltyGameGateZonesUtils';
import { OpponentLink } from './OpponentLink';
import { PenaltyGameGoalkeeperSliderUIViewLogic } from './ui/PenaltyGameGoalkeeperSliderUIViewLogic';
import { PenaltyGameSliderUIViewLogic } from './ui/PenaltyGameSliderUIViewLogic';
import { PenaltyGameTargetUIViewLogic } from './ui/PenaltyGameTargetUIViewLogic';
import type { PenaltyGameUIViewLogic } from './ui/PenaltyGameUIViewLogic';

const { STRIKER_SELECTING_TARGET, STRIKER_SELECTING_STRENGTH, GOALKEEPER_SELECTING_ZONE, WAITNG } = PenaltyGameStatus;

/** The time to choose, up to the kick. */
const GAME_DURATION = 5000;
const GOALKEEPER_ZONE_FADE_OUT_DELAY = 1000;
const POST_ROUND_DELAY = 2000;
const POST_ROUND_GAME_COMPLETED_DELAY = 3000;
const CROWD_FADE_IN = 2000;

/**
 * Runs a shoot-out, round by round. Both phones decide each round by the same rule from the choices that they
 * exchange; against the bot, or once the link is lost, chance chooses for the opponent.
 */
export class PenaltyGameControllerViewLogic extends ViewLogic {
  /** For each round, whether it went the local player's way. */
  static readonly GAME_COMPLETED = eventName<readonly boolean[]>('gameCompleted');

  private readonly field = new PenaltyFieldViewLogic(this.viewData);
  private readonly crowd = new SoundLoop(AudioAssetsNames.MINIGAME_STADIUM_LOOP);
  /**
   * Set by initiateNewGame, which must run before any round method, as they read it unchecked.
   */
  private game!: PenaltyStartGameVO;
  private link: OpponentLink | undefined;
  /**
   * Its length is also the number of rounds finished, and so the index of the current one.
   */
  private shoots: boolean[] = [];
  private mode = PenaltyGameMode.STRIKER;
  /**
   * For the striker, WAITNG means that no choice is open, and interruptStriker relies on that.
   */
  private status = WAITNG;

  // The three choices that decide a round. Each stands until a newer one replaces it.
  private target: Vec3 | undefined;
  private hitState = ShootState.MISS;
  private keeperProgress: number | undefined;

  private roundAction: ViewAction | undefined;
  /** The striker follows through while the outcome is already playing. */
  private strikeAction: ViewAction | undefined;

  constructor(
    node: Node,
    private readonly ui: PenaltyGameUIViewLogic,
  ) {
    super(node);
    const { target, slider, goalkeeperSlider } = ui;
    target.addEventListener(PenaltyGameTargetUIViewLogic.TARGET_SELECTED, this.onTargetSelected, this);
    slider.addEventListener(PenaltyGameSliderUIViewLogic.SHOOT_CLICKED, this.takeStrength, this);
    goalkeeperSlider.addEventListener(PenaltyGameGoalkeeperSliderUIViewLogic.SLIDER_POSITION_UPDATED, () =>
      this.field.sectors.setProgress(goalkeeperSlider.getProgress()),
    );
  }

  initiateNewGame(game: PenaltyStartGameVO): void {
    this.game = game;
    this.mode = game.mode;
    this.shoots = [];
    this.ui.topUI.setData(game.ui);
    // The old link goes before a new one is made, because close() clears the SimplePeerController
    // that both of them use.
    this.link?.close();
    this.link = game.singleplayer ? undefined : this.createLink();
    // Puts the players on the field while nextRound may still be waiting for the other phone.
    // startRound lines them up again for the roles of each round.
    this.lineUp();
    this.field.camera.prepareIntro(this.mode);
    this.nextRound();
  }

  override free(): void {
    this.crowd.fadeOut();
    this.link?.close();
    super.free();
  }

  private get isStriker(): boolean {
    return this.mode === PenaltyGameMode.STRIKER;
  }

  /**
   * The callbacks only store what arrives. The round moves on through the waits of the link, which
   * stores a strike before it releases the wait for it.
   */
  private createLink(): OpponentLink {
    return new OpponentLink(this.game.isHost, {
      onStrike: (target, hitState) => {
        this.target = PenaltyGameGateZonesUtils.crop(target);
        this.hitState = hitState;
      },
      onSave: (progress) => {
        this.keeperProgress = progress;
      },
    });
  }

  /**
   * The striker comes first and the keeper second, whichever of them is the local player.
   */
  private lineUp(): void {
    const { myPlayer, opponent } = this.game;
    if (this.isStriker) this.field.lineUp(myPlayer, opponent);
    else this.field.lineUp(opponent, myPlayer);
  }

  private nextRound(): void {
    if (this.link) this.link.meet(this.shoots.length, this.mode, () => this.startRound());
    else this.startRound();
  }

  /**
   * The kick comes when the whole of GAME_DURATION has passed, even if the striker has finished
   * choosing earlier.
   */
  private startRound(): void {
    if (this.shoots.length === 0) AudioUtils.play(BundleAssetsLoader.getAudio(AudioAssetsNames.GATE_SHOT_START));
    this.lineUp();
    this.ui.timer.reinitTimer();
    this.ui.timer.fadeIn();
    this.crowd.fadeIn(CROWD_FADE_IN);
    this.play(
      this.field.createIntro(this.mode),
      run(() => this.openControls()),
      wait(GAME_DURATION),
      run(() => this.kick()),
    );
  }

  private openControls(): void {
    const { target, goalkeeperSlider, timer } = this.ui;
    this.ui.playTitleAppear(this.mode);
    if (this.isStriker) {
      this.status = STRIKER_SELECTING_TARGET;
      target.setGateZone(...this.field.projectMouth());
      target.fadeIn();
      target.startTargetSelection();
      timer.startTimer(GAME_DURATION);
      return;
    }
    this.status = GOALKEEPER_SELECTING_ZONE;
    // One random start for both controls, so that the sectors and the slider agree before the
    // first movement.
    const progress = engine.random();
    for (const control of [this.field.sectors, goalkeeperSlider]) {
      control.setProgress(progress);
      control.fadeIn();
    }
    goalkeeperSlider.startGame();
    // The keeper may still react while the ball sets off.
    timer.startTimer(GAME_DURATION + STRIKE_DELAY + this.game.goalkeeperReactionTime);
  }

  /**
   * Aiming is followed by strength. The status moves on here, so that a kick from now on keeps
   * this target and settles only the strength.
   */
  private onTargetSelected(): void {
    this.takeTarget();
    this.status = STRIKER_SELECTING_STRENGTH;
    this.ui.slider.fadeIn();
    this.ui.slider.startGame();
  }

  private takeTarget(): void {
    const { target } = this.ui;
    target.interrupt();
    target.fadeOut();
    this.target = this.field.aimAt(target.getTargetWorld());
  }

  private takeStrength(): void {
    const { slider } = this.ui;
    slider.interrupt();
    slider.fadeOut();
    this.hitState = slider.getProgress();
    this.status = WAITNG;
  }

  /**
   * The striker's open choices are settled first, since the strike that is sent needs both the
   * target and the strength. A keeper with a live link sends nothing yet; his answer follows in
   * closeControls.
   */
  private kick(): void {
    if (this.isStriker) this.interruptStriker();
    if (!this.link || this.link.isLost) this.chooseForOpponent();
    else if (this.isStriker && this.target) this.link.sendStrike(this.target, this.hitState);
    const { goalkeeperReactionTime } = this.game;
    this.strikeAction = this.field.createStrikeScenario(
      this.mode,
      goalkeeperReactionTime,
      () => this.target,
      () => this.closeControls(),
    );
    this.strikeAction.play();
  }

  /** What the striker has left open is taken as it stands. If he has not even aimed, that is as a rule a miss. */
  private interruptStriker(): void {
    // takeTarget leaves the status alone, so the second check below also holds in this case and
    // takes the strength from the slider that was just reset. A striker who had already aimed goes
    // straight to that check, and one who has finished skips both.
    if (this.status === STRIKER_SELECTING_TARGET) {
      this.takeTarget();
      this.ui.slider.reinitSliderProgress();
    }
    if (this.status !== WAITNG) this.takeStrength();
  }

  /**
   * The opponent's strike is a HIT, so it is not a miss and the blue zone decides whether it is
   * saved.
   */
  private chooseForOpponent(): void {
    if (this.isStriker) this.keeperProgress = engine.random();
    else {
      this.target = this.field.randomTarget();
      this.hitState = ShootState.HIT;
    }
  }

  /**
   * The strike scenario calls this when choosing is over. The keeper's place is read after his
   * slider has stopped, so the value kept here is also the one that is sent.
   */
  private closeControls(): void {
    const { goalkeeperSlider, timer } = this.ui;
    this.ui.playTitleDisapper();
    timer.fadeOut();
    this.status = WAITNG;
    if (!this.isStriker) {
      goalkeeperSlider.stopGame();
      goalkeeperSlider.fadeOut();
      this.keeperProgress = goalkeeperSlider.getProgress();
    }
    const decide = () => this.processGameResult();
    // Without a link the round is decided at once. A link that is already lost also calls back at
    // once, so that case needs no branch.
    if (!this.link) decide();
    else if (this.isStriker) this.link.waitForSave(decide);
    else this.link.answerStrike(goalkeeperSlider.getProgress(), decide);
  }

  private processGameResult(): void {
    // Reached with no choice from the opponent if the link was lost before one had ever come.
    // Chance then fills the gap, so the round can still be decided.
    if ((this.isStriker ? this.keeperProgress : this.target) === undefined) this.chooseForOpponent();
    const { field, target = Vec3.ZERO, keeperProgress = 0 } = this;
    field.sectors.showStrikeTarget(target);
    // The order matters: a miss is ruled out before the keeper is considered, so isSaved deals
    // with strikes on target alone.
    if (this.hitState === ShootState.MISS) this.showOutcome(field.createMissScenario(target, keeperProgress), false);
    else if (this.isSaved(target, keeperProgress)) this.showOutcome(field.createDeflectionScenario(target), false);
    else this.showOutcome(field.createGoalStrikeScenario(target, keeperProgress), true);
  }

  private isSaved(target: Point, keeperProgress: number): boolean {
    const { sectors } = this.field;
    // A HIT is tested against the blue zone, and the stronger result left over against the green
    // one.
    if (this.hitState === ShootState.HIT) return sectors.isTargetInBlueZone(target, keeperProgress);
    return sectors.isTargetInGreenZone(target, keeperProgress, PenaltyGameGateZonesUtils.getHalfGatesLength());
  }

  private showOutcome(film: ViewAction, isGoal: boolean): void {
    // A goal wins for the striker, and the lack of one wins for the keeper.
    const won = isGoal === this.isStriker;
    // The current round is not in the list yet, hence the 1. With a roundCount of 10 and 9 results
    // stored, 9 + 1 reaches 10 and this is the last.
    const isLast = this.shoots.length + 1 >= this.game.roundCount;
    playCrowdReaction(this.crowd, won);
    // Used in the keeper's rounds, where openControls faded the sectors in. It runs beside the
    // film, so its wait does not hold up the outcome.
    const hideSectors = inTurn(
      wait(GOALKEEPER_ZONE_FADE_OUT_DELAY),
      run(() => this.field.sectors.fadeOut()),
    );
    this.play(
      this.isStriker ? film : atOnce(film, hideSectors),
      run(() => {
        // Stored after the film, so the score at the top does not give the result away early.
        this.shoots.push(won);
        this.ui.topUI.setCurrentShootResult(won);
      }),
      wait(isLast ? POST_ROUND_GAME_COMPLETED_DELAY : POST_ROUND_DELAY),
      run(() => (isLast ? this.completeGame() : this.onStrikeFinished())),
    );
  }

  /**
   * With a link the other phone swaps as well, so the two sides keep opposite roles.
   */
  private onStrikeFinished(): void {
    this.mode = getOpposite(this.mode);
    this.nextRound();
  }

  private completeGame(): void {
    this.ui.topUI.clear();
    // The link is closed before the event, so listeners find the exchange with the other phone
    // already ended.
    this.link?.close();
    this.dispatchEvent(new Event(PenaltyGameControllerViewLogic.GAME_COMPLETED, this.shoots));
  }

  private play(...steps: ViewAction[]): void {
    this.roundAction = inTurn(...steps);
    this.roundAction.play();
  }
}
