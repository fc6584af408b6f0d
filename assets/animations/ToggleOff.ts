/*
 * Slides the knob from 56 to -56 while LabelOn gives way to LabelOff.
 */
import { KNOB_TRAVEL, toggleClip } from './toggle';

export default toggleClip('ToggleOff', -KNOB_TRAVEL, 'LabelOn', 'LabelOff');
