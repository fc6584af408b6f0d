/*
 * Stores the received cup room and makes its teams known to TeamProxy.
 */
import type { Notification } from '#engine/framework/Notification';
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { CupProxy } from '#game/model/cup/CupProxy';
import type { CupRoomVO } from '#game/model/cup/vo/CupRoomVO';
import { TeamProxy } from '#game/model/team/TeamProxy';

export class HandleCupInfoCommand extends SimpleCommand<CupRoomVO> {
  execute({ body: room }: Notification<CupRoomVO>): void {
    this.facade.retrieveProxy(CupProxy).cupData = room;
    // A standing entry may have no team, and such places are skipped.
    for (const { team } of room.standing) if (team) this.facade.retrieveProxy(TeamProxy).addKnownTeam(team);
  }
}
