/*
 * Builds the add-friends window within its scenario, wraps the node in view logic and a mediator,
 * and fills in the referral reward. Without a node nothing is registered, and the sharing step is
 * reported as completed instead.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { ScenarioNames } from '#game/constants/scenario/ScenarioNames';
import { SocialShareNotifications } from '#game/constants/sharing/SocialShareNotifications';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { instantiateWindow } from '#game/controller/ui/windowSteps';
import { SocialSharingProxy } from '#game/model/sharing/SocialSharingProxy';
import { AddFriendsWindowMediator } from '#game/view/mediators/sharing/AddFriendsWindowMediator';
import { AddFriendsWindowViewLogic } from '#game/view/vl/sharing/AddFriendsWindowViewLogic';

const SCENARIO_NAME = ScenarioNames.ADD_FRIENDS_WINDOW_SCENARIO;

export class CreateAddFriendsWindowViewCommand extends SimpleCommand {
  execute(): void {
    const node = instantiateWindow(AssetsNames.ADD_FRIENDS_WINDOW, SCENARIO_NAME);
    if (!node) {
      // The lobby's chain of popups goes on without this one.
      this.sendNotification(SocialShareNotifications.SOCIAL_SHARE_STEP_COMPLETED);
      return;
    }
    const view = new AddFriendsWindowViewLogic(node);
    // The mediator gets the scenario's name with its view, the same name by which the close
    // button's command continues the scenario.
    this.sendNotification(UINotifications.REGISTER_UI_WINDOW, new AddFriendsWindowMediator(view, SCENARIO_NAME));
    // The reward is read once, at creation.
    view.setData({ reward: this.facade.retrieveProxy(SocialSharingProxy).getReferralReward() });
  }
}
