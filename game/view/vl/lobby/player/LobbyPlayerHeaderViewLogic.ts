/*
 * Writes one player's details into the header. Texts are set directly, while the face, team
 * emblem, flag and league icon each go through a helper bound to its node when the header is
 * built. The header keeps no player data of its own, so each call to setData simply writes over
 * the last one.
 */
import type { LobbyPlayerInfoVO } from '#game/model/lobby/vo/LobbyPlayerInfoVO';
import { NodeUtils } from '#game/utils/NodeUtils';
import { AvatarLoader } from '../../avatar/AvatarLoader';
import { ViewLogic } from '../../core/ViewLogic';
import { CountryFlagViewLogic } from '../../flags/CountryFlagViewLogic';
import { setLabel } from '../../label/setLabel';
import { LeagueIconLoader } from '../../team/LeagueIconLoader';
import { TeamAvatarViewLogic } from '../../team/TeamAvatarViewLogic';

const NAME_LABEL_MAX_WIDTH = 480;
const TEAM_LABEL_MAX_WIDTH = 240;

/** Who the player is: his face, name, team, level and goals. */
export class LobbyPlayerHeaderViewLogic extends ViewLogic {
  private readonly avatar = new AvatarLoader(this.viewData.require('Avatar/Sprite'), this.viewData.require('Premium'));
  private readonly emblem = new TeamAvatarViewLogic(this.viewData.require('TeamAvatar'));
  private readonly flag = new CountryFlagViewLogic(this.viewData.require('NameLayout/CountryFlag'));
  private readonly leagueIcon = new LeagueIconLoader(this.viewData.require('TeamLayout/LeagueIcon'));

  setData(player: LobbyPlayerInfoVO): void {
    // setLabel returns the label with the new text already in it, so the width limit is applied to
    // that text and not to the old one.
    NodeUtils.updateLabelOverflowSize(
      setLabel(this.viewData, 'NameLayout/NicknameLabel', player.nickname),
      NAME_LABEL_MAX_WIDTH,
    );
    // A player without a team gets an empty label here, which also wipes the name of an earlier
    // team.
    NodeUtils.updateLabelOverflowSize(
      setLabel(this.viewData, 'TeamLayout/Label', player.teamName ?? ''),
      TEAM_LABEL_MAX_WIDTH,
    );
    setLabel(this.viewData, 'Stats/Level/Label', player.level);
    setLabel(this.viewData, 'Stats/Goals/Label', player.goals);
    this.emblem.setData(player.teamAvatar);
    this.avatar.load(player.avatar);
    this.flag.loadFlag(player.region);
    this.leagueIcon.loadLeague(player.league);
  }
}
