/*
 * Names the notifications of the team requests window and ties nine of them to the type of body
 * they carry. The constant object is all that exists at run time: the imports are type-only and
 * the module declaration is erased. Names without an entry in Bodies, such as CREATE_WINDOW, get
 * no payload type here.
 */
import type { AcceptTeamApplicationResponseVO } from '#game/model/team/vo/AcceptTeamApplicationResponseVO';
import type { GetTeamApplicationsVO } from '#game/model/team/vo/GetTeamApplicationsVO';
import type { TeamApplicationResponseVO } from '#game/model/team/vo/TeamApplicationResponseVO';
import type { TeamRequestsWindowVO } from '#game/model/team/vo/TeamRequestsWindowVO';

/**
 * The const assertion keeps each value a literal string type, which the computed keys in Bodies
 * need; with plain string types they would not compile.
 */
export const TeamRequestsNotifications = {
  START_SCENARIO: 'teamRequestsStartScenario',
  ACCEPT_CLICKED: 'teamRequestsAcceptClicked',
  HANDLE_ACCEPT_APPLICATION_RESPONSE: 'teamRequestsHandleAcceptApplicationResponse',
  CANCEL_CLICKED: 'teamRequestsCancelClicked',
  HANDLE_CANCEL_APPLICATION_RESPONSE: 'teamRequestsHandleCancelApplicationsResponse',
  HANDLE_PROCESS_REJECTION_RESPONSE: 'teamRequestsHandleProcessRejectionResponse',
  REJECT_CLICKED: 'teamRequestsRejectClicked',
  INFO_CLICKED: 'teamRequestsInfoClicked',
  CREATE_WINDOW: 'teamRequestsCreateWindow',
  HANDLE_GET_APPLICATIONS_RESPONSE: 'teamRequestHandleGetApplications',
  UPDATE: 'teamRequestsUpdate',
  UPDATE_NOTIFICATION: 'teamRequestsUpdateNotification',
  UPDATE_EXPIRATION: 'teamRequestsUpdateExpiration',
  SET_DATA: 'teamRequestsSetData',
} as const;

/**
 * Merges with the Bodies entries of the other constant files, so two names with the same string
 * but different payload types are a compile error.
 */
declare module '#engine/framework/Notification' {
  interface Bodies {
    /**
     * The four response bodies admit null, so a handler has to check for a missing answer before
     * it reads a field.
     */
    [TeamRequestsNotifications.HANDLE_PROCESS_REJECTION_RESPONSE]: TeamApplicationResponseVO | null;
    [TeamRequestsNotifications.HANDLE_GET_APPLICATIONS_RESPONSE]: GetTeamApplicationsVO | null;
    [TeamRequestsNotifications.ACCEPT_CLICKED]: string;
    [TeamRequestsNotifications.REJECT_CLICKED]: string;
    [TeamRequestsNotifications.CANCEL_CLICKED]: string;
    [TeamRequestsNotifications.INFO_CLICKED]: string;
    [TeamRequestsNotifications.HANDLE_ACCEPT_APPLICATION_RESPONSE]: AcceptTeamApplicationResponseVO | null;
    [TeamRequestsNotifications.HANDLE_CANCEL_APPLICATION_RESPONSE]: AcceptTeamApplicationResponseVO | null;
    [TeamRequestsNotifications.SET_DATA]: TeamRequestsWindowVO;
  }
}
