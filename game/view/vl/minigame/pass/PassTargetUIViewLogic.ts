/*
 * Drives one option of the pass game through its states: hidden, a button that can be tapped, and
 * a reward panel in its place. The create methods return actions that the window combines and
 * plays, and their steps switch the nodes on and off around the tweens. The reward data should be
 * set before the reveal is played, since the reveal shows whatever the panel holds. A tap is
 * reported with the target's id, and only while the target is unlocked.
 */
import type { Node } from '#engine/core/Node';
import type { Point } from '#engine/math/geometry';
import { Label } from '#engine/text/Label';
import type { FlyingIconType } from '#game/constants/flyingIcon/FlyingIconType';
import type { FlyingIconTargetVO } from '#game/model/flyingIcon/vo/FlyingIconTargetVO';
import type { PassOptionRewardVO } from '#game/model/minigame/pass/vo/PassOptionRewardVO';
import { Event, eventName } from '#game/utils/Event';
import { I18n } from '#game/utils/I18n';
import { MultiSpriteComponent } from '#game/view/component/MultiSpriteComponent';
import type { ViewAction } from '#game/view/vl/actions/ViewAction';
import { atOnce, inTurn, run, tweenTo } from '#game/view/vl/actions/viewSteps';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { RewardListViewLogic } from '#game/view/vl/rewards/RewardListViewLogic';

/**
 * Stands in when the rewards hold no entry for a target, so its panel is shown empty.
 */
const NO_REWARD: PassOptionRewardVO = { fail: false, gateShot: false, reward: [] };

// How an option that was not picked is shown.
const DIMMED_SCALE = 0.7;
const DIMMED_OPACITY = 175;

/** Over a team-mate: first a button, then what the pass to him brought. Durations are milliseconds. */
export class PassTargetUIViewLogic extends ViewLogic {
  static readonly CLICKED = eventName<number>('clicked');

  locked = true;
  /** Its team-mate takes part in this stage. */
  active = false;

  private readonly button = this.viewData.require('Target');
  private readonly option = this.viewData.require('RewardLayout');
  private readonly rewards = new RewardListViewLogic(this.option);

  constructor(
    node: Node,
    readonly id: number,
  ) {
    super(node);
    this.hide();
    // On the button, which takes no touches while hidden: the places of the stages overlap.
    this.onTap(this.button, () => {
      if (!this.locked) this.dispatchEvent(new Event(PassTargetUIViewLogic.CLICKED, id));
    });
  }

  /**
   * Tells whether the button is showing, which is narrower than active: after a reveal or a fade
   * this is false while active stays true.
   */
  get targetActive(): boolean {
    return this.button.active;
  }

  /** @param position on the screen; none leaves the target out of this stage */
  createTargetAppearanceAction(position: Point | null | undefined, duration: number): ViewAction {
    // Runs when the action is played, not when it is built. Hiding first clears what the last
    // stage left, also for a target that now sits out.
    const place = run(() => {
      this.hide();
      this.active = !!position;
      if (!position) return;
      this.viewData.worldPosition = position;
      Object.assign(this.button, { active: true, opacity: 0 });
    });
    // Without a position there is nothing to fade in, so the step that hides the target is the
    // whole action.
    return position ? inTurn(place, tweenTo(this.button, { opacity: 255 }, duration)) : place;
  }

  createFadeAction(duration: number): ViewAction {
    // Either the button or the panel may be showing, so both are faded before they are switched
    // off.
    return inTurn(
      atOnce(tweenTo(this.button, { opacity: 0 }, duration), tweenTo(this.option, { opacity: 0 }, duration)),
      run(() => this.hide()),
    );
  }

  createRevealAction(duration: number, dimmed: boolean): ViewAction {
    // The panel and the button cross-fade. Afterwards the button is switched off, so it takes no
    // more taps, and its opacity is put back to full.
    return inTurn(
      run(() => Object.assign(this.option, { active: true, opacity: 0 })),
      atOnce(
        tweenTo(this.option, { opacity: dimmed ? DIMMED_OPACITY : 255 }, duration),
        tweenTo(this.button, { opacity: 0 }, duration),
      ),
      run(() => Object.assign(this.button, { active: false, opacity: 255 })),
    );
  }

  setRewardData({ fail, gateShot, reward }: PassOptionRewardVO = NO_REWARD, selected = false): void {
    // The list is told the opposite of selected, so an option that was not picked passes true.
    this.rewards.setData(reward ?? [], !selected);
    this.option.scale = selected ? 1 : DIMMED_SCALE;
    this.option.requireComponent(MultiSpriteComponent).selectedSprite = gateShot ? 1 : 0;
    const description = this.option.requireComponent(Label, 'Description');
    description.node.active = fail || gateShot;
    // A miss takes precedence: with both flags set the text is the one for a miss, though the
    // sprite is still chosen by gateShot. With neither set the text is filled in but its node is
    // hidden.
    description.string = I18n.get(fail ? 'popup.minigamePass.miss' : 'popup.minigamePass.gateShot');
    // Changes the order of the nodes but not the ids, which the window handed out once when it was
    // built.
    if (selected) this.viewData.setSiblingIndex(-1);
  }

  getFlyingIconSource(type: FlyingIconType): FlyingIconTargetVO {
    return this.rewards.getFlyingIconSource(type);
  }

  /**
   * Leaves the active flag alone, so a hidden target still counts as part of the stage until the
   * next appearance.
   */
  private hide(): void {
    this.button.active = this.option.active = false;
  }
}
