import type { Node } from '#engine/core/Node';
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { ContestNotifications } from '#game/constants/contest/ContestNotifications';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { MonitoringFunnelEvent } from '#game/constants/monitoring/MonitoringFunnelEvent';
import { MonitoringNotifications } from '#game/constants/monitoring/MonitoringNotifications';
import { SceneNotifications } from '#game/constants/scene/SceneNotifications';
import { StoreNotifications } from '#game/constants/store/StoreNotifications';
import { TutorialNotifications } from '#game/constants/tutorial/TutorialNotifications';
import { applySafeArea } from '#game/controller/scene/applySafeArea';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { GameProxy } from '#game/model/game/GameProxy';
import { GoProcessProxy } from '#game/model/game/GoProcessProxy';
import { LoadingProxy } from '#game/model/loading/LoadingProxy';
import { SlideDirection } from '#game/view/component/SlidingUIComponent';
import { FlyingIconManagerMediator } from '#game/view/mediators/flyingIcon/FlyingIconManagerMediator';
import { LobbySceneMediator } from '#game/view/mediators/lobby/LobbySceneMediator';
import { registerScoreBar } from '#game/view/mediators/score/registerScoreBar';
import { ClickBackdropMediator } from '#game/view/mediators/ui/ClickBackdropMediator';
import { FlyingIconManagerViewLogic } from '#game/view/vl/flyingIcon/FlyingIconManagerViewLogic';
import { LobbySceneViewLogic } from '#game/view/vl/lobby/LobbySceneViewLogic';
import { ClickBackdropViewLogic } from '#game/view/vl/ui/ClickBackdropViewLogic';

/** Builds the lobby in the scene that has just been loaded. The loading scenario's input block covers all of it. */
export class RegisterLobbySceneCommand extends SimpleCommand<Node> {
  execute({ body: scene }: Notification<Node>): void {
    this.facade.retrieveProxy(ContestProxy).myPlayerTemporaryScoreDecrement = 0;
    this.facade.retrieveProxy(LoadingProxy).coldStart = false;
    const turns = this.facade.retrieveProxy(GoProcessProxy);
    if (turns.maxAvailableMultiplier == null) turns.processStaminaUpdate(false);
    applySafeArea(scene.require('Canvas'));
    this.registerViews(new LobbySceneViewLogic(scene));
    this.sendNotification(LobbySceneNotifications.UPDATE_LOBBY_CONTENT);
    this.sendNotification(LobbySceneNotifications.PREPARE_SLIDE_UI, SlideDirection.IN);
    this.sendNotification(LobbySceneNotifications.SLIDE_UI, SlideDirection.IN);
    this.sendNotification(
      MonitoringNotifications.REPORT_FUNNEL_EVENT,
      MonitoringFunnelEvent.MainGameFlow.LOBBY_SCENE_LOADED,
    );
    this.claimPendingReward();
    this.sendNotification(ContestNotifications.LiveMatchRewardWindow.REGISTER_LIVE_MATCH_HANDLERS);
    this.sendNotification(TutorialNotifications.START_TUTORIAL_MODULE);
  }

  /** Mediators hear a notification in the order in which they are registered here. */
  private registerViews(view: LobbySceneViewLogic): void {
    this.sendNotification(SceneNotifications.REGISTER_SCENE, new LobbySceneMediator(view));
    registerScoreBar(view.scoreContainer);
    this.facade.registerMediator(new FlyingIconManagerMediator(new FlyingIconManagerViewLogic(view.canvas)));
    this.facade.registerMediator(new ClickBackdropMediator(new ClickBackdropViewLogic(view.canvas)));
    this.sendNotification(StoreNotifications.CREATE_STORE);
  }

  private claimPendingReward(): void {
    const game = this.facade.retrieveProxy(GameProxy);
    if (game.rewardPendingMatchId === undefined) return;
    this.sendNotification(ContestNotifications.CLAIM_REWARD, game.rewardPendingMatchId);
    game.rewardPendingMatchId = undefined;
  }
}
