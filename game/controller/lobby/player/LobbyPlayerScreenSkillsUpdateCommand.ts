/*
 * Sends the three skills together with the skill points left to spend, the first from PlayerProxy
 * and the second from ScoreProxy.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { GoodsType } from '#game/constants/score/GoodsType';
import { PlayerProxy } from '#game/model/player/PlayerProxy';
import { ScoreProxy } from '#game/model/score/ScoreProxy';

export class LobbyPlayerScreenSkillsUpdateCommand extends SimpleCommand {
  execute(): void {
    // A skill without a value counts as 0: with only attack set to 3, the screen gets 3, 0 and 0.
    const { attack = 0, defend = 0, speed = 0 } = this.facade.retrieveProxy(PlayerProxy).skills;
    const skillPoints = this.facade.retrieveProxy(ScoreProxy).getGoodsBalance(GoodsType.SKILL_POINT);
    this.sendNotification(LobbySceneNotifications.PlayerScreen.SET_SKILLS_DATA, { attack, defend, speed, skillPoints });
  }
}
