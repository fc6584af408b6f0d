/*
 * Runs the flat layer of the daily bonus through a round: the intro shows the rewards, an unlocked
 * tap asks for a prize, `collect` reveals it, `showButtons` offers the next step and
 * `playDisappear` clears up for another shot. The owner drives these stages by their completion
 * events. Two locks guard the taps: the owner sets the one on the targets, while the one on the
 * buttons follows their animation. A target shot down is made inactive and stays out of later
 * rounds.
 */
import { Animation } from '#engine/animation/Animation';
import { engine } from '#engine/core/Engine';
import type { Node } from '#engine/core/Node';
import type { Point } from '#engine/math/geometry';
import { Label } from '#engine/text/Label';
import type { DailyBonusCollectVO } from '#game/model/dailyBonus/vo/DailyBonusCollectVO';
import type { DailyBonusReshootPriceVO } from '#game/model/dailyBonus/vo/DailyBonusReshootPriceVO';
import type { DailyBonusUIVO } from '#game/model/dailyBonus/vo/DailyBonusUIVO';
import type { FlyingIconPayloadVO } from '#game/model/flyingIcon/vo/FlyingIconPayloadVO';
import { ArrayUtils } from '#game/utils/ArrayUtils';
import { Event, eventName, type SignalName } from '#game/utils/Event';
import { I18n } from '#game/utils/I18n';
import { Colors } from '../../Colors';
import type { ViewAction } from '../actions/ViewAction';
import { atOnce, inTurn, playClip, run, staggered, wait } from '../actions/viewSteps';
import { ViewLogic } from '../core/ViewLogic';
import { DailyBonusDayViewLogic } from './DailyBonusDayViewLogic';
import { DailyBonusMinigameViewLogic } from './DailyBonusMinigameViewLogic';
import { DailyBonusUITargetViewLogic } from './DailyBonusUITargetViewLogic';

// Milliseconds.
const SELECTED_TARGET_APPEAR_DURATION = 600;
const TARGETS_APPEAR_DELAY = 100;
const TARGETS_DISAPPEAR_DELAY = 100;
const INTRO_DELAY = 1000;

const BUTTONS = 'Buttons/Animation';

/** Over the daily bonus scene: the rewards on the targets, the days, and the buttons after a shot. */
export class DailyBonusUIViewLogic extends ViewLogic {
  static readonly COLLECT_CLICKED = eventName<number>('collectClicked');
  static readonly PROCEED_CLICKED = 'proceedClicked';
  static readonly SHOOT_AGAIN_CLICKED = 'shootAgainClicked';
  static readonly INTRO_COMPLETED = 'introCompleted';
  static readonly COLLECT_COMPLETED = 'collectCompleted';
  static readonly BUTTONS_SHOWN = 'buttonsShown';
  static readonly DISAPPEAR_COMPLETED = 'disappearCompleted';

  /**
   * The index here ties everything together: rewards, screen points, the tapped target and the
   * selected prize all use it. The nodes must therefore stand in the same order as the 3D targets.
   */
  private readonly targets = this.viewData
    .require('Targets')
    .children.map((node) => new DailyBonusUITargetViewLogic(node));
  private readonly days = this.viewData.require('Days').children.map((node) => new DailyBonusDayViewLogic(node));
  private readonly buttons = this.viewData.requireComponent(Animation, BUTTONS);
  /**
   * Closed until the owner calls `setTargetsLocked(false)`, so taps during the intro are ignored
   * unless it opens them earlier.
   */
  private targetsLocked = true;
  private buttonsLocked = true;
  /**
   * Remembered from `collect` until `playDisappear`, which takes this target out of play.
   */
  private lastPicked: DailyBonusUITargetViewLogic | undefined;
  /**
   * Clock time of the last accepted tap, from which `collect` works out when the ball hits.
   */
  private pickedAt = 0;
  /** A field, so that freeing the view stops it. */
  private action: ViewAction | undefined;

  constructor(node: Node) {
    super(node);
    // Set to the start of the clip and then switched off, so the buttons are out of the way until
    // `showButtons`.
    this.buttons.pose('ButtonsAppear', 0);
    this.buttons.node.active = false;
    for (const [index, target] of this.targets.entries()) {
      target.addEventListener(DailyBonusUITargetViewLogic.CLICKED, () => this.onTargetClicked(index), this);
    }
    // Both buttons go through `onButtonTapped`, which checks the lock before the event leaves.
    this.onTap(`${BUTTONS}/ProceedButton`, () => this.onButtonTapped(DailyBonusUIViewLogic.PROCEED_CLICKED));
    this.onTap(`${BUTTONS}/ShootAgainButton`, () => this.onButtonTapped(DailyBonusUIViewLogic.SHOOT_AGAIN_CLICKED));
  }

  setData({ days, rewards }: DailyBonusUIVO): void {
    // A target beyond the end of `rewards` gets undefined and shows an empty frame.
    for (const [index, target] of this.targets.entries()) target.setReward(rewards[index]);
    for (const [index, tile] of this.days.entries()) {
      // With 7 tiles and 5 days, tiles 0 to 4 are filled and the last two hidden. Hidden tiles are
      // not given data, as there is no day for them.
      tile.getNode().active = index < days.length;
      if (index < days.length) tile.setData(days[index]);
    }
  }

  /** @param points on the screen */
  setTargetPositions(points: readonly Point[]): void {
    // Points beyond the number of targets are ignored; targets without a point stay where they
    // are.
    for (const [index, point] of points.entries()) this.targets[index]?.setPosition(point);
  }

  setTargetsLocked(locked: boolean): void {
    this.targetsLocked = locked;
  }

