import { Camera } from '#engine/3d/Camera';
import { Animation } from '#engine/animation/Animation';
import { AnimationClip } from '#engine/animation/AnimationClip';
import type { ClipSettings } from '#engine/animation/Clip';
import type { KeyData } from '#engine/animation/Track';
import { AnimationEventComponent } from '#game/view/component/AnimationEventComponent';

/** Where a camera stands, told from the point that it looks at. */
export interface CameraPose {
  readonly aim: readonly [x: number, y: number, z: number];
  readonly distance: number;
  /** Degrees around the aim. At 0 the camera looks along -z, at 180 along +z. */
  readonly around?: number;
  /** Degrees above the aim. */
  readonly above?: number;
  /** Degrees by which the picture leans. */
  readonly roll?: number;
}

/** A flight of the rig from pose to pose. */
export function cameraClip(name: string, keys: readonly KeyData<CameraPose>[], settings?: ClipSettings): AnimationClip {
  const track = <T,>(read: (pose: CameraPose) => T) =>
    keys.map(([seconds, pose, ease]): KeyData<T> => [seconds, read(pose), ease]);
  return new AnimationClip(name, {
    ...settings,
    self: { position: track(({ aim }) => aim), angleY: track(({ around = 0 }) => around) },
    paths: {
      RotateX: { angleX: track(({ above = 0 }) => -above) },
      'RotateX/DistanceZ': { z: track(({ distance }) => distance) },
      'RotateX/DistanceZ/TransitionXY': { angle: track(({ roll = 0 }) => roll) },
    },
  });
}

interface CameraRigProps {
  /** On a screen of the design's shape. */
  fov: number;
  /** Where it stands until a clip plays. */
  pose: CameraPose;
  clips: readonly AnimationClip[];
}

/** The rig of an `Abstract3dCameraViewLogic`. The events of its clips become node events. */
export function CameraRig({ fov, pose, clips }: CameraRigProps) {
  const { aim, distance, around = 0, above = 0, roll = 0 } = pose;
  return (
    <node name="CameraAim" x={aim[0]} y={aim[1]} z={aim[2]} angleY={around}>
      <Animation clips={clips} />
      <AnimationEventComponent />
      <node name="RotateX" angleX={-above}>
        <node name="DistanceZ" z={distance}>
          <node name="TransitionXY" angle={roll}>
            <node name="Camera">
              <Camera fov={fov} />
            </node>
          </node>
        </node>
      </node>
    </node>
  );
}
