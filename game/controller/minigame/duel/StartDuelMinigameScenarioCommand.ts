/*
 * Runs a whole duel as one scenario. If no duel can be dealt, execute lets the waiting scenario go
 * on at once; otherwise the assets load with inputs blocked, play shows the duel step by step and
 * finish hands back to the caller. The duel is kept in GameProxy from the deal until finish, and
 * the other duel commands work on it there. wasPlayed tells finish whether the steps of play ran,
 * since they are left out when time is over or an asset failed to load.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { AudioAssetsNames } from '#game/constants/assets/AudioAssetsNames';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { DuelMinigameNotifications } from '#game/constants/minigame/duel/DuelMinigameNotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import { StadiumNotifications } from '#game/constants/stadium/StadiumNotifications';
import { LocalStorageKey } from '#game/constants/storage/LocalStorageKey';
import { beginMinigame, canOpen, handBack, isTimeOver, leaveGameScreen } from '#game/controller/minigame/minigameSteps';
import { destroyViews } from '#game/controller/ui/windowSteps';
import {
  blockInputs,
  call,
  hideLoadingOverlay,
  onlyIf,
  pause,
  runScenario,
  type Steps,
  send,
  showLoadingOverlay,
  unblockInputs,
} from '#game/model/actions/steps';
import { GameActionProxy } from '#game/model/game/GameActionProxy';
import { GameProxy } from '#game/model/game/GameProxy';
import { DuelMinigameVO } from '#game/model/minigame/duel/vo/DuelMinigameVO';
import { LocalStorageProxy } from '#game/model/storage/LocalStorageProxy';
import { DuelMinigameMediator } from '#game/view/mediators/minigame/duel/DuelMinigameMediator';

const SCENARIO_NAME = ScenarioNames.DUEL_MINIGAME_SCENARIO;
const PREFABS = [AssetsNames.DUEL_MINIGAME, AssetsNames.DUEL_MINIGAME_UI, AssetsNames.DUEL_MINIGAME_UI_CARD];
const SOUNDS = [
  AudioAssetsNames.DUEL_BLAST,
  AudioAssetsNames.DUEL_TICK,
  AudioAssetsNames.DUEL_CARD_WHOOSH,
  AudioAssetsNames.DUEL_WON,
  AudioAssetsNames.DUEL_LOST,
];
/**
 * Named to blockInputs because the duel cannot move on without them: one picks the card, the other
 * leaves the duel.
 */
const TAPS = [DuelMinigameNotifications.TARGET_CLICKED, DuelMinigameNotifications.CONTINUE_CLICKED];

/** The body names the scenario that waits for the duel. Once open, a duel is played out even if the time runs out. */
export class StartDuelMinigameScenarioCommand extends SimpleCommand<string> {
  private readonly game = this.facade.retrieveProxy(GameProxy);
  private readonly actions = this.facade.retrieveProxy(GameActionProxy);
  private readonly storage = this.facade.retrieveProxy(LocalStorageProxy);
  /**
   * Set near the end of play, so it stays false when canOpen has refused the duel.
   */
  private wasPlayed = false;

  execute({ body: caller }: Notification<string>): void {
    // Two cases lead to the early exit below: the time is already over, or the current action
    // yields no duel.
    this.game.duelMinigame = isTimeOver() ? undefined : DuelMinigameVO.deal(this.actions.action?.duelInfo);
    if (!this.game.duelMinigame) {
      this.sendNotification(LobbySceneNotifications.Game.RETURN_FROM_VERSUS);
      this.sendNotification(ScenarioNotifications.CONTINUE_SCENARIO_BY_NAME, caller);
      return;
    }
    // The steps after onlyIf stand outside it, so that inputs are released and the caller is
    // resumed even when the duel could not open.
    runScenario({
      name: SCENARIO_NAME,
      beforeLoad: [beginMinigame(SCENARIO_NAME), showLoadingOverlay(), blockInputs(SCENARIO_NAME, false, TAPS)],
      assets: [...PREFABS, ...SOUNDS],
      steps: [
        hideLoadingOverlay(),
        onlyIf(() => canOpen(PREFABS), this.play()),
        unblockInputs(SCENARIO_NAME),
        send(LobbySceneNotifications.Game.UPDATE_GAME_DISTANCE),
        send(LobbySceneNotifications.Game.RETURN_FROM_VERSUS),
        call(() => this.finish(caller)),
      ],
    });
  }

  /**
   * Called while the scenario is being put together, so the help flag is read before the assets
   * load. What stands inside call runs only when its step comes up.
   */
  private play(): Steps {
    return [
      leaveGameScreen(),
      send(StadiumNotifications.CREATE_VIEW),
      send(DuelMinigameNotifications.CREATE_MINIGAME_VIEW),
      pause(DuelMinigameNotifications.PLAY_INTRO),
      // The whole card play happens in this pause, which the Continue button ends.
      pause(DuelMinigameNotifications.PLAY_UI_INTRO, !this.storage.getObject(LocalStorageKey.DUEL_HELP_SHOWN)),
      send(LobbySceneNotifications.SET_UI_ACTIVE, true),
      send(DuelMinigameNotifications.PLAY_UI_FADE_OUT),
      call(() => {
        this.wasPlayed = true;
        // Has to come before destroyViews, which takes this mediator away.
        this.facade.retrieveMediator(DuelMinigameMediator)?.bringCrowdBack();
      }),
      destroyViews(DuelMinigameMediator.NAME),
      send(StadiumNotifications.REMOVE_VIEW),
    ];
  }

  private finish(caller: string): void {
    // The shot that the duel has earned begins at once, as a minigame of its own.
    const { goalPoints } = this.actions.minigame;
    // goalPoints is read before this call, because an earned shot begins a new minigame on the
    // same proxy.
    handBack(caller);
    this.game.duelMinigame = undefined;
    // A duel that never opened leaves the help flag unset, so the help is still due next time, and
    // it shows no points icon.
    if (!this.wasPlayed) return;
    this.storage.set(LocalStorageKey.DUEL_HELP_SHOWN, true);
    if (goalPoints > 0) this.game.showGoalPointsMinigameFinishedIcon(goalPoints);
  }
}
