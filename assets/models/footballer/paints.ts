import type { Paint } from '#engine/3d/MeshBuilder';
import { MASK_SIZE, type Swatch, swatchArea } from '../../textures/playerMasks/layout';

/** Middle grey takes a kit colour unchanged. */
export const CLOTH = '#808080';

function swatch(name: Swatch, color: string): Paint {
  const { x, y, width, height } = swatchArea(name);
  return { color, uv: [(x + width / 2) / MASK_SIZE, (y + height / 2) / MASK_SIZE] };
}

/** Takes its colour from the team's kit. */
export const kit = (name: Swatch): Paint => swatch(name, CLOTH);

/** Keeps its colour in any kit. */
export const bare = (color: string): Paint => swatch('bare', color);

export const SKIN = bare('#eeb087');
export const HAIR = bare('#4a2c1a');
