import { NetworkCodes } from '#game/constants/network/NetworkCodes';
import { GoodsType } from '#game/constants/score/GoodsType';
import { outdated, Refusal } from '../Refusal';
import { FREE_TRANSFERS, gold, levelOf, TEAM_RULES } from './rules';
import { type Fee, isPerson, type Person, type Player, type Team, type TimeRange } from './State';
import { SEASON_DAYS } from './season/competitions';
import type { World } from './World';

/** In days of the season. */
const WINDOWS = [
  [0, 2],
  [4, 5],
];

const SAMPLE_SIZE = 10;
/** A newcomer is shown only the head of the sample, and wants to play at once. */
const OPEN_AT_HEAD = 3;
const CLOSED_IN_SAMPLE = 3;
const MAX_FOUND = 20;
const MAX_RECENT_JOINS = 5;

/** How a person gets into a team: which teams he is offered, and what the move costs. */
export class Transfers {
  constructor(private readonly world: World) {}

  windows(): TimeRange[] {
    const { start, end } = this.world.state.season;
    const day = (count: number) => start + Math.round((count * (end - start)) / SEASON_DAYS);
    return this.world.script.transferWindows ?? WINDOWS.map(([from, to]) => [day(from), day(to)]);
  }

  freeLeft({ account }: Person): number {
    const { number } = this.world.state.season;
    return FREE_TRANSFERS - account.freeTransfersUsed.filter((season) => season === number).length;
  }

  /** Whether the next change costs no gold but what a pending application has cost already. */
  isFree(person: Person): boolean {
    const { gold = 0 } = this.nextFee(person);
    return gold <= (this.world.applications.feeOf(person).gold ?? 0);
  }

  /** Teams that would take the person, and those that he has dealings with: he may want to withdraw, or wonder why. */
  sample(person: Person): Team[] {
    const { teams, applications, founder } = this.world;
    founder.foundRegion(person.country);
    const others = this.byAppeal(teams.all(), person).filter((team) => !knowsAsOwn(person, team));
    const letInto = others.filter(({ id }) => id === person.teamId);
    const applied = others.filter((team) => applications.find(team, person.id));
    const locked = others.filter((team) => teams.isLockedFor(team, person));
    const welcoming = others
      .filter((team) => teams.freePlaces(team) > 0 && !this.obstacle(person, team))
      // Teams of different countries may share a name.
      .filter((team, index, all) => all.findIndex(({ name }) => name === team.name) === index);
    const open = welcoming.filter(({ needsApproval }) => !needsApproval);
    const closed = welcoming.filter(({ needsApproval }) => needsApproval);
    const offered = new Set([
      ...letInto,
      ...applied,
      ...open.slice(0, OPEN_AT_HEAD),
      ...closed.slice(0, CLOSED_IN_SAMPLE),
      ...locked.slice(0, 1),
      ...open,
    ]);
    return [...offered].slice(0, SAMPLE_SIZE);
  }

  search(person: Person, text: string): Team[] {
    const wanted = text.trim().toLowerCase();
    const fits = (team: Team) => !knowsAsOwn(person, team) && team.name.toLowerCase().includes(wanted);
    return this.byAppeal(this.world.teams.all().filter(fits), person).slice(0, MAX_FOUND);
  }

  join(person: Person, team: Team): void {
    const { teams, now, timing } = this.world;
    // A clock that was set back must not keep the player waiting until it has caught up again.
    const recent = person.account.recentJoins.filter((time) => time <= now && now - time < timing.joinLimit);
    if (recent.length >= MAX_RECENT_JOINS) {
      throw new Refusal('Too many changes of team', NetworkCodes.COULD_NOT_JOIN_TEAM_RETRY_LIMIT_REACHED);
    }
    const obstacle = this.obstacle(person, team);
    if (obstacle) throw outdated(obstacle);
    if (team.needsApproval) throw outdated('This team takes applications only');
    if (teams.freePlaces(team) <= 0) throw new Refusal('The team is full', NetworkCodes.COULD_NOT_JOIN_TEAM_IS_FULL);
    this.charge(person);
    person.account.recentJoins = [...recent, now];
    teams.join(person, team);
  }

  /** Costs what a change does, since a player without a team joins the next for nothing. */
  leave(person: Person): void {
    if (person.teamId === undefined) throw new Refusal('Not in a team');
    this.charge(person);
    this.world.teams.leave(person);
  }

  /** What keeps this player out, whether he joins or applies. */
  obstacle(player: Player, team: Team): string | undefined {
    if (player.account?.isUnawareOfTeam) return 'Already let into a team';
    if (player.teamId === team.id) return 'Already a member';
    if (this.world.teams.isLockedFor(team, player)) return 'Kicked out of this team';
    return levelOf(player) < team.levelLimit ? 'Level too low' : undefined;
  }

  /** Takes the price of a change. A pending application ends with it, and gives its own fee back first. */
  charge(person: Person): Fee {
    const { wallets, applications } = this.world;
    const fee = this.nextFee(person);
    const returned = applications.feeOf(person).gold ?? 0;
    if (fee.gold && wallets.balance(person, GoodsType.GOLD) + returned < fee.gold) throw outdated('Not enough gold');
    applications.withdraw(person);
    if (fee.gold) wallets.pay(person, gold(fee.gold));
    if (fee.freeTransferOf !== undefined) person.account.freeTransfersUsed.push(fee.freeTransferOf);
    return fee;
  }

  refund(person: Person, fee: Fee): void {
    const { freeTransfersUsed } = person.account;
    const used = fee.freeTransferOf === undefined ? -1 : freeTransfersUsed.indexOf(fee.freeTransferOf);
    if (used >= 0) freeTransfersUsed.splice(used, 1);
    if (fee.gold) this.world.wallets.grant(person, gold(fee.gold));
  }

  /** The first team is always free; a change is only in an open window. */
  private nextFee(person: Person): Fee {
    const { state, now, applications } = this.world;
    if (!hasSettled(person)) return {};
    const { number } = state.season;
    const isOpen = this.windows().some(([start, end]) => start < now && now < end);
    const holdsFree = applications.feeOf(person).freeTransferOf === number;
    return isOpen && (holdsFree || this.freeLeft(person) > 0)
      ? { freeTransferOf: number }
      : { gold: TEAM_RULES.closedTransferPrice };
  }

  /** The own country first, and in it the teams with other people, then the better leagues. */
  private byAppeal(teams: Team[], person: Person): Team[] {
    const hasPeople = (team: Team) => this.world.teams.members(team).some(isPerson);
    const appeal = new Map(
      teams.map((team) => [team, 2 * Number(team.region === person.country) + Number(hasPeople(team))]),
    );
    return teams.sort((a, b) => (appeal.get(b) ?? 0) - (appeal.get(a) ?? 0) || a.league - b.league);
  }
}

/** The team of one who was let in without hearing of it stays on his lists, from which he learns of it. */
function knowsAsOwn({ teamId, account }: Person, { id }: Team): boolean {
  return teamId === id && !account.isUnawareOfTeam;
}

function hasSettled({ teamId, account }: Person): boolean {
  return teamId !== undefined && !account.isUnawareOfTeam;
}
