import { OneOf, skinPath } from '#kit';

/** One stretch of a match: still to come, over, or under way. */
export default (
  <node width={86} height={24}>
    <OneOf of={[skinPath('ProgressTrack'), skinPath('ProgressGreen'), skinPath('ProgressGold')]} sliced />
  </node>
);
