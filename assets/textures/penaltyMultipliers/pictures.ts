import { multiplierButton } from '#tools/art/motifs/multiplierButton';
import { perMultiplier } from '#tools/art/motifs/multipliers';

export default perMultiplier('MultiplierX', (tones, heat) => multiplierButton(150, 118, tones, heat));
