/*
 * Handles the pass minigame's window, from showing the targets to paying out the reward. Clicks on
 * targets go out as notifications, and commands come back to reveal rewards, fill the reward
 * display and move the distance bar. The end of the reveal and the continue click each push the
 * pass animation scenario onward. After the final fade the window asks to be removed. Flying icons
 * can both start from it and land on it.
 */
import { type Interest, on } from '#engine/framework/Mediator';
import type { Point } from '#engine/math/geometry';
import type { FlyingIconType } from '#game/constants/flyingIcon/FlyingIconType';
import { MediatorNames } from '#game/constants/MediatorNames';
import { PassMinigameNotifications } from '#game/constants/minigame/pass/PassMinigameNotifications';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { SceneNotifications } from '#game/constants/scene/SceneNotifications';
import type { FlyingIconDestination } from '#game/model/flyingIcon/FlyingIconDestination';
import type { FlyingIconSource } from '#game/model/flyingIcon/FlyingIconSource';
import type { FlyingIconPayloadVO } from '#game/model/flyingIcon/vo/FlyingIconPayloadVO';
import type { FlyingIconTargetVO } from '#game/model/flyingIcon/vo/FlyingIconTargetVO';
import { RemoveSceneMediatorVO } from '#game/model/scene/RemoveSceneMediatorVO';
import { TutorialTargetMediator } from '#game/view/mediators/tutorial/TutorialTargetMediator';
import { PassMinigameUIWindowViewLogic } from '#game/view/vl/minigame/pass/PassMinigameUIWindowViewLogic';

export class PassMinigameUIWindowMediator
  extends TutorialTargetMediator<PassMinigameUIWindowViewLogic>
  implements FlyingIconSource, FlyingIconDestination
{
  static readonly NAME = MediatorNames.PASS_MINIGAME_WINDOW;

  constructor(view: PassMinigameUIWindowViewLogic) {
    super(PassMinigameUIWindowMediator.NAME, view);
  }

  override onRegister(): void {
    this.relay(PassMinigameUIWindowViewLogic.TARGET_CLICKED, PassMinigameNotifications.TARGET_CLICKED);
    this.relay(PassMinigameUIWindowViewLogic.TARGETS_APPEARED, PassMinigameNotifications.TARGETS_APPEARED);
    // This scenario is also continued by STRIKE_COMPLETED in PassMinigameMediator. The scene and
    // the window thus take turns at moving it on, and an event fired out of turn would continue it
    // too early.
    this.continueOn(PassMinigameUIWindowViewLogic.REVEAL_COMPLETED, ScenarioNames.PASS_ANIMATION_SCENARIO);
    this.continueOn(PassMinigameUIWindowViewLogic.CONTINUE_CLICKED, ScenarioNames.PASS_ANIMATION_SCENARIO);
    // Only the end of the fade removes the window; PLAY_UI_FADE merely starts it. The this
    // argument is needed because removeWindow is passed unbound.
    this.viewLogic.addEventListener(PassMinigameUIWindowViewLogic.FADE_COMPLETED, this.removeWindow, this);
  }

  /**
   * The payload goes along with the type, since one type may have several starting places. The
   * result is undefined if the view finds none.
   */
  getFlyingIconSource(type: FlyingIconType, payload?: FlyingIconPayloadVO): FlyingIconTargetVO | undefined {
    return this.viewLogic.getFlyingIconSource(type, payload);
  }

  /**
   * Unlike the source lookup, this one goes by the icon type alone, and it too may give undefined.
   */
  getFlyingIconDestination(type: FlyingIconType): Point | undefined {
    return this.viewLogic.getFlyingIconDestination(type);
  }

  protected override interests(): Interest[] {
    const window = this.viewLogic;
    // Rewards take two steps: PREPARE_REWARD_UI sets up the display, and ADD_VALUE_BY_ICON then
    // adds goods to it. The distance goes past the window, straight to its nested progress bar.
    return [
      on(PassMinigameNotifications.PLAY_TARGETS_APPEARANCE, (places) => window.playTargetAppearanceAnimation(places)),
      on(PassMinigameNotifications.PLAY_TARGETS_FADE, () => window.playTargetFadeAnimation()),
      on(PassMinigameNotifications.PLAY_TARGETS_REVEAL_REWARD, (options) => window.revealTargetRewards(options)),
      on(PassMinigameNotifications.SET_UI_LOCKED, (locked) => {
        // The lock is a plain on/off value that is overwritten and not counted: after true, true,
        // false the window is unlocked.
        window.locked = locked;
      }),
      on(PassMinigameNotifications.PREPARE_REWARD_UI, (rewards) => window.prepareRewardUI(rewards)),
      on(PassMinigameNotifications.ADD_VALUE_BY_ICON, (goods) => window.addRewardByIcon(goods)),
      on(PassMinigameNotifications.SET_DISTANCE_PROGRESS, (distance) => window.progressBar.setValue(distance)),
      on(PassMinigameNotifications.SHOW_CONTINUE_BUTTON, () => window.showContinueButton()),
      on(PassMinigameNotifications.PLAY_UI_FADE, () => window.playUIFade()),
    ];
  }

  /**
   * Asks for removal by this mediator's own registered name, and leaves the actual removal to
   * whoever handles the notification.
   */
  private removeWindow(): void {
    this.sendNotification(SceneNotifications.REMOVE_SCENE_MEDIATOR, new RemoveSceneMediatorVO(this.mediatorName));
  }
}
