/*
 * Shades meshes and flat pictures with one shader whose uniforms come from a material. The
 * constructor settles what depends on the finish: the shader text, the defines, the sides and the
 * depth writing. read() then has to run before the first render, as it adds the uniforms that the
 * constructor leaves out, and again whenever the material, the colour or the picture may have
 * changed.
 */
import * as THREE from 'three';
import type { Finish } from '../../3d/Material3D';
import type { Material, MaterialValue } from '../../assets/Material';
import { SpriteFrame } from '../../assets/SpriteFrame';
import { Texture } from '../../assets/Texture';
import { Color } from '../../math/Color';
import { pictureArea, regionArea, WHOLE } from '../textures';
import { CLEAR_TEXTURE, textureOf, WHITE_TEXTURE } from './convert';
import { SURFACE_VERTEX, surfaceFragment } from './shaders';

/**
 * The shader's colour is already multiplied by its alpha, so it is added as it is. Where the alpha
 * is written as 0, the background stays in full and the blending becomes additive.
 */
export const PREMULTIPLIED_BLENDING = {
  blending: THREE.CustomBlending,
  blendSrc: THREE.OneFactor,
  blendDst: THREE.OneMinusSrcAlphaFactor,
} as const;

/**
 * A property that holds no colour counts as white, which leaves a product unchanged.
 */
const colorOf = (value: MaterialValue): Color => (value instanceof Color ? value : Color.WHITE);
const channels = ({ r, g, b, a }: Color): number[] => [r / 255, g / 255, b / 255, a / 255];

/**
 * Frames, textures and colours are objects too, so they must be tested before the last line takes
 * an object for a vector. An undefined value passes through, which lets read() fall back to a
 * plain texture.
 */
function uniformOf(value: MaterialValue): unknown {
  if (value instanceof SpriteFrame) return textureOf(value.texture);
  if (value instanceof Texture) return textureOf(value);
  if (value instanceof Color) return channels(value);
  return typeof value === 'object' ? [value.x, value.y, value.z] : value;
}

/** How one mesh, sprite or swarm of particles is shaded. */
export class Surface extends THREE.ShaderMaterial {
  private readonly ownUniforms: readonly string[];

  /** @param bones those of a skinned mesh, kept up to date by the caller */
  constructor(
    readonly finish: Finish,
    bones?: Float32Array,
  ) {
    // three.js leaves out a define whose value is false, which the shader's #ifdef and #ifndef
    // rely on. The bones array is held, not copied, so the caller's changes to it reach the
    // shader.
    super({
      vertexShader: SURFACE_VERTEX,
      fragmentShader: surfaceFragment(finish.shader),
      defines: { UNLIT: finish.unlit ?? false, SKINNED: bones !== undefined },
      uniforms: { bones: { value: bones }, tint: { value: [1, 1, 1, 1] } },
      side: finish.doubleSided ? THREE.DoubleSide : THREE.FrontSide,
      depthWrite: (finish.blend ?? 'opaque') === 'opaque',
      ...PREMULTIPLIED_BLENDING,
    });
    // From "uniform float speed;" this takes "speed", which read() then looks up as a property of
    // the material.
    this.ownUniforms = [...(finish.shader ?? '').matchAll(/uniform\s+\w+\s+(\w+)/g)].map(([, name]) => name);
  }

  /** The picture is the material's "diffuseTexture", unless another is given. */
  read(material: Material, nodeColor: Color, picture = material.getProperty('diffuseTexture')): void {
    const own = channels(colorOf(material.getProperty('diffuseColor')));
    // Both colours run from 0 to 1 here: a node alpha of 0.5 and a diffuse alpha of 0.5 give 0.25.
    const tint = channels(nodeColor).map((channel, index) => channel * own[index]);
    const mask = material.getProperty('maskTexture');
    const diffuseArea = picture instanceof SpriteFrame ? pictureArea(picture) : WHOLE;
    // An opaque finish that fades joins the transparent objects, which three.js draws after the
    // opaque ones, but it still writes depth.
    this.transparent = !this.depthWrite || tint[3] < 1;
    this.write({
      tint,
      diffuseTexture: uniformOf(picture) ?? WHITE_TEXTURE,
      diffuseArea,
      maskTexture: uniformOf(mask) ?? CLEAR_TEXTURE,
      // As in 2D: a frame lies over the picture, a texture over the picture's whole texture.
      maskArea: mask instanceof SpriteFrame ? pictureArea(mask) : diffuseArea,
      maskRegion: mask instanceof SpriteFrame ? regionArea(mask) : WHOLE,
      color1: channels(colorOf(material.getProperty('color1'))).slice(0, 3),
      color2: channels(colorOf(material.getProperty('color2'))).slice(0, 3),
      color3: channels(colorOf(material.getProperty('color3'))).slice(0, 3),
      isGray: Number(material.effect === 'gray'),
      isAdditive: Number(this.finish.blend === 'add'),
    });
    for (const name of this.ownUniforms) this.write({ [name]: uniformOf(material.getProperty(name)) });
  }

  private write(values: Record<string, unknown>): void {
    for (const [name, value] of Object.entries(values)) this.uniforms[name] = { value };
  }
}
