/*
 * Draws one 150 by 118 button for each multiplier, in its tones and heat.
 */
import { multiplierButton } from '#assets/drawing/motifs/multiplierButton';
import { perMultiplier } from '#assets/drawing/motifs/multipliers';

export default perMultiplier('MultiplierX', (tones, heat) => multiplierButton(150, 118, tones, heat));
