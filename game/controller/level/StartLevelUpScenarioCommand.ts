/*
 * Runs the level-up from the opening of its window to the crediting of the rewards. The window is
 * opened by a notification, and the scenario pauses for it until it has opened, been confirmed and
 * disappeared. In between, the counters are set back, the rewards are credited in the models and
 * their icons fly out. The lobby views are refreshed at the end, and the tutorial and any waiting
 * scenario are continued. LevelProxy holds the shown level-ups until they are paid.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { AudioAssetsNames } from '#game/constants/assets/AudioAssetsNames';
import { LevelNotifications } from '#game/constants/level/LevelNotifications';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { SlotBonusUINotifications } from '#game/constants/matchUI/SlotBonusUINotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import { GoodsType } from '#game/constants/score/GoodsType';
import { ScoreNotifications } from '#game/constants/score/ScoreNotifications';
import { StoreNotifications } from '#game/constants/store/StoreNotifications';
import { ConditionalScenarioPauseModelAction } from '#game/model/actions/ConditionalScenarioPauseModelAction';
import type { ModelAction } from '#game/model/actions/ModelAction';
import { ModelActionsProxy } from '#game/model/actions/ModelActionsProxy';
import { blockInputs, call, delay, runScenario, send, unblockInputs } from '#game/model/actions/steps';
import { LoadAssetAction } from '#game/model/assets/LoadAssetAction';
import { flyReward } from '#game/model/flyingIcon/flyReward';
import { LevelProxy } from '#game/model/level/LevelProxy';
import { PlayerProxy } from '#game/model/player/PlayerProxy';
import { ScoreProxy } from '#game/model/score/ScoreProxy';
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';
import { ScoreViewVO } from '#game/model/score/vo/ScoreViewVO';
import { LevelUpWindowMediator } from '#game/view/mediators/level/LevelUpWindowMediator';
import { claimWindow, destroyViews } from '../ui/windowSteps';
import { shownRewards } from './shownRewards';

const SCENARIO_NAME = ScenarioNames.LEVEL_UP_SCENARIO;
/**
 * The time between launching the reward icons and telling the window to disappear.
 */
const FLIGHT_TIME = 1500;

const { CONTINUE_SCENARIO_BY_NAME } = ScenarioNotifications;

/** The body names the scenario to continue at the end, if one waits. */
export class StartLevelUpScenarioCommand extends SimpleCommand<string | undefined> {
  private readonly score = this.facade.retrieveProxy(ScoreProxy);
  private readonly player = this.facade.retrieveProxy(PlayerProxy);
  private readonly level = this.facade.retrieveProxy(LevelProxy);

  execute({ body: waitingScenario }: Notification<string | undefined>): void {
    // Only one level-up window runs at a time. A second request adds a new check to the end of the
    // paused scenario, which then either starts another level-up or continues the second caller's
    // scenario.
    const open = this.facade.retrieveProxy(ModelActionsProxy).findWaiting(SCENARIO_NAME);
    // Whoever asks while the window is open is answered when it has closed.
    if (open) open.addAction(send(LevelNotifications.CHECK_LEVEL_UP, waitingScenario));
    else this.showWindow(waitingScenario);
  }

  private showWindow(waitingScenario: string | undefined): void {
    // Moves the pending level-ups to the shown ones before the scenario is built, since
    // creditRewards pays what is marked as shown.
    this.level.showLevelUps();
    // Read once and kept, because creditRewards clears the shown level-ups before the icons fly.
    const rewards = shownRewards();
    // The second pause lets only the OK click through; around it all inputs stay blocked until the
    // window has gone. The counters are reset before the rewards are credited, so they start from
    // the earlier state. The tutorial is continued before the waiting scenario, and only after the
    // views are destroyed.
    runScenario({
      name: SCENARIO_NAME,
      // The particles outlive the scenario, so the window releases them.
      beforeLoad: [
        claimWindow(SCENARIO_NAME),
        blockInputs(SCENARIO_NAME),
        new LoadAssetAction(AssetsNames.LEVEL_UP_PARTICLES),
      ],
      assets: [AssetsNames.LEVEL_UP_WINDOW, AudioAssetsNames.LEVEL_UP_WINDOW],
      steps: [
        send(LevelNotifications.OPEN_LEVEL_UP_WINDOW),
        this.waitForWindow(),
        blockInputs(SCENARIO_NAME, true, [LevelNotifications.WINDOW_OK_CLICKED]),
        this.waitForWindow(),
        blockInputs(SCENARIO_NAME),
        call(() => this.resetCounters(rewards)),
        call(() => this.creditRewards()),
        rewards.map((reward) =>
          flyReward(reward, SCENARIO_NAME, () => this.facade.retrieveMediator(LevelUpWindowMediator)),
        ),
        delay(FLIGHT_TIME),
        send(LevelNotifications.WINDOW_PLAY_DISAPPEARANCE),
        this.waitForWindow(),
        send(StoreNotifications.UPDATE),
        send(LobbySceneNotifications.PlayerScreen.UPDATE_GENERAL_INFO),
        send(LobbySceneNotifications.PlayerScreen.UPDATE_SKILLS),
        send(SlotBonusUINotifications.UPDATE, true),
        unblockInputs(SCENARIO_NAME),
        send(ScoreNotifications.STAMINA_SCORE_UPDATED),
        destroyViews(LevelUpWindowMediator.NAME),
        send(CONTINUE_SCENARIO_BY_NAME, ScenarioNames.TUTORIAL_SCENARIO),
        Boolean(waitingScenario) && send(CONTINUE_SCENARIO_BY_NAME, waitingScenario),
      ],
    });
  }

  /** When the window failed to load, nothing waits and the rewards are paid without it. */
  private waitForWindow(): ModelAction {
    return new ConditionalScenarioPauseModelAction(() => this.facade.hasMediator(LevelUpWindowMediator));
  }

  /** The experience bar starts the new level empty and fills; the energy waits for its flying icons. */
  private resetCounters(rewards: readonly GoodsRewardVO[]): void {
    const energy = this.score.createEnergyCounter();
    // A full value of 30 with an energy reward of 10 starts at 20, and the icons bring the rest.
    // Without an energy reward nothing is taken off.
    energy.fullValue -= rewards.find(({ type }) => type === GoodsType.STAMINA)?.value ?? 0;
    // Experience is held as a running total, so the bar shows the part above the level's start: a
    // balance of 1250 with a start of 1200 gives 50.
    const progress = this.score.getGoodsBalance(GoodsType.EXPERIENCE) - this.player.levelStartXp;
    const counters = new ScoreViewVO([this.score.createXpCounter(true), energy]);
    // The counters are put in place first; the second notification then moves the experience to
    // its real progress.
    this.sendNotification(ScoreNotifications.UPDATE_SCORE_MEDIATOR, counters);
    this.sendNotification(ScoreNotifications.UPDATE_COUNTER, { type: GoodsType.EXPERIENCE, value: progress });
  }

  /** Energy is left out: the answer that brought the level-up has already set that balance. */
  private creditRewards(): void {
    for (const { type, value } of this.level.shownReward) {
      // Shields are kept on the player and not among the score's goods, so they are added there.
      if (type === GoodsType.SHIELD) this.player.shields += value;
      else if (type !== GoodsType.STAMINA) this.score.addGoods(type, value);
    }
    // Cleared straight after paying, so that the same level-ups are not credited again.
    this.level.clearShownLevelUps();
  }
}
