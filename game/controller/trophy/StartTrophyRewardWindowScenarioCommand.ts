/*
 * Runs the reward window for a claimed trophy, from loading to removal. The window appears, waits
 * for the player, lets the rewards fly out of it, and disappears after a short rest. The claim in
 * TrophyProxy is shared with the command that fills the window, so it must last until the end.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { FlyingIconNotifications } from '#game/constants/flyingIcon/FlyingIconNotifications';
import { MediatorNames } from '#game/constants/MediatorNames';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { TrophyRewardWindowNotifications } from '#game/constants/trophy/TrophyRewardWindowNotifications';
import { UINotifications } from '#game/constants/ui/UINotifications';
import {
  call,
  delay,
  hideLoadingOverlay,
  pause,
  runScenario,
  type Steps,
  send,
  unblockInputs,
} from '#game/model/actions/steps';
import { goodsTypeToType } from '#game/model/flyingIcon/goodsTypeToType';
import { GameProxy } from '#game/model/game/GameProxy';
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';
import { TrophyProxy } from '#game/model/trophy/TrophyProxy';
import { TrophyRewardWindowMediator } from '#game/view/mediators/trophy/TrophyRewardWindowMediator';
import { blockWhileLoading, destroyViews } from '../ui/windowSteps';

const SCENARIO_NAME = ScenarioNames.TROPHY_REWARD_SCENARIO;
const WINDOW = MediatorNames.TROPHY_REWARD_WINDOW;
const REST_AFTER_LANDING = 500;

export class StartTrophyRewardWindowScenarioCommand extends SimpleCommand {
  execute(): void {
    const trophies = this.facade.retrieveProxy(TrophyProxy);
    // The window has nothing to show without a claim.
    if (!trophies.claimingTrophy) return;
    runScenario({
      name: SCENARIO_NAME,
      beforeLoad: blockWhileLoading(SCENARIO_NAME),
      assets: [AssetsNames.TROPHY_REWARD_WINDOW],
      steps: [
        hideLoadingOverlay(),
        send(TrophyRewardWindowNotifications.CREATE_WINDOW),
        pause(UINotifications.PLAY_UI_WINDOW_APPEAR, WINDOW),
        unblockInputs(SCENARIO_NAME),
        pause(),
        this.flyRewards(trophies.claimingTrophy.rewards ?? []),
        delay(REST_AFTER_LANDING),
        pause(UINotifications.PLAY_UI_WINDOW_DISAPPEAR, WINDOW),
        destroyViews(WINDOW),
        call(() => {
          // Cleared last, since creating the window reads the claim.
          trophies.claimingTrophy = undefined;
        }),
      ],
    });
  }

  /** All fly together, and the scenario waits for the last. */
  private flyRewards(rewards: readonly GoodsRewardVO[]): Steps {
    // Rewards without a flying icon are dropped before the indexes are taken, so that the last
    // index belongs to an icon that does fly. Of three rewards with one dropped, index 0 is sent
    // and index 1 pauses. If none is left, the list of steps is empty and nothing is waited for.
    const flying = rewards.filter(({ type }) => goodsTypeToType(type) !== undefined);
    return flying.map((reward, index) => {
      const icons = this.facade.retrieveProxy(GameProxy).createFlyingIcon(reward);
      // The mediator is looked up when the source is asked for, as the window does not exist yet
      // while the steps are built.
      icons.sourceFunction = (type) =>
        this.facade.retrieveMediator(TrophyRewardWindowMediator)?.getFlyingIconSource(type);
      if (index < flying.length - 1) return send(FlyingIconNotifications.SHOW, icons);
      // Names the scenario to resume, which the last icon alone carries.
      icons.continueScenario = SCENARIO_NAME;
      return pause(FlyingIconNotifications.SHOW, icons);
    });
  }
}
