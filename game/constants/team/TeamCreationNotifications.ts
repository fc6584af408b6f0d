/*
 * Names the notifications of the team wizard, which serves both creating and updating a team, and
 * types nine of the bodies. The edit mode comes with the scenario start, and a
 * `TeamCreationResultVO` goes with both the done click and the create request. Creation and update
 * answer under different names with different body types.
 */
import type { TeamEditMode } from '#game/constants/team/TeamEditMode';
import type { NetworkError } from '#game/model/network/NetworkError';
import type { TeamCreationResultVO } from '#game/model/team/vo/TeamCreationResultVO';
import type { TeamCreationValidateStringsResponseVO } from '#game/model/team/vo/TeamCreationValidateStringsResponseVO';
import type { TeamPriceVO } from '#game/model/team/vo/TeamPriceVO';
import type { TeamUpdateResponseVO } from '#game/model/team/vo/TeamUpdateResponseVO';
import type { TeamVO } from '#game/model/team/vo/TeamVO';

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
    [TeamCreationNotifications.DONE_CLICK]: TeamCreationResultVO;
    [TeamCreationNotifications.CREATE_TEAM]: TeamCreationResultVO;
    /**
     * Null can arrive under the response name too, so a response alone does not prove there is a
     * team; TEAM_CREATE_FAILURE is a separate name with a required error.
     */
    [TeamCreationNotifications.TEAM_CREATE_RESPONSE]: TeamVO | null;
    [TeamCreationNotifications.TEAM_UPDATE_RESPONSE]: TeamUpdateResponseVO | null;
    [TeamCreationNotifications.TEAM_CREATE_FAILURE]: NetworkError;
    [TeamCreationNotifications.VALIDATE_STRINGS_RESPONSE]: TeamCreationValidateStringsResponseVO | null;
    /**
     * A number, unlike the empty PROCEED_TO_NEXT_SCREEN, which has no body type here.
     */
    [TeamCreationNotifications.NEXT_SCREEN_CLICK]: number;
    [TeamCreationNotifications.SET_PRICE]: TeamPriceVO;
  }
}
