import { type MeshBuilder, type Paint, shares } from '#engine/3d/MeshBuilder';
import { lerp } from '#engine/math/scalar';
import { Vec3 } from '#engine/math/Vec3';
import { bare, HAIR, SKIN } from './paints';
import { type Ring, tube } from './tube';

const bone = 'head';

const SKULL: Ring[] = [
  [1.515, 0, 0.045, 0, 0, bone],
  [1.525, 0, 0.04, 0.055, 0.06, bone],
  [1.565, 0, 0.02, 0.1, 0.105, bone],
  [1.62, 0, 0.01, 0.121, 0.125, bone],
  [1.68, 0, 0.005, 0.127, 0.132, bone],
  [1.74, 0, 0.005, 0.122, 0.128, bone],
  [1.79, 0, 0.005, 0.085, 0.09, bone],
];

/** A cap that reaches down to the nape, and stands up over the brow. */
function addHair(builder: MeshBuilder): void {
  const rows = shares(6).map((up) =>
    shares(16).map((share) => {
      const around = (share - 0.5) * 2 * Math.PI;
      const [side, front] = [Math.sin(around), Math.cos(around)];
      const hairline = front > 0 ? lerp(-0.02, 0.4, Math.min(front * 1.5, 1)) : front * 0.8;
      const latitude = lerp(hairline, Math.PI / 2, Math.max(up * 1.2 - 0.2, 0));
      // The lowest row tucks in under the skin.
      const girth = Math.cos(latitude) ** 0.75 * (up === 0 ? 0.75 : 1);
      const y = 1.7 + 0.135 * Math.sin(latitude) + (up === 0 ? -0.004 : 0);
      return { at: new Vec3(0.137 * girth * side, y, 0.147 * girth * front) };
    }),
  );
  builder.sheet(rows, { ...HAIR, bone });
  for (const [x, y, z, roll] of [
    [-0.055, 1.79, 0.095, 22],
    [0, 1.805, 0.105, 14],
    [0.055, 1.803, 0.088, -6],
  ]) {
    builder.placed({ x, y, z }, new Vec3(-30, 0, roll), () =>
      builder.ellipsoid(Vec3.ZERO, new Vec3(0.052, 0.036, 0.062), { ...HAIR, bone }, 8),
    );
  }
}

function addFace(builder: MeshBuilder): void {
  const blob = (paint: Paint, center: Vec3, radii: Vec3, angles = Vec3.ZERO) =>
    builder.placed(center, angles, () => builder.ellipsoid(Vec3.ZERO, radii, { ...paint, bone }, 8));
  for (const sign of [1, -1]) {
    const outward = new Vec3(0, sign * 20);
    blob(bare('#ffffff'), new Vec3(sign * 0.048, 1.668, 0.121), new Vec3(0.024, 0.023, 0.012), outward);
    blob(bare('#1b2140'), new Vec3(sign * 0.047, 1.667, 0.13), new Vec3(0.014, 0.017, 0.007), outward);
    blob(
      HAIR,
      new Vec3(sign * 0.05, 1.703, 0.123),
      new Vec3(0.032, 0.009, 0.011),
      outward.add(new Vec3(0, 0, sign * 7)),
    );
    blob(SKIN, new Vec3(sign * 0.126, 1.655, 0), new Vec3(0.016, 0.032, 0.022));
    blob(
      bare('#9c4434'),
      new Vec3(sign * 0.016, 1.587, 0.127),
      new Vec3(0.022, 0.006, 0.007),
      new Vec3(0, sign * 14, sign * 14),
    );
  }
  blob(bare('#e6a077'), new Vec3(0, 1.632, 0.134), new Vec3(0.019, 0.022, 0.02));
}

export function addHead(builder: MeshBuilder): void {
  const neck: Ring[] = [
    [1.44, 0, 0, 0.06, 0.058, 'chest'],
    [1.58, 0, 0, 0.055, 0.056, bone],
  ];
  builder.sheet(tube(neck), bare('#d9976d'));
  builder.sheet(tube(SKULL, { sides: 16 }), SKIN);
  addHair(builder);
  addFace(builder);
}
