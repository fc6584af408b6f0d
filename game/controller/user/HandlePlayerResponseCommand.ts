/*
 * Spreads the server's answer about the player over the models: most values go to PlayerProxy, the
 * stamina to StaminaProxy and the multiplier to GoProcessProxy. The multiplier and the tutorial
 * are taken over only under conditions, because the answer can arrive while a turn or a tutorial
 * is under way.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { MultiplierNotifications } from '#game/constants/game/MultiplierNotifications';
import { MediatorNames } from '#game/constants/MediatorNames';
import { RequestType } from '#game/constants/network/RequestType';
import { TutorialNotifications } from '#game/constants/tutorial/TutorialNotifications';
import { isScreenShown } from '#game/controller/lobby/isScreenShown';
import { GoProcessProxy } from '#game/model/game/GoProcessProxy';
import { StaminaProxy } from '#game/model/game/StaminaProxy';
import { NetworkProxy } from '#game/model/network/NetworkProxy';
import { PlayerProxy } from '#game/model/player/PlayerProxy';
import type { GetPlayerResponseVO } from '#game/model/player/vo/GetPlayerResponseVO';
import { TutorialProxy } from '#game/model/tutorial/TutorialProxy';

export class HandlePlayerResponseCommand extends SimpleCommand<GetPlayerResponseVO> {
  execute({ body: answer }: Notification<GetPlayerResponseVO>): void {
    const player = this.facade.retrieveProxy(PlayerProxy);
    player.shields = answer.shields;
    // The answer may leave this out, which counts as none; without the fallback an earlier number
    // would give way to undefined.
    player.extraShields = answer.extraShields ?? 0;
    player.extraShieldExpiresAt = answer.extraShieldExpiresAt;
    player.level = answer.level;
    player.levelBonus = answer.levelBonus;
    player.levelStartXp = answer.levelStartXp;
    player.nextLevelXp = answer.nextLevelXp;
    player.currentViewType = answer.viewType;
    this.facade.retrieveProxy(StaminaProxy).setData(answer.staminaData);
    this.selectMultiplier(answer.multiplier);
    player.setInventory(answer.inventory);
    player.skills = answer.skills;
    player.globalRegion = answer.globalRegion;
    // A tutorial in progress keeps its own state; the answer's module is parsed only when none is
    // active.
    if (!this.facade.retrieveProxy(TutorialProxy).isTutorialActive) {
      this.sendNotification(TutorialNotifications.PARSE_TUTORIAL_MODULE, answer.tutorial);
    }
  }

  /** An answer may come in mid-match, where the button must go on showing the stake that GO spends. */
  private selectMultiplier(multiplier: number): void {
    const turns = this.facade.retrieveProxy(GoProcessProxy);
    // The stake of a turn under way is newer than the answer.
    if (this.facade.retrieveProxy(NetworkProxy).haveRequest(RequestType.GO)) return;
    // With 5 selected and 5 in the answer nothing is sent; with 3 in the answer, 3 is stored and a
    // shown match screen is told.
    if (multiplier === turns.selectedMultiplier) return;
    turns.setSelectedMultiplier(multiplier);
    // Outside the match screen the new value is only stored.
    if (isScreenShown(MediatorNames.GAME_CONTROLLER)) this.sendNotification(MultiplierNotifications.UPDATE, true);
  }
}
