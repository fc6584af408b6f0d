/*
 * Draws one mask's shape as coverage, discarding each fragment covered by less than a tenth. The
 * vertex stage stretches the unit square over the mask's box, or over the whole screen if the mask
 * is inverted, and passes on the place within the box, from which the fragment stage works out the
 * cover. `read` loads one mask's settings into the uniforms and must run before that mask is
 * drawn.
 */
import { GlProgram, Shader, Texture } from 'pixi.js';
import type { Mask } from '../2d/Mask';
import { pictureArea, pixiTexture, regionArea } from './textures';

/**
 * Pasted into the fragment source with `.0` behind them, so they must stay whole numbers.
 */
const SHAPES = { rect: 0, ellipse: 1, image: 2 } as const;

// An inverted mask covers the screen and leaves its shape out. To the stencil buffer it is then a mask like any
// other, and nests like one.
const vertex = `#version 300 es
in vec2 aPosition;
uniform mat3 uProjectionMatrix;
uniform mat3 uWorldTransformMatrix;
uniform mat3 uTransformMatrix;
uniform vec4 uBox;
uniform float uInverted;
out vec2 vPlace;

void main() {
  mat3 box = mat3(uBox.z, 0.0, 0.0, 0.0, -uBox.w, 0.0, uBox.x, uBox.y + uBox.w, 1.0);
  mat3 toScreen = uProjectionMatrix * uWorldTransformMatrix * uTransformMatrix * box;
  vec3 onScreen = uInverted > 0.5 ? vec3(aPosition * 2.0 - 1.0, 1.0) : toScreen * vec3(aPosition, 1.0);
  vPlace = aPosition;
  if (uInverted > 0.5) vPlace = uBox.z * uBox.w > 0.0 ? (inverse(toScreen) * onScreen).xy : vec2(-1.0);
  gl_Position = vec4(onScreen.xy, 0.0, 1.0);
}`;

/**
 * An ellipse's edge is about one pixel soft: at radius 1 the cover is 0.5. Inverting turns a cover
 * of 0.95 into 0.05, which is discarded, and 0 outside the box into 1.
 */
const fragment = `#version 300 es
precision highp float;
in vec2 vPlace;
uniform sampler2D uTexture;
uniform vec4 uPicture;
uniform vec4 uRegion;
uniform float uShape;
uniform float uInverted;
out vec4 result;

float within(vec2 point, vec4 area) {
  vec2 inside = step(area.xy, point) * step(point, area.xy + area.zw);
  return inside.x * inside.y;
}

void main() {
  float radius = length(vPlace * 2.0 - 1.0);
  vec2 uv = uPicture.xy + vPlace * uPicture.zw;
  float cover = uInverted > 0.5 ? within(vPlace, vec4(0.0, 0.0, 1.0, 1.0)) : 1.0;
  if (uShape == ${SHAPES.ellipse}.0) cover *= clamp((1.0 - radius) / max(fwidth(radius), 1e-6) + 0.5, 0.0, 1.0);
  if (uShape == ${SHAPES.image}.0) cover *= texture(uTexture, uv).a * within(uv, uRegion);
  cover = abs(uInverted - cover);
  if (cover < 0.1) discard;
  result = vec4(cover);
}`;

/** Draws the part of the screen that a mask lets through, given the unit square. */
export class MaskShader extends Shader {
  constructor() {
    // A function, so that each uniform gets an array of its own.
    const area = () => ({ type: 'vec4<f32>', value: new Float32Array(4) });
    const number = () => ({ type: 'f32', value: 0 });
    super({
      glProgram: GlProgram.from({ name: 'mask', vertex, fragment }),
      resources: {
        uTexture: Texture.EMPTY.source,
        shape: { uBox: area(), uPicture: area(), uRegion: area(), uShape: number(), uInverted: number() },
      },
    });
  }

  read({ node: { box }, type, spriteFrame, inverted }: Mask): void {
    const { uniforms } = this.resources.shape;
    uniforms.uBox = [box.x, box.y, box.width, box.height];
    uniforms.uShape = SHAPES[type];
    uniforms.uInverted = Number(inverted);
    this.resources.uTexture = (spriteFrame ? pixiTexture(spriteFrame.texture) : Texture.EMPTY).source;
    // Without a frame the two areas keep their last values, which only an image's cover depends
    // on.
    if (!spriteFrame) return;
    uniforms.uPicture = pictureArea(spriteFrame);
    uniforms.uRegion = regionArea(spriteFrame);
  }
}
