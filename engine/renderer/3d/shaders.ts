/*
 * Holds the GLSL for lit or unlit surfaces and for their flat shadows. Both vertex shaders bend
 * points with the same bend(), so a shadow follows its skinned mesh. It mixes two bones: a skin.z
 * of 0.25 takes three quarters of bone skin.x and one quarter of bone skin.y.
 */
import { Skeleton } from '../../3d/Skeleton';
import { COLOR_FUNCTIONS } from '../glsl';

// Colours stay as the 2D layer has them, without a linear space between, and leave premultiplied.

const SKINNING = `
#ifdef SKINNED
  attribute vec3 skin;
  uniform mat4 bones[${Skeleton.MOST_BONES}];
  mat4 bend() { return bones[int(skin.x)] * (1.0 - skin.z) + bones[int(skin.y)] * skin.z; }
#else
  mat4 bend() { return mat4(1.0); }
#endif`;

/**
 * Shared by both stages, whose declarations must match. A finish's own shader code can read them
 * too; vPosition is the point before bending, so a pattern based on it sticks to the mesh.
 */
const VARYINGS = `
varying vec2 vUv;
varying vec4 vPaint;
varying vec3 vPosition;
varying vec3 vNormal;
varying vec3 vToEye;`;

export const SURFACE_VERTEX = `${SKINNING}${VARYINGS}
attribute vec4 paint;

void main() {
  mat4 bent = bend();
  vec4 seen = modelViewMatrix * bent * vec4(position, 1.0);
  vUv = uv;
  vPaint = paint;
  vPosition = position;
  vNormal = normalMatrix * mat3(bent) * normal;
  vToEye = -seen.xyz;
  gl_Position = projectionMatrix * seen;
}`;

const PLAIN_SURFACE = 'vec4 surface(vec4 color) { return color; }';

/**
 * The inserted code must define surface(), which gets the dressed colour before tint and light.
 * The output is premultiplied: a channel of 0.8 at alpha 0.5 leaves as 0.4, with alpha 0.5
 * normally and 0 when additive, so that the background is then kept whole.
 */
export const surfaceFragment = (surface = PLAIN_SURFACE): string => `${VARYINGS}${COLOR_FUNCTIONS}
uniform sampler2D diffuseTexture;
uniform sampler2D maskTexture;
uniform vec4 diffuseArea;
uniform vec4 maskArea;
uniform vec4 maskRegion;
uniform vec4 tint;
uniform float isGray;
uniform float isAdditive;

${surface}

// The lights turn with the camera: whatever it looks at has a warm light before it and a cold one behind.
vec3 lit(vec3 color) {
  vec3 normal = normalize(vNormal);
  float upward = dot(normal, viewMatrix[1].xyz);
  vec3 ambient = mix(vec3(0.40, 0.45, 0.52), vec3(0.66, 0.70, 0.80), upward * 0.5 + 0.5);
  vec3 key = vec3(0.56, 0.51, 0.40) * max(dot(normal, normalize(vec3(-0.45, 0.62, 0.65))), 0.0);
  float grazing = 1.0 - abs(dot(normal, normalize(vToEye)));
  float rim = pow(grazing, 2.5) * smoothstep(-0.4, 0.7, normal.x + 0.4 * normal.y);
  return color * (ambient + key) + vec3(0.26, 0.36, 0.50) * rim;
}

void main() {
  vec4 color = straight(texture2D(diffuseTexture, diffuseArea.xy + vUv * diffuseArea.zw)) * vPaint;
  vec2 maskUv = maskArea.xy + vUv * maskArea.zw;
  vec2 inside = step(maskRegion.xy, maskUv) * step(maskUv, maskRegion.xy + maskRegion.zw);
  color.rgb = dress(color.rgb, straight(texture2D(maskTexture, maskUv)) * inside.x * inside.y);
  color = surface(color) * tint;
  #ifndef UNLIT
    color.rgb = lit(color.rgb);
  #endif
  gl_FragColor = vec4(mix(color.rgb, gray(color.rgb), isGray), 1.0 - isAdditive) * color.a;
}`;

/** Presses the mesh flat on the ground, each point pushed aside by its height. */
export const SHADOW_VERTEX = `${SKINNING}
uniform float ground;
uniform float reach;
uniform vec2 slant;

void main() {
  vec4 world = modelMatrix * bend() * vec4(position, 1.0);
  world.xz += slant * reach * max(world.y - ground, 0.0);
  world.y = ground + 0.004;
  gl_Position = projectionMatrix * (viewMatrix * world);
}`;

/**
 * Premultiplied as well: a darkness of 0.4 at a tint alpha of 0.5 gives alpha 0.2, which leaves 80
 * percent of the ground's colour.
 */
export const SHADOW_FRAGMENT = `
uniform float darkness;
uniform vec4 tint;

void main() {
  gl_FragColor = vec4(0.0, 0.03, 0.08, 1.0) * darkness * tint.a;
}`;
