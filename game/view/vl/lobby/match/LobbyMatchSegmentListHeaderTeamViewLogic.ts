/*
 * Draws one team of the match header, its emblem, name and flag, from a single call that can be
 * repeated with another team.
 */
import type { TeamViewVO } from '#game/model/team/vo/TeamViewVO';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { CountryFlagViewLogic } from '#game/view/vl/flags/CountryFlagViewLogic';
import { setLabel } from '#game/view/vl/label/setLabel';
import { TeamAvatarViewLogic } from '#game/view/vl/team/TeamAvatarViewLogic';

/** One side of the match header. */
export class LobbyMatchSegmentListHeaderTeamViewLogic extends ViewLogic {
  private readonly emblem = new TeamAvatarViewLogic(this.viewData.require('TeamLogo'));
  private readonly flag = new CountryFlagViewLogic(this.viewData.require('Flag'));

  setData(team: TeamViewVO | undefined): void {
    this.emblem.setData(team?.teamAvatar);
    // A missing team gets an empty name, so the one drawn before does not stay on screen.
    setLabel(this.viewData, 'NameLabel', team?.name ?? '');
    this.flag.loadFlag(team?.countryName);
  }
}
