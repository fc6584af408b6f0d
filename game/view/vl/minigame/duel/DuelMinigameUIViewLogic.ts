/*
 * Runs the card play as separate stages, each started by a public method. The intro deals the hand
 * and unlocks it, and a tapped card is forwarded as CARD_SELECTED. The selection clears the other
 * cards away and sets the carousel turning; the clash needs the carousel's whole turns to be over.
 * The rewards lead on to the Continue button by themselves, while the other stages wait for the
 * owner, who hears of their progress by events.
 */
import { Easing } from '@tweenjs/tween.js';
import { Animation } from '#engine/animation/Animation';
import type { Node } from '#engine/core/Node';
import { AudioAssetsNames } from '#game/constants/assets/AudioAssetsNames';
import type { FlyingIconType } from '#game/constants/flyingIcon/FlyingIconType';
import type { DuelMinigameCards } from '#game/constants/minigame/duel/DuelMinigameCards';
import type { FlyingIconTargetVO } from '#game/model/flyingIcon/vo/FlyingIconTargetVO';
import type { DuelAnimationVO } from '#game/model/minigame/duel/vo/DuelAnimationVO';
import type { DuelUIVO } from '#game/model/minigame/duel/vo/DuelUIVO';
import type { DuelViewResultVO } from '#game/model/minigame/duel/vo/DuelViewResultVO';
import { AnimationUtils } from '#game/utils/AnimationUtils';
import { Event, eventName } from '#game/utils/Event';
import { AudioViewAction } from '#game/view/vl/actions/AudioViewAction';
import { fadeTo } from '#game/view/vl/actions/fadeTo';
import { SimultaneousViewAction } from '#game/view/vl/actions/SimultaneousViewAction';
import type { ViewAction } from '#game/view/vl/actions/ViewAction';
import { atOnce, inTurn, playClip, run, wait } from '#game/view/vl/actions/viewSteps';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { RewardListViewLogic } from '#game/view/vl/rewards/RewardListViewLogic';
import { DuelCardViewLogic } from './DuelCardViewLogic';
import { DuelMinigameUIEnemyCardsViewLogic } from './DuelMinigameUIEnemyCardsViewLogic';
import { DuelMinigameUIFXViewLogic } from './DuelMinigameUIFXViewLogic';
import { DuelMinigameUIHelpViewLogic } from './DuelMinigameUIHelpViewLogic';
import { DuelMinigameUIInstructionViewLogic } from './DuelMinigameUIInstructionViewLogic';

/**
 * These five are in milliseconds.
 */
const FADE_DURATION = 200;
const AVATAR_DELAY = 600;
const CARD_BATTLE_DELAY = 400;
const CARD_MOVE_DELAY = 300;
const INFO_FADE_DURATION = 500;

/** By the events of the clips, which bubble up from the flashes and the cards. */
const SOUNDS = {
  blast: AudioAssetsNames.DUEL_BLAST,
  whoosh: AudioAssetsNames.DUEL_CARD_WHOOSH,
  won: AudioAssetsNames.DUEL_WON,
  lost: AudioAssetsNames.DUEL_LOST,
};

/** The card play of a duel, over its 3D scene: the rivals, the choice, the carousel, the clash and the rewards. */
export class DuelMinigameUIViewLogic extends ViewLogic {
  static readonly CARD_SELECTED = eventName<DuelMinigameCards>('cardSelected');
  static readonly ENEMY_CARDS_CICLE_MOVEMENT_COMPLETED = 'enemyCardsCicleMovementCompleted';
  static readonly CARD_BATTLE_COMPLETED = 'cardBattleCompleted';
  static readonly CONTINUE_CLICKED = 'continueClicked';
  static readonly FADE_OUT_COMPLETED = 'FadeOutCompleted';

  /**
   * Open to the owner, because this class never sets targetType on it, and the carousel turns on
   * until someone does.
   */
  readonly enemyCardController: DuelMinigameUIEnemyCardsViewLogic;

