import type { TeamEditMode } from '#game/constants/team/TeamEditMode';

export const TeamCreationNotifications = {
  START_SCENARIO: 'teamCreationStartScenario',
  CREATE_VIEW: 'teamCreationCreateView',
  UPDATE_PRICE: 'teamCreationUpdatePrice',
  DONE_CLICK: 'teamCreationDoneClick',
  CREATE_TEAM: 'teamCreationCreateTeam',
  TEAM_CREATE_RESPONSE: 'teamCreateResponse',
  TEAM_UPDATE_RESPONSE: 'teamUpdateResponse',
  TEAM_CREATE_FAILURE: 'teamCreateFailure',
  VALIDATE_STRINGS_RESPONSE: 'teamValidateStringsResponse',
  NEXT_SCREEN_CLICK: 'teamCreationNextScreenClick',
  SET_PRICE: 'teamCreationSetPrice',
  SHOW_STRINGS_ERROR: 'teamCreationShowStringsError',
  PROCEED_TO_NEXT_SCREEN: 'teamCreationProceedToNextScreen',
} as const;

declare module '#engine/framework/Notification' {
  interface Bodies {
    [TeamCreationNotifications.START_SCENARIO]: TeamEditMode;
  }
}
