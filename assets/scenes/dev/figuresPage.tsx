/*
 * Shows 3D figures in two ways: a stadium with a running player under the 2D layer, and a
 * celebrating player inside a panel, between 2D nodes. Movement comes from nested nodes that each
 * carry one looping clip, so the lap, the ball's push and its roll add up without sharing a track.
 * The runner and the camera hang on the same arm, 11 from the lap's centre, so one turn of the lap
 * carries both. The page starts hidden.
 */
import { Camera } from '#engine/3d/Camera';
import { Figure3D } from '#engine/3d/Figure3D';
import { Scene3D } from '#engine/3d/Scene3D';
import { Animation } from '#engine/animation/Animation';
import { AnimationClip, type NodeTracks } from '#engine/animation/AnimationClip';
import { ParticleSystem } from '#engine/particles/ParticleSystem';
import { picture } from '#engine/prefab/refs';
import { Colors, Halo, LightBurst, Panel, Pill } from '#kit';
import { BALL_RADIUS, Ball } from '../../models/ball';
import { Footballer } from '../../models/footballer/index';
import Stadium from '../../prefabs/world/Stadium';

/**
 * The tracks drive the very node that this is placed in, so two loops on one figure need two
 * nested nodes.
 */
const Looping = ({ tracks }: { tracks: NodeTracks }) => (
  <Animation clips={[new AnimationClip('Loop', { self: tracks, wrapMode: 'loop' })]} playOnLoad />
);

/**
 * Ending on 360 brings the node back to where 0 had it, so the loop shows no jump. For the roll,
 * the turning node is raised by BALL_RADIUS and the ball in it lowered by as much, which puts the
 * axis one radius above the ball's origin.
 */
const FullTurn = ({ about, seconds }: { about: 'angleX' | 'angleY'; seconds: number }) => (
  <Looping
    tracks={{
      [about]: [
        [0, 0],
        [seconds, 360],
      ],
    }}
  />
);

/** He dribbles round and round, and the camera goes with him. */
const training = (
  <node name="Training" z={-24} angleY={180}>
    <Scene3D />
    <node name="Lap">
      <FullTurn about="angleY" seconds={16} />
      <node x={-11}>
        <Footballer name="Runner" plays="run" uniform={2} colors={['#e8382a', '#ffffff', '#10265e']} />
        <node x={-0.1} y={BALL_RADIUS}>
          <Looping
            tracks={{
              z: [
                [0, 0.62],
                [0.5, 1.25, 'quadOut'],
                [1.32, 0.62, 'sineIn'],
              ],
            }}
          />
          <node>
            <FullTurn about="angleX" seconds={0.45} />
            <Ball y={-BALL_RADIUS} />
          </node>
        </node>
        <node name="Camera" x={4.6} y={1.4} z={3.7} angleX={-12} angleY={54}>
          <Camera fov={58} />
        </node>
      </node>
    </node>
  </node>
);

/**
 * With 18 pieces a second living 2.2 to 3 seconds, about 40 to 54 are in the air at once. They
 * start at one height, as the spread has no y.
 */
const confetti = (
  <node name="Confetti" y={2.7}>
    <ParticleSystem
      spriteFrame={picture('textures/ui/particles/Confetti')}
      colors={[Colors.gold, '#ffffff', '#5fec7a']}
      positionVariance={{ x: 1.3, y: 0, z: 0.8 }}
      gravity={{ x: 0, y: -2 }}
      drag={2}
      rate={18}
      life={[2.2, 3]}
      size={[0.07, 0.1]}
      spin={[-200, 200]}
      flutter={1.2}
    />
  </node>
);

/** The sky is hidden on this page: the upper half shows what lies under the 2D layer. */
export const figuresPage = (
  <node name="Figures" active={false}>
    {Stadium}
    {training}
    <Pill y={630} width={560} text="UNDER THE 2D LAYER" />
    <Panel y={-560} height={720}>
      <LightBurst size={680} />
      <Halo size={560} />
      <node name="Stand" y={10} width={860} height={680}>
        <Figure3D viewHeight={2.9} focus={{ x: 0, y: 1.1 }} azimuth={-14} />
        <Footballer plays="celebrate" uniform={5} />
        <Ball x={0.62} z={0.2} />
        {confetti}
      </node>
      <Pill y={-290} width={360} text="HAT-TRICK!" />
      <Pill y={360} width={520} text="BETWEEN 2D NODES" />
    </Panel>
  </node>
);
