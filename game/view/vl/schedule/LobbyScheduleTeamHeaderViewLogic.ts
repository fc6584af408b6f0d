/*
 * Shows a team's name and result in a schedule line, or a placeholder while the team is unknown.
 * `updateView` follows the team, while `setTeamResult` sets the badge and the name's colour from
 * the match.
 */
import { ContestResultType } from '#game/constants/contest/ContestResultType';
import { I18n } from '#game/utils/I18n';
import { Colors } from '../../Colors';
import { MultiSpriteComponent } from '../../component/MultiSpriteComponent';
import { setLabel } from '../label/setLabel';
import { TeamHeaderViewLogic } from '../team/TeamHeaderViewLogic';

const WINNER = { picture: 0, textKey: 'scene.lobby.tournament.winner' } as const;
const DRAW = { picture: 1, textKey: 'scene.lobby.schedule.draw' } as const;

/** One side of a scheduled match: a team with its result, or the place of one that is not known yet. */
export class LobbyScheduleTeamHeaderViewLogic extends TeamHeaderViewLogic {
  override get hasEmptyView(): boolean {
    return true;
  }

  setTeamResult(finished: boolean, result: ContestResultType | undefined): void {
    const hasLost = finished && result === ContestResultType.LOSS;
    // A loss also picks the draw texts, but its badge stays hidden. A finished match with no
    // result shows as a draw.
    const { picture, textKey } = result === ContestResultType.WIN ? WINNER : DRAW;
    const badge = this.viewData.require('ResultIcon');
    badge.active = finished && !hasLost;
    badge.requireComponent(MultiSpriteComponent).selectedSprite = picture;
    setLabel(badge, 'Label', I18n.get(textKey));
    // Written on each call, so a header loses the grey of an earlier loss.
    this.nameLabel.node.color = hasLost ? Colors.LABEL_GREY : Colors.LABEL_NORMAL;
  }

  clearNameLabel(): void {
    this.nameLabel.string = '';
  }

  protected override updateView(): void {
    super.updateView();
    this.viewData.require('UnknownTeamAvatar').active = !this.team;
    // Comes after the base update, so the pending text has the last word.
    if (!this.team) this.nameLabel.string = I18n.get('scene.lobby.tournament.opponentPending');
  }
}
