/** Names one reward of the track. */
export interface GoldenBootRewardIdentifierVO {
  milestone: number;
  isPremium: boolean;
}
