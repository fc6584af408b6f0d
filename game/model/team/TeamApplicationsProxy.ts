/*
 * Keeps the list of join applications in memory and answers lookups, counts and expiry for it. The
 * list is undefined until setApplications runs, and that state is passed on to callers as "not
 * loaded" rather than "empty". Removal and expiry swap in a filtered array, while adding pushes
 * into the current one, so a list obtained earlier may or may not show later changes.
 */
import { ModelProxy } from '#engine/framework/ModelProxy';
import { ProxyNames } from '#game/constants/ProxyNames';
import { TeamApplicationStatus } from '#game/constants/team/TeamApplicationStatus';
import { AvatarVO } from '#game/model/user/vo/AvatarVO';
import { isSameId } from '#game/utils/isSameId';
import { TimeUtils } from '#game/utils/TimeUtils';
import type { TeamApplicationVO } from './vo/TeamApplicationVO';
import type { TeamJoinRequestVO } from './vo/TeamJoinRequestVO';

/** The applications to the team of which the player is captain, one per applicant. */
export class TeamApplicationsProxy extends ModelProxy {
  static readonly NAME = ProxyNames.TEAM_APPLICATIONS;

  /** The applicant whose acceptance, or its withdrawal, awaits the server's answer. */
  applyingUser: string | undefined;

  /** Missing until the first load; pushes are ignored until then. */
  private applications: TeamApplicationVO[] | undefined;

  constructor() {
    super(TeamApplicationsProxy.NAME);
  }

  setApplications(applications: TeamApplicationVO[]): void {
    this.applications = applications;
  }

  getApplications(): readonly TeamApplicationVO[] | undefined {
    return this.applications;
  }

  getApplication(id: string): TeamApplicationVO | undefined {
    return this.applications?.find((application) => isSameId(application.id, id));
  }

  addApplication(application: TeamApplicationVO): void {
    // The id check keeps one entry per applicant: a second push with the same id is dropped and
    // the first record stays, even if its status differs.
    if (!this.getApplication(application.id)) this.applications?.push(application);
  }

  removeApplication(id: string): void {
    // Builds a new array, so code looping over the previous one is not disturbed. An unknown id
    // changes nothing.
    this.applications = this.applications?.filter((application) => !isSameId(application.id, id));
  }

  getPendingApplicationsCount(): number | undefined {
    // Undefined before the first load, so a caller can tell "not known yet" from zero.
    return this.count(TeamApplicationStatus.PENDING);
  }

  getAcceptedApplicationsCount(): number {
    // Reports 0 before the first load, unlike the pending count.
    return this.count(TeamApplicationStatus.ACCEPTED) ?? 0;
  }

  processApplicationsExpiration(): void {
    const now = TimeUtils.currentTime();
    // Strict comparison: an application whose expirationTime equals the present moment is already
    // dropped. Nothing here calls this by itself, so the list may hold expired entries until it
    // runs.
    this.applications = this.applications?.filter(({ expirationTime }) => expirationTime > now);
  }

  createApplicationView(application: TeamApplicationVO, hasEmptySlots: boolean): TeamJoinRequestVO {
    const { id, level, name, status } = application;
    return {
      id,
      level,
      name,
      status,
      hasEmptySlots,
      avatar: new AvatarVO(application.avatar, application.avatarId, application.premiumUntil),
      expirationTs: application.expirationTime,
      team: application.team?.createView(),
    };
  }

  private count(status: TeamApplicationStatus): number | undefined {
    return this.applications?.filter((application) => application.status === status).length;
  }
}
