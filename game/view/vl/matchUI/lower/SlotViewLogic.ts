/*
 * Turns a spin's symbols into a timed sequence: the cards are laid face down, then loaded and
 * flipped one after another, and equal symbols end in a merge. A restore turns the cards back
 * again. Both finish by dispatching SPIN_COMPLETED with the scenario they were given. `merged`
 * carries over from the spin to the restore, which needs it to choose its way back, and `action`
 * holds the running sequence so that the next call can stop it first.
 */
import { Animation } from '#engine/animation/Animation';
import { ParticleSystem } from '#engine/particles/ParticleSystem';
import { AudioAssetsNames } from '#game/constants/assets/AudioAssetsNames';
import type { GoldenSkinVO } from '#game/model/goldenBoot/vo/GoldenSkinVO';
import type { SlotRestoreVO } from '#game/model/matchUI/vo/SlotRestoreVO';
import type { SlotSpinVO } from '#game/model/matchUI/vo/SlotSpinVO';
import { AnimationUtils } from '#game/utils/AnimationUtils';
import { Event, eventName } from '#game/utils/Event';
import { AudioViewAction } from '#game/view/vl/actions/AudioViewAction';
import type { ViewAction } from '#game/view/vl/actions/ViewAction';
import { atOnce, inTurn, onClipEvent, playClip, run, wait } from '#game/view/vl/actions/viewSteps';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { SlotCardViewLogic } from './SlotCardViewLogic';

const MERGE = 'SlotMerge3';
const MERGE_RESET = 'SlotMergeReset';
/** Milliseconds from the start of a card's flip to whatever comes next. */
const FLIP_STEP = 300;
const HESITATION_STEP = 1300;

/** The row of cards that shows the result of a turn. Three of a kind merge into one. */
export class SlotViewLogic extends ViewLogic {
  /** Comes with the scenario that waits for it, if one does. */
  static readonly SPIN_COMPLETED = eventName<string | undefined>('spinCompleted');

  private readonly animation = this.viewData.requireComponent(Animation);
  private readonly cards = this.findCards();
  private readonly skins = new Map<string, GoldenSkinVO | null>();
  private merged = false;
  private action: ViewAction | undefined;

  playAnimation({ symbols, hasAnticipations, scenarioToContinue }: SlotSpinVO): void {
    this.showBacks();
    // Set before the first flip, so a restore that cuts the spin short already knows which way to
    // go. A, A, A gives true and A, A, B gives false.
    this.merged = [...symbols].every((symbol) => symbol === symbols[0]);
    const flips = this.cards.flatMap((card, index) => {
      // Only the last card can hesitate. With three cards the waits are then 300, 300 and 1300, so
      // the merge or the completion comes after 1900 ms instead of 900.
      const hesitates = hasAnticipations && index === this.cards.length - 1;
      const flip = () => {
        // The skin is looked up when the card's own step runs, and is undefined for a symbol that
        // was never given one.
        card.load(symbols[index], this.skins.get(symbols[index]));
        card.flip(true, hesitates);
      };
      return [run(flip), wait(hesitates ? HESITATION_STEP : FLIP_STEP)];
    });
    const completion = run(() => this.complete(scenarioToContinue));
    this.action = inTurn(...flips, this.merged ? this.createMerge(symbols[0], completion) : completion);
    this.action.play();
  }

  playRestoreAnimation({ instant, scenarioToContinue }: SlotRestoreVO): void {
    const complete = () => {
      this.merged = false;
      this.complete(scenarioToContinue);
    };
    if (instant) {
      this.showBacks();
      complete();
      return;
    }
    this.stop();
    const last = this.cards.at(-1);
    // At most one card carries the callback, so the event goes out once. After a merge no card
    // does, and the end of the reset clip completes instead.
    for (const card of this.cards) card.flip(false, false, card === last && !this.merged ? complete : undefined);
    if (!this.merged) return;
    this.action = playClip(this.animation, MERGE_RESET);
    this.action.play(complete);
  }

  /** It shows from the next turn on. */
  setGoldenSkin(symbol: string, skin: GoldenSkinVO | null): void {
    this.skins.set(symbol, skin);
  }

  setCardsBackGoldenSkin(skin: GoldenSkinVO | null): void {
    for (const card of this.cards) card.loadBack(skin);
  }

  /**
   * Takes Card_0, Card_1 and so on up to the first number that is absent; a gap would leave out
   * the cards behind it.
   */
  private findCards(): SlotCardViewLogic[] {
    const cards: SlotCardViewLogic[] = [];
    const next = () => this.viewData.find(`Card_${cards.length}`);
    for (let node = next(); node; node = next()) cards.push(new SlotCardViewLogic(node));
    return cards;
  }

  private createMerge(symbol: string, completion: ViewAction): ViewAction {
    const sparks = this.viewData.requireComponent(ParticleSystem, 'Sparks');
    return atOnce(
      playClip(this.animation, MERGE),
      new AudioViewAction(AudioAssetsNames.SLOT_MERGE),
      onClipEvent(
        this.animation,
        'audio',
        new AudioViewAction(AudioAssetsNames.getSlotCombinationSound(symbol)),
        run(() => sparks.play()),
      ),
      onClipEvent(this.animation, 'mergeEnd', completion),
    );
  }

  /**
   * The flips are started by the sequence but run on the cards, so each card has to be stopped as
   * well.
   */
  private stop(): void {
    this.action?.stop();
    for (const card of this.cards) {
      card.stopAction();
      card.resetAnimation();
    }
  }

  /** From wherever a merge or its reset has been cut short. */
  private showBacks(): void {
    this.stop();
    AnimationUtils.prepareComplexAnimator(this.animation, true, MERGE);
    for (const card of this.cards) card.setState(false);
  }

  private complete(scenario: string | undefined): void {
    this.dispatchEvent(new Event(SlotViewLogic.SPIN_COMPLETED, scenario));
  }
}
