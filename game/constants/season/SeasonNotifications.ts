/*
 * Names the notifications for season data, the season's end, trophies and reward claims, and types
 * the bodies of four of them.
 */
import type { ClaimSeasonRewardResponseVO } from '#game/model/season/vo/ClaimSeasonRewardResponseVO';
import type { GetSeasonResponseVO } from '#game/model/season/vo/GetSeasonResponseVO';

export const SeasonNotifications = {
  SEASON_INFO_RECEIVED: 'seasonInfoReceived',
  SEASON_ENDED: 'seasonEnded',
  OPEN_SEASON_ENDED_WINDOW: 'seasonOpenSeasonEndedWindow',
  JUMP_AFTER_SEASON_END_WINDOW: 'seasonJumpAfterSeasonEndWindow',
  DATA_UPDATED: 'seasonDataUpdated',
  CHECK_NEW_TROPHIES: 'seasonCheckNewTrophies',
  MARK_TROPHIES_SEEN: 'seasonMarkTrophiesSeen',
  REWARD_CLAIM_RESPONSE: 'seasonRewardClaimResponse',
  TIMER_UPDATED: 'seasonTimerUpdated',
} as const;

declare module '#engine/framework/Notification' {
  interface Bodies {
    [SeasonNotifications.TIMER_UPDATED]: number;
    /**
     * `Partial` makes each field of the claim response optional, so check a field before using it.
     */
    [SeasonNotifications.REWARD_CLAIM_RESPONSE]: Partial<ClaimSeasonRewardResponseVO>;
    /**
     * Here the whole body may be null instead.
     */
    [SeasonNotifications.SEASON_INFO_RECEIVED]: GetSeasonResponseVO | null;
    [SeasonNotifications.SEASON_ENDED]: boolean;
  }
}
