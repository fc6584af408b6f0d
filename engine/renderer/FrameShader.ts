import { GlProgram, getBatchSamplersUniformGroup, Shader } from 'pixi.js';
import { GRAY_FUNCTION } from './glsl';
import { MASK_FRAGMENT, MASK_TABLE_UNIT, MASK_VERTEX, maskSamplers } from './maskGlsl';

export const TEXTURES_PER_BATCH = MASK_TABLE_UNIT;

/** How a vertex is drawn, as bits. The bits above them hold its row of the mask table. */
export const Style = { ON_PIXELS: 1, ADDITIVE: 2, GRAY: 4 } as const;
export const STYLE_BITS = 3;

const vertex = `#version 300 es
precision highp float;
in vec2 aPosition;
in vec2 aUV;
in vec4 aColor;
in vec2 aTextureIdAndRound;
uniform mat3 uProjectionMatrix;
uniform mat3 uWorldTransformMatrix;
uniform vec2 uResolution;
out vec2 vUV;
flat out vec4 vColor;
flat out int vTexture;
flat out int vStyle;
${MASK_VERTEX}

void main() {
  int style = int(aTextureIdAndRound.x);
  vUV = aUV;
  vColor = vec4(aColor.rgb * aColor.a, (style & ${Style.ADDITIVE}) != 0 ? 0.0 : aColor.a);
  vTexture = int(aTextureIdAndRound.y);
  vStyle = style & ${2 ** STYLE_BITS - 1};
  enterMask(float(style >> ${STYLE_BITS}), aPosition);
  vec2 place = (uProjectionMatrix * uWorldTransformMatrix * vec3(aPosition, 1.0)).xy;
  if ((style & ${Style.ON_PIXELS}) != 0) place = floor((place * 0.5 + 0.5) * uResolution + 0.5) / uResolution * 2.0 - 1.0;
  gl_Position = vec4(place, 0.0, 1.0);
}`;

/** A sampler can be chosen by a constant only. Halving finds it in four steps. */
function sample(from: number, to: number): string {
  if (to - from === 1) return `color = texture(uTextures[${from}], vUV);`;
  const middle = (from + to) >> 1;
  return `if (vTexture < ${middle}) { ${sample(from, middle)} } else { ${sample(middle, to)} }`;
}

const fragment = `#version 300 es
precision highp float;
in vec2 vUV;
flat in vec4 vColor;
flat in int vTexture;
flat in int vStyle;
uniform sampler2D uTextures[${TEXTURES_PER_BATCH}];
out vec4 result;
${GRAY_FUNCTION}
${MASK_FRAGMENT}

void main() {
  vec4 color;
  ${sample(0, TEXTURES_PER_BATCH)}
  result = color * vColor * maskCover();
  if ((vStyle & ${Style.GRAY}) != 0) result.rgb = gray(result.rgb);
}`;

/**
 * Draws plain, additive, gray and masked pictures alike, so that none of them ends a batch.
 * Colours are premultiplied: one without alpha hides nothing, and so is added to what lies below.
 */
export class FrameShader extends Shader {
  constructor() {
    super({
      glProgram: GlProgram.from({ name: 'frame', vertex, fragment }),
      resources: { batchSamplers: getBatchSamplersUniformGroup(TEXTURES_PER_BATCH), masks: maskSamplers() },
    });
  }
}
