/*
 * Lays a mask and three colours over a picture in a PixiJS mesh. The constructor sets up empty
 * textures and zeroed uniforms, and read() fills them from a material and a sprite frame. The
 * vertex shader turns the picture's uvs into places in the mask, and the fragment shader mixes the
 * colours there. The mask row comes separately, through its setter, because it depends on where
 * the mesh stands in the scene.
 */
import { GlProgram, Texture as PixiTexture, Shader } from 'pixi.js';
import type { Material } from '../assets/Material';
import { SpriteFrame } from '../assets/SpriteFrame';
import { Texture } from '../assets/Texture';
import { Color } from '../math/Color';
import { COLOR_FUNCTIONS } from './glsl';
import { MASK_FRAGMENT, MASK_VERTEX, maskSamplers } from './maskGlsl';
import { pictureArea, pixiTexture, regionArea, WHOLE } from './textures';

/**
 * These are both the material's property names and the uniform names, so the two must stay the
 * same.
 */
const COLORS = ['color1', 'color2', 'color3'] as const;

/**
 * For a picture area of x 0.5 and width 0.25, a u of 0.625 lies halfway across; in a mask area of
 * x 0.2 and width 0.4 that gives 0.4. With WHOLE for both areas the mapping cancels out and the
 * mask shares the picture's uvs.
 */
const vertex = `#version 300 es
precision highp float;
in vec2 aPosition;
in vec2 aUV;
uniform mat3 uProjectionMatrix;
uniform mat3 uWorldTransformMatrix;
uniform mat3 uTransformMatrix;
uniform vec4 uPicture;
uniform vec4 uMaskArea;
uniform float uMaskRow;
out vec2 vUV;
out vec2 vMaskUV;
${MASK_VERTEX}

void main() {
  vUV = aUV;
  vMaskUV = uMaskArea.xy + (aUV - uPicture.xy) / uPicture.zw * uMaskArea.zw;
  vec3 world = uTransformMatrix * vec3(aPosition, 1.0);
  enterMask(uMaskRow, world.xy);
  gl_Position = vec4((uProjectionMatrix * uWorldTransformMatrix * world).xy, 0.0, 1.0);
}`;

/**
 * Outside the mask's region the two steps give 0, so neighbours of the mask frame on its sheet do
 * not show through.
 */
const fragment = `#version 300 es
precision highp float;
in vec2 vUV;
in vec2 vMaskUV;
uniform sampler2D uTexture;
uniform sampler2D uMask;
uniform vec4 uMaskRegion;
uniform vec4 uColor;
out vec4 result;
${COLOR_FUNCTIONS}
${MASK_FRAGMENT}

void main() {
  vec4 base = straight(texture(uTexture, vUV));
  vec2 inside = step(uMaskRegion.xy, vMaskUV) * step(vMaskUV, uMaskRegion.xy + uMaskRegion.zw);
  vec4 mask = straight(texture(uMask, vMaskUV)) * inside.x * inside.y;
  result = vec4(dress(base.rgb, mask), 1.0) * base.a * uColor * maskCover();
}`;

/**
 * The sprite effect "colorMask". A "maskTexture" that is a sprite frame lies over the picture;
 * one that is a texture lies over the picture's whole texture, so that one mask serves a sheet of parts.
 */
export class EffectShader extends Shader {
  constructor() {
    const vector = (size: 3 | 4) => ({ type: `vec${size}<f32>`, value: new Float32Array(size) });
    super({
      glProgram: GlProgram.from({ name: 'sprite-effect', vertex, fragment }),
      resources: {
        uTexture: PixiTexture.EMPTY.source,
        uMask: PixiTexture.EMPTY.source,
        effect: {
          uPicture: vector(4),
          uMaskArea: vector(4),
          uMaskRegion: vector(4),
          uMaskRow: { type: 'f32', value: 0 },
          ...maskSamplers(),
          ...Object.fromEntries(COLORS.map((name) => [name, vector(3)])),
        },
      },
    });
  }

  set maskRow(row: number) {
    this.resources.effect.uniforms.uMaskRow = row;
  }

  read(material: Material, frame: SpriteFrame): void {
    const { uniforms } = this.resources.effect;
    const mask = material.getProperty('maskTexture');
    const isFrame = mask instanceof SpriteFrame;
    const maskTexture = isFrame ? mask.texture : mask;
    this.resources.uTexture = pixiTexture(frame.texture).source;
    // Without a mask texture the empty one is bound, as the sampler needs some source.
    this.resources.uMask = (maskTexture instanceof Texture ? pixiTexture(maskTexture) : PixiTexture.EMPTY).source;
    // uPicture and uMaskArea must change together, since the vertex shader maps one onto the
    // other.
    uniforms.uPicture = isFrame ? pictureArea(frame) : WHOLE;
    uniforms.uMaskArea = isFrame ? pictureArea(mask) : WHOLE;
    uniforms.uMaskRegion = isFrame ? regionArea(mask) : WHOLE;
    for (const name of COLORS) {
      const value = material.getProperty(name);
      // A property that is no colour counts as white, as it does in the 3D Surface.
      const { r, g, b } = value instanceof Color ? value : Color.WHITE;
      uniforms[name] = [r / 255, g / 255, b / 255];
    }
  }
}
