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
