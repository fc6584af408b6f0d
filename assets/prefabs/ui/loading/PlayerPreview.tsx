import { Material } from '#engine/assets/Material';
import { asset } from '#engine/prefab/refs';
import { ArmatureAsset } from '#engine/skeleton/ArmatureAsset';
import type { BoneTimeline, SlotData } from '#engine/skeleton/ArmatureData';
import { ArmatureDisplay } from '#engine/skeleton/ArmatureDisplay';

const FACE_COUNT = 6;
const BREATH = 36;
const SOFTLY = [0.4, 0, 0.6, 1] as const;

/** From the middle of the figure's pictures, y downward. */
const JOINTS = {
  root: { x: 0, y: 0 },
  chest: { x: 0, y: 0 },
  head: { x: 0, y: -190 },
  armLeft: { x: 62, y: -150 },
  armRight: { x: -62, y: -150 },
};

function slot(name: string, parent: keyof typeof JOINTS, ...pictures: string[]): SlotData {
  const { x, y } = JOINTS[parent];
  return { name, parent, transform: { x: -x, y: -y }, display: pictures.map((one) => `textures/playerFigure/${one}`) };
}

function breathing(name: string, { y = 0, rotate = 0 }): BoneTimeline {
  const key = { duration: BREATH, curve: SOFTLY };
  return { name, translateFrame: [key, { ...key, y }, {}], rotateFrame: [key, { ...key, rotate }, {}] };
}

const figure = new ArmatureAsset({
  frameRate: 30,
  bone: [
    { name: 'root' },
    { name: 'chest', parent: 'root' },
    ...(['head', 'armLeft', 'armRight'] as const).map((name) => ({ name, parent: 'chest', transform: JOINTS[name] })),
  ],
  slot: [
    slot('legs', 'root', 'Legs'),
    slot('armLeft', 'armLeft', 'ArmLeft'),
    slot('armRight', 'armRight', 'ArmRight'),
    slot('torso', 'chest', 'Torso'),
    slot('c_face_0', 'head', ...Array.from({ length: FACE_COUNT }, (_, face) => `Face_${face}`)),
    slot('ballShadow', 'root', 'BallShadow'),
    slot('ball', 'root', 'Ball'),
    slot('ballShading', 'root', 'BallShading'),
  ],
  animation: [
    {
      name: 'idle',
      duration: 2 * BREATH,
      playTimes: 0,
      bone: [
        breathing('chest', { y: 4 }),
        breathing('head', { y: 1, rotate: 2 }),
        breathing('armLeft', { rotate: -3 }),
        breathing('armRight', { rotate: 3 }),
      ],
    },
  ],
});

export default (
  <node width={300} height={640}>
    <ArmatureDisplay asset={figure} material={asset('materials/player/PlayerSkin_1', Material)} playOnLoad />
  </node>
);
