/** How the game screen's height is shared out. The pitch takes what the panels leave. */

import { STRIPE_WIDTH } from '../../../textures/game/field/layout';
import { NAVIGATION_BAR_HEIGHT } from '../screens';

/** The score bar stays in view, as the navigation bar does; the panels run on behind them. */
export const SCORE_BAR_ROOM = 144;

export const UPPER_PANEL_HEIGHT = 200;
export const DISTANCE_BAR_ROOM = 100;
export const SLIDERS_ROOM = 108;
export const LOWER_PANEL_HEIGHT = 530;

/** From the screen's top and bottom edge to the part of the pitch that nothing covers. */
export const PITCH_TOP = SCORE_BAR_ROOM + UPPER_PANEL_HEIGHT + DISTANCE_BAR_ROOM;
export const PITCH_BOTTOM = NAVIGATION_BAR_HEIGHT + LOWER_PANEL_HEIGHT + SLIDERS_ROOM;

/** How far the panels run on under a phone's notch and home bar. */
export const BEYOND_SAFE_AREA = 200;

/** Whole pairs of stripes, reaching just beyond a phone's edges. */
export const TURF_WIDTH = 14 * STRIPE_WIDTH;
/** On a wide screen they stand on the turf's edges. */
export const BOARDS_WIDTH = 22;
