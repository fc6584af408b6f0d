/*
 * Names the notifications about contests, their segments and rewards, and binds many of them to a
 * body type through the engine's interface. Those of the live match reward sit in a nested group,
 * whose names may repeat outer ones while their strings differ. Some bodies are the game's own
 * value objects, others are the wire types of the socket, so listeners get data in two forms.
 */
import type { ContestRewardVO } from '#game/model/contest/vo/ContestRewardVO';
import type { ContestVO } from '#game/model/contest/vo/ContestVO';
import type { EnterMatchResponseVO } from '#game/model/contest/vo/EnterMatchResponseVO';
import type { NetworkError } from '#game/model/network/NetworkError';
import type { GoalStrikeJson, PlayerRemovedJson, ServerEvents } from '#game/model/network/wire/socket';
import type { GoodsRewardVO } from '#game/model/score/vo/GoodsRewardVO';
import type { ClaimLiveMatchRewardResponseVO } from '#game/model/startBonus/vo/ClaimLiveMatchRewardResponseVO';
import type { LiveMatchCheckRewardResponseVO } from '#game/model/startBonus/vo/LiveMatchCheckRewardResponseVO';

export const ContestNotifications = {
  CONTESTS_RECEIVED: 'contestsReceived',
  CONTEST_UPDATED: 'contestUpdated',
  CONTEST_EMOJI_UPDATED: 'contestEmojiUpdated',
  CONTEST_FINISHED: 'contestFinished',
  CONTEST_SEGMENT_CLOSED: 'contestSegmentClosed',
  CONTEST_CREATED: 'contestCreated',
  CONTEST_GOAL: 'contestGoal',
  CONTEST_PLAYER_REMOVED: 'contestPlayerRemoved',
  CONTEST_INFO_RECEIVED: 'contestInfoReceived',
  CLAIM_REWARD: 'contestClaimReward',
  REWARD_CLAIMED: 'contestRewardClaimed',
  ENTER_SEGMENT: 'contestEnterSegment',
  SEGMENT_ENTERED: 'constestSegmentEntered',
  ENTER_SEGMENT_FAILED: 'contestEnterSegmentFailed',
  CONTEST_FINISHED_LEADERBOARD_UPDATE: 'contestFinishedLeaderboardUpdate',
  SEGMENT_TIMER_TICK: 'contestMatchSegmentTimerTick',

  LiveMatchRewardWindow: {
    HANDLE_CHECK_COMPLETED: 'contestLiveMatchHandleCheckCompleted',
    HANDLE_CHECK_FAILED: 'contestLiveMatchHandleCheckFailed',
    CHECK_REWARD: 'contestLiveMatchCheckReward',
    START_SCENARIO: 'contestLiveMatchRewardStartScenario',
    CREATE_VIEW: 'contestLiveMatchCreateView',
    HANDLE_REWARD_CLAIMED: 'contestLiveMatchHandleRewardClaimed',
    CLAIM_REWARD: 'contestLiveMatchClaimReward',
    REGISTER_LIVE_MATCH_HANDLERS: 'contestLiveMatchRegisterHandlers',
  },
} as const;

/**
 * The nested names can serve as keys too, because `as const` reaches into the inner object and
 * keeps its strings literal.
 */
declare module '#engine/framework/Notification' {
  interface Bodies {
    /**
     * Null is a legal body here, so a listener must test for it. START_SCENARIO below takes the
     * same type without null, which makes that test necessary before passing the body on.
     */
    [ContestNotifications.LiveMatchRewardWindow.HANDLE_CHECK_COMPLETED]: LiveMatchCheckRewardResponseVO | null;
    [ContestNotifications.LiveMatchRewardWindow.START_SCENARIO]: LiveMatchCheckRewardResponseVO;
    [ContestNotifications.LiveMatchRewardWindow.CREATE_VIEW]: GoodsRewardVO[];
    [ContestNotifications.LiveMatchRewardWindow.HANDLE_REWARD_CLAIMED]: ClaimLiveMatchRewardResponseVO | null;
    [ContestNotifications.SEGMENT_ENTERED]: EnterMatchResponseVO;
    [ContestNotifications.ENTER_SEGMENT_FAILED]: NetworkError;
    [ContestNotifications.REWARD_CLAIMED]: ContestRewardVO;
    [ContestNotifications.CONTESTS_RECEIVED]: ContestVO[];
    /**
     * The message in its wire form, not a value object as in CONTESTS_RECEIVED.
     */
    [ContestNotifications.CONTEST_GOAL]: GoalStrikeJson;
    [ContestNotifications.CONTEST_PLAYER_REMOVED]: PlayerRemovedJson;
    [ContestNotifications.CONTEST_INFO_RECEIVED]: ContestVO | null;
    /**
     * Taken from the socket's event map by the event's name, which differs from the
     * notification's. A change to the wire type thus shows up as a compile error in listeners that
     * relied on it.
     */
    [ContestNotifications.CONTEST_UPDATED]: ServerEvents['contestSegmentUpdate'];
    [ContestNotifications.CONTEST_EMOJI_UPDATED]: ServerEvents['contestEmojiUpdate'];
    [ContestNotifications.CONTEST_FINISHED]: ServerEvents['contestFinished'];
    [ContestNotifications.CONTEST_SEGMENT_CLOSED]: ServerEvents['contestSegmentClosed'];
    [ContestNotifications.CONTEST_CREATED]: ServerEvents['contestCreated'];
    /**
     * This is the outer CLAIM_REWARD, 'contestClaimReward'. The nested one of the same name is
     * 'contestLiveMatchClaimReward' and has no entry here.
     */
    [ContestNotifications.CLAIM_REWARD]: string;
    [ContestNotifications.LiveMatchRewardWindow.CHECK_REWARD]: string;
  }
}
