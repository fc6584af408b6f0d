import type { Switches } from './Switches';
import { FREE_TRANSFERS } from './world/rules';
import { type Application, isPerson, type Player, type Team } from './world/State';
import type { World } from './world/World';

/** The switches of team life: `backend.switches.teams`. Like the others, they act on the newest account. */
export class TeamSwitches {
  constructor(
    private readonly world: World,
    private readonly switches: Switches,
  ) {}

  /** The simulated members of the own team, without its captain. */
  mates(): Player[] {
    const { team } = this.switches;
    return this.world.teams.members(team).filter((each) => !isPerson(each) && each.id !== team.captainId);
  }

  makeCaptain(player: Player = this.switches.me): void {
    this.world.teams.appointCaptain(this.switches.team, player);
  }

  kick(player: Player = this.switches.me): void {
    this.world.teams.kick(this.switches.team, player);
  }

  /** Makes the own team one that takes applications. A client learns of it with its next league room. */
  close(): void {
    this.switches.team.needsApproval = true;
  }

  /** Simulated players join until so many places are left. */
  fill(team: Team = this.switches.team, placesLeft = 0): void {
    const { teams, founder } = this.world;
    while (teams.freePlaces(team) > placesLeft) teams.join(founder.createPlayer(team), team);
  }

  /** A simulated player applies to the own team, which must be closed. */
  addApplicant({ hasTeam = true } = {}): Player {
    const { recruitment, founder, applications } = this.world;
    const { team } = this.switches;
    const applicant = (hasTeam && recruitment.findCandidate(team)) || founder.createPlayer(team);
    applications.apply(applicant, team);
    return applicant;
  }

  withdraw(applicant: Player): void {
    this.world.applications.withdraw(applicant);
  }

  /** The captain answers the player's application, and there is no countdown. */
  answerApplication(answer: 'accept' | 'reject'): void {
    const [team, application] = this.ownApplication();
    if (answer === 'accept') this.world.applications.admit(team, application);
    else this.world.applications.reject(team, application);
  }

  /** The season's only window, in milliseconds from now. A client learns of it with its next season info. */
  setTransferWindow(opensIn: number, closesIn: number): void {
    const { now, script } = this.world;
    script.transferWindows = [[now + opensIn, now + closesIn]];
  }

  useUpFreeTransfers(): void {
    this.switches.me.account.freeTransfersUsed = Array(FREE_TRANSFERS).fill(this.world.state.season.number);
  }

  private ownApplication(): [Team, Application] {
    const { applications } = this.world;
    const { me } = this.switches;
    const team = applications.teamAppliedTo(me);
    const application = team && applications.find(team, me.id);
    if (!application) throw new Error('The player has not applied to any team');
    return [team, application];
  }
}
