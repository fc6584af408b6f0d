/*
 * Adds the member count whenever the header is redrawn: 12 members of 30 read 12/30, without a
 * maximum just 12, and a missing count is taken as 0.
 */
import { writeIfPresent } from '#game/view/vl/core/optionalParts';
import { TeamHeaderViewLogic } from './TeamHeaderViewLogic';

/** A team's header that also counts its members. */
export class ExtendedTeamHeaderViewLogic extends TeamHeaderViewLogic {
  protected override updateView(): void {
    super.updateView();
    if (!this.team) return;
    const { currentMembers = 0, maxMembers } = this.team;
    writeIfPresent(
      this.viewData,
      'Stats/MembersLabel',
      maxMembers === undefined ? currentMembers : `${currentMembers}/${maxMembers}`,
    );
  }
}
