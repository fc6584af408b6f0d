/*
 * Names the notifications about the user's account, profile and server configuration, and types
 * five of their bodies. Deleting, cleaning up and resetting have no payload type here.
 */
import type { SegmentationType } from '#game/constants/user/SegmentationType';
import type { SegmentationUserType } from '#game/constants/user/SegmentationUserType';
import type { GetPlayerResponseVO } from '#game/model/player/vo/GetPlayerResponseVO';
import type { PlayerConfigVO } from '#game/model/player/vo/PlayerConfigVO';
import type { NicknameConfirmEditDataVO } from '#game/model/user/vo/NicknameConfirmEditDataVO';

export const UserNotifications = {
  DELETE_ACCOUNT: 'userDeleteAccount',
  CLEAN_UP_USER_DATA: 'userCleanUpData',
  RESET_USER: 'userReset',
  HANDLE_GET_PLAYER_RESPONSE: 'userHandleGetPlayerResponse',
  PLAYER_CONFIG_RECEIVED: 'userPlayerConfigReceived',
  EDIT_DATA_CLICKED: 'userEditDataClicked',
  HANDLE_FACE_RESPONSE: 'userHandleFaceResponse',
  HANDLE_DATA_UPDATED: 'userProxyDataUpdated',
} as const;

declare module '#engine/framework/Notification' {
  interface Bodies {
    [UserNotifications.HANDLE_GET_PLAYER_RESPONSE]: GetPlayerResponseVO;
    [UserNotifications.PLAYER_CONFIG_RECEIVED]: PlayerConfigVO;
    [UserNotifications.EDIT_DATA_CLICKED]: NicknameConfirmEditDataVO;
    /**
     * The string may be undefined, so the handler must allow for a response without a face.
     */
    [UserNotifications.HANDLE_FACE_RESPONSE]: string | undefined;
    /**
     * Partial because a user need not have a group in each experiment: { 1: 'B' } is a valid body
     * that sets TUTORIAL and leaves MATH undefined. The whole body may also be null.
     */
    [UserNotifications.HANDLE_DATA_UPDATED]: Partial<Record<SegmentationType, SegmentationUserType>> | null;
  }
}
