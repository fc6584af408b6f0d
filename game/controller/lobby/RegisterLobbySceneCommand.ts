/*
 * Turns a freshly loaded scene node into a working lobby. What is left of a match is cleared
 * first, then the mediators are registered on nodes exposed by LobbySceneViewLogic, and only then
 * are notifications sent to fill the screens and slide them in. A pending reward and the tutorial
 * come after that, when the views they may need exist. The order matters throughout, because a
 * mediator cannot hear what was sent before its registration.
 */
import type { Node } from '#engine/core/Node';
import type { Mediator } from '#engine/framework/Mediator';
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { ContestNotifications } from '#game/constants/contest/ContestNotifications';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { OverlayScreenType } from '#game/constants/lobby/OverlayScreenType';
import { MonitoringFunnelEvent } from '#game/constants/monitoring/MonitoringFunnelEvent';
import { MonitoringNotifications } from '#game/constants/monitoring/MonitoringNotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import { SceneNotifications } from '#game/constants/scene/SceneNotifications';
import { StoreNotifications } from '#game/constants/store/StoreNotifications';
import { TutorialNotifications } from '#game/constants/tutorial/TutorialNotifications';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { UIWindowType } from '#game/constants/ui/UIWindowType';
import { applySafeArea } from '#game/controller/scene/applySafeArea';
import { AssetsLoaderProxy } from '#game/model/assets/AssetsLoaderProxy';
import { ChatProxy } from '#game/model/chat/ChatProxy';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { FeatureProxy } from '#game/model/feature/FeatureProxy';
import { GameProxy } from '#game/model/game/GameProxy';
import { GoProcessProxy } from '#game/model/game/GoProcessProxy';
import { LoadingProxy } from '#game/model/loading/LoadingProxy';
import { TutorialProxy } from '#game/model/tutorial/TutorialProxy';
import { RegisterUIWindowVO } from '#game/model/ui/RegisterUIWindowVO';
import { SlideDirection } from '#game/view/component/SlidingUIComponent';
import { FlyingIconManagerMediator } from '#game/view/mediators/flyingIcon/FlyingIconManagerMediator';
import { GameControllerMediator } from '#game/view/mediators/game/GameControllerMediator';
import { LobbyChatScreenMediator } from '#game/view/mediators/lobby/chat/LobbyChatScreenMediator';
import { LobbySceneMediator } from '#game/view/mediators/lobby/LobbySceneMediator';
import { LobbyMatchScreenMediator } from '#game/view/mediators/lobby/match/LobbyMatchScreenMediator';
import { NavigationBarUIMediator } from '#game/view/mediators/lobby/NavigationBarUIMediator';
import { LobbyNewsScreenMediator } from '#game/view/mediators/lobby/news/LobbyNewsScreenMediator';
import { LobbyPlayerScreenMediator } from '#game/view/mediators/lobby/player/LobbyPlayerScreenMediator';
import { LobbyTeamScreenMediator } from '#game/view/mediators/lobby/team/LobbyTeamScreenMediator';
import { AvailableMinigamesUIMediator } from '#game/view/mediators/matchUI/AvailableMinigamesUIMediator';
import { DistanceProgressBarMediator } from '#game/view/mediators/matchUI/DistanceProgressBarMediator';
import { LowerUIMediator } from '#game/view/mediators/matchUI/LowerUIMediator';
import { SlotBonusUIMediator } from '#game/view/mediators/matchUI/SlotBonusUIMediator';
import { UpperUIMediator } from '#game/view/mediators/matchUI/UpperUIMediator';
import { registerScoreBar } from '#game/view/mediators/score/registerScoreBar';
import { LobbyShopScreenMediator } from '#game/view/mediators/store/LobbyShopScreenMediator';
import { TutorialSkipButtonMediator } from '#game/view/mediators/tutorial/TutorialSkipButtonMediator';
import { ClickBackdropMediator } from '#game/view/mediators/ui/ClickBackdropMediator';
import { FlyingIconManagerViewLogic } from '#game/view/vl/flyingIcon/FlyingIconManagerViewLogic';
import { GameControllerViewLogic } from '#game/view/vl/game/GameControllerViewLogic';
import { LobbyChatScreenViewLogic } from '#game/view/vl/lobby/chat/LobbyChatScreenViewLogic';
import { LobbySceneViewLogic } from '#game/view/vl/lobby/LobbySceneViewLogic';
import { LobbyMatchScreenViewLogic } from '#game/view/vl/lobby/match/LobbyMatchScreenViewLogic';
import { LobbyNavigationBarViewLogic } from '#game/view/vl/lobby/navigationBar/LobbyNavigationBarViewLogic';
import { LobbyNewsScreenViewLogic } from '#game/view/vl/lobby/news/LobbyNewsScreenViewLogic';
import { LobbyPlayerScreenViewLogic } from '#game/view/vl/lobby/player/LobbyPlayerScreenViewLogic';
import { LobbyTeamScreenViewLogic } from '#game/view/vl/lobby/team/LobbyTeamScreenViewLogic';
import { DistanceProgressBarViewLogic } from '#game/view/vl/matchUI/DistanceProgressBarViewLogic';
import { AvailableMinigamesUIViewLogic } from '#game/view/vl/matchUI/lower/AvailableMinigamesUIViewLogic';
import { LowerUIViewLogic } from '#game/view/vl/matchUI/lower/LowerUIViewLogic';
import { SlotBonusUIViewLogic } from '#game/view/vl/matchUI/lower/SlotBonusUIViewLogic';
import { UpperUIViewLogic } from '#game/view/vl/matchUI/upper/UpperUIViewLogic';
import { LobbyShopScreenViewLogic } from '#game/view/vl/store/LobbyShopScreenViewLogic';
import { TutorialSkipButtonViewLogic } from '#game/view/vl/tutorial/TutorialSkipButtonViewLogic';
import { ClickBackdropViewLogic } from '#game/view/vl/ui/ClickBackdropViewLogic';
import { setBadge } from './setBadge';

