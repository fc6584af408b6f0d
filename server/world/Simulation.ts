import { ContestResultType } from '#game/constants/contest/ContestResultType';
import { MatchType } from '#game/constants/contest/MatchType';
import { NewsMessageType } from '#game/constants/news/NewsMessageType';
import { REGULARS } from './Founder';
import { isQuickMatch, startOf } from './matches';
import { isClaimable } from './News';
import { COMPETITIONS, energy, experience, gold } from './rules';
import { isPerson, type Match, type Player, type Team } from './State';
import type { World } from './World';
import { CHAT_LINES } from './words';

/** How likely each thing is in one step of the world, which is a second at normal speed. */
const CHANCES = {
  quickMatchEntry: 1 / 15,
  comingOrGoing: 1 / 45,
  chat: 1 / 75,
  present: 1 / 180,
  application: 1 / 90,
  resultElsewhere: 1 / 3,
};

const MAX_WAITING_PRESENTS = 5;
const MAX_WAITING_APPLICATIONS = 3;
const RESULTS = [ContestResultType.WIN, ContestResultType.DRAW, ContestResultType.LOSS];

/** What the simulated players do, through the same moves that are open to people. */
export class Simulation {
  constructor(private readonly world: World) {}

  step(watched: Team[]): void {
    const { random, timetable } = this.world;
    for (const match of timetable.running()) this.play(match);
    for (const team of watched) {
      if (random.chance(CHANCES.comingOrGoing)) this.comeOrGo(team);
      if (random.chance(CHANCES.chat)) this.chat(team);
      if (random.chance(CHANCES.present)) this.sendPresent(team);
      if (random.chance(CHANCES.application)) this.apply(team);
    }
    if (random.chance(CHANCES.resultElsewhere)) this.playElsewhere();
  }

  private play(match: Match): void {
    const { random, now, simulatedPlay } = this.world;
    const isOpenToAll = isQuickMatch(match) && now >= startOf(match);
    if (isOpenToAll && random.chance(CHANCES.quickMatchEntry)) this.world.quickMatches.recruit(match);
    simulatedPlay.step(match);
  }

  private comeOrGo(team: Team): void {
    const { random, teams, players } = this.world;
    const simulated = teams.members(team).filter((member) => !isPerson(member));
    const occasional = simulated.slice(REGULARS);
    for (const player of random.sample(occasional, 1)) players.setOnline(player, !player.online);
  }

  private chat(team: Team): void {
    const { random, chat } = this.world;
    const recent = team.chat.slice(-CHAT_LINES.length / 2).map(({ text }) => text);
    const text = random.pick(CHAT_LINES.filter((line) => !recent.includes(line)));
    this.withSomebodyOf(team, (writer) => chat.say(writer, text));
  }

  private sendPresent(team: Team): void {
    const { random, teams, news } = this.world;
    const receiver = random.pick(teams.members(team).filter(isPerson));
    if (receiver.account.news.filter(isClaimable).length >= MAX_WAITING_PRESENTS) return;
    const reward = random.pick([energy(3), energy(5), gold(5), experience(20)]);
    this.withSomebodyOf(team, (from) => news.add(receiver, NewsMessageType.PLAYER_PRESENT, { from, reward }));
  }

  /** Only a person at the head of a team would ever answer. */
  private apply(team: Team): void {
    const { random, players, leagues, applications } = this.world;
    if (!players.byIds([team.captainId]).some(isPerson) || team.applications.length >= MAX_WAITING_APPLICATIONS) return;
    const neighbour = random.pick(leagues.rivals(team, MatchType.NATIONAL_CHAMPIONSHIP));
    this.withSomebodyOf(neighbour, (applicant) => applications.apply(applicant, team));
  }

  /** Matches between teams without people are not played, only decided, so that the tables move. */
  private playElsewhere(): void {
    const { random, teams, leagues } = this.world;
    const competition = random.pick(COMPETITIONS);
    const home = random.pick(teams.all());
    const away = random.pick(leagues.rivals(home, competition));
    if ([home, away].some((team) => teams.members(team).some(isPerson))) return;
    leagues.record(competition, home, away, random.pick(RESULTS));
  }

  /** Lets one of a team's simulated members act, if one is online. */
  private withSomebodyOf(team: Team, act: (player: Player) => void): void {
    const { random, teams } = this.world;
    const present = teams.members(team).filter((member) => member.online && !member.isBot && !isPerson(member));
    if (present.length > 0) act(random.pick(present));
  }
}
