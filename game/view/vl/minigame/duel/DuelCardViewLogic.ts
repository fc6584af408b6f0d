/*
 * Creates a card node, adds it to a row and offers its clips as actions for the caller to play.
 * Type and chances decide the picture, texts and colours. A card of the hand dispatches its type
 * when tapped while unlocked; a top card has no tap handler and hides its chances. `id` is also
 * part of some clip names, so the node's animation needs clips for every place that is used.
 */
import { Animation } from '#engine/animation/Animation';
import type { Node } from '#engine/core/Node';
import { Color } from '#engine/math/Color';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { AudioAssetsNames } from '#game/constants/assets/AudioAssetsNames';
import { DuelMinigameCardChances } from '#game/constants/minigame/duel/DuelMinigameCardChances';
import { DuelMinigameCards } from '#game/constants/minigame/duel/DuelMinigameCards';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import type { DuelCardInfoVO } from '#game/model/minigame/duel/vo/DuelCardInfoVO';
import { AudioUtils } from '#game/utils/AudioUtils';
import { Event, eventName } from '#game/utils/Event';
import { I18n } from '#game/utils/I18n';
import { MultiSpriteComponent } from '#game/view/component/MultiSpriteComponent';
import type { ViewAction } from '#game/view/vl/actions/ViewAction';
import { playClip } from '#game/view/vl/actions/viewSteps';
import { TweenableNodeViewLogic } from '#game/view/vl/core/TweenableNodeViewLogic';
import { setLabel } from '#game/view/vl/label/setLabel';

const RED = new Color(255, 38, 69);
const ORANGE = new Color(255, 129, 38);

/** The defence cards are all red. */
const ATTACK_COLORS: Partial<Record<DuelMinigameCards, Color>> = {
  [DuelMinigameCards.DRIBBLE]: ORANGE,
  [DuelMinigameCards.SHOT]: new Color(83, 182, 255),
  [DuelMinigameCards.PASS]: new Color(56, 246, 90),
};

/**
 * A value without an entry here is written in black.
 */
const CHANCES_COLORS: Partial<Record<DuelMinigameCardChances, Color>> = {
  [DuelMinigameCardChances.LOW]: RED,
  [DuelMinigameCardChances.MID]: ORANGE,
  [DuelMinigameCardChances.HIGH]: new Color(32, 224, 67),
  [DuelMinigameCardChances.VERY_HIGH]: new Color(173, 83, 250),
};

/** A card of the player's hand or, as a top card, of the opponent's carousel. */
export class DuelCardViewLogic extends TweenableNodeViewLogic {
  static readonly CLICKED = eventName<DuelMinigameCards>('clicked');
  /** From one card of a row to the next. */
  static readonly SPACING = 340;

  /**
   * Only a starting value: the constructor replaces it through setType.
   */
  type = DuelMinigameCards.DRIBBLE;

  private readonly animation = this.viewData.requireComponent(Animation);
  /**
   * A new card ignores taps until its owner unlocks it.
   */
  private isLocked = true;

  /** Adds a new card to the row, at the place `id`. */
  constructor(
    row: Node,
    readonly id: number,
    { type, chances }: DuelCardInfoVO,
    readonly isTopCard: boolean,
  ) {
    super(BundleAssetsLoader.instantiate(AssetsNames.DUEL_MINIGAME_UI_CARD));
    this.viewData.name = `DuelCard_${id}`;
    row.addChild(this.viewData);
    this.viewData.require('CardImage/CardChancesBg').active = !isTopCard;
    this.setType(type, chances);
    if (!isTopCard) this.onTap(this.viewData, this.onClicked);
  }

  get locked(): boolean {
    return this.isLocked;
  }
  /** A card that can be picked beckons. */
  set locked(locked: boolean) {
    this.isLocked = locked;
    const beckon = `CardBeckon_${this.id}`;
    if (!locked) this.animation.play(beckon);
    else if (this.animation.isPlaying(beckon)) {
      // Stopping alone would leave the card wherever the beckoning had got to, so it is posed at
      // the clip's first moment. The check above keeps locking from cutting off another clip, such
      // as the selection.
      this.animation.stop();
      this.animation.pose(beckon, 0);
    }
  }

  setType(type: DuelMinigameCards, chances?: DuelMinigameCardChances): void {
    this.type = type;
    // The type itself serves as the index of the picture, so the sprites on CardImage must be in
    // the order of the enum's values.
    this.viewData.requireComponent(MultiSpriteComponent, 'CardImage').selectedSprite = type;
    this.write('Title', `card_${type}`, ATTACK_COLORS[type] ?? RED);
    // When no chances are passed, the label keeps its former text and colour.
    if (chances) this.write('CardChancesBg/Label', `chances_${chances}`, CHANCES_COLORS[chances] ?? Color.BLACK);
  }

  createSelectAnimation(): ViewAction {
    return this.clip('CardSelect');
  }

  createDisappearAnimation(): ViewAction {
    return this.clip(this.isTopCard ? 'CardDisappearTop' : 'CardDisappear');
  }

  /**
   * Each place has its own clip: the card with id 2 plays CardCenterMove_2.
   */
  createMoveAnimation(): ViewAction {
    return this.clip(`CardCenterMove_${this.id}`);
  }

  /**
   * A losing top card plays CardBattleTopLoose, a winning card of the hand CardBattleBottom.
   */
  createBattleAnimation(wins: boolean): ViewAction {
    return this.clip(`CardBattle${this.isTopCard ? 'Top' : 'Bottom'}${wins ? '' : 'Loose'}`);
  }

  private clip(name: string): ViewAction {
    return playClip(this.animation, name);
  }

  /**
   * The colour is set on the node of the label that setLabel returns, so text and colour change
   * together.
   */
  private write(path: string, textKey: string, color: Color): void {
    setLabel(this.viewData, `CardImage/${path}`, I18n.get(`scene.game.duelMinigame.${textKey}`)).node.color = color;
  }

  private onClicked(): void {
    // Comes before the sound, so a locked card stays silent as well.
    if (this.locked) return;
    AudioUtils.play(BundleAssetsLoader.getAudio(AudioAssetsNames.TAP_BUTTON));
    // The type is read at the time of the tap, so a card changed by setType reports its new one.
    this.dispatchEvent(new Event(DuelCardViewLogic.CLICKED, this.type));
  }
}
