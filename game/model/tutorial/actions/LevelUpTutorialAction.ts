import { LevelNotifications } from '#game/constants/level/LevelNotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { GoodsType } from '#game/constants/score/GoodsType';
import { TutorialNotifications } from '#game/constants/tutorial/TutorialNotifications';
import { ModelAction } from '#game/model/actions/ModelAction';
import { ModelActionsProxy } from '#game/model/actions/ModelActionsProxy';
import type { LevelUpResponseVO } from '#game/model/level/vo/LevelUpResponseVO';
import { ScoreProxy } from '#game/model/score/ScoreProxy';

/** Plays a level-up that no answer has brought, and waits until its window has gone. */
export class LevelUpTutorialAction extends ModelAction {
  private hasStarted = false;

  constructor(private readonly levelUp: LevelUpResponseVO) {
    super();
  }

  override execute(): void {
    // The window pays all but the energy, which an answer would have set.
    const energy = this.levelUp.rewards.find(({ type }) => type === GoodsType.STAMINA);
    if (energy) this.facade.retrieveProxy(ScoreProxy).addGoods(energy.type, energy.value);
    this.sendNotification(TutorialNotifications.REMOVE_TUTORIAL_HAND);
    this.sendNotification(TutorialNotifications.CLOSE_ANNOTATION);
    this.sendNotification(LevelNotifications.HANDLE_LEVEL_UP_DATA, this.levelUp);
    this.hasStarted = true;
    this.sendNotification(LevelNotifications.START_LEVEL_UP_SCENARIO);
  }

  /** A closing bubble continues the step as well, at once or when it has faded: that is not the window's end. */
  override continue(): void {
    const window = this.facade.retrieveProxy(ModelActionsProxy).findWaiting(ScenarioNames.LEVEL_UP_SCENARIO);
    if (this.isRunning() && this.hasStarted && !window) this.makeCompleteCallback();
  }
}
