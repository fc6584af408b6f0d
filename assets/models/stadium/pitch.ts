import { Material3D } from '#engine/3d/Material3D';
import { Mesh } from '#engine/3d/Mesh';
import { Vec3 } from '#engine/math/Vec3';
import { PENALTY_SPOT, PITCH_LENGTH, PITCH_WIDTH } from './measures';

const RUN_OFF = 12;

/** One rectangle that reached from behind the camera to the far goal would lose its lines on a tall screen. */
const LONGEST_PIECE = 12;

/** A strip across the pitch, whose middle lies at `z` from the centre spot. */
export const turf = (z: number, length: number): Mesh =>
  new Mesh((builder) =>
    builder.placed({ x: 0, y: 0, z }, new Vec3(-90), () => {
      const pieces = Math.ceil(length / LONGEST_PIECE);
      for (let piece = 0; piece < pieces; piece++) {
        const middle = ((piece + 0.5) / pieces - 0.5) * length;
        builder.rectangle(new Vec3(0, middle), PITCH_WIDTH + 2 * RUN_OFF, length / pieces);
      }
    }),
  );

/** Around the centre spot, like all of the stadium's meshes. */
export const pitch = turf(0, PITCH_LENGTH + 2 * RUN_OFF);

// Grass and lines are worked out for each pixel: sharp under the ball and calm in the distance, with no texture.
const GRASS = `
const vec2 HALF = vec2(${PITCH_WIDTH}.0, ${PITCH_LENGTH}.0) / 2.0;

float hash(vec2 cell) {
  vec3 mixed = fract(cell.xyx * 0.1031);
  mixed += dot(mixed, mixed.yzx + 33.33);
  return fract((mixed.x + mixed.y) * mixed.z);
}

// From -0.5 to 0.5, fading out where its cells are smaller than a pixel.
float grain(vec2 place) {
  vec2 cell = floor(place);
  vec2 within = smoothstep(0.0, 1.0, fract(place));
  float near = mix(hash(cell), hash(cell + vec2(1.0, 0.0)), within.x);
  float far = mix(hash(cell + vec2(0.0, 1.0)), hash(cell + 1.0), within.x);
  return (mix(near, far, within.y) - 0.5) * (1.0 - smoothstep(0.5, 1.5, length(fwidth(place))));
}

// The share of the pixel that is covered by a line along which the offset is 0.
float line(float offset, float halfWidth) {
  float pixel = max(fwidth(offset), 1e-5);
  return max(min(offset + pixel / 2.0, halfWidth) - max(offset - pixel / 2.0, -halfWidth), 0.0) / pixel;
}

float outline(vec2 place, vec2 corner) {
  return line(max(place.x - corner.x, place.y - corner.y), 0.06);
}

float chalk(vec2 place) {
  vec2 fromGoal = vec2(abs(place.x), HALF.y - abs(place.y));
  float fromSpot = distance(fromGoal, vec2(0.0, ${PENALTY_SPOT}.0));
  float boxes = outline(fromGoal, vec2(20.16, 16.5)) + outline(fromGoal, vec2(9.16, 5.5));
  float arcs = line(fromSpot - 9.15, 0.06) * step(16.5, fromGoal.y) + line(distance(abs(place), HALF) - 1.0, 0.06);
  float middle = line(place.y, 0.06) + line(length(place) - 9.15, 0.06) + line(length(place), 0.15);
  float inside = step(0.0, fromGoal.y) * step(fromGoal.x, HALF.x);
  return min((boxes + arcs + middle + line(fromSpot, 0.13)) * inside + outline(abs(place), HALF), 1.0);
}

float mown(float metres) {
  float wave = abs(fract(metres / 5.5) - 0.5) - 0.25;
  return clamp(wave / (fwidth(metres) / 5.5 + 0.004), -0.5, 0.5);
}

vec4 surface(vec4 color) {
  vec2 place = vPosition.xz;
  float tufts = 0.16 * grain(place * vec2(46.0, 20.0)) + 0.09 * grain(place * vec2(11.0, 5.0)) + 0.06 * grain(place * 0.8);
  float stripes = 0.15 * mown(HALF.y - abs(place.y) + 1.375) + 0.035 * mown(place.x);
  vec3 grass = vec3(0.2, 0.65, 0.3) * (1.0 + stripes + tufts);
  vec3 ground = mix(grass, vec3(0.95, 0.98, 0.96) + 0.4 * tufts, 0.92 * chalk(place));
  vec2 beyond = max(abs(place) - HALF + 5.0, 0.0);
  return vec4(ground * mix(vec3(1.0), vec3(0.42, 0.56, 0.72), smoothstep(0.0, 14.0, length(beyond))), 1.0);
}`;

export const grass = new Material3D({}, { shader: GRASS, unlit: true });
