/*
 * Books the prize of a daily bonus shot and then plays its outcome. Balances and proxy are brought
 * up to date first, so the animations only show what already counts. The scenario reveals the
 * rewards, lets the prize fly, makes room for a level-up, and ends either with the buttons for
 * another shot or by letting the minigame scenario continue.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { DailyBonusNotifications } from '#game/constants/dailyBonus/DailyBonusNotifications';
import { LevelNotifications } from '#game/constants/level/LevelNotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import { GoodsType } from '#game/constants/score/GoodsType';
import { bookBalance } from '#game/controller/score/bookBalance';
import { creditClaim } from '#game/controller/score/creditClaim';
import {
  blockInputs,
  call,
  delay,
  pause,
  runScenario,
  send,
  unblockInputs,
  waitForEach,
} from '#game/model/actions/steps';
import { DailyBonusProxy } from '#game/model/dailyBonus/DailyBonusProxy';
import type { DailyBonusCollectResposeVO } from '#game/model/dailyBonus/vo/DailyBonusCollectResposeVO';
import { flyReward } from '#game/model/flyingIcon/flyReward';
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';
import { DailyBonusUIMediator } from '#game/view/mediators/dailyBonus/DailyBonusUIMediator';

type Answer = Partial<DailyBonusCollectResposeVO>;

const SCENARIO = ScenarioNames.DAILY_BONUS_COLLECT_SCENARIO;

// Milliseconds.
const BEFORE_ICONS = 500;
const BEFORE_END = 1000;

export class HandleDailyBonusCollectedCommand extends SimpleCommand<Answer | null> {
  execute({ body }: Notification<Answer | null>): void {
    // A null body is treated as an empty answer: there is no prize, and the steps that depend on
    // one drop out.
    const answer = body ?? {};
    const bonus = this.facade.retrieveProxy(DailyBonusProxy);
    const selected = bonus.selectedId ?? 0;
    const rewards = answer.reward ?? [];
    // Rewards are ordered by target, so the index of the chosen target finds its prize: target 2
    // wins rewards[2].
    const prize = rewards[selected];
    this.credit(prize, answer);
    // This has to come before the scenario is put together, because the step list reads
    // reshootCost while it is being built. A cost of null ends the game, whereas 0 still offers
    // another shot.
    bonus.applyCollect(answer);
    this.sendNotification(DailyBonusNotifications.UPDATE_RESHOOT_COST);
    // Input is opened for the level-up, which the player may have to click through, and blocked
    // again for the remaining steps. The mediator is passed as a function, so it is looked up when
    // the icon flies and not now.
    runScenario({
      name: SCENARIO,
      steps: [
        blockInputs(SCENARIO),
        pause(DailyBonusNotifications.PLAY_COLLECT_ANIMATION, { selected, rewards }),
        delay(BEFORE_ICONS),
        prize &&
          waitForEach([flyReward(prize, SCENARIO, () => this.facade.retrieveMediator(DailyBonusUIMediator), selected)]),
        answer.levelUp && [
          unblockInputs(SCENARIO),
          pause(LevelNotifications.CHECK_LEVEL_UP, SCENARIO),
          blockInputs(SCENARIO),
        ],
        bonus.reshootCost === null
          ? [
              delay(BEFORE_END),
              send(ScenarioNotifications.CONTINUE_SCENARIO_BY_NAME, ScenarioNames.DAILY_BONUS_MINIGAME_SCENARIO),
            ]
          : pause(DailyBonusNotifications.SHOW_BUTTONS),
        call(() => {
          // The choice is cleared at the end; the earlier steps work with the copy in selected and
          // don't depend on it.
          bonus.selectedId = null;
        }),
      ],
    });
  }

  /** The answer's balances include the prize, the price of the shot and the rewards of a level-up. */
  private credit(prize: GoodsRewardVO | null | undefined, answer: Answer): void {
    // Without a prize the list is empty, but the rest of the answer is still credited.
    creditClaim(prize ? [prize] : [], answer);
    // The loose comparison skips null and undefined but lets a balance of 0 through, which is
    // right after the last gold has been spent.
    if (answer.gold != null) bookBalance(GoodsType.GOLD, answer.gold);
  }
}
