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

/** Takes the colour of the player's skin, times the shade. By default that is warm, since the floodlights are cold. */
export const skin = (shade = '#ffe8cc'): Paint => swatch('skin', shade);

const [left, top] = [swatchArea('skin').x, swatchArea('skin').y].map((edge) => (edge / MASK_SIZE).toFixed(3));

export const SKIN_SHADER = `
uniform vec4 skinColor;
vec4 surface(vec4 color) { return vUv.x > ${left} && vUv.y > ${top} ? color * skinColor : color; }`;
