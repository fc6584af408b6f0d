/*
 * Builds two kinds of player, the team player with role flags and the general player, on one
 * shared step that fills the avatar and common fields. An absent entry gives null, and the list
 * code in TeamInfoParser and TutorialResponseParser drops those nulls.
 */
import type { GeneralPlayerJson, TeamPlayerJson } from '#game/model/network/wire/team';
import { GeneralPlayerVO } from '#game/model/team/vo/GeneralPlayerVO';
import { TeamPlayerVO } from '#game/model/team/vo/TeamPlayerVO';
import { AvatarVO } from '#game/model/user/vo/AvatarVO';
import { type Maybe, pick } from '../reading';

export class TeamPlayerParser {
  parseTeamPlayer(json: Maybe<TeamPlayerJson>): TeamPlayerVO | null {
    if (!json) return null;
    const player = this.fillGeneralInfo(new TeamPlayerVO(), json);
    return Object.assign(player, pick(json, 'isCaptain', 'isTrainee', 'isMe', 'isBot'));
  }

  parseGeneralPlayer(json: Maybe<GeneralPlayerJson>): GeneralPlayerVO | null {
    return json ? this.fillGeneralInfo(new GeneralPlayerVO(), json) : null;
  }

  /**
   * Writes into the instance passed in and returns it, so parseTeamPlayer can go on adding flags
   * to a TeamPlayerVO.
   */
  private fillGeneralInfo<Player extends GeneralPlayerVO>(player: Player, json: GeneralPlayerJson): Player {
    player.avatar = new AvatarVO(json.avatar, json.avatarId, json.premiumUntil);
    return Object.assign(player, pick(json, 'level', 'name', 'id', 'viewType', 'country'));
  }
}
