import { GoodsType } from '#game/constants/score/GoodsType';
import type { GoodsJson, StaminaJson } from '#game/model/network/wire/goods';
import type { LevelUpJson } from '#game/model/network/wire/player';
import { levelAnswer } from '../answers/player';
import { Refusal } from '../Refusal';
import { ENERGY_PER_REFILL, levelOf, levelRewards, MAX_ENERGY, PASS_REFILL_BONUS, sumOf } from './rules';
import type { Person } from './State';
import type { World } from './World';

/** What people own. Goods leave through `pay` and arrive through `grant`, and in no other way. */
export class Wallets {
  constructor(private readonly world: World) {}

  balance(person: Person, type: GoodsType): number {
    if (type === GoodsType.EXPERIENCE) return person.experience;
    if (type === GoodsType.GOLDEN_BOOT) return person.boots;
    if (type === GoodsType.STAMINA) this.refill(person);
    return person.account.goods[type] ?? 0;
  }

  /** The energy as every answer that changes it reports it. No time runs while it is full. */
  stamina(person: Person): StaminaJson {
    const { now, timing } = this.world;
    const stamina = this.balance(person, GoodsType.STAMINA);
    const timeToStaminaUpdate = stamina < MAX_ENERGY ? person.account.refillStart + timing.energyRefill - now : 0;
    return { stamina, timeToStaminaUpdate };
  }

  energyPerRefill(person: Person): number {
    return Math.round(ENERGY_PER_REFILL * (1 + (this.world.goldenBoot.hasPass(person) ? PASS_REFILL_BONUS : 0)));
  }

  /**
   * Takes the whole price, or refuses and takes nothing. A request makes its other checks first and changes the world
   * afterwards, so that a refusal leaves no trace.
   */
  pay(person: Person, ...price: GoodsJson[]): void {
    const total = checkedSum(price);
    const lacking = total.find(({ type, value }) => this.balance(person, type) < value);
    if (lacking) throw new Refusal(`Not enough of goods ${lacking.type}`);
    for (const { type, value } of total) this.add(person, type, -value);
  }

  /** Gives the goods, and the rewards of every level that they reach. Those levels come back as one block. */
  grant(person: Person, ...goods: GoodsJson[]): LevelUpJson | undefined {
    const before = levelOf(person);
    for (const { type, value } of checkedSum(goods)) this.add(person, type, value);
    const reached = Array.from({ length: levelOf(person) - before }, (_, index) => before + index + 1);
    if (reached.length === 0) return undefined;

    const rewards = sumOf(reached.flatMap(levelRewards));
    for (const { type, value } of rewards) this.add(person, type, value);
    return { ...levelAnswer(this.world, person), rewards };
  }

  private add(person: Person, type: GoodsType, value: number): void {
    if (type === GoodsType.EXPERIENCE) this.world.players.gainExperience(person, value);
    else if (type === GoodsType.GOLDEN_BOOT) person.boots += value;
    else person.account.goods[type] = this.balance(person, type) + value;
  }

  /** Refills stop at the cap, but never take away what rewards have put above it. */
  private refill(person: Person): void {
    const { account } = person;
    const { now, timing } = this.world;
    const held = account.goods[GoodsType.STAMINA] ?? 0;
    // A clock that was set back must not keep the player waiting until it has caught up again.
    account.refillStart = Math.min(account.refillStart, now);
    const refills = Math.floor((now - account.refillStart) / timing.energyRefill);
    const refilled = Math.max(held, Math.min(MAX_ENERGY, held + refills * this.energyPerRefill(person)));
    account.goods[GoodsType.STAMINA] = refilled;
    account.refillStart = refilled < MAX_ENERGY ? account.refillStart + refills * timing.energyRefill : now;
  }
}

/** A negative price would be a gift, and a negative gift a debt. */
function checkedSum(goods: GoodsJson[]): GoodsJson[] {
  if (!goods.every(({ value }) => Number.isSafeInteger(value) && value >= 0)) throw new Refusal('No such amount');
  return sumOf(goods);
}
