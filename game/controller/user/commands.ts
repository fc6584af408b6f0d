/*
 * Maps the user notifications to their commands, covering server answers as well as what the
 * player asks for. Commands also reach each other this way: deleting the account sends
 * CLEAN_UP_USER_DATA once its request is done, and the entry here leads that to the command that
 * clears the device.
 */
import type { CommandList } from '#engine/framework/SimpleCommand';
import { UserNotifications } from '#game/constants/user/UserNotifications';
import { CleanUpUserDataCommand } from './CleanUpUserDataCommand';
import { DeleteAccountCommand } from './DeleteAccountCommand';
import { HandleFaceResponseCommand } from './HandleFaceResponseCommand';
import { HandlePlayerConfigReceivedCommand } from './HandlePlayerConfigReceivedCommand';
import { HandlePlayerResponseCommand } from './HandlePlayerResponseCommand';
import { ResetUserCommand } from './ResetUserCommand';
import { UserEditDataCommand } from './UserEditDataCommand';

export const userCommands: CommandList = [
  [UserNotifications.DELETE_ACCOUNT, DeleteAccountCommand],
  [UserNotifications.CLEAN_UP_USER_DATA, CleanUpUserDataCommand],
  [UserNotifications.RESET_USER, ResetUserCommand],
  [UserNotifications.HANDLE_GET_PLAYER_RESPONSE, HandlePlayerResponseCommand],
  [UserNotifications.PLAYER_CONFIG_RECEIVED, HandlePlayerConfigReceivedCommand],
  [UserNotifications.EDIT_DATA_CLICKED, UserEditDataCommand],
  [UserNotifications.HANDLE_FACE_RESPONSE, HandleFaceResponseCommand],
];
