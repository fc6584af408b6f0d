import { GoodsType } from '#game/constants/score/GoodsType';
import type { DailyBonusCheckJson, DailyBonusCollectJson } from '#game/model/network/wire/dailyBonus';
import type { GoodsJson } from '#game/model/network/wire/goods';
import { Refusal } from '../Refusal';
import { energy, experience, gold } from './rules';
import type { DailyBonus, Person } from './State';
import type { World } from './World';

const DAYS = 7;
const RESHOOT_COSTS = [20, 40];

/** One behind each target. They grow through the week. */
function prizesOf(day: number): GoodsJson[] {
  const grown = (amount: number) => amount + (amount / 5) * day;
  return [
    energy(grown(15)),
    gold(grown(10)),
    experience(grown(50)),
    energy(grown(40)),
    gold(grown(30)),
    experience(grown(150)),
  ];
}

/** One free shot a day at six targets. A day left out starts the week again. */
export class DailyBonuses {
  constructor(private readonly world: World) {}

  /** Days are counted from the epoch, so one ends at the same moment for everybody. */
  get today(): number {
    return Math.floor(this.world.now / this.world.timing.day);
  }

  check(person: Person): DailyBonusCheckJson {
    const due = this.dueDay(person, this.today);
    if (due !== undefined) person.account.dailyBonusOffered = this.today;
    const current = due ?? this.lastOf(person)?.day ?? -1;
    return {
      nextRewardTs: due === undefined ? this.startOf(this.today + 1) : this.world.now,
      period: Array.from({ length: DAYS }, (_, day) => ({
        reward: prizesOf(day),
        collected: day <= current && day !== due,
        available: day === due,
        timestamp: this.startOf(this.today + day - current),
      })),
    };
  }

  /** A further shot of the same day costs gold, and is one at the prizes that are left. */
  collect(person: Person, day: number, target: number): DailyBonusCollectJson {
    const { today } = this;
    const { wallets, random } = this.world;
    // A game that has stood open past midnight still counts for the date that offered it.
    const dates = [Math.min(person.account.dailyBonusOffered ?? today, today), today];
    const date = dates.find((each) => this.dueDay(person, each) === day);
    const isFirst = date !== undefined;
    const bonus = isFirst ? { day, date, prizes: prizesOf(day), taken: [] } : this.lastOf(person);
    if (bonus?.day !== day || (!isFirst && reshootCost(bonus) === undefined)) throw new Refusal('No shot is due');
    const { prizes, taken }: DailyBonus = bonus;
    if (!prizes[target] || taken.includes(target)) throw new Refusal('No such target');
    wallets.pay(person, gold(reshootCost(bonus) ?? 0));

    const left = random.shuffle(prizes.filter((_, index) => !taken.includes(index)));
    const mixed = prizes.map((prize, index) => (taken.includes(index) ? prize : (left.pop() ?? prize)));
    person.account.dailyBonus = { ...bonus, prizes: mixed, taken: [...taken, target] };
    return {
      reward: mixed,
      levelUp: wallets.grant(person, mixed[target]),
      reshootCost: reshootCost(person.account.dailyBonus) ?? null,
      gold: wallets.balance(person, GoodsType.GOLD),
      nextRewardTs: this.startOf(bonus.date + 1),
      ...wallets.stamina(person),
    };
  }

  /** A clock that was set back must not keep the player waiting until it has caught up again. */
  private lastOf({ account: { dailyBonus } }: Person): DailyBonus | undefined {
    return dailyBonus && dailyBonus.date <= this.today ? dailyBonus : undefined;
  }

  private dueDay(person: Person, date: number): number | undefined {
    const last = this.lastOf(person);
    if (!this.world.options.dailyBonus || (last && last.date >= date)) return undefined;
    return last?.date === date - 1 ? (last.day + 1) % DAYS : 0;
  }

  private startOf(date: number): number {
    return date * this.world.timing.day;
  }
}

/** None before the free shot, and none after the last. */
function reshootCost({ taken }: DailyBonus): number | undefined {
  return RESHOOT_COSTS[taken.length - 1];
}
