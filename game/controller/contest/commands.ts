/*
 * Ties the contest notifications to the commands that answer them. Server events on a match mostly
 * change the contest model first and then notify the screens, while the lists and single contests
 * received are stamped with the player's team before they are stored.
 */
import type { CommandList } from '#engine/framework/SimpleCommand';
import { ContestNotifications } from '#game/constants/contest/ContestNotifications';
import { HandleContestCreatedCommand } from './HandleContestCreatedCommand';
import { HandleContestEmojiUpdatedCommand } from './HandleContestEmojiUpdatedCommand';
import { HandleContestFinishedCommand } from './HandleContestFinishedCommand';
import { HandleContestGetInfoCommand } from './HandleContestGetInfoCommand';
import { HandleContestGoalCommand } from './HandleContestGoalCommand';
import { HandleContestPlayerRemovedCommand } from './HandleContestPlayerRemovedCommand';
import { HandleContestSegmentClosedCommand } from './HandleContestSegmentClosedCommand';
import { HandleContestsReceivedCommand } from './HandleContestsReceivedCommand';
import { HandleContestUpdatedCommand } from './HandleContestUpdatedCommand';
import { HandleSegmentEnteredCommand } from './HandleSegmentEnteredCommand';
import { RegisterLiveMatchRewardHandlersCommand } from './RegisterLiveMatchRewardHandlersCommand';
import { StartUpdateLeaderboardAfterMatchFinishedCommand } from './StartUpdateLeaderboardAfterMatchFinishedCommand';

/**
 * Each pair holds a notification and the command class that answers it. One entry feeds another:
 * HandleContestFinishedCommand, run on CONTEST_FINISHED, itself sends
 * CONTEST_FINISHED_LEADERBOARD_UPDATE, which starts the leaderboard request. Without that later
 * pair a finished match would no longer refresh the leaderboard through this list. The body a
 * sender passes must fit the payload type its command declares, such as a contest or null for
 * CONTEST_INFO_RECEIVED.
 */
export const contestCommands: CommandList = [
  [ContestNotifications.CONTESTS_RECEIVED, HandleContestsReceivedCommand],
  [ContestNotifications.CONTEST_UPDATED, HandleContestUpdatedCommand],
  [ContestNotifications.CONTEST_EMOJI_UPDATED, HandleContestEmojiUpdatedCommand],
  [ContestNotifications.CONTEST_FINISHED, HandleContestFinishedCommand],
  [ContestNotifications.CONTEST_SEGMENT_CLOSED, HandleContestSegmentClosedCommand],
  [ContestNotifications.CONTEST_CREATED, HandleContestCreatedCommand],
  [ContestNotifications.CONTEST_GOAL, HandleContestGoalCommand],
  [ContestNotifications.CONTEST_PLAYER_REMOVED, HandleContestPlayerRemovedCommand],
  [ContestNotifications.CONTEST_INFO_RECEIVED, HandleContestGetInfoCommand],
  [ContestNotifications.SEGMENT_ENTERED, HandleSegmentEnteredCommand],
  [ContestNotifications.CONTEST_FINISHED_LEADERBOARD_UPDATE, StartUpdateLeaderboardAfterMatchFinishedCommand],
  [ContestNotifications.LiveMatchRewardWindow.REGISTER_LIVE_MATCH_HANDLERS, RegisterLiveMatchRewardHandlersCommand],
];