/** Builds the lobby in the scene that has just been loaded. The loading scenario's input block covers all of it. */
export class RegisterLobbySceneCommand extends SimpleCommand<Node> {
  execute({ body: scene }: Notification<Node>): void {
    // Runs before any view is built, so that the new mediators do not start with the match and
    // segment of the game just left.
    this.leaveMatch();
    // The lobby has been reached, so later loads in this session find the flag lowered.
    this.facade.retrieveProxy(LoadingProxy).coldStart = false;
    const turns = this.facade.retrieveProxy(GoProcessProxy);
    // The loose comparison catches both null and undefined. A multiplier that is already there,
    // even 0, skips the call.
    if (turns.maxAvailableMultiplier == null) turns.processStaminaUpdate(false);
    // Comes before this command builds its view logics on the scene.
    applySafeArea(scene.require('Canvas'));
    this.registerViews(new LobbySceneViewLogic(scene));
    // UpdateLobbyContentCommand answers this with a series of updates. Sent any earlier, they
    // would find no screens listening.
    this.sendNotification(LobbySceneNotifications.UPDATE_LOBBY_CONTENT);
    // Preparation and slide must name the same direction, and the preparation goes first. Both
    // follow the refresh, so the screens have been told to update before they are asked to move.
    this.sendNotification(LobbySceneNotifications.PREPARE_SLIDE_UI, SlideDirection.IN);
    this.sendNotification(LobbySceneNotifications.SLIDE_UI, SlideDirection.IN);
    this.sendNotification(
      MonitoringNotifications.REPORT_FUNNEL_EVENT,
      MonitoringFunnelEvent.MainGameFlow.LOBBY_SCENE_LOADED,
    );
    // HandleGameTimeOverCommand may have noted a match whose reward is still to be claimed.
    // DisableGameContentCommand makes the same call when a match is left in the usual way; this
    // one serves a lobby that was loaded without passing through there.
    this.facade.retrieveProxy(GameProxy).claimPendingReward();
    this.sendNotification(ContestNotifications.LiveMatchRewardWindow.REGISTER_LIVE_MATCH_HANDLERS);
    // Goes last, when the screens are registered and updated and the skip button has been asked
    // for.
    this.sendNotification(TutorialNotifications.START_TUTORIAL_MODULE);
  }

