/*
 * A 72-unit choice between the passive and the active dot picture.
 */
import { Choice, skinPath } from '#kit';

export default <Choice name="PageDot" of={[skinPath('DotPassive'), skinPath('DotActive')]} size={72} />;
