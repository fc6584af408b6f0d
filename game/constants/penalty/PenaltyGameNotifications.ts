/*
 * Names the notifications of the penalty game, from joining a queue or starting a bot game through
 * play to the finish, rewards and leaderboard. The table supplies the strings at run time, and the
 * `Bodies` entries give the compiler the payload for those names that have one. Several response
 * bodies may be null, while START_GAME and the start signal must carry data.
 */
import type { SocketPenaltyServerMessage } from '#game/model/network/socket/messages';
import type { PenaltyCollectRewardResponseVO } from '#game/model/penalty/vo/PenaltyCollectRewardResponseVO';
import type { PenaltyGameFinishResponseVO } from '#game/model/penalty/vo/PenaltyGameFinishResponseVO';
import type { PenaltyGameVO } from '#game/model/penalty/vo/PenaltyGameVO';
import type { PenaltyJoinQueueResponseVO } from '#game/model/penalty/vo/PenaltyJoinQueueResponseVO';
import type { PenaltyLeaderboardVO } from '#game/model/penalty/vo/PenaltyLeaderboardVO';
import type { PenaltyRoomVO } from '#game/model/penalty/vo/PenaltyRoomVO';
import type { PenaltyStartGameVO } from '#game/model/penalty/vo/PenaltyStartGameVO';

/**
 * Use these constants instead of building strings from the keys: MULTIPLAYER_CLIENT_CONNECTED is
 * 'handleMultiplayerClientConnected', without the penalty prefix that the others share.
 */
export const PenaltyGameNotifications = {
  HANDLE_ROOM_RESPONSE: 'penaltyNotificationsHandleRoomResponse',
  HANDLE_LEADERBOARD_RESPONSE: 'penaltyNotificationsHandleLeaderboardResponse',
  UPDATE_MULTIPLIER: 'penaltyNotificationsUpdatedMutliplier',
  JOIN_QUEUE: 'penaltyNotificationsJoinQueue',
  START_BOT_GAME: 'penaltyNotificationsStartBotGame',
  LOAD_GAME: 'penaltyNotificationsLoadGame',
  CREATE_VIEW: 'penaltyNotificationsCreateView',
  REMOVE_VIEW: 'penaltyNotificationsRemoveView',
  SHOW_GAME_REWARDS: 'penaltyNotificationsShowGameRewards',
  GAME_COMPLETED: 'penaltyNotificationsGameCompleted',
  HANDLE_GAME_START_RESPONSE: 'penaltyNotificationsHandleGameStartResponse',
  HANDLE_JOIN_QUEUE_RESPONSE: 'penaltyNotificationsHandleJoinQueueResponse',
  HANDLE_GAME_FINISH_RESPONSE: 'penaltyNotificationsHandleGameFinishResponse',
  HANDLE_LEADERBOARD_RANGE_DATA_RESPONSE: 'penaltyNotificationsHandleLeaderboardRangeDataResponse',
  HANDLE_GAME_START_SIGNAL: 'penaltyNotificationHandleGameStartSignal',
  CLIENT_NOT_CONNECTED: 'penaltyNotificationsClientNotConnected',
  FINISH_GAME: 'penaltyNotificationsFinishGame',
  MULTIPLAYER_CLIENT_CONNECTED: 'handleMultiplayerClientConnected',
  HANDLE_COLLECT_REWARD_RESPONSE: 'penaltyNotificationsHandleCollectRewardResponse',
  UPDATE_ONLINE: 'penaltyNotificationsUpdateOnline',
  START_GAME: 'penaltyNotificationsStartGame',
} as const;

/**
 * Merging adds to the one `Bodies` interface that other notification tables also extend. Two
 * entries with the same string must agree on the body type, or compilation fails.
 */
declare module '#engine/framework/Notification' {
  interface Bodies {
    /**
     * Null is allowed, so a handler must check before it reads the room.
     */
    [PenaltyGameNotifications.HANDLE_ROOM_RESPONSE]: PenaltyRoomVO | null;
    [PenaltyGameNotifications.HANDLE_GAME_START_SIGNAL]: SocketPenaltyServerMessage;
    [PenaltyGameNotifications.HANDLE_JOIN_QUEUE_RESPONSE]: PenaltyJoinQueueResponseVO | null;
    [PenaltyGameNotifications.HANDLE_GAME_START_RESPONSE]: PenaltyGameVO | null;
    [PenaltyGameNotifications.START_GAME]: PenaltyStartGameVO;
    [PenaltyGameNotifications.HANDLE_LEADERBOARD_RESPONSE]: PenaltyLeaderboardVO | null;
    /**
     * Same body type as the plain leaderboard response; only the name tells a range load from a
     * full one.
     */
    [PenaltyGameNotifications.HANDLE_LEADERBOARD_RANGE_DATA_RESPONSE]: PenaltyLeaderboardVO | null;
    /** For each round, whether it went the player's way. */
    [PenaltyGameNotifications.GAME_COMPLETED]: readonly boolean[];
    [PenaltyGameNotifications.FINISH_GAME]: string;
    [PenaltyGameNotifications.HANDLE_GAME_FINISH_RESPONSE]: PenaltyGameFinishResponseVO | null;
    /**
     * Unlike the finish response above, this body is not nullable, so a sender must have a
     * response to pass.
     */
    [PenaltyGameNotifications.HANDLE_COLLECT_REWARD_RESPONSE]: PenaltyCollectRewardResponseVO;
  }
}
