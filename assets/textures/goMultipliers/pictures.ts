/*
 * Draws multiplier buttons of 200 by 160, in the tones and heat that `perMultiplier` passes in.
 */
import { multiplierButton } from '#assets/drawing/motifs/multiplierButton';
import { perMultiplier } from '#assets/drawing/motifs/multipliers';

export const atlasName = 'GoButtonMultiplierAtlas';

export default perMultiplier('MultiplierX', (tones, heat) => multiplierButton(200, 160, tones, heat));
