/*
 * Shows the gift cards of a window and plays its closing once one of them is chosen. The tap
 * events of the cards are forwarded, so that a listener needs to know the window alone. setData
 * has to come before playAnimation, because it gives the cards the ids by which the chosen one is
 * found. The end of the sequence is announced with ANIMATION_COMPLETED.
 */
import type { Node } from '#engine/core/Node';
import { Vec3 } from '#engine/math/Vec3';
import { AudioAssetsNames } from '#game/constants/assets/AudioAssetsNames';
import type { PresentActionOptionViewVO } from '#game/model/minigame/present/vo/PresentActionOptionViewVO';
import { Event } from '#game/utils/Event';
import { AudioViewAction } from '#game/view/vl/actions/AudioViewAction';
import { fadeTo } from '#game/view/vl/actions/fadeTo';
import type { ViewAction } from '#game/view/vl/actions/ViewAction';
import { atOnce, inTurn, wait } from '#game/view/vl/actions/viewSteps';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { PresentActionOptionViewLogic } from './PresentActionOptionViewLogic';

const FADE_DURATION = 300;
const SHOW_DURATION = 600;

/** Three team-mates, of whom one gets a gift. */
export class PresentActionWindowViewLogic extends ViewLogic {
  static readonly SEND_CLICKED = PresentActionOptionViewLogic.SEND_CLICKED;
  static readonly ANIMATION_COMPLETED = 'animationCompleted';

  private readonly options = this.viewData
    .require('Options')
    .children.map((card) => new PresentActionOptionViewLogic(card));
  private closing: ViewAction | undefined;

  constructor(node: Node) {
    super(node);
    for (const option of this.options) this.forward(option, PresentActionOptionViewLogic.SEND_CLICKED);
  }

  /** Cards for which there is no present are hidden, and the others move to the middle. */
  setData(presents: readonly PresentActionOptionViewVO[]): void {
    const shown = this.options.slice(0, presents.length);
    // The mean x of the shown cards, which is then taken off each of them. Cards at -200, 0 and
    // 200 with two presents have a mean of -100 and end at -100 and 100. An empty list gives NaN,
    // but then no card is left to be moved by it.
    const middle = shown.reduce((sum, option) => sum + option.getNode().x, 0) / shown.length;
    for (const option of this.options) option.getNode().active = shown.includes(option);
    for (const [index, option] of shown.entries()) {
      option.getNode().x -= middle;
      option.setData(presents[index]);
    }
  }

  playAnimation(chosenId: number): void {
    // An id that no card has falls back to the first card, so the sequence can still run and
    // report its end.
    const chosen = this.options.find(({ id }) => id === chosenId) ?? this.options[0];
    // The steps depend on their order: the chosen card moves only after the others and the titles
    // have been faded. Its goal, the zero point, is the origin of the Options node, since the
    // cards are children of that.
    this.closing = inTurn(
      new AudioViewAction(AudioAssetsNames.SLOT_MERGE),
      atOnce(
        ...this.options.map((option) => (option === chosen ? option.createGlowAction() : option.createFadeAction())),
        ...['Gift', 'TitleLabel', 'SubtitleLabel'].map((name) => fadeTo(this.viewData.require(name), 0, FADE_DURATION)),
      ),
      chosen.createMoveAction(Vec3.ZERO),
      wait(SHOW_DURATION),
      fadeTo(this.viewData, 0, FADE_DURATION),
    );
    this.closing.play(() => this.dispatchEvent(new Event(PresentActionWindowViewLogic.ANIMATION_COMPLETED)));
  }
}
