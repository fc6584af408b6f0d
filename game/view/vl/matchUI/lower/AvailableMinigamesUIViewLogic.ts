/*
 * Runs a sliding drawer of minigame cards. New data rebuilds the cards if the offer has changed,
 * fits the drawer's width to them and, if the drawer is folded, opens it for a while. Slides and
 * animated width changes go through play, which keeps one action at a time and checks the width
 * again when it ends. The glow's colour has a tween of its own and does not wait for the slider.
 */
import { Easing, Tween } from '@tweenjs/tween.js';
import type { Color } from '#engine/math/Color';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import type { SlotSymbolType } from '#game/constants/game/SlotSymbolType';
import { TutorialAnnotationOverlayViewTarget } from '#game/constants/tutorial/TutorialAnnotationOverlayViewTarget';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import type { GoldenSkinVO } from '#game/model/goldenBoot/vo/GoldenSkinVO';
import type { AvailableMinigamesUIVO } from '#game/model/matchUI/vo/AvailableMinigamesUIVO';
import { ButtonAnimatedComponent } from '#game/view/component/ButtonAnimatedComponent';
import { TweenController } from '#game/view/vl/actions/TweenController';
import { TweenViewAction } from '#game/view/vl/actions/TweenViewAction';
import { TweenViewActionVO } from '#game/view/vl/actions/TweenViewActionVO';
import type { ViewAction } from '#game/view/vl/actions/ViewAction';
import { inTurn, run, tweenTo, wait } from '#game/view/vl/actions/viewSteps';
import {
  TutorialAnnotationTargetProviderViewLogic,
  type TutorialHandTarget,
} from '#game/view/vl/tutorial/TutorialAnnotationTargetProviderViewLogic';
import { AvailableMinigamesCardViewLogic } from './AvailableMinigamesCardViewLogic';

/** Milliseconds. */
const TIME_COLOR_TWEEN = 500;
const TIME_WIDTH_TWEEN = 500;
const TIME_SLIDE_TWEEN = 400;
const TIME_OPEN_DELAY = 3000;

/** What stays in view of the folded slider. */
const SLIDER_OFFSET = 60;
/**
 * The drawer's width without any cards.
 */
const SLIDER_BASE_SIZE = 194;
const CARD_WIDTH = 74;
const CARD_SPACER = 20;

/** A drawer with the minigames of the player's zone. Folded aside, it still opens for a moment to show a change. */
export class AvailableMinigamesUIViewLogic extends TutorialAnnotationTargetProviderViewLogic {
  private readonly slider = this.viewData.require('Slider');
  private readonly arrowContainer = this.slider.require('ArrowContainer');
  private readonly arrow = this.arrowContainer.requireComponent(ButtonAnimatedComponent, 'Arrow');
  /**
   * Kept for symbols without a card as well, so that a card built later starts with its skin.
   */
  private readonly skins = new Map<SlotSymbolType, GoldenSkinVO | null>();
  private cards: AvailableMinigamesCardViewLogic[] = [];
  private zone: number | undefined;
  private folded = false;
  private color: Color | undefined;
  private colorTween: Tween | undefined;
  private action: ViewAction | undefined;

  setData({ availableMinigames, currentZone, updateAnimated }: AvailableMinigamesUIVO): void {
    // Compares the symbols in order, so the same minigames in another order count as a new offer
    // too.
    const isNewOffer = availableMinigames.join() !== this.cards.map(({ symbol }) => symbol).join();
    const isNews = isNewOffer || currentZone !== this.zone;
    // Stored only after the comparison above, which needs the old zone.
    this.zone = currentZone;
    if (isNewOffer) {
      this.rebuildCards(availableMinigames);
      this.updateWidth(updateAnimated);
    }
    // A new zone is news even if its minigames are the same. A drawer that is already open shows
    // the change by itself and is left as it is.
    if (updateAnimated && this.folded && isNews) {
      this.play(inTurn(this.slide(false), wait(TIME_OPEN_DELAY), this.slide(true)));
    }
  }

  setColor(color: Color | undefined): void {
    if (!color) return;
    // paint overwrites this.color at each step, so the tween has to blend from the colour held
    // here. A tween cut short by a new one hands over the shade it had reached.
    const from = this.color;
    this.colorTween?.stop();
    // The first colour has nothing to blend from and is painted at once.
    if (!from) {
      this.paint(color);
      return;
    }
    this.colorTween = new Tween({ share: 0 })
      .to({ share: 1 }, TIME_COLOR_TWEEN)
      .easing(Easing.Quadratic.InOut)
      .onUpdate(({ share }) => this.paint(from.lerp(color, share)));
    TweenController.start(this.colorTween);
  }

