import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LoadingSceneNotifications } from '#game/constants/loading/LoadingSceneNotifications';
import { SocketNotifications } from '#game/constants/network/SocketNotifications';
import { SceneNotifications } from '#game/constants/scene/SceneNotifications';
import { TeamEditMode } from '#game/constants/team/TeamEditMode';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { DailyBonusProxy } from '#game/model/dailyBonus/DailyBonusProxy';
import { StaminaProxy } from '#game/model/game/StaminaProxy';
import { GoldenBootProxy } from '#game/model/goldenBoot/GoldenBootProxy';
import { LevelProxy } from '#game/model/level/LevelProxy';
import { PenaltyGameProxy } from '#game/model/penalty/PenaltyGameProxy';
import { ContestLiveRewardHandlerProxy } from '#game/model/startBonus/ContestLiveRewardHandlerProxy';
import { TeamProxy } from '#game/model/team/TeamProxy';
import { TransferWindowProxy } from '#game/model/team/TransferWindowProxy';
import { TrophyProxy } from '#game/model/trophy/TrophyProxy';
import { TutorialProxy } from '#game/model/tutorial/TutorialProxy';

/** Starts over at the loading scene. What is not cleared here stays until the next login's answers replace it. */
export class ReloadApplicationCommand extends SimpleCommand {
  execute(): void {
    this.facade.retrieveProxy(ContestProxy).cleanUp();
    this.facade.retrieveProxy(TutorialProxy).cleanUp();
    this.facade.retrieveProxy(ContestLiveRewardHandlerProxy).cleanUp();
    this.facade.retrieveProxy(DailyBonusProxy).cleanUp();
    this.facade.retrieveProxy(GoldenBootProxy).cleanUp();
    this.facade.retrieveProxy(PenaltyGameProxy).clear();
    this.facade.retrieveProxy(ContestProxy).contestRewardClaimingId = undefined;
    this.facade.retrieveProxy(TrophyProxy).claimingTrophy = undefined;
    this.facade.retrieveProxy(LevelProxy).clearLevelUp();
    this.facade.retrieveProxy(StaminaProxy).clearTemporaryDecrement();
    this.facade.retrieveProxy(TransferWindowProxy).setFreeTransfers(undefined);
    this.facade.retrieveProxy(TeamProxy).teamEditMode = TeamEditMode.NONE;
    this.sendNotification(SceneNotifications.REMOVE_CURRENT_SCENE);
    this.sendNotification(SocketNotifications.DISCONNECT_SOCKETS);
    this.sendNotification(LoadingSceneNotifications.LOAD_SCENE);
  }
}
