import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { OverlayRequests } from '#game/constants/ui/OverlayRequests';
import { UserInputProxy } from '#game/model/ui/UserInputProxy';
import { dropUnheldOverlay } from './dropUnheldOverlay';

/** Undoes any number of adds. The spinner stays while a feature's own block asks for it. */
export class RemoveLoadingOverlayCommand extends SimpleCommand {
  execute(): void {
    this.facade.retrieveProxy(UserInputProxy).removeBlockRequest(OverlayRequests.BLOCK_SCREEN_WITH_OVERLAY);
    dropUnheldOverlay();
  }
}