  /** A skin that is lost stays on the cards in view. */
  setGoldenSkin(symbol: SlotSymbolType, skin: GoldenSkinVO | null): void {
    // A null is stored too, so cards built from now on do without the lost skin.
    this.skins.set(symbol, skin);
    if (skin) for (const card of this.cards) if (card.symbol === symbol) card.updateGoldenSkin(skin);
  }

  override getTutorialHandTarget(target: TutorialAnnotationOverlayViewTarget): TutorialHandTarget {
    if (target !== TutorialAnnotationOverlayViewTarget.AVAILABLE_MINIGAMES_UI) return null;
    return this.viewData.require('TutorialTarget');
  }

  protected override registerListeners(): void {
    // Taps are ignored during a move, but not during the wait in which a folded drawer stands
    // open. A tap then stops the wait and folds the drawer at once.
    this.onTap('Slider', () => this.arrow.interactable && this.play(this.slide(!this.folded)));
  }

  private get restingX(): number {
    // Folded, the drawer sits to the left by all but 60 of its width: at a width of 456 it rests
    // at -396.
    return this.folded ? SLIDER_OFFSET - this.slider.width : 0;
  }

  private rebuildCards(symbols: readonly SlotSymbolType[]): void {
    const layout = this.slider.require('LayoutMask/CardLayout');
    // The cards are freed while their nodes still exist, and only then is the layout emptied.
    for (const card of this.cards) card.free();
    layout.destroyAllChildren();
    this.cards = symbols.map((symbol) => {
      const node = BundleAssetsLoader.instantiate(AssetsNames.AVAILABLE_MINIGAMES_CARD);
      layout.addChild(node);
      return new AvailableMinigamesCardViewLogic(node, symbol, this.skins.get(symbol));
    });
  }

  /** While the slider is busy, the width waits for the end of what it does. */
  private updateWidth(animated: boolean): void {
    const count = this.cards.length;
    // Three cards need 194 + 222 + 40 = 456. Without cards the max keeps the gaps at 0 and not at
    // -20, which leaves 194.
    const width = SLIDER_BASE_SIZE + CARD_WIDTH * count + CARD_SPACER * Math.max(count - 1, 0);
    if (this.action?.isPlaying() || width === this.slider.width) return;
    // A folded drawer takes its new width at once, as its left position has to change along with
    // it.
    if (animated && !this.folded) {
      this.play(this.locking(tweenTo(this.slider, { width }, TIME_WIDTH_TWEEN, Easing.Quadratic.InOut)));
    } else {
      this.slider.width = width;
      // Set after the width, since the folded position is reckoned from it.
      this.slider.x = this.restingX;
    }
  }

  private slide(folded: boolean): ViewAction {
    const begin = () => {
      // Has to come before restingX is read below, as the getter depends on it. Handing over a
      // function leaves both to the start of the step, so an opening and a closing can be queued
      // together and each finds its own target.
      this.folded = folded;
      this.arrowContainer.scaleX = folded ? -1 : 1;
      return new TweenViewActionVO(this.slider, { x: this.restingX }, TIME_SLIDE_TWEEN, Easing.Quadratic.Out);
    };
    return this.locking(new TweenViewAction(begin));
  }

  /**
   * Wraps a move so that the arrow takes no taps until it is over.
   */
  private locking(move: ViewAction): ViewAction {
    const takeTaps = (on: boolean) =>
      run(() => {
        this.arrow.interactable = on;
      });
    return inTurn(takeTaps(false), move, takeTaps(true));
  }

  private play(action: ViewAction): void {
    // A move stopped halfway can leave the arrow off. The actions passed here all end with a
    // locked move, which turns it on again.
    this.action?.stop();
    this.action = action;
    // Catches up on a width that had to wait. If it already fits, updateWidth returns without
    // playing anything, and the chain ends there.
    action.play(() => this.updateWidth(true));
  }

  private paint(color: Color): void {
    // Remembers the colour just shown, from which the next blend starts.
    this.color = this.slider.require('Glow').color = this.arrow.node.color = color;
  }
}
