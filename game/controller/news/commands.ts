import type { CommandList } from '#engine/framework/SimpleCommand';
import { NewsNotifications } from '#game/constants/news/NewsNotifications';
import { HandleGetNewsMessagesCommand } from './HandleGetNewsMessagesCommand';
import { HandleNewsGateShotMessageAddedCommand } from './HandleNewsGateShotMessageAddedCommand';
import { HandleNewsSingleMessageReceivedCommand } from './HandleNewsSingleMessageReceivedCommand';
import { HandleNewsSingleMessageReceivedFailedCommand } from './HandleNewsSingleMessageReceivedFailedCommand';
import { HandleSocketNewsMessageAddedCommand } from './HandleSocketNewsMessageAddedCommand';

export const newsCommands: CommandList = [
  [NewsNotifications.MESSAGES_RECEIVED, HandleGetNewsMessagesCommand],
  [NewsNotifications.HANDLE_SINGLE_MESSAGE_RECEIVE_FAILED, HandleNewsSingleMessageReceivedFailedCommand],
  [NewsNotifications.SINGLE_MESSAGE_RECEIVED, HandleNewsSingleMessageReceivedCommand],
  [NewsNotifications.SOCKET_NEW_MESSAGE_ADDED, HandleSocketNewsMessageAddedCommand],
  [NewsNotifications.SOCKET_GATESHOT_MESSAGE_ADDED, HandleNewsGateShotMessageAddedCommand],
];
