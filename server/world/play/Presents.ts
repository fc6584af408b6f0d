/*
 * Lets a player choose one of several gifts, each already tied to a team-mate. The offer holds the
 * receivers and gifts, and send looks the choice up there by its index. A person gets the gift as
 * news to claim later, while a simulated player uses it at once in the giver's match and segment.
 */
import { SlotActionType } from '#game/constants/game/SlotActionType';
import { NewsMessageType } from '#game/constants/news/NewsMessageType';
import { GoodsType } from '#game/constants/score/GoodsType';
import type { PresentJson } from '#game/model/network/wire/game';
import type { GoodsJson } from '#game/model/network/wire/goods';
import { Refusal } from '../../Refusal';
import { goods } from '../rules';
import { type Gift, isPerson, type Person, type Player } from '../State';
import type { World } from '../World';
import type { Position } from './Pitch';
import { GIFTS } from './tables';

const { PRESENT, GATE_SHOT_MINIGAME } = SlotActionType;

/**
 * Both the least number of team-mates for an offer and the number of gifts drawn, so that each
 * mate gets a kind.
 */
const OPTIONS = 3;
/** A person claims his gift from the news, where he has no pitch to run metres on. */
const KEEPING_GIFTS = GIFTS.filter(({ pay }) => pay?.type !== GoodsType.DISTANCE);

/** A gift for one of three team-mates, at no cost to the giver. */
export class Presents {
  constructor(private readonly world: World) {}

  canOffer(person: Person): boolean {
    return this.mates(person).length >= OPTIONS;
  }

  /**
   * Sorting keeps the shuffled order within people and within simulated players, so chance still
   * decides who among equals is shown.
   */
  offer(position: Position<Person>): PresentJson[] {
    const { random, turns } = this.world;
    const { player, stake } = position;
    // People first: a gift means more to them.
    const mates = random.shuffle(this.mates(player)).sort((a, b) => Number(isPerson(b)) - Number(isPerson(a)));
    // One person among the mates is enough to rule out metres for all the options, since people
    // are sorted to the front and one is sure to be shown.
    const kinds = random.sample(mates.some(isPerson) ? KEEPING_GIFTS : GIFTS, OPTIONS);
    const options = mates.slice(0, OPTIONS).map((mate, index) => {
      const { pay, viewType } = kinds[index];
      // A kind without pay is a gate shot, which carries the giver's stake as its multiplier.
      const gift: Gift = pay ? { reward: staked(pay, stake) } : { action: GATE_SHOT_MINIGAME, multiplier: stake };
      return { mate, gift, viewType };
    });
    turns.hold(position, { type: PRESENT, options: options.map(({ mate, gift }) => ({ receiverId: mate.id, gift })) });
    return options.map(({ mate: { name, avatarUrl, avatarId, premiumUntil }, gift, viewType }, optionId) => ({
      optionId,
      name,
      avatar: avatarUrl,
      avatarId,
      premiumUntil,
      viewType,
      ...gift,
    }));
  }

  send(person: Person, optionId: number): void {
    const { turns, players, news } = this.world;
    const { position, offer } = turns.held(person, PRESENT);
    const option = offer.options[optionId];
    if (!option) throw new Refusal('No such present');
    person.account.action = undefined;

    // The action is already spent here, so if the receiver can no longer be found the gift lapses
    // without an error.
    const receiver = players.find(option.receiverId);
    if (!receiver) return;
    if (isPerson(receiver)) news.add(receiver, NewsMessageType.PLAYER_PRESENT, { from: person, ...option.gift });
    else this.unwrap({ ...position, player: receiver, stake: receiver.multiplier }, option.gift);
  }

  /** A simulated team-mate makes use of his gift on the spot. */
  private unwrap(position: Position, { reward, action }: Gift): void {
    // Experience counts even when the segment has closed, but metres and shots need an open pitch.
    // A gift of 30 metres with room for 10 moves the player 10.
    const { pitch, players, simulatedPlay } = this.world;
    if (reward?.type === GoodsType.EXPERIENCE) players.gainExperience(position.player, reward.value);
    if (!pitch.isOpen(position)) return;
    if (reward?.type === GoodsType.DISTANCE) pitch.run(position, Math.min(reward.value, pitch.room(position)));
    if (action) simulatedPlay.shoot(position);
  }

  /**
   * People whose news is full are left out, because their gift would have to arrive there. Without
   * a team the list is empty and canOffer says no.
   */
  private mates(person: Person): Player[] {
    const { teams, news } = this.world;
    const team = teams.of(person);
    const hasRoom = (member: Player) => !isPerson(member) || !news.isFull(member);
    return team ? teams.members(team).filter((member) => member !== person && hasRoom(member)) : [];
  }
}

/**
 * At stake 5 a value of 20 becomes 100, but 20 metres stay 20.
 */
function staked({ type, value }: GoodsJson, stake: number): GoodsJson {
  return goods(type, type === GoodsType.DISTANCE ? value : value * stake);
}
