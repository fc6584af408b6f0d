import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { TutorialNotifications } from '#game/constants/tutorial/TutorialNotifications';
import { GoProcessProxy } from '#game/model/game/GoProcessProxy';
import { StaminaProxy } from '#game/model/game/StaminaProxy';
import { PlayerProxy } from '#game/model/player/PlayerProxy';
import type { GetPlayerResponseVO } from '#game/model/player/vo/GetPlayerResponseVO';
import { TutorialProxy } from '#game/model/tutorial/TutorialProxy';

export class HandlePlayerResponseCommand extends SimpleCommand<GetPlayerResponseVO> {
  execute({ body: answer }: Notification<GetPlayerResponseVO>): void {
    const player = this.facade.retrieveProxy(PlayerProxy);
    player.shields = answer.shields;
    player.extraShields = answer.extraShields ?? 0;
    player.extraShieldExpiresAt = answer.extraShieldExpiresAt;
    player.level = answer.level;
    player.levelBonus = answer.levelBonus;
    player.levelStartXp = answer.levelStartXp;
    player.nextLevelXp = answer.nextLevelXp;
    player.currentViewType = answer.viewType;
    this.facade.retrieveProxy(StaminaProxy).setData(answer.staminaData);
    this.facade.retrieveProxy(GoProcessProxy).setSelectedMultiplier(answer.multiplier);
    player.setInventory(answer.inventory);
    player.skills = answer.skills;
    player.globalRegion = answer.globalRegion;
    if (!this.facade.retrieveProxy(TutorialProxy).isTutorialActive) {
      this.sendNotification(TutorialNotifications.PARSE_TUTORIAL_MODULE, answer.tutorial);
    }
  }
}