  private readonly animation = this.viewData.requireComponent(Animation);
  private readonly hand = this.viewData.requireComponent(Animation, 'MyCards');
  private readonly cards: DuelCardViewLogic[];
  private readonly instruction = new DuelMinigameUIInstructionViewLogic(this.viewData.require('Instruction'));
  private readonly fx = new DuelMinigameUIFXViewLogic(this.viewData.require('FX'));
  private readonly help = new DuelMinigameUIHelpViewLogic(this.viewData.require('Help'));
  private readonly infoButton = this.viewData.require('InfoButton');
  private readonly rewards = new RewardListViewLogic(this.viewData.require('ResultContent/RewardGroup/Layout'));
  /** Sequences may overlap. Never played itself, this holds them all so that they stop with the view. */
  private readonly sequences = new SimultaneousViewAction();
  private infoFade: ViewAction | undefined;
  /**
   * Set once by playFadeOut and not cleared again; it silences Continue.
   */
  private isLeaving = false;

  constructor(node: Node, { myCards, opponentCards, me, enemy }: DuelUIVO) {
    super(node);
    this.instruction.myAvatar.setData(me);
    this.instruction.enemyAvatar.setData(enemy);
    this.cards = myCards.map((card, slot) => new DuelCardViewLogic(this.hand.node, slot, card, false));
    // Ids 0, 1 and 2 stand at minus one SPACING, 0 and plus one SPACING, so a hand of three is
    // centred on its node.
    for (const card of this.cards) card.x = DuelCardViewLogic.SPACING * (card.id - 1);
    AnimationUtils.prepareComplexAnimator(this.hand);
    this.enemyCardController = new DuelMinigameUIEnemyCardsViewLogic(node.require('EnemyCards'), opponentCards);
    this.help.setDataCards(myCards);
    this.listen();
  }

  /**
   * The deal runs beside the instruction's clip, so the choice opens as soon as the hand's own
   * clip has ended, even if the instruction is still appearing.
   */
  playIntro(openHelp: boolean): void {
    const deal = inTurn(
      playClip(this.hand, 'CardsAppear'),
      run(() => this.offerChoice(openHelp)),
    );
    this.play([
      atOnce(this.instruction.createAnimation('AvatarsAppear'), this.fx.createAvatarFX()),
      wait(AVATAR_DELAY),
      atOnce(this.instruction.createAnimation('InstructionAppear'), deal),
    ]);
  }

  /**
   * Locks the hand before anything moves, so that no second card can be chosen. The carousel
   * starts when the last step has ended; it makes at least two turns and then goes on until
   * targetType is known.
   */
  playCardSelection({ type }: Pick<DuelAnimationVO, 'type'>): void {
    const chosen = this.cardOf(type);
    this.lockCards(true);
    this.help.close();
    this.fadeInfoButton(0);
    // Compared by identity and not by type, so just one card stays even if two in the hand share a
    // type.
    const reactions = this.cards.map((card) =>
      card === chosen ? card.createSelectAnimation() : card.createDisappearAnimation(),
    );
    this.play(
      [
        atOnce(...reactions),
        wait(CARD_MOVE_DELAY),
        chosen.createMoveAnimation(),
        this.instruction.createAnimation('VSAppear'),
      ],
      () => this.enemyCardController.runMovementCicle(),
    );
  }

  /**
   * Call it after ENEMY_CARDS_CICLE_MOVEMENT_COMPLETED, since the stop clips count on a strip that
   * stands at a whole turn.
   */
  playCardBattle(duel: DuelAnimationVO): void {
    const carousel = this.enemyCardController;
    // Built before the carousel has stopped. That works because the target card is picked by a
    // fixed index, and its type is set later, in the first of the stop steps. The two cards get
    // opposite flags: with success true the player's card fights as the winner and the opponent's
    // as the loser.
    const clash = atOnce(
      this.fx.createCardsFX(duel.success),
      this.cardOf(duel.type).createBattleAnimation(duel.success),
      carousel.getTargetCard().createBattleAnimation(!duel.success),
    );
    this.play(
      [
        ...carousel.createStopCarouselActions(duel),
        carousel.createDisappearAction(),
        this.instruction.createAnimation('InstructionDisappear'),
        clash,
        wait(CARD_BATTLE_DELAY),
      ],
      () => this.dispatchEvent(new Event(DuelMinigameUIViewLogic.CARD_BATTLE_COMPLETED)),
    );
  }

