import { ContestResultType } from '#game/constants/contest/ContestResultType';
import { MatchType } from '#game/constants/contest/MatchType';
import { GoldenSkinItem } from '#game/constants/goldenBoot/GoldenSkinItem';
import { GoodsType } from '#game/constants/score/GoodsType';
import { goalsOf, isQuickMatch, otherSide, playedSide, resultFor } from './world/matches';
import { type Position, squadOf } from './world/play/Pitch';
import type { DuelOutcome, GateShotOutcome, PassOutcome } from './world/Script';
import { isPerson, type Match, type Person, type Team } from './world/State';
import type { World } from './world/World';

type Whose = 'own' | 'opponent';

/**
 * The handles by which a test steers the world: `backend.switches`. They act on the newest account, and on the match
 * that it entered last or else its team's next one. What they do to a match reaches the clients as ordinary events.
 */
export class Switches {
  constructor(private readonly world: World) {}

  get me(): Person {
    const person = this.world.accounts.all().at(-1);
    if (!person) throw new Error('Nobody has logged in yet: see "forNewcomer"');
    return person;
  }

  get team(): Team {
    return this.world.teams.get(this.me.teamId ?? '');
  }

  get match(): Match {
    const { timetable } = this.world;
    const entered = timetable.running().filter((match) => playedSide(match, this.me));
    timetable.plan(this.team);
    return entered.find(isQuickMatch) ?? entered.at(0) ?? timetable.fixturesOf(this.team.id)[0];
  }

  /** Runs for each new account before its first answer, so that the client starts with what is set there. */
  forNewcomer(prepare: (person: Person) => void): void {
    this.world.script.onNewcomer = prepare;
  }

  // The player

  balance(type: GoodsType): number {
    return this.world.wallets.balance(this.me, type);
  }

  /** Tells nobody, and pays no level's reward. */
  setBalance(type: GoodsType, value: number): void {
    this.balance(type);
    if (type === GoodsType.EXPERIENCE) this.me.experience = value;
    else this.me.account.goods[type] = value;
  }

  /** All three, if none is named. */
  ownSkins(...skins: GoldenSkinItem[]): void {
    this.me.account.pass.skins = skins.length > 0 ? skins : Object.values(GoldenSkinItem);
  }

  /** Days are counted from 0. `backend.options.dailyBonus = true` alone makes the first one due. */
  dailyBonusDue(day = 0): void {
    const { options, dailyBonuses } = this.world;
    options.dailyBonus = true;
    this.me.account.dailyBonus = { day: day - 1, date: dailyBonuses.today - 1, prizes: [], taken: [] };
  }

  /** Two seasons have passed: a league trophy that is seen and paid, and two new ones, of which one holds a reward. */
  fillTrophyShelf(): void {
    const { state, trophies } = this.world;
    state.season.number += 2;
    const last = state.season.number - 1;
    const old = trophies.award(this.me, this.team, MatchType.LEAGUE, 3, last - 1);
    Object.assign(old, { seen: true, reward: [] });
    trophies.award(this.me, this.team, MatchType.LEAGUE, 1, last);
    trophies.award(this.me, this.team, MatchType.NATIONAL_CHAMPIONSHIP, 7, last).reward = [];
    this.me.account.seasonGoals.push({ season: last - 1, goals: 12 }, { season: last, goals: 31 });
  }

  // The next outcomes, each list in its order

  /** Cards such as "LLC", "EEE" or "GGL". "GGG", "KKK", "VVV" and "PPP" open gate shot, pass, duel and present. */
  nextTurns(...hands: string[]): void {
    this.world.script.hands.push(...hands);
  }

  /** "points" beats the keeper for the usual goal points, "goal" for enough to fill the bar. */
  nextGateShots(...outcomes: GateShotOutcome[]): void {
    this.world.script.gateShots.push(...outcomes);
  }

  /** One for each pick. Only the third and last stage holds a gate shot. */
  nextPasses(...outcomes: PassOutcome[]): void {
    this.world.script.passes.push(...outcomes);
  }

  nextDuels(...outcomes: DuelOutcome[]): void {
    this.world.script.duels.push(...outcomes);
  }

  // The match

  /** The player in the open segment, for the moves of `world.pitch`. */
  position(): Position<Person> {
    const { match, me } = this;
    return this.world.pitch.positionOf(me, match.id, openSegment(match));
  }

  /** The simulated players of a side in the open segment, those online first. */
  others(whose: Whose): Position[] {
    const mine = this.position();
    const side = whose === 'own' ? mine.side : otherSide(mine.side);
    return this.world.pitch
      .roster(mine.match, side)
      .filter((player) => !isPerson(player))
      .sort((a, b) => Number(b.online) - Number(a.online))
      .map((player) => ({ ...mine, side, player, stake: player.multiplier }));
  }

  /** A simulated player fills his side's bar. Whoever has put most into it assists. */
  scoreGoal(whose: Whose, { assist = false } = {}): void {
    const [striker, helper] = this.others(whose);
    const bar = squadOf(striker).goalPoints;
    if (assist && bar.current < bar.max - 1) this.world.pitch.strike(helper, 1);
    this.world.pitch.shoot(striker, bar.max - bar.current);
  }

  /** An opponent shoots at the player's goal. A save costs one of the player's shields. */
  shootAtMe(outcome: 'goal' | 'saved'): void {
    this.world.gateShots.tellKeeper(this.me, this.others('opponent')[0].player, outcome === 'goal');
  }

  /** Ends the open segment. After the last one the match is finished. */
  closeSegment(): void {
    this.world.timetable.cutShort(this.match, openSegment(this.match));
  }

  /** Goals fall until the result is as asked, then every segment that is left ends at once. */
  finishMatch(result?: ContestResultType): void {
    const { match } = this;
    if (result !== undefined) this.steer(result);
    while (!match.finished) this.world.timetable.cutShort(match, match.segments.length - 1);
  }

  /** Makes the match a drawn knock-out match and ends its regular time, so that the penalty segment opens. */
  goToPenalties(): void {
    const { match } = this;
    match.needsWinner = true;
    this.steer(ContestResultType.DRAW);
    this.world.timetable.cutShort(match, match.segments.length - 1);
  }

  private steer(result: ContestResultType): void {
    const { match, side } = this.position();
    while (resultFor(match, side) !== result) {
      const lead = goalsOf(match, side).length - goalsOf(match, otherSide(side)).length;
      this.scoreGoal(lead < result ? 'own' : 'opponent');
    }
  }
}

function openSegment({ segments }: Match): number {
  return segments.findIndex(({ closed }) => !closed);
}
