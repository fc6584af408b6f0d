/*
 * Maps news notifications to their commands. Messages come in two ways: a whole feed is stored at
 * once, while an id from the socket leads to the fetch of a single message, which is then added to
 * the feed and the screen. A gate shot joins the second way once the shields are adjusted. A claim
 * takes two commands, one to send the request and one to book and show the gift, and two further
 * commands only log failures.
 */
import type { CommandList } from '#engine/framework/SimpleCommand';
import { NewsNotifications } from '#game/constants/news/NewsNotifications';
import { ClaimNewsMessageRewardCommand } from './ClaimNewsMessageRewardCommand';
import { HandleGetNewsMessagesCommand } from './HandleGetNewsMessagesCommand';
import { HandleNewsGateShotMessageAddedCommand } from './HandleNewsGateShotMessageAddedCommand';
import { HandleNewsMessageRewardClaimedCommand } from './HandleNewsMessageRewardClaimedCommand';
import { HandleNewsMessagesMarkSeenFailedCommand } from './HandleNewsMessagesMarkSeenFailedCommand';
import { HandleNewsSingleMessageReceivedCommand } from './HandleNewsSingleMessageReceivedCommand';
import { HandleNewsSingleMessageReceivedFailedCommand } from './HandleNewsSingleMessageReceivedFailedCommand';
import { HandleSocketNewsMessageAddedCommand } from './HandleSocketNewsMessageAddedCommand';

export const newsCommands: CommandList = [
  [NewsNotifications.MESSAGES_RECEIVED, HandleGetNewsMessagesCommand],
  [NewsNotifications.HANDLE_MESSAGES_MARK_SEEN_FAILED, HandleNewsMessagesMarkSeenFailedCommand],
  [NewsNotifications.HANDLE_SINGLE_MESSAGE_RECEIVE_FAILED, HandleNewsSingleMessageReceivedFailedCommand],
  [NewsNotifications.CLAIM_MESSAGE_REWARD, ClaimNewsMessageRewardCommand],
  [NewsNotifications.MESSAGE_REWARD_CLAIMED, HandleNewsMessageRewardClaimedCommand],
  [NewsNotifications.SINGLE_MESSAGE_RECEIVED, HandleNewsSingleMessageReceivedCommand],
  [NewsNotifications.SOCKET_NEW_MESSAGE_ADDED, HandleSocketNewsMessageAddedCommand],
  [NewsNotifications.SOCKET_GATESHOT_MESSAGE_ADDED, HandleNewsGateShotMessageAddedCommand],
];
