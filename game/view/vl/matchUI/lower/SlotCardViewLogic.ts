/*
 * Shows a card by one of its two sides and turns it over with a clip. A flip first sets the side
 * it starts from, then plays; events inside the clip start the sound and swap the sides, so the
 * timing of both belongs to the clip and not to the code. The pictures of the sides can be loaded
 * whichever side is up.
 */
import { Animation } from '#engine/animation/Animation';
import type { Node } from '#engine/core/Node';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { AudioAssetsNames } from '#game/constants/assets/AudioAssetsNames';
import { CompoundItem } from '#game/constants/goldenBoot/CompoundItem';
import { GoldenSkinItem } from '#game/constants/goldenBoot/GoldenSkinItem';
import { GoldenSkinViewType } from '#game/constants/goldenBoot/GoldenSkinViewType';
import type { GoldenSkinVO } from '#game/model/goldenBoot/vo/GoldenSkinVO';
import { AnimationUtils } from '#game/utils/AnimationUtils';
import { AudioViewAction } from '#game/view/vl/actions/AudioViewAction';
import type { ViewAction } from '#game/view/vl/actions/ViewAction';
import { atOnce, onClipEvent, playClip, run } from '#game/view/vl/actions/viewSteps';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { GoldenSkinLoader } from '#game/view/vl/goldenBoot/GoldenSkinLoader';

/**
 * Each clip goes with its own sound. Both need the events 'audio' and 'cardFlip': without the
 * latter the card would end on the side it started from.
 */
const PLAIN = { clip: 'SlotCardFlip', sound: AudioAssetsNames.CARD_FLIP };
const HESITATING = { clip: 'SlotCardAntisipationFlip', sound: AudioAssetsNames.CARD_ANTICIPATION };

export class SlotCardViewLogic extends ViewLogic {
  private readonly animation = this.viewData.requireComponent(Animation);
  private readonly face = new GoldenSkinLoader(CompoundItem.SLOT_CARD, '', this.viewData.require('Icon'));
  private readonly back = new GoldenSkinLoader(
    GoldenSkinItem.CARDS_BACK,
    GoldenSkinViewType.SLOT,
    this.viewData.require('CardBack'),
  );
  private action: ViewAction | undefined;

  constructor(node: Node) {
    super(node);
    // A new card lies face down.
    this.setState(false);
  }

  /**
   * The symbol is used twice, for the plain picture and as the key with which the skin's loader is
   * called.
   */
  load(symbol: string, skin?: GoldenSkinVO | null): void {
    this.face.loadSkinOr(AssetsNames.getSlotCard(symbol), skin, symbol);
  }

  loadBack(skin: GoldenSkinVO | null): void {
    this.back.loadSkinOr(AssetsNames.SLOT_CARD_BACK, skin);
  }

  /** The sides change places at the moment when the card is edge-on. */
  flip(faceUp: boolean, anticipation = false, onComplete?: () => void): void {
    const { clip, sound } = anticipation ? HESITATING : PLAIN;
    // Comes before the sides are set, so that an earlier flip still under way does not swap them
    // afterwards.
    this.stopAction();
    // The start is forced to the opposite side: flip(true) begins with the back even if the face
    // was already up.
    this.setState(!faceUp);
    this.action = atOnce(
      playClip(this.animation, clip),
      onClipEvent(this.animation, 'audio', new AudioViewAction(sound)),
      onClipEvent(
        this.animation,
        'cardFlip',
        run(() => this.setState(faceUp)),
      ),
    );
    this.action.play(onComplete);
  }

  /**
   * The only place that switches the sides, which keeps exactly one of them on. It changes them at
   * once, without a clip.
   */
  setState(faceUp: boolean): void {
    this.face.getNode().active = faceUp;
    this.back.getNode().active = !faceUp;
  }

  resetAnimation(): void {
    // Names the plain clip even after a hesitating flip, and leaves open which side is up, which
    // is for setState() to decide.
    AnimationUtils.prepareComplexAnimator(this.animation, true, PLAIN.clip);
  }

  stopAction(): void {
    // Does nothing before the first flip.
    this.action?.stop();
  }
}
