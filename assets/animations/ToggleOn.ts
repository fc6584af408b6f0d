/*
 * Mirrors ToggleOff: the knob goes from -56 to 56 and LabelOn replaces LabelOff.
 */
import { KNOB_TRAVEL, toggleClip } from './toggle';

export default toggleClip('ToggleOn', KNOB_TRAVEL, 'LabelOff', 'LabelOn');
