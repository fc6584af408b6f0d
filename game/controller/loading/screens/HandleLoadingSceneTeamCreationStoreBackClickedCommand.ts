import { StoreNotifications } from '#game/constants/store/StoreNotifications';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { UserInputCommand } from '#game/controller/core/UserInputCommand';

/** Back from the store to the team wizard, which was hidden when the gold ran short. */
export class HandleLoadingSceneTeamCreationStoreBackClickedCommand extends UserInputCommand {
  protected handledExecute(): void {
    this.sendNotification(UINotifications.SHOW_UI_WINDOW);
    this.sendNotification(UINotifications.UNBIND_CLOSE_BUTTON_NOTIFICATION);
    this.sendNotification(StoreNotifications.CLOSE);
  }
}
