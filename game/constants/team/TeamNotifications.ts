/*
 * Names the notifications for finding, joining, applying to, leaving and managing teams, and types
 * most of their bodies. Joining, applying and cancelling an application each have a click name and
 * a separate action name, both with a string body. Server answers arrive as `TeamVO` data, often
 * nullable, while the data set for display uses `TeamViewVO` arrays that can't be null. Join and
 * apply failures carry a `NetworkError`.
 */
import type { NetworkError } from '#game/model/network/NetworkError';
import type { TeamApplicationResponseVO } from '#game/model/team/vo/TeamApplicationResponseVO';
import type { TeamConfigVO } from '#game/model/team/vo/TeamConfigVO';
import type { TeamPlayerVO } from '#game/model/team/vo/TeamPlayerVO';
import type { TeamPriceVO } from '#game/model/team/vo/TeamPriceVO';
import type { TeamViewVO } from '#game/model/team/vo/TeamViewVO';
import type { TeamVO } from '#game/model/team/vo/TeamVO';

/**
 * The string values don't follow one prefix, so refer to the constants: UPDATE_PRICE is
 * 'teamTransferUpdatePrice', while JOIN_TEAM is 'teamNotificationsJoinTeam'.
 */
export const TeamNotifications = {
  START_TEAM_SELECTION_SCENARIO: 'teamNotificationStartTeamSelectionScenario',
  HANDLE_JOIN_TEAM_FAILURE: 'teamNotificationHandleJoinTeamFailure',
  HANDLE_JOIN_TEAM_SUCCESS: 'teamNotificationHandleJoinTeamSuccess',
  JOIN_TEAM_CLICKED: 'teamNotificationJoinTeamClicked',
  UPDATE_TEAM_SELECTION: 'teamNotificationUpdatedTeamSelection',
  HANDLE_GET_TEAM_SAMPLE_RESPONSE: 'teamNotificationHandleGetTeamSamplResponse',
  HANDLE_GET_MY_TEAM_RESPONSE: 'teamNotificationHandleGetMyTeamResponse',
  JOIN_TEAM: 'teamNotificationsJoinTeam',
  HANDLE_JOIN_TEAM_FAILURE_MESSAGE_SHOWN: 'teamNotificationHandleJoinTeamFailureMessageShown',
  MY_TEAM_UPDATED: 'teamNotificationMyTeamUpdated',
  HANDLE_GET_TEAM_INFO_RESPONSE: 'teamHandleGetInfoResponse',
  TEAMMATE_DATA_UPDATED: 'teamTeammateDataUpdated',
  LEAVE_TEAM: 'teamNotificationLeaveTeam',
  TEAM_LEVEL_UPDATED: 'teamNotificationTeamLevelUpdated',
  HANDLE_GET_TEAM_CREATION_CONFIG_RESPONSE: 'teamHandleGetTeamCreationConfigResponse',
  KICK_PLAYER_FROM_TEAM: 'teamNotificationKickPlayerFromTeam',
  MAKE_CAPTAIN: 'teamNotificationMakeCaptain',
  SEARCH_TEAMS: 'teamSearchTeams',
  CLEAR_SEARCH: 'teamSeacrhSearch',
  HANDLE_SEARCH_RESPONSE: 'teamHandleSearchResponse',
  TEAM_ONLINE_UPDATED: 'teamNotificationTeamOnlineUpdated',
  UPDATE_PRICE: 'teamTransferUpdatePrice',
  APPLY_TEAM_CLICKED: 'teamNotificationApplyTeamClicked',
  APPLY_TEAM: 'teamNotificationsApplyTeam',
  HANDLE_APPLY_TEAM_FAILURE: 'teamHandleApplyFailure',
  HANDLE_APPLY_TEAM_SUCCESS: 'teamHandleApplySuccess',
  CANCEL_TEAM_APPLICATION_CLICKED: 'teamNotificationCancelTeamApplicationClicked',
  CANCEL_TEAM_APPLICATION: 'teamNotificationsCancelApplication',
  HANDLE_CANCEL_TEAM_APPLICATION_RESPONSE: 'teamHandleCancelTeamApplicationResponse',
  SET_TEAM_DATA: 'teamNotificationSetTeamData',
  SET_PRICE: 'teamTransferSetPrice',
  SET_SEARCH_RESULT: 'teamSetSearchResult',
} as const;

/**
 * These entries share one merged interface with the other tables, so each string must stay
 * distinct from names whose body type differs.
 */
declare module '#engine/framework/Notification' {
  interface Bodies {
    [TeamNotifications.JOIN_TEAM_CLICKED]: string;
    /**
     * Same body as JOIN_TEAM_CLICKED, so the compiler won't notice if the two names are swapped.
     */
    [TeamNotifications.JOIN_TEAM]: string;
    [TeamNotifications.APPLY_TEAM_CLICKED]: string;
    [TeamNotifications.APPLY_TEAM]: string;
    [TeamNotifications.CANCEL_TEAM_APPLICATION_CLICKED]: string;
    [TeamNotifications.CANCEL_TEAM_APPLICATION]: string;
    [TeamNotifications.SEARCH_TEAMS]: string;
    [TeamNotifications.HANDLE_JOIN_TEAM_FAILURE]: NetworkError;
    [TeamNotifications.HANDLE_APPLY_TEAM_FAILURE]: NetworkError;
    /**
     * Success may still bring null, so check the body before reading the application.
     */
    [TeamNotifications.HANDLE_APPLY_TEAM_SUCCESS]: TeamApplicationResponseVO | null;
    [TeamNotifications.HANDLE_CANCEL_TEAM_APPLICATION_RESPONSE]: TeamApplicationResponseVO | null;
    /**
     * Null and an empty array are both possible and are different values; a length check alone
     * would throw on null.
     */
    [TeamNotifications.HANDLE_GET_TEAM_SAMPLE_RESPONSE]: TeamVO[] | null;
    [TeamNotifications.HANDLE_SEARCH_RESPONSE]: TeamVO[] | null;
    [TeamNotifications.SET_TEAM_DATA]: TeamViewVO[];
    [TeamNotifications.SET_SEARCH_RESULT]: TeamViewVO[];
    /**
     * Null is allowed here but not in the team wizard's SET_PRICE. The two can differ because
     * their strings do: 'teamTransferSetPrice' against 'teamCreationSetPrice'.
     */
    [TeamNotifications.SET_PRICE]: TeamPriceVO | null;
    [TeamNotifications.HANDLE_GET_TEAM_CREATION_CONFIG_RESPONSE]: TeamConfigVO | null;
    /**
     * The one team response that also admits undefined; `== null` catches both empty cases, while
     * `=== null` lets undefined through.
     */
    [TeamNotifications.HANDLE_GET_MY_TEAM_RESPONSE]: TeamVO | null | undefined;
    [TeamNotifications.HANDLE_GET_TEAM_INFO_RESPONSE]: TeamVO | null;
    [TeamNotifications.TEAMMATE_DATA_UPDATED]: TeamPlayerVO;
    /**
     * The body is a string, so don't treat it as a numeric level.
     */
    [TeamNotifications.TEAM_LEVEL_UPDATED]: string;
    [TeamNotifications.KICK_PLAYER_FROM_TEAM]: string;
    [TeamNotifications.MAKE_CAPTAIN]: string;
    [TeamNotifications.TEAM_ONLINE_UPDATED]: string;
  }
}