  setReshootPriceData({ cost, available }: DailyBonusReshootPriceVO): void {
    const label = this.viewData.requireComponent(Label, `${BUTTONS}/ShootAgainButton/Layout/Label`);
    label.string = I18n.get('popup.dailyBonus.shootAgain', { value: cost ?? '' });
    // The colour is all that tells whether the price can be met. The button still reports its tap,
    // so the decision lies with the listener.
    label.node.color = available ? Colors.LABEL_BROWN : Colors.LABEL_RED;
  }

  /** Shows for a moment what there is to win. */
  playIntro(): void {
    // Scale and frame are reset for each target just before it appears, because an earlier
    // `collect` may have left it at full size or selected.
    const show = staggered(this.shuffledTargets(), TARGETS_APPEAR_DELAY, (target) => {
      target.small = true;
      target.selected = false;
      target.playAppear();
    });
    this.play(inTurn(show, wait(INTRO_DELAY), this.createTargetsDisappear()), DailyBonusUIViewLogic.INTRO_COMPLETED);
  }

  /** Reveals the prize, then what was missed, and brings the prize to the middle. */
  collect({ selected, rewards }: DailyBonusCollectVO): void {
    // `selected` must be the index of a target; the steps below use the result without a check.
    const picked = this.targets[selected];
    // Goes through `shuffledTargets`, so targets retired in earlier rounds are not revealed again.
    const others = this.shuffledTargets().filter((target) => target !== picked);
    this.lastPicked = picked;
    for (const [index, target] of this.targets.entries()) {
      // The rewards go in before the sequence starts, since `playAppear` only plays a clip and
      // shows whatever the target already holds.
      target.setReward(rewards[index]);
      target.selected = target === picked;
    }
    // Puts the prize above its siblings for its way to the middle. This changes the order of the
    // nodes but not of `targets`, so the indices still hold.
    picked.getNode().setSiblingIndex(-1);
    // The first wait is what remains of the ball's flight. A tap at 10000 answered at 10150 leaves
    // 10000 + 400 - 10150 = 250 ms; an answer at 10600 gives -200, as the ball has already hit.
    // The prize then has 600 ms to itself before the others follow.
    this.play(
      inTurn(
        // A quick answer must not show the prize before the ball has hit.
        wait(this.pickedAt + DailyBonusMinigameViewLogic.TIME_TO_TARGET - engine.clock.now()),
        run(() => picked.playAppear()),
        wait(SELECTED_TARGET_APPEAR_DURATION),
        staggered(others, TARGETS_APPEAR_DELAY, (target) => target.playAppear()),
        picked.createTransitionToCenterAction(),
      ),
      DailyBonusUIViewLogic.COLLECT_COMPLETED,
    );
  }

  showButtons(): void {
    // A step after the clip, so taps on buttons still moving in are ignored. It also comes before
    // `BUTTONS_SHOWN`, so a listener finds the buttons already working.
    const unlock = run(() => {
      this.buttonsLocked = false;
    });
    // Both the constructor and `playDisappear` leave the node inactive, so it has to be switched
    // on before its clip plays.
    this.buttons.node.active = true;
    this.play(inTurn(playClip(this.buttons, 'ButtonsAppear'), unlock), DailyBonusUIViewLogic.BUTTONS_SHOWN);
  }

  /** Clears the screen for another shot, at the targets that are left. */
  playDisappear(): void {
    // Runs after the animations, so that the picked target and the buttons leave in view and are
    // switched off afterwards. From then on `shuffledTargets` passes over that target.
    const retire = run(() => {
      if (this.lastPicked) this.lastPicked.active = false;
      this.buttons.node.active = false;
    });
    // Closed at once and not as a step, or a second tap could get through while the buttons are
    // leaving.
    this.buttonsLocked = true;
    this.play(
      inTurn(atOnce(this.createTargetsDisappear(), playClip(this.buttons, 'ButtonsDisappear')), retire),
      DailyBonusUIViewLogic.DISAPPEAR_COMPLETED,
    );
  }

  getFlyingIconSource(payload?: FlyingIconPayloadVO): Point | undefined {
    // Without a payload, or with an id that fits no target, nothing is found and the result is
    // undefined.
    return this.targets.find((_, index) => index === payload?.targetId)?.getIconWorldPosition();
  }

  private createTargetsDisappear(): ViewAction {
    // The targets and their order are settled when the action is built, not when it plays.
    // `playDisappear` therefore still includes the picked target, which is retired later in the
    // same sequence.
    return staggered(this.shuffledTargets(), TARGETS_DISAPPEAR_DELAY, (target) => target.playDisappear());
  }

  /** Those that have not been shot down in an earlier round. */
  private shuffledTargets(): DailyBonusUITargetViewLogic[] {
    // `filter` makes a new array, so shuffling leaves `targets` in index order.
    return ArrayUtils.shuffle(this.targets.filter(({ active }) => active));
  }

  private play(action: ViewAction, completedEvent: SignalName): void {
    // Holds one sequence at a time; the completion event tells the owner when the next may begin.
    this.action = action;
    this.action.play(() => this.dispatchEvent(new Event(completedEvent)));
  }

  private onTargetClicked(index: number): void {
    if (this.targetsLocked) return;
    // Noted before the event goes out, because a listener could call `collect` straight away, and
    // that reads it. The lock is not closed here: after a pick that is up to the owner.
    this.pickedAt = engine.clock.now();
    this.dispatchEvent(new Event(DailyBonusUIViewLogic.COLLECT_CLICKED, index));
  }

  private onButtonTapped(event: SignalName): void {
    if (!this.buttonsLocked) this.dispatchEvent(new Event(event));
  }
}
