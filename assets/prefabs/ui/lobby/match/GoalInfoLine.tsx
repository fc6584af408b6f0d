/*
 * Shows one goal as a row with avatar, text and ball.
 */
import { AvatarFrame, Image, iconPath, OneOf, sample, Text } from '#kit';
import { matchArt } from './parts';

/**
 * Node and background share this box, so the sliced picture covers the whole row.
 */
const ROW = { width: 900, height: 116 };

export default (
  <node {...ROW}>
    <node name="Background" {...ROW}>
      <OneOf of={[matchArt('RowOurGoal'), matchArt('RowTheirGoal')]} sliced />
    </node>
    <AvatarFrame x={-384} size={92} />
    <Text text={sample("MILA | 35m, 12'")} align="left" x={-314} width={650} />
    <Image name="Ball" src={iconPath('Ball')} x={392} size={60} />
  </node>
);
