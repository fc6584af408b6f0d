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
