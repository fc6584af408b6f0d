import { multiplierButton } from '#tools/art/motifs/multiplierButton';
import { perMultiplier } from '#tools/art/motifs/multipliers';

export const atlasName = 'GoButtonMultiplierAtlas';

export default perMultiplier('MultiplierX', (tones, heat) => multiplierButton(200, 160, tones, heat));
