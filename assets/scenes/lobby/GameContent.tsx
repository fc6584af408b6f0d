import { Widget } from '#engine/ui/Widget';
import { Layer, SCREEN } from '#kit';
import { Field } from './game/Field';
import { PITCH_BOTTOM, PITCH_TOP } from './game/measures';
import { PenaltyField } from './game/PenaltyField';
import { LowerUI } from './matchUI/LowerUI';
import { DistanceProgressBar, UpperUI } from './matchUI/UpperUI';

/** The game screen: the pitch takes the height that the panels leave it. */
export const GameContent = () => (
  <Layer name="GameContent" active={false}>
    <node name="Container" width={SCREEN.width}>
      <Widget top={PITCH_TOP} bottom={PITCH_BOTTOM} centerX={0} />
      <Field />
      <PenaltyField />
    </node>
    <LowerUI />
    <DistanceProgressBar />
    <UpperUI />
  </Layer>
);
