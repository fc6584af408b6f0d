/*
 * Exports two target pins by name; the ball's has no children, so `TargetPin` supplies its default
 * sign.
 */
import { Portrait } from '#kit';
import { PIN_SIGN, TargetPin } from './targetPin';

export default {
  TargetUI_avatar: (
    <TargetPin name="TargetUI_avatar">
      <Portrait {...PIN_SIGN} />
    </TargetPin>
  ),
  TargetUI_ball: <TargetPin name="TargetUI_ball" />,
};
