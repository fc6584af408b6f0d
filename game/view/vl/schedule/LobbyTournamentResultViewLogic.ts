/*
 * Fills one row of the standing from a place number and a team that may be missing. The header,
 * the info button and the empty-place marker are driven by the same team value, so one call to
 * setData brings the whole row up to date.
 */
import type { LobbyTournamentResultVO } from '#game/model/schedule/vo/LobbyTournamentResultVO';
import { I18n } from '#game/utils/I18n';
import { MultiSpriteComponent } from '../../component/MultiSpriteComponent';
import { ViewLogic } from '../core/ViewLogic';
import { setLabel } from '../label/setLabel';
import { ExtendedTeamHeaderViewLogic } from '../team/ExtendedTeamHeaderViewLogic';
import { TeamInfoButtonViewLogic } from '../team/TeamInfoButtonViewLogic';

/** One place of a cup's final standing. */
export class LobbyTournamentResultViewLogic extends ViewLogic {
  readonly team = new ExtendedTeamHeaderViewLogic(this.viewData.require('TeamHeader'));
  readonly button = new TeamInfoButtonViewLogic(this.viewData.require('TeamHeader/ClickTarget'));

  setData({ place, team }: LobbyTournamentResultVO): void {
    const node = this.viewData;
    this.team.setData(team);
    this.button.setData(team?.id);
    node.require('EmptyTeam').active = !team;
    // Places count from 1 and sprites from 0, so place 1 takes sprite 0 and place 3 takes sprite
    // 2.
    node.requireComponent(MultiSpriteComponent, 'PlaceMarker').selectedSprite = place - 1;
    setLabel(node, 'PlaceLabel', I18n.get(`scene.lobby.tournament.place_${place}`));
  }
}
