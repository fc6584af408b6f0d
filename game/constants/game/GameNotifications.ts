/*
 * Names the events of a go, from the request to its response or error, and of the game settings;
 * the declaration below gives three of them a typed body.
 */
import type { GameConfigVO } from '#game/model/game/vo/GameConfigVO';
import type { GoResponseVO } from '#game/model/game/vo/GoResponseVO';
import type { NetworkError } from '#game/model/network/NetworkError';

export const GameNotifications = {
  GO: 'gameGo',
  HANDLE_GO_RESPONSE: 'gameHandleGoResponse',
  HANDLE_GO_RESPONSE_ERROR: 'gameHandleGoResponseError',
  START_GO_REWARD_SCENARIO: 'gameStartGoRewardScenario',
  HANDLE_GAME_CONFIG_RESPONSE: 'gameHandleGameConfigResponse',
  MAX_GO_MULTIPLIER_INCREASED: 'gameMaxGoMultiplierIncreased',
} as const;

declare module '#engine/framework/Notification' {
  interface Bodies {
    /**
     * Fields may be missing, so read each one as possibly undefined.
     */
    [GameNotifications.HANDLE_GAME_CONFIG_RESPONSE]: Partial<GameConfigVO>;
    [GameNotifications.HANDLE_GO_RESPONSE]: GoResponseVO;
    [GameNotifications.HANDLE_GO_RESPONSE_ERROR]: NetworkError;
  }
}
