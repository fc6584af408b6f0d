/*
 * Builds a player figure from separate pictures hung on a small skeleton and keeps it gently
 * breathing. Slots attach pictures to bones, bones carry the idle motion, and the default export
 * shows the result above a soft shadow, starting on load.
 */
import { Material } from '#engine/assets/Material';
import { asset } from '#engine/prefab/refs';
import { ArmatureAsset } from '#engine/skeleton/ArmatureAsset';
import type { BoneTimeline, SlotData } from '#engine/skeleton/ArmatureData';
import { ArmatureDisplay } from '#engine/skeleton/ArmatureDisplay';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { FACE_PORTRAITS } from '#game/constants/user/portraits';
import { Colors, Halo } from '#kit';
import { FIGURE_SIZE, JOINTS } from '../../../textures/playerFigure/layout';

/**
 * The skin slots point to the face by this name in `follows`, so the slot and its followers must
 * share it.
 */
const FACE_SLOT = 'c_face_0';
/**
 * Half a breath in frames: the loop takes 72 frames, or 2.4 seconds at 30 frames a second.
 */
const BREATH = 36;
const SOFTLY = [0.4, 0, 0.6, 1] as const;

/** Where each bone has its joint in the pictures. */
const PIVOTS = { ...JOINTS, root: { x: 0, y: 0 }, chest: { x: 0, y: 0 } };
type Bone = keyof typeof PIVOTS;

/**
 * Shifts the pictures by minus the joint's position, which puts the joint on the bone's origin, so
 * a turning bone swings its picture about the joint.
 */
function slot(name: string, parent: Bone, ...pictures: string[]): SlotData {
  const { x, y } = PIVOTS[parent];
  return { name, parent, transform: { x: -x, y: -y }, display: pictures.map((one) => `textures/playerFigure/${one}`) };
}

/**
 * `Face` becomes `Face_0`, `Face_1` and so on, one for each portrait. Equal order in all lists
 * lets one index pick matching skin.
 */
const perFace = (picture: string) => FACE_PORTRAITS.map((_, face) => `${picture}_${face}`);

/** Bare skin has the colour of the face. */
const skinSlot = (name: string, parent: Bone, picture: string): SlotData => ({
  ...slot(name, parent, ...perFace(picture)),
  follows: FACE_SLOT,
});

/**
 * The last key has no offset, like the first, so the endless loop closes without a jump. With `y:
 * 6` the bone is at 0, 6 and 0 on frames 0, 36 and 72.
 */
function breathing(name: Bone, { y = 0, rotate = 0 }): BoneTimeline {
  const key = { duration: BREATH, curve: SOFTLY };
  return { name, translateFrame: [key, { ...key, y }, {}], rotateFrame: [key, { ...key, rotate }, {}] };
}

/**
 * Neck and shoulders hang from the chest, so their own small motion adds to its rise.
 */
const figure = new ArmatureAsset({
  frameRate: 30,
  bone: [
    { name: 'root' },
    { name: 'ball', parent: 'root', transform: { x: 150, y: 376 } },
    { name: 'chest', parent: 'root' },
    ...(['neck', 'leftShoulder', 'rightShoulder'] as const).map((name) => ({
      name,
      parent: 'chest',
      transform: JOINTS[name],
    })),
  ],
  slot: [
    skinSlot('legs', 'root', 'Legs'),
    slot('legwear', 'root', 'Legwear'),
    skinSlot('leftArm', 'leftShoulder', 'LeftArm'),
    skinSlot('rightArm', 'rightShoulder', 'RightArm'),
    slot('jersey', 'chest', 'Jersey'),
    slot(FACE_SLOT, 'neck', ...perFace('Face')),
    slot('ballShadow', 'ball', 'BallShadow'),
    slot('ball', 'ball', 'Ball'),
    slot('ballShading', 'ball', 'BallShading'),
  ],
  animation: [
    {
      name: 'idle',
      duration: 2 * BREATH,
      playTimes: 0,
      bone: [
        breathing('chest', { y: 6 }),
        breathing('neck', { y: 1, rotate: 2.5 }),
        breathing('leftShoulder', { rotate: 3 }),
        breathing('rightShoulder', { rotate: -3 }),
      ],
    },
  ],
});

export default (
  <node {...FIGURE_SIZE}>
    <Halo name="Shadow" y={-412} width={560} height={110} color={Colors.backdrop} opacity={220} />
    <node name="Player_ske" {...FIGURE_SIZE}>
      <ArmatureDisplay asset={figure} material={asset(AssetsNames.getPlayerSkinMaterial(9), Material)} playOnLoad />
    </node>
  </node>
);
