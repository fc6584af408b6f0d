import { Material3D } from '#engine/3d/Material3D';
import { Mesh } from '#engine/3d/Mesh';
import { MeshRenderer } from '#engine/3d/MeshRenderer';
import { Color } from '#engine/math/Color';
import { DEGREES_TO_RADIANS } from '#engine/math/scalar';
import { Vec3 } from '#engine/math/Vec3';

/** Where the middle of a ball can pass between the posts. */
export const MOUTH = { width: 7.162, height: 2.395 };

// The game fades these to half opacity, too pale behind a net, so the shaders give the rims an alpha above 1.
// The insides stay sheer: the keeper's save plays behind them.
const SECTOR = `
uniform vec3 cropAngleRange;
uniform float reach;

vec4 surface(vec4 color) {
  float angle = atan(vPosition.y, vPosition.x);
  float radius = length(vPosition.xy);
  float inside = min(min(angle - cropAngleRange.x, cropAngleRange.y - angle) * radius, reach - radius);
  float rim = 1.0 - smoothstep(0.03, 0.06, inside);
  return vec4(mix(color.rgb, vec3(1.8), rim), mix(1.0, 1.9, rim) * smoothstep(0.0, 0.015, inside));
}`;

const MARK = `
vec4 surface(vec4 color) {
  float radius = length(vUv - 0.5) * 2.0;
  float ring = smoothstep(0.5, 0.56, radius) - smoothstep(0.72, 0.78, radius);
  return vec4(mix(color.rgb, vec3(2.0), ring), mix(1.1, 1.9, ring) * (1.0 - smoothstep(0.94, 1.0, radius)));
}`;

const mouth = new Mesh((builder) => builder.rectangle({ x: 0, y: MOUTH.height / 2 }, MOUTH.width, MOUTH.height));
const mark = new Mesh((builder) => builder.rectangle(Vec3.ZERO, 0.7, 0.7));

const glass = (color: string, shader: string, properties = {}) =>
  new Material3D(
    { diffuseColor: Color.fromHex(color).withAlpha(125), ...properties },
    { shader, blend: 'alpha', unlit: true, doubleSided: true },
  );

/** So many degrees wide and upright, until the game turns it. */
function sector(color: string, degrees: number, reach: number): Material3D {
  const cropAngleRange = new Vec3(90 - degrees / 2, 90 + degrees / 2).scale(DEGREES_TO_RADIANS);
  return glass(color, SECTOR, { cropAngleRange, reach });
}

/** What the keeper covers, as he sees it from behind the goal: each layer lies a little nearer to him. */
export const saveSectors = (
  <node name="GoalkeeperZone" active={false}>
    <node name="BlueZone">
      <MeshRenderer mesh={mouth} material={sector('#1f6bff', 80, MOUTH.width)} />
    </node>
    <node name="GreenZone" z={0.02}>
      <MeshRenderer mesh={mouth} material={sector('#7dff2e', 40, MOUTH.width / 2)} />
    </node>
    <node name="Target" x={2.4} y={1.6} z={0.3} active={false}>
      <MeshRenderer mesh={mark} material={glass('#ff2a1a', MARK)} />
    </node>
  </node>
);
