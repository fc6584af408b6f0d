import { ContestResultType } from '#game/constants/contest/ContestResultType';
import { MatchType } from '#game/constants/contest/MatchType';
import type { FeatureType } from '#game/constants/feature/FeatureType';
import { GoldenSkinItem } from '#game/constants/goldenBoot/GoldenSkinItem';
import { GoodsType } from '#game/constants/score/GoodsType';
import type { TutorialModuleJson } from '#game/model/network/wire/tutorial';
import { TeamSwitches } from './TeamSwitches';
import { OFFERS } from './world/catalogue';
import { goalsOf, isQuickMatch, openSegment, otherSide, playedSide, resultFor, startOf } from './world/matches';
import { type Position, squadOf } from './world/play/Pitch';
import type { DuelOutcome, GateShotOutcome, PassOutcome } from './world/Script';
import { isPerson, type Match, type Person, type Team, type Trophy } from './world/State';
import { CHAMPIONSHIPS, type Competition, type Cup } from './world/season/competitions';
import { isPlayedOut } from './world/season/rooms';
import type { World } from './world/World';

type Whose = 'own' | 'opponent';

/**
 * The handles by which a test steers the world: `backend.switches`. They act on the newest account, and on the match
 * that it entered last or else its team's next one. What they do to a match reaches the clients as ordinary events.
 */
export class Switches {
  readonly teams: TeamSwitches;

  constructor(private readonly world: World) {
    this.teams = new TeamSwitches(world, this);
  }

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

  /** With `seating: 'tutorial'`: is given the real modules, and says which are played in their place. */
  rewriteTutorial(rewrite: (modules: TutorialModuleJson[]) => TutorialModuleJson[]): void {
    this.world.script.tutorial = rewrite;
  }

  /** From the next configuration or league room on. */
  disableFeature(feature: FeatureType): void {
    this.world.script.disabledFeatures.add(feature);
  }

  /** From the next configuration or league room on, it has neither a title nor a short one. */
  dropTitle(feature: FeatureType): void {
    this.world.script.untitledFeatures.add(feature);
  }

  /** The first offer keeps its pictures, the second only those without a language, and the third none. */
  varyOfferPictures(): void {
    const [, plain, none] = OFFERS.map(({ skinId }) => [`${skinId}`, `${skinId}_banner`]);
    const inEnglish = [...plain, ...none].map((name) => `${name}_en`);
    for (const name of [...inEnglish, ...none]) this.world.script.missingImages.add(name);
  }

  // The player

  balance(type: GoodsType): number {
    return this.world.wallets.balance(this.me, type);
  }

  /** Tells nobody, and pays no level's reward. */
  setBalance(type: GoodsType, value: number): void {
    this.balance(type);
    if (type === GoodsType.EXPERIENCE) this.me.experience = value;
    else if (type === GoodsType.GOLDEN_BOOT) this.me.boots = value;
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
    const award = (season: number, competition: Competition, place: number, change?: Partial<Trophy>) =>
      Object.assign(trophies.award(this.me, this.team, competition, place), {
        season,
        entered: [...CHAMPIONSHIPS],
        ...change,
      });
    award(last - 1, MatchType.LEAGUE, 3, { seen: true, reward: [] });
    award(last, MatchType.LEAGUE, 1);
    award(last, MatchType.NATIONAL_CHAMPIONSHIP, 7);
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
  position(match = this.match): Position<Person> {
    return this.world.pitch.positionOf(this.me, match.id, openSegment(match));
  }

  /** The simulated players of a side in the open segment, those online first. */
  others(whose: Whose, match = this.match): Position[] {
    const mine = this.position(match);
    const side = whose === 'own' ? mine.side : otherSide(mine.side);
    return this.world.pitch
      .roster(match, side)
      .filter((player) => !isPerson(player))
      .sort((a, b) => Number(b.online) - Number(a.online))
      .map((player) => ({ ...mine, side, player, stake: player.multiplier }));
  }

  /** A simulated player fills his side's bar. Whoever has put most into it assists. */
  scoreGoal(whose: Whose, { assist = false, match = this.match } = {}): void {
    const [striker, helper] = this.others(whose, match);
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
    this.world.referee.cutShort(this.match, openSegment(this.match));
  }

  /** Goals fall until the result is as asked, then every segment that is left ends at once. */
  finishMatch(result?: ContestResultType, match = this.match): void {
    if (result !== undefined) this.steer(match, result);
    this.world.referee.abandon(match);
  }

  /** Makes the match a drawn knock-out match and ends its regular time, so that the penalty segment opens. */
  goToPenalties(): void {
    const { match } = this;
    match.needsWinner = true;
    this.steer(match, ContestResultType.DRAW);
    this.world.referee.cutShort(match, match.segments.length - 1);
  }

  // The penalty room

  shortenShootOuts(rounds: number): void {
    this.world.script.penaltyRounds = rounds;
  }

  /** The room that is open ends so soon. A client learns of it with its next league room. */
  endPenaltyRoom(inMs = 0): void {
    this.world.penaltyRooms.current().finishTs = this.world.now + inMs;
  }

  // The season

  buyPass(): void {
    this.world.goldenBoot.activatePass(this.me);
  }

  /** The quick match that stands ends, and the next is announced. With `atOnce` it starts now. */
  announceQuickMatch({ atOnce = false } = {}): void {
    const { quickMatches, referee, now, timing } = this.world;
    const current = quickMatches.current();
    if (current) referee.abandon(current);
    quickMatches.announce(atOnce ? now : now + timing.quickMatchNotice);
  }

  /** Plays a competition's next round in all its rooms now. The own team's game ends as asked, or else by chance. */
  playRound(competition: Competition, result?: ContestResultType): void {
    const { calendar, timetable, referee, draw, state } = this.world;
    draw.admit(this.team);
    const rooms = calendar.rooms(competition);
    const open = rooms.flatMap(({ rounds }) => rounds).filter(({ played }) => !played);
    const [next] = open.sort((a, b) => a.start - b.start);
    if (!next) return;
    const own = calendar.ahead(this.team).find(({ room, round }) => rooms.includes(room) && round.start === next.start);
    if (own && result !== undefined) {
      timetable.stage([own]);
      this.finishMatch(result, state.matches.get(own.fixture.id));
    }
    for (const match of timetable.running()) {
      if (match.type === competition && startOf(match) <= next.start) referee.abandon(match);
    }
    for (const room of rooms) calendar.playUntil(room, calendar.endOf(next));
  }

  /** Plays every round that is left. `WIN` makes the own team the champion. */
  finishCup(cup: Cup, result?: ContestResultType): void {
    while (!this.world.calendar.rooms(cup).every(isPlayedOut)) this.playRound(cup, result);
  }

  /** Its room is refused from now on: the national cup's with code -38. */
  closeCup(cup: Cup): void {
    this.world.script.closedCups.add(cup);
  }

  /** What is left of the season is played at once, and the next one starts now. */
  endSeason(): void {
    const { seasons, state, now } = this.world;
    seasons.turn(state.season.number + 1, now);
  }

  private steer(match: Match, result: ContestResultType): void {
    const { side } = this.position(match);
    while (resultFor(match, side) !== result) {
      const lead = goalsOf(match, side).length - goalsOf(match, otherSide(side)).length;
      this.scoreGoal(lead < result ? 'own' : 'opponent', { match });
    }
  }
}
