/*
 * Names the events of the golden boot season, its rewards and its leaderboard, and ties them to
 * their data. A claim goes out as an identifier under CLAIM_REWARD, and its answer has a type of
 * its own under HANDLE_CLAIM_REWARD_RESPONSE. UNLOCK_GOLDEN_PASS is the one name without a body
 * entry.
 */
import type { ClaimGoldenBootRewardResponseVO } from '#game/model/goldenBoot/vo/ClaimGoldenBootRewardResponseVO';
import type { GoldenBootClaimedRewardVO } from '#game/model/goldenBoot/vo/GoldenBootClaimedRewardVO';
import type { GoldenBootLeaderboardVO } from '#game/model/goldenBoot/vo/GoldenBootLeaderboardVO';
import type { GoldenBootRewardIdentifierVO } from '#game/model/goldenBoot/vo/GoldenBootRewardIdentifierVO';
import type { GoldenBootSeasonVO } from '#game/model/goldenBoot/vo/GoldenBootSeasonVO';

export const GoldenBootNotifications = {
  HANDLE_SEASON_RESPONSE: 'goldenBootHandleSeasonResponse',
  HANDLE_CLAIM_REWARD_RESPONSE: 'goldenBootHanldeClaimRewardResponse',
  CLAIM_REWARD: 'goldenBootClaimReward',
  UNLOCK_GOLDEN_PASS: 'goldenBootUnlockGoldenPass',
  HANDLE_LEADERBOARD_RESPONSE: 'goldenBootHandleLeaderboardResponse',
  HANDLE_LEADERBOARD_RANGE_DATA_RESPONSE: 'goldenBootHandleLeaderboardRangeDataResponse',
  SHOW_FLYING_ICON: 'goldenBootShowFlyingIcon',
} as const;

declare module '#engine/framework/Notification' {
  interface Bodies {
    /**
     * Partial, so a receiver cannot count on a whole season being there.
     */
    [GoldenBootNotifications.HANDLE_SEASON_RESPONSE]: Partial<GoldenBootSeasonVO>;
    [GoldenBootNotifications.HANDLE_CLAIM_REWARD_RESPONSE]: ClaimGoldenBootRewardResponseVO;
    [GoldenBootNotifications.CLAIM_REWARD]: GoldenBootRewardIdentifierVO;
    /**
     * Null is a legal answer, here and for the range data below, so check before reading.
     */
    [GoldenBootNotifications.HANDLE_LEADERBOARD_RESPONSE]: GoldenBootLeaderboardVO | null;
    [GoldenBootNotifications.HANDLE_LEADERBOARD_RANGE_DATA_RESPONSE]: GoldenBootLeaderboardVO | null;
    [GoldenBootNotifications.SHOW_FLYING_ICON]: GoldenBootClaimedRewardVO;
  }
}
