/*
 * Turns the answer to a pick into credited rewards and a played-out animation. The credit and the
 * flying icons both take their goods from rewardOf, so the player sees what was booked. The
 * animation is a scenario of its own, whose pauses wait to be continued before the next step runs.
 * Its tail depends on the answer: a finished game wakes the main pass scenario, otherwise the next
 * stage is prepared or left to the tutorial.
 */
import { FlyingIconNotifications } from '#game/constants/flyingIcon/FlyingIconNotifications';
import { FlyingIconType } from '#game/constants/flyingIcon/FlyingIconType';
import { PassMinigameNotifications } from '#game/constants/minigame/pass/PassMinigameNotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { ScenarioNotifications } from '#game/constants/scenario/ScenarioNotifications';
import { SceneNotifications } from '#game/constants/scene/SceneNotifications';
import { GoodsType } from '#game/constants/score/GoodsType';
import { delay, pause, runScenario, type Steps, send } from '#game/model/actions/steps';
import type { CreateFlyingIconVO } from '#game/model/flyingIcon/vo/CreateFlyingIconVO';
import { GameActionProxy } from '#game/model/game/GameActionProxy';
import { GameProxy } from '#game/model/game/GameProxy';
import type { PassMinigameResultVO } from '#game/model/minigame/pass/vo/PassMinigameResultVO';
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';
import { TutorialProxy } from '#game/model/tutorial/TutorialProxy';
import { PassMinigameUIWindowMediator } from '#game/view/mediators/minigame/pass/PassMinigameUIWindowMediator';
import { creditClaim } from '../../score/creditClaim';
import { MinigameAnswerCommand } from '../MinigameAnswerCommand';

/**
 * Partial, because fields may be absent; a missing targetId counts as 0 and missing options as an
 * empty list, which yields no reward.
 */
type Answer = Partial<PassMinigameResultVO>;

const SCENARIO = ScenarioNames.PASS_ANIMATION_SCENARIO;
/**
 * Icons per reward, except for stamina, which keeps the count it was created with.
 */
const ICON_COUNT = 10;
/** The cheer grows with each stage, up to this one. */
const LOUDEST_CHEER = 2;

// For how long the rewards fly before the game goes on, in milliseconds.
const BEFORE_CONTINUE_BUTTON = 100;
/**
 * Applies only between stages; after the last one the shorter wait above is used.
 */
const BEFORE_NEXT_STAGE = 500;

/** Only the picked option pays. */
const rewardOf = ({ targetId = 0, options }: Answer) => options?.[targetId]?.reward ?? [];

export class HandlePassMinigameResponseCommand extends MinigameAnswerCommand<Answer> {
  protected override book(answer: Answer): void {
    // Takes the options as answered, before anything is animated from them, and passes the
    // level-up along with the goods.
    creditClaim(rewardOf(answer), { levelUp: answer.levelUpInfo });
  }

  protected override show(answer: Answer): void {
    const { targetId = 0, options = [], fail, currentStage, gateShot } = answer;
    const rewards = rewardOf(answer);
    const { minigame } = this.facade.retrieveProxy(GameActionProxy);
    // Kept through the stages that follow.
    minigame.earnedShot = gateShot ?? minigame.earnedShot;
    this.sendNotification(SceneNotifications.REMOVE_LOADING_OVERLAY);
    // Stages count from 1 and cheers from 0: stage 1 gives 0, stage 2 gives 1, stage 3 and later
    // give 2. A missing or zero stage also gives 2.
    const cheer = currentStage ? Math.min(currentStage - 1, LOUDEST_CHEER) : LOUDEST_CHEER;
    // The whole step list is built before the first step runs. The icons are therefore created,
    // and the tutorial is asked about, before the strike plays.
    runScenario({
      name: SCENARIO,
      steps: [
        pause(PassMinigameNotifications.PLAY_STRIKE, targetId),
        send(PassMinigameNotifications.PLAY_PLAYERS_FADE, targetId),
        fail
          ? send(PassMinigameNotifications.AUDIO_PLAY_FAIL)
          : send(PassMinigameNotifications.AUDIO_PLAY_SUCCESS, cheer),
        pause(PassMinigameNotifications.PLAY_TARGETS_REVEAL_REWARD, { selectedTarget: targetId, rewards: options }),
        send(PassMinigameNotifications.PREPARE_REWARD_UI, rewards),
        rewards.map((reward) => send(FlyingIconNotifications.SHOW, this.createIcon(reward, targetId))),
        answer.finished ? this.lastSteps() : this.nextStageSteps(answer),
      ],
    });
  }

  /**
   * The window is looked up once, when the icon is made, and may be absent. The source and
   * destination are functions, so positions are read when the icon asks for them and not at
   * creation; without a window they give undefined.
   */
  private createIcon(reward: GoodsRewardVO, targetId: number): CreateFlyingIconVO {
    const window = this.facade.retrieveMediator(PassMinigameUIWindowMediator);
    const icon = this.facade.retrieveProxy(GameProxy).createFlyingIcon(reward);
    if (reward.type !== GoodsType.STAMINA) icon.count = ICON_COUNT;
    // The source function hands this payload to the window, so the picked target has to be in it
    // for the icon to start there.
    icon.payload.targetId = targetId;
    icon.sourceFunction = (type) => window?.getFlyingIconSource(type, icon.payload);
    // Only distance is sent to the window's own distance display; other goods keep the destination
    // that createFlyingIcon left them.
    if (reward.type === GoodsType.DISTANCE) {
      icon.destinationFunction = () => window?.getFlyingIconDestination(FlyingIconType.DISTANCE);
    }
    return icon;
  }

  /**
   * The continue button holds the scenario until the player is done. The last step then wakes the
   * main pass scenario from its long appearance pause, which lets it close the game, so nothing
   * may follow it.
   */
  private lastSteps(): Steps {
    return [
      delay(BEFORE_CONTINUE_BUTTON),
      pause(PassMinigameNotifications.SHOW_CONTINUE_BUTTON),
      send(PassMinigameNotifications.AUDIO_STOP_LOOP),
      send(ScenarioNotifications.CONTINUE_SCENARIO_BY_NAME, ScenarioNames.PASS_MINIGAME_SCENARIO),
    ];
  }

  /** A tutorial starts its next stage itself. */
  private nextStageSteps(answer: Answer): Steps {
    // One of the two branches is chosen when the list is built, not after the delay. Outside a
    // tutorial, the next stage's actions get this scenario's name, as they run as part of it.
    return [
      delay(BEFORE_NEXT_STAGE),
      this.facade.retrieveProxy(TutorialProxy).isTutorialActive
        ? send(ScenarioNotifications.CONTINUE_SCENARIO_BY_NAME, ScenarioNames.TUTORIAL_PASS_SCENARIO)
        : this.facade.retrieveProxy(GameActionProxy).createPassNextStageActions(answer, SCENARIO),
    ];
  }
}
