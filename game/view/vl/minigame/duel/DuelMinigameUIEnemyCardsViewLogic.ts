import { Animation } from '#engine/animation/Animation';
import type { Node } from '#engine/core/Node';
import { AudioAssetsNames } from '#game/constants/assets/AudioAssetsNames';
import { type DuelMinigameCards, EnemyCards } from '#game/constants/minigame/duel/DuelMinigameCards';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import type { DuelAnimationVO } from '#game/model/minigame/duel/vo/DuelAnimationVO';
import type { DuelCardInfoVO } from '#game/model/minigame/duel/vo/DuelCardInfoVO';
import { ArrayUtils } from '#game/utils/ArrayUtils';
import { AudioUtils } from '#game/utils/AudioUtils';
import { Event } from '#game/utils/Event';
import { RandomUtils } from '#game/utils/RandomUtils';
import type { ViewAction } from '#game/view/vl/actions/ViewAction';
import { atOnce, playClip, run, tweenTo } from '#game/view/vl/actions/viewSteps';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { DuelCardViewLogic } from './DuelCardViewLogic';

const CARDS_OFFSET = DuelCardViewLogic.SPACING;
const CARD_ON_SCREEN = 9;
const FULL_LENGTH = CARD_ON_SCREEN * CARDS_OFFSET;
/** A card further left than this goes round to the right end. */
const CARD_LEFT_BORDER = 3 * CARDS_OFFSET;
const CARD_RIGHT_BORDER = FULL_LENGTH - CARD_LEFT_BORDER;
/** The card that the stop clips bring to the middle, from where it stands after a whole turn. */
const TARGET_CARD_ID = 7;
const MOVEMENT_CICLE_DURATION = 620;
const MIN_TURNS = 2;
/** The clip numbered 1 lingers at the right neighbour, that numbered 2 at the left. */
const STOP_ANIMATION_PREFIX = 'EnemyCardSlowDown_';

/** The opponent's cards, spinning past until his choice is known. */
export class DuelMinigameUIEnemyCardsViewLogic extends ViewLogic {
  static readonly CICLE_MOVEMENT_COMPLETED = 'movementCompleted';

  /** The opponent's choice, once the server has told it. */
  targetType: DuelMinigameCards | undefined;

  private readonly animation = this.viewData.requireComponent(Animation);
  private readonly cards: DuelCardViewLogic[];
  private travelled = 0;
  private lastTick = CARD_RIGHT_BORDER - CARDS_OFFSET;
  private turn: ViewAction | undefined;

  constructor(node: Node, dealt: readonly DuelCardInfoVO[]) {
    super(node);
    this.cards = Array.from(
      { length: CARD_ON_SCREEN },
      (_, id) => new DuelCardViewLogic(node.require('Offset'), id, dealt[id % dealt.length], true),
    );
    this.offset = 0;
    node.on('tick', playTick, this);
  }

  /** How far the strip has moved; negative, since it moves left. */
  get offset(): number {
    return -this.travelled;
  }
  set offset(value: number) {
    this.travelled = -value;
    for (const card of this.cards) {
      const x = CARD_RIGHT_BORDER + CARDS_OFFSET * card.id + value;
      card.x = x + FULL_LENGTH * Math.max(Math.ceil((-CARD_LEFT_BORDER - x) / FULL_LENGTH), 0);
    }
    if (this.travelled - this.lastTick < CARDS_OFFSET) return;
    this.lastTick = this.travelled;
    playTick();
  }

  getTargetCard(): DuelCardViewLogic {
    return this.cards[TARGET_CARD_ID];
  }

  /** Only whole turns are run, so the stop always begins from the same place. */
  runMovementCicle(turns = 1): void {
    const to = { offset: -turns * FULL_LENGTH };
    this.turn = tweenTo(this, to, MOVEMENT_CICLE_DURATION);
    this.turn.play(() => {
      if (this.targetType === undefined || turns < MIN_TURNS) this.runMovementCicle(turns + 1);
      else this.dispatchEvent(new Event(DuelMinigameUIEnemyCardsViewLogic.CICLE_MOVEMENT_COMPLETED));
    });
  }

  createStopCarouselActions(duel: DuelAnimationVO): ViewAction[] {
    const variant = RandomUtils.getRandomNumber(1, 2);
    return [
      run(() => this.arrangeStop(duel, variant === 1 ? 1 : -1)),
      playClip(this.animation, STOP_ANIMATION_PREFIX + variant),
      // The battle clips count from the middle of the carousel, not of the strip.
      run(() => this.getTargetCard().getNode().reparent(this.viewData)),
    ];
  }

  createDisappearAction(): ViewAction {
    const others = this.cards.filter(({ id }) => id !== TARGET_CARD_ID);
    return atOnce(...others.map((card) => card.createDisappearAnimation()));
  }

  /** While they are still out of sight. On the side where the strip lingers lies the card that the player fears. */
  private arrangeStop({ enemyType, oppositeToPlayer }: DuelAnimationVO, lingerSide: 1 | -1): void {
    const others = ArrayUtils.shuffle(ArrayUtils.removeElements(EnemyCards, enemyType));
    const [nearMiss, third] = others[1] === oppositeToPlayer ? [...others].reverse() : others;
    this.getTargetCard().setType(enemyType);
    this.cards[TARGET_CARD_ID + lingerSide].setType(nearMiss);
    this.cards[TARGET_CARD_ID - lingerSide].setType(third);
    this.cards[0].x += FULL_LENGTH;
  }
}

const playTick = () => AudioUtils.play(BundleAssetsLoader.getAudio(AudioAssetsNames.DUEL_TICK));