  /** The lobby is also loaded anew from the midst of a match, whose late events must not end a game that is not on. */
  private leaveMatch(): void {
    // These are the same three contest values that DisableGameContentCommand resets when the
    // player leaves a match. Anything added to the state of a running match probably has to be
    // reset in both places.
    const contests = this.facade.retrieveProxy(ContestProxy);
    contests.myPlayerTemporaryScoreDecrement = 0;
    contests.currentMatchId = undefined;
    contests.currentSegmentId = undefined;
    // That scenario may still be waiting for its banner or for the turn to end. Left alone, its
    // remaining steps would run against the rebuilt lobby.
    this.sendNotification(ScenarioNotifications.STOP_SCENARIO_BY_NAME, ScenarioNames.TIME_OVER_SCENARIO);
  }

  /** Mediators hear a notification in the order in which they are registered here. */
  private registerViews(view: LobbySceneViewLogic): void {
    // The scene's own mediator is handed over by REGISTER_SCENE and not by the helper below. It
    // goes ahead of the others, which take their place inside the scene.
    this.sendNotification(SceneNotifications.REGISTER_SCENE, new LobbySceneMediator(view));
    const register = (mediator: Mediator) => this.facade.registerMediator(mediator);

    // Stands before the screens, so the bar hears a shared notification ahead of them.
    register(new NavigationBarUIMediator(new LobbyNavigationBarViewLogic(view.lowerUINode)));

    register(new LobbyPlayerScreenMediator(new LobbyPlayerScreenViewLogic(view.playerContent)));
    register(new LobbyShopScreenMediator(new LobbyShopScreenViewLogic(view.shopContent)));
    register(new LobbyMatchScreenMediator(new LobbyMatchScreenViewLogic(view.matchContent)));
    register(new LobbyTeamScreenMediator(new LobbyTeamScreenViewLogic(view.teamContent)));
    register(new LobbyNewsScreenMediator(new LobbyNewsScreenViewLogic(view.newsContent)));
    register(new LobbyChatScreenMediator(new LobbyChatScreenViewLogic(view.chatContent)));
    // The count lives in ChatProxy and not in the scene, so a lobby that is built anew gets its
    // badge back from there.
    setBadge(OverlayScreenType.CHAT, this.facade.retrieveProxy(ChatProxy).unseenMessageCount);

    // What lies over the screens.
    registerScoreBar(view.scoreContainer);
    register(new FlyingIconManagerMediator(new FlyingIconManagerViewLogic(view.flyingIconContainer)));

    // The game screen and its panels.
    register(new GameControllerMediator(new GameControllerViewLogic(view.gameUI)));

    // Read once, while the panel is built. This command does not pass on a later change of the
    // features to the panel.
    const availableEmojis = this.facade.retrieveProxy(FeatureProxy).getAvaialbeEmojis();
    // The panels follow the game controller's mediator, so it hears a shared notification before
    // they do. Moving one of these lines changes that order.
    register(new LowerUIMediator(new LowerUIViewLogic(view.gameLowerUI, { availableEmojis })));
    register(new UpperUIMediator(new UpperUIViewLogic(view.upperUI)));
    register(new DistanceProgressBarMediator(new DistanceProgressBarViewLogic(view.distanceProgressBar)));
    register(new AvailableMinigamesUIMediator(new AvailableMinigamesUIViewLogic(view.availableMinigamesUI)));
    register(new SlotBonusUIMediator(new SlotBonusUIViewLogic(view.slotBonusUI)));

    // Last, what needs the others.
    register(new ClickBackdropMediator(new ClickBackdropViewLogic(view.canvas)));
    // Sent when the shop screen's mediator is already registered, so that it is listening while
    // the store is created.
    this.sendNotification(StoreNotifications.CREATE_STORE);
    // The button is added here, before execute sends the start of the tutorial module.
    if (this.facade.retrieveProxy(TutorialProxy).isTutorialActive) this.addSkipButton();
  }

  /**
   * Instantiates the button from a loaded prefab and has it registered as a window of the overlay
   * type, where the lobby's own panels go straight to the facade.
   */
  private addSkipButton(): void {
    const prefab = this.facade.retrieveProxy(AssetsLoaderProxy).getPrefab(AssetsNames.TUTORIAL_SKIP_BUTTON);
    // Without the prefab the tutorial goes on without a skip button, and the rest of the lobby is
    // still built.
    if (!prefab) return;
    const mediator = new TutorialSkipButtonMediator(new TutorialSkipButtonViewLogic(prefab.instantiate()));
    this.sendNotification(UINotifications.REGISTER_UI_WINDOW, new RegisterUIWindowVO(mediator, UIWindowType.OVERLAY));
  }
}
