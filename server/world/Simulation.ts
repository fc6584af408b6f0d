/*
 * Moves the simulated players one step at a time by drawing chances: `live` for a team, `play` for
 * a match. The private methods choose who acts and with what, then pass the change to the world's
 * other services. Nothing is remembered here between steps: what was said or given is read back
 * from the team's chat and the receiver's news. The chances hold per call, so a second call in the
 * same step would double the rates.
 */
import { SlotActionType } from '#game/constants/game/SlotActionType';
import { NewsMessageType } from '#game/constants/news/NewsMessageType';
import { REGULARS } from './Founder';
import { isQuickMatch } from './matches';
import { isClaimable } from './News';
import { energy, experience, gold } from './rules';
import { type Gift, isPerson, type Match, type Player, type Team } from './State';
import type { World } from './World';
import { CAPTAIN_LINES, CHAT_LINES, FIRST_NAMES, isWomansName } from './words';

/** How likely each thing is in one step of the world, which is a second at normal speed. */
const CHANCES = {
  quickMatchEntry: 1 / 15,
  comingOrGoing: 1 / 45,
  chat: 1 / 75,
  captainsWord: 1 / 900,
  present: 1 / 180,
  newName: 1 / 3600,
};

/**
 * `sendPresent` spreads an entry into the news item, which copies only its top level, so a
 * `reward` object must not be altered in place.
 */
const GIFTS: Gift[] = [
  ...[energy(3), energy(5), gold(5), experience(20)].map((reward) => ({ reward })),
  { action: SlotActionType.GATE_SHOT_MINIGAME, multiplier: 1 },
];

const MAX_WAITING_PRESENTS = 5;

/** What the simulated players do, through the same moves that are open to people. */
export class Simulation {
  constructor(private readonly world: World) {}

  /** A team's life, while somebody is there to see it. */
  live(team: Team): void {
    // Each chance is drawn separately, so one step can bring several of these acts or none.
    const { random } = this.world;
    if (random.chance(CHANCES.comingOrGoing)) this.comeOrGo(team);
    // Without a next opponent the team itself gets this second draw.
    if (random.chance(CHANCES.comingOrGoing)) this.comeOrGo(this.nextOpponent(team) ?? team);
    if (random.chance(CHANCES.chat)) this.chat(team);
    if (random.chance(CHANCES.captainsWord)) this.addressTeam(team);
    if (random.chance(CHANCES.present)) this.sendPresent(team);
    if (random.chance(CHANCES.newName)) this.rename(team);
    this.world.recruitment.attract(team);
  }

  play(match: Match): void {
    const { random, quickMatches, simulatedPlay } = this.world;
    if (isQuickMatch(match) && random.chance(CHANCES.quickMatchEntry)) quickMatches.recruit(match);
    simulatedPlay.step(match);
  }

  private comeOrGo(team: Team): void {
    const { random, teams, players } = this.world;
    const simulated = teams.members(team).filter((member) => !isPerson(member));
    // The first `REGULARS` simulated members, in the order of joining, are never switched here; a
    // team with no more than that yields nobody.
    const occasional = simulated.slice(REGULARS);
    for (const player of random.sample(occasional, 1)) players.setOnline(player, !player.online);
  }

  private chat(team: Team): void {
    const text = this.freshLine(team, CHAT_LINES);
    this.withSomebodyOf(team, (writer) => this.world.chat.say(writer, text));
  }

  private addressTeam(team: Team): void {
    const { players, chat, news } = this.world;
    const captain = players.find(team.captainId);
    if (!captain?.online || isPerson(captain)) return;
    const text = this.freshLine(team, CAPTAIN_LINES);
    chat.say(captain, text, true);
    news.addressTeam(captain, text);
  }

  /** Not one of those that the team has heard last. */
  private freshLine({ chat }: Team, lines: readonly string[]): string {
    const heard = chat.map(({ text }) => text).filter((text) => lines.includes(text));
    // Half of the stock is barred at most, so something is left to pick: of 10 lines the last 5
    // heard drop out, of 5 the last 2, since `slice` cuts -2.5 to -2.
    const recent = heard.slice(-lines.length / 2);
    return this.world.random.pick(lines.filter((line) => !recent.includes(line)));
  }

  private sendPresent(team: Team): void {
    const { random, teams, news } = this.world;
    // The team must have a person among its members, because the receiver's account is read next.
    const receiver = random.pick(teams.members(team).filter(isPerson));
    // Claimable news of every type counts, not presents alone; with 4 waiting a fifth may still
    // come.
    if (receiver.account.news.filter(isClaimable).length >= MAX_WAITING_PRESENTS) return;
    const gift = random.pick(GIFTS);
    this.withSomebodyOf(team, (from) => news.add(receiver, NewsMessageType.PLAYER_PRESENT, { from, ...gift }));
  }

  private rename(team: Team): void {
    const { random, teams, players } = this.world;
    // This includes the player's present name, so a new one always differs from it.
    const taken = teams.members(team).map(({ name }) => name);
    const free = FIRST_NAMES.filter((each) => !taken.includes(each));
    this.withSomebodyOf(team, (player) => {
      // The face stays.
      const fitting = free.filter((each) => isWomansName(each) === isWomansName(player.name));
      if (fitting.length > 0) players.edit(player, { name: random.pick(fitting) });
    });
  }

  private nextOpponent(team: Team): Team | undefined {
    const { timetable, teams } = this.world;
    const [match] = timetable.fixturesOf(team.id);
    // With no match the list of ids is empty, and `teams.find` answers undefined with undefined.
    return teams.find(Object.values(match?.teamIds ?? {}).find((id) => id !== team.id));
  }

  /** Lets one of a team's simulated members act, if one is online. */
  private withSomebodyOf(team: Team, act: (player: Player) => void): void {
    const { random, teams } = this.world;
    const present = teams.members(team).filter((member) => member.online && !isPerson(member));
    if (present.length > 0) act(random.pick(present));
  }
}
