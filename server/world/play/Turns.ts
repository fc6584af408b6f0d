import { SlotActionType } from '#game/constants/game/SlotActionType';
import { SlotSymbolType } from '#game/constants/game/SlotSymbolType';
import { GoodsType } from '#game/constants/score/GoodsType';
import type { GoActionJson, GoJson } from '#game/model/network/wire/game';
import { outdated, Refusal } from '../../Refusal';
import { energy, maxShields } from '../rules';
import type { Action, Minigame, Person } from '../State';
import type { World } from '../World';
import { minigameOf, payOf } from './hands';
import { isPenalty, type Position } from './Pitch';
import { HANDS, IDLE_CARD, isStakeOpenTo, NOVELTY, ZONES } from './tables';

const PENALTY_COLUMN = 3;

/** A press of GO: the stake is paid, three cards are dealt, and they decide the rest. */
export class Turns {
  constructor(private readonly world: World) {}

  go(position: Position<Person>, playersNearby: unknown[] = []): GoJson {
    const { wallets, spoils, script } = this.world;
    const { player, stake } = position;
    if (!isStakeOpenTo(player, stake)) {
      throw new Refusal('No such stake at this level');
    }
    wallets.pay(player, energy(stake));
    player.multiplier = stake;
    player.account.action = undefined;

    const symbols = script.hands.shift() ?? this.deal(position);
    const rewards = spoils.worth(position, payOf(symbols));
    const levelUp = spoils.award(position, rewards);
    const minigame = minigameOf(symbols);
    const action = minigame ? this.open(position, minigame, playersNearby) : { type: SlotActionType.NONE };
    return { symbols, rewards, action, levelUp, ...wallets.stamina(player) };
  }

  /** Opens a minigame, in place of any that was left unplayed. */
  open(position: Position<Person>, type: Minigame, playersNearby: unknown[] = []): GoActionJson {
    const { gateShots, passes, duels, presents } = this.world;
    const { minigamesMet } = position.player.account;
    if (!minigamesMet.includes(type)) minigamesMet.push(type);
    switch (type) {
      case SlotActionType.GATE_SHOT_MINIGAME:
        return { type, gateShotInfo: gateShots.offer(position) };
      case SlotActionType.PASS_THE_BALL:
        return { type, passInfo: passes.offer(position) };
      case SlotActionType.DUEL_MINIGAME:
        return { type, duelInfo: duels.offer(position, playersNearby) };
      case SlotActionType.PRESENT:
        return { type, presents: presents.offer(position) };
    }
  }

  /** Notes what the player has been offered, until he answers. */
  hold({ match, segmentId, side, player, stake }: Position<Person>, offer: Action): void {
    player.account.action = { matchId: match.id, segmentId, side, stake, offer };
  }

  /** What the player has been offered, which must be of that kind. It still stands when its segment has closed. */
  held<Type extends Minigame>(player: Person, type: Type) {
    const { action } = player.account;
    // His pick has crossed the whistle, which is about to end the game on his client as well.
    if (action?.isReturned) throw outdated('The gift has been given back');
    const match = action && this.world.state.matches.get(action.matchId);
    if (!match || !isOfType(action.offer, type)) throw new Refusal('No such minigame is open');
    const { segmentId, side, stake } = action;
    const position: Position<Person> = { match, segmentId, side, player, stake };
    return { position, offer: action.offer };
  }

  private deal(position: Position<Person>): string {
    const { random, pitch } = this.world;
    const distance = pitch.distance(position);
    const zone = ZONES.findIndex(({ range: [, to] }) => distance <= to);
    const column = isPenalty(position) ? PENALTY_COLUMN : zone;
    const hand = random.weighted(Object.keys(HANDS), (each) => HANDS[each][column] * this.favour(position, each));
    const cards = [...hand].map((card) => (card === IDLE_CARD ? random.pick(ZONES[zone].availableMinigames) : card));
    return random.shuffle(cards).join('');
  }

  /** 0 for a hand that would be of no use to the player. */
  private favour(position: Position<Person>, hand: string): number {
    const { wallets, pitch, presents } = this.world;
    const { player } = position;
    const minigame = minigameOf(hand);
    if (minigame === SlotActionType.PRESENT && !presents.canOffer(player)) return 0;
    if (minigame) return player.account.minigamesMet.includes(minigame) ? 1 : NOVELTY;
    if (hand.includes(SlotSymbolType.LOW)) return pitch.room(position) >= 1 ? 1 : 0;
    if (hand.includes(SlotSymbolType.SHIELD))
      return wallets.balance(player, GoodsType.SHIELD) < maxShields(player) ? 1 : 0;
    return 1;
  }
}

function isOfType<Type extends Minigame>(offer: Action, type: Type): offer is Extract<Action, { type: Type }> {
  return offer.type === type;
}
