/*
 * Replaces the stored applications with those of the server's answer, after passing each to
 * meetApplicantsTeam. An empty answer is stored as an empty list, so earlier applications don't
 * linger.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { TeamApplicationsProxy } from '#game/model/team/TeamApplicationsProxy';
import type { GetTeamApplicationsVO } from '#game/model/team/vo/GetTeamApplicationsVO';
import { meetApplicantsTeam } from './applications';

export class HandleGetTeamApplicationsCommand extends SimpleCommand<GetTeamApplicationsVO | null> {
  execute({ body: answer }: Notification<GetTeamApplicationsVO | null>): void {
    const applications = answer?.applications ?? [];
    for (const application of applications) meetApplicantsTeam(application);
    this.facade.retrieveProxy(TeamApplicationsProxy).setApplications(applications);
  }
}
