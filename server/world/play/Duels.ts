/*
 * Settles a duel in two calls: offer deals a strength to each card and holds them with the
 * opponent, and play judges the chosen card by what was held. The outcome then runs through the
 * rest of the match: goal points go to the bar, a loss can cost metres, the opponent gets news,
 * and a win may lead on to a gate shot. A scripted result, if one is queued, replaces the draws
 * for both the win and the gate shot.
 */
import { SlotActionType } from '#game/constants/game/SlotActionType';
import { DuelMinigameCardChances } from '#game/constants/minigame/duel/DuelMinigameCardChances';
import { EnemyCards } from '#game/constants/minigame/duel/DuelMinigameCards';
import { NewsMessageType } from '#game/constants/news/NewsMessageType';
import { GoodsType } from '#game/constants/score/GoodsType';
import type { DuelInfoJson } from '#game/model/network/wire/game';
import type { DuelJson } from '#game/model/network/wire/minigame';
import { opponentAnswer } from '../../answers/player';
import { Refusal } from '../../Refusal';
import { valueIn } from '../rules';
import { isPerson, type Person } from '../State';
import type { World } from '../World';
import type { Position } from './Pitch';
import { DUEL, skillEdge } from './tables';

const { DUEL_MINIGAME } = SlotActionType;
const { LOW, MID, HIGH, VERY_HIGH } = DuelMinigameCardChances;

/** One move against one opponent. Its strength gives the odds, and its kind the prize. */
export class Duels {
  constructor(private readonly world: World) {}

  offer(position: Position<Person>, playersNearby: unknown[]): DuelInfoJson {
    const { random, pitch, turns } = this.world;
    const opponent = pitch.opponent(position, playersNearby);
    const strengths = random.sample([LOW, MID, HIGH, VERY_HIGH], DUEL.cards.length);
    // The strengths are held in the order of DUEL.cards, because play finds the strength of a card
    // by its index there.
    turns.hold(position, { type: DUEL_MINIGAME, opponentId: opponent?.id, strengths });
    const cards = DUEL.cards.map(({ type, opposite }, index) => ({ type, opposite, chances: strengths[index] }));
    return {
      ...opponentAnswer(opponent),
      playerCards: cards,
      // A defence is as strong as the move that it stops is weak.
      opponentCards: cards.map(({ type, opposite, chances }) => ({
        type: opposite,
        opposite: type,
        chances: LOW + VERY_HIGH - chances,
      })),
    };
  }

  play(person: Person, move: number): DuelJson {
    const { random, turns, pitch, spoils, gateShots, script } = this.world;
    const { position, offer } = turns.held(person, DUEL_MINIGAME);
    const card = DUEL.cards.find(({ type }) => type === move);
    if (!card) throw new Refusal('No such card');
    // A refused card leaves the action as it was. Clearing comes before gateShots.offer, which
    // holds the next one.
    person.account.action = undefined;

    const forced = script.duels.shift();
    // A scripted 'lost' loses and any other scripted word wins, but only 'gateShot' goes on to a
    // shot, and only with a card whose gateShotChance is above 0.
    const success = forced ? forced !== 'lost' : this.wins(person, offer.strengths[DUEL.cards.indexOf(card)]);
    const mayGoOn = success && card.gateShotChance > 0;
    const goesOn = mayGoOn && (forced ? forced === 'gateShot' : random.chance(card.gateShotChance));
    const reward = spoils.worth(position, success ? card.pay : DUEL.lost);
    const points = valueIn(reward, GoodsType.GOAL_POINTS);
    // Called without a distance, strike leaves the player where he stands, unlike a gate shot that
    // scores.
    if (points > 0) pitch.strike(position, points);
    if (!success) pitch.dropBack(position, card.setback);
    this.tellOpponent(offer.opponentId, person, success);
    return {
      success,
      opponentChoice: success ? random.pick(EnemyCards.filter((each) => each !== card.opposite)) : card.opposite,
      reward,
      levelUpInfo: spoils.award(position, reward),
      gateShot: goesOn ? gateShots.offer(position) : undefined,
    };
  }

  /**
   * Skill is a second chance, drawn only if the first fails: odds of 0.5 with an edge of 0.1 win
   * 0.5 + 0.5 * 0.1 = 0.55 of the time.
   */
  private wins({ account }: Person, strength: DuelMinigameCardChances): boolean {
    const { random } = this.world;
    return random.chance(DUEL.odds[strength]) || random.chance(skillEdge(account.skills.defend));
  }

  /**
   * The result is told from the opponent's side, so the player's success arrives here as hasLost.
   */
  private tellOpponent(opponentId: string | undefined, from: Person, hasLost: boolean): void {
    const opponent = this.world.players.find(opponentId);
    const type = hasLost ? NewsMessageType.OPPONENT_LOST_DUEL : NewsMessageType.OPPONENT_WON_DUEL;
    if (opponent && isPerson(opponent)) this.world.news.add(opponent, type, { from });
  }
}
