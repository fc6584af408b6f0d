/*
 * Names the notifications of the team transfer window and types four of their bodies. Clicks go
 * out from the view, while SET_DATA and SET_LOCKED carry a whole value object and a flag.
 */
import type { GetTransfersResponseVO } from '#game/model/team/vo/GetTransfersResponseVO';
import type { TeamTransferVO } from '#game/model/team/vo/TeamTransferVO';

export const TeamTransferNotifications = {
  CREATE_WINDOW: 'teamTransferCreateWindow',
  START_SCENARIO: 'teamTransferStartScenario',
  UPDATE: 'teamTransferUpdate',
  UPDATE_HEADER: 'teamTransferUpdateHeader',
  JOIN_TEAM_CLICKED: 'teamTransferJoinTeamClicked',
  CREATE_TEAM_CLICKED: 'teamTransferCreateTeamClicked',
  HANDLE_GET_TRANSFERS_RESPONSE: 'teamTransferGetTransfersResponse',
  SET_DATA: 'teamTransferSetData',
  SET_LOCKED: 'teamTransferSetLocked',
} as const;

declare module '#engine/framework/Notification' {
  interface Bodies {
    [TeamTransferNotifications.JOIN_TEAM_CLICKED]: string;
    /**
     * Unlike the answers in TeamRequestsNotifications, this one does not admit null, so a sender
     * needs a response object.
     */
    [TeamTransferNotifications.HANDLE_GET_TRANSFERS_RESPONSE]: GetTransfersResponseVO;
    [TeamTransferNotifications.SET_DATA]: TeamTransferVO;
    [TeamTransferNotifications.SET_LOCKED]: boolean;
  }
}
