/*
 * Names the notifications for news messages and reward claims, and ties names to body types by
 * merging entries into the engine's `Bodies` interface. The imports are type-only and vanish at
 * run time, so the name table is all that runs.
 */
import type { NetworkError } from '#game/model/network/NetworkError';
import type { ServerEvents } from '#game/model/network/wire/socket';
import type { ClaimNewsMessageRewardResponseVO } from '#game/model/news/vo/ClaimNewsMessageRewardResponseVO';
import type { NewsMessageVO } from '#game/model/news/vo/NewsMessageVO';

export const NewsNotifications = {
  MESSAGES_RECEIVED: 'newsMessagesReceived',
  HANDLE_MESSAGES_MARK_SEEN_FAILED: 'newsHandleMessagesMarkSeenFailed',
  HANDLE_SINGLE_MESSAGE_RECEIVE_FAILED: 'newsHandleSingleMessageReceiveFailed',
  CLAIM_MESSAGE_REWARD: 'newsClaimMessageReward',
  MESSAGE_REWARD_CLAIMED: 'newsMessageRewardClaimed',
  SINGLE_MESSAGE_RECEIVED: 'newsSingleMessageReceived',
  SOCKET_NEW_MESSAGE_ADDED: 'newsSocketNewMessageAdded',
  SOCKET_GATESHOT_MESSAGE_ADDED: 'newsSocketGateShotMessageAdded',
} as const;

/**
 * The computed keys compile because `as const` keeps each value a literal type; with plain
 * `string` values they would be rejected.
 */
declare module '#engine/framework/Notification' {
  interface Bodies {
    [NewsNotifications.MESSAGES_RECEIVED]: NewsMessageVO[];
    /**
     * Undefined is a legal body, so a handler must cope with a failure that brings no error
     * details.
     */
    [NewsNotifications.HANDLE_SINGLE_MESSAGE_RECEIVE_FAILED]: NetworkError | undefined;
    [NewsNotifications.HANDLE_MESSAGES_MARK_SEEN_FAILED]: NetworkError | undefined;
    [NewsNotifications.CLAIM_MESSAGE_REWARD]: string;
    [NewsNotifications.MESSAGE_REWARD_CLAIMED]: ClaimNewsMessageRewardResponseVO | null;
    [NewsNotifications.SINGLE_MESSAGE_RECEIVED]: NewsMessageVO | null;
    [NewsNotifications.SOCKET_NEW_MESSAGE_ADDED]: string;
    /**
     * Taken from the server event map by key, so a change to that event's shape shows up here at
     * compile time.
     */
    [NewsNotifications.SOCKET_GATESHOT_MESSAGE_ADDED]: ServerEvents['serverGateShot'];
  }
}
