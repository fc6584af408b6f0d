import { TeamApplicationStatus } from '#game/constants/team/TeamApplicationStatus';
import { REGULARS, SMALLEST_SQUAD } from './Founder';
import { isPerson, type Player, type Team } from './State';
import type { World } from './World';

/** In one step of the world. */
const CHANCES = { newcomer: 1 / 60, withdrawal: 1 / 400 };
const CHANCE_OF_WELCOME = 0.75;

const MAX_WAITING_APPLICATIONS = 3;
/** Simulated players leave so many places to people. */
const PLACES_KEPT = 4;

/** The simulated players' side of changing teams: they knock at the doors of people, and answer at their own. */
export class Recruitment {
  constructor(private readonly world: World) {}

  /** Only a team with a person at its head draws players. */
  attract(team: Team): void {
    const { random, teams, players, applications } = this.world;
    if (!teams.isLedByPerson(team)) return;
    for (const applicant of players.byIds(team.applications.map(({ playerId }) => playerId))) {
      if (!isPerson(applicant) && random.chance(CHANCES.withdrawal)) applications.withdraw(applicant);
    }
    const hasRoom = team.needsApproval
      ? team.applications.length < MAX_WAITING_APPLICATIONS
      : teams.freePlaces(team) > PLACES_KEPT;
    const candidate = hasRoom && random.chance(CHANCES.newcomer) && this.findCandidate(team);
    if (!candidate) return;
    if (team.needsApproval) applications.apply(candidate, team);
    else teams.join(candidate, team);
  }

  /** A simulated captain makes up his mind some seconds after an application. */
  answerApplications(team: Team): void {
    const { random, teams, applications, now, timing } = this.world;
    if (teams.isLedByPerson(team)) return;
    for (const application of team.applications) {
      if (application.status !== TeamApplicationStatus.PENDING || now < application.created + timing.deliberation)
        continue;
      if (teams.freePlaces(team) > 0 && random.chance(CHANCE_OF_WELCOME)) applications.accept(team, application);
      else applications.reject(team, application);
    }
  }

  /** Somebody from the bench of a simulated team, of the same country if there is one. */
  findCandidate(team: Team): Player | undefined {
    const { random, teams, transfers } = this.world;
    const taken = new Set(teams.all().flatMap(({ applications }) => applications.map(({ playerId }) => playerId)));
    const candidates = teams
      .all()
      .filter(({ league }) => league >= team.league - 1)
      .map((each) => teams.members(each))
      .filter((members) => members.length > SMALLEST_SQUAD && !members.some(isPerson))
      .flatMap((members) => members.slice(REGULARS))
      .filter((player) => !taken.has(player.id) && !transfers.obstacle(player, team));
    const neighbours = candidates.filter(({ country }) => country === team.region);
    return random.sample(neighbours.length > 0 ? neighbours : candidates, 1).at(0);
  }
}