  /**
   * An empty list hides the reward row, but the clip still plays and Continue still follows.
   */
  playRewardAnimation({ rewards }: DuelViewResultVO): void {
    this.rewards.setData(rewards);
    this.rewards.setActive(rewards.length > 0);
    this.play([playClip(this.animation, 'DuelMinigameReward')], () => this.playContinueButtonAppear());
  }

  playContinueButtonAppear(): void {
    this.play([playClip(this.animation, 'DuelUIContinueButtonAppear')]);
  }

  playFadeOut(): void {
    // Raised before the fade begins, so a tap on Continue during its 200 milliseconds sends
    // nothing.
    this.isLeaving = true;
    this.play([fadeTo(this.viewData, 0, FADE_DURATION, Easing.Linear.None)], () =>
      this.dispatchEvent(new Event(DuelMinigameUIViewLogic.FADE_OUT_COMPLETED)),
    );
  }

  getFlyingIconSource(type: FlyingIconType): FlyingIconTargetVO {
    return this.rewards.getFlyingIconSource(type);
  }

  /** A tap may be refused by an input block, so the cards and Continue lock only when theirs has been taken. */
  private listen(): void {
    for (const card of this.cards) this.forward(card, DuelCardViewLogic.CLICKED, DuelMinigameUIViewLogic.CARD_SELECTED);
    this.forward(
      this.enemyCardController,
      DuelMinigameUIEnemyCardsViewLogic.CICLE_MOVEMENT_COMPLETED,
      DuelMinigameUIViewLogic.ENEMY_CARDS_CICLE_MOVEMENT_COMPLETED,
    );
    // The hand is locked and unlocked as a whole, so its first card tells whether the choice is
    // open. Help stays shut outside that time.
    this.onTap(this.infoButton, () => this.cards[0].locked || this.help.open());
    this.onTap('ResultContent/ButtonContinue', () => {
      if (!this.isLeaving) this.dispatchEvent(new Event(DuelMinigameUIViewLogic.CONTINUE_CLICKED));
    });
    // The keys are the event names, so a new entry in SOUNDS is enough to give another clip event
    // its sound.
    for (const [event, sound] of Object.entries(SOUNDS)) {
      this.viewData.on(event, () => new AudioViewAction(sound).play(), this);
    }
  }

  private offerChoice(openHelp: boolean): void {
    this.lockCards(false);
    // Starts the fade from nothing, whatever opacity the button had before.
    this.infoButton.opacity = 0;
    this.fadeInfoButton(255);
    if (openHelp) this.help.open();
  }

  /**
   * Switches the button on for both directions, since a fade-out has to be seen too. At the end
   * 255 leaves it on and 0 switches it off. An earlier fade is stopped first, or two of them would
   * pull at the same opacity.
   */
  private fadeInfoButton(opacity: number): void {
    this.infoButton.active = true;
    this.infoFade?.stop();
    this.infoFade = fadeTo(this.infoButton, opacity, INFO_FADE_DURATION);
    this.infoFade.play(() => {
      this.infoButton.active = opacity > 0;
    });
  }

  private lockCards(locked: boolean): void {
    for (const card of this.cards) card.locked = locked;
  }

  /**
   * A type that is not in the hand gives the first card, so the callers get a card as long as the
   * hand is not empty.
   */
  private cardOf(type: DuelMinigameCards): DuelCardViewLogic {
    return this.cards.find((card) => card.type === type) ?? this.cards[0];
  }

  /**
   * Runs the steps one after another and calls done after the last. The info button's fade does
   * not pass through here: it has a field of its own, because a new one must replace the one
   * before.
   */
  private play(steps: ViewAction[], done?: () => void): void {
    const sequence = inTurn(...steps);
    this.sequences.addAction(sequence);
    sequence.play(done);
  }
}
