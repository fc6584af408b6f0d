/*
 * Puts the room from a server answer into the penalty model. A null body is handed on as well, not
 * filtered out here.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { PenaltyGameProxy } from '#game/model/penalty/PenaltyGameProxy';
import type { PenaltyRoomVO } from '#game/model/penalty/vo/PenaltyRoomVO';

export class HandlePenaltyGameRoomResponseCommand extends SimpleCommand<PenaltyRoomVO | null> {
  execute({ body: room }: Notification<PenaltyRoomVO | null>): void {
    this.facade.retrieveProxy(PenaltyGameProxy).setRoomData(room);
  }
}
