import { SlotActionType } from '#game/constants/game/SlotActionType';
import { SocketCustomEvent } from '#game/constants/network/SocketCustomEvent';
import { NewsMessageType } from '#game/constants/news/NewsMessageType';
import { GoodsType } from '#game/constants/score/GoodsType';
import type { OpponentJson } from '#game/model/network/wire/game';
import type { GateShotJson } from '#game/model/network/wire/minigame';
import { opponentAnswer } from '../../answers/player';
import { Refusal } from '../../Refusal';
import { goalPoints, shields, sumOf, valueIn } from '../rules';
import { isPerson, type Person, type Player } from '../State';
import type { World } from '../World';
import { type Position, squadOf } from './Pitch';
import { GATE_SHOT, skillEdge } from './tables';

const { GATE_SHOT_MINIGAME } = SlotActionType;

/** A shot at one of three targets, of which the keeper covers as many as he has gloves. */
export class GateShots {
  constructor(private readonly world: World) {}

  /** The keeper is the opponent whom the player faces. */
  offer(position: Position<Person>): OpponentJson {
    const keeper = this.world.pitch.opponent(position, [position.player.account.opponentId]);
    this.world.turns.hold(position, { type: GATE_SHOT_MINIGAME, keeperId: keeper?.id });
    return opponentAnswer(keeper);
  }

  play(person: Person, target: number): GateShotJson {
    const { turns, pitch, spoils, players, script } = this.world;
    const { position, offer } = turns.held(person, GATE_SHOT_MINIGAME);
    if (!GATE_SHOT.targets.includes(target)) throw new Refusal('No such target');
    person.account.action = undefined;

    const keeper = players.find(offer.keeperId);
    const forced = script.gateShots.shift();
    const covered = forced ? forcedCover(target, forced === 'saved') : this.cover(keeper, person);
    const success = !covered.includes(target);
    const reward = success
      ? this.prize(position, forced ? forced === 'goal' : this.isFirstGoal(person))
      : spoils.worth(position, GATE_SHOT.saved);
    if (pitch.isOpen(position)) pitch.shoot(position, valueIn(reward, GoodsType.GOAL_POINTS));
    if (keeper && isPerson(keeper)) this.tellKeeper(keeper, person, success);
    // By the time of a late shot he may have joined the next segment, which has set an opponent against him.
    if (success && pitch.isOpen(position)) person.account.opponentId = pitch.opponent(position)?.id;
    const levelUpInfo = spoils.award(position, reward);
    return { success, opponentShields: covered, reward, levelUpInfo, nextOpponent: person.account.opponentId };
  }

  /** A simulated player's shot at a person's goal. True if it goes in. */
  shootAt(keeper: Person, striker: Player): boolean {
    const success = !this.cover(keeper, striker).includes(this.world.random.pick(GATE_SHOT.targets));
    this.tellKeeper(keeper, striker, success);
    return success;
  }

  /** A save wears out the glove that made it. */
  tellKeeper(keeper: Person, striker: Player, success: boolean): void {
    const { wallets, news, pushes } = this.world;
    if (!success && wallets.balance(keeper, GoodsType.SHIELD) > 0) wallets.pay(keeper, shields(1));
    const type = success ? NewsMessageType.GATE_SHOT_GOAL : NewsMessageType.GATE_SHOT_MISS;
    pushes.push({ players: [keeper.id] }, SocketCustomEvent.GateShotEvent.SERVER_GATESHOT, {
      playerId: keeper.id,
      shieldCount: wallets.balance(keeper, GoodsType.SHIELD),
      newsMessageId: news.file(keeper, type, { from: striker }),
    });
  }

  private cover(keeper: Player | undefined, striker: Player): number[] {
    const { random, wallets } = this.world;
    const gloves =
      keeper && isPerson(keeper) ? wallets.balance(keeper, GoodsType.SHIELD) : random.pick(GATE_SHOT.gloves);
    const outwitted = random.chance(skillEdge(striker.account?.skills.attack ?? 0)) ? 1 : 0;
    return random.sample(GATE_SHOT.targets, Math.max(0, gloves - outwitted));
  }

  /** Beginner's luck: the first shot that beats a keeper is a goal, whatever the bar still lacks. */
  private isFirstGoal(person: Person): boolean {
    return this.world.wallets.balance(person, GoodsType.GOALS) === 0;
  }

  private prize(position: Position, fillsBar: boolean) {
    const reward = this.world.spoils.worth(position, GATE_SHOT.scored);
    const points = valueIn(reward, GoodsType.GOAL_POINTS);
    const { current, max } = squadOf(position).goalPoints;
    return fillsBar && points > 0 ? sumOf([...reward, goalPoints(Math.max(0, max - current - points))]) : reward;
  }
}

function forcedCover(target: number, isSaved: boolean): number[] {
  return [isSaved ? target : (target + 1) % GATE_SHOT.targets.length];
}
