import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { UserInputProxy } from '#game/model/ui/UserInputProxy';
import { dropUnheldOverlay } from '../scene/dropUnheldOverlay';

export class RemoveBlockInputRequestCommand extends SimpleCommand<string | undefined> {
  execute({ body: name }: Notification<string | undefined>): void {
    this.facade.retrieveProxy(UserInputProxy).removeBlockRequest(name);
    dropUnheldOverlay();
  }
}
