/*
 * Builds the three backgrounds of the loading screen, of which only the first starts visible. Its
 * ball bounces from the moment it loads, while the players' clip is not set to play on load and
 * their node starts with opacity 0, so they stay unseen until that clip or other code shows them.
 */
import { Animation } from '#engine/animation/Animation';
import { AnimationClip } from '#engine/animation/AnimationClip';
import type { NodeProps } from '#engine/prefab/jsx-runtime';
import { Widget } from '#engine/ui/Widget';
import { BackgroundScaleComponent } from '#game/view/component/BackgroundScaleComponent';
import { CameraFlashes, Halo, Image, SCREEN, Stadium } from '#kit';
import LoadingScreenPlayers from '../../animations/LoadingScreenPlayers';
import { Football } from './football';

/** The first background starts this far off the middle, with the ball in view, and slides from there. */
const SLIDE = -220;

/**
 * The tracks find their nodes by the names Ball and Shadow. Both share the same times, so the
 * shadow is smallest, 0.65, just when the ball is highest, 140. First and last keys are equal to
 * close the loop, and 62 is also the height that the ball is placed at below.
 */
const bounce = new AnimationClip('Bounce', {
  wrapMode: 'loop',
  paths: {
    Ball: {
      y: [
        [0, 62],
        [0.45, 140, 'quadOut'],
        [0.9, 62, 'quadIn'],
      ],
    },
    Shadow: {
      scale: [
        [0, 1],
        [0.45, 0.65, 'quadOut'],
        [0.9, 1, 'quadIn'],
      ],
    },
  },
});

/**
 * The caller's props come last and win over these defaults, but a new name would cut the shadow
 * off from the bounce clip.
 */
const Shadow = (node: NodeProps) => <Halo name="Shadow" color="#01200f" opacity={180} {...node} />;

/** Stands on its node's place. */
const Footballer = ({ name, ...node }: NodeProps) => (
  <node name={name} {...node}>
    <Shadow width={720} height={130} />
    <Image name="Figure" src={`textures/loading/${name}`} y={450} />
  </node>
);

/**
 * A footballer's name also picks the picture, so "Striker" loads textures/loading/Striker. The
 * striker is larger and comes last, which puts him in front of the other two.
 */
export const firstBackground = (
  <node name="Background_1" width={1920} height={SCREEN.height}>
    <Widget centerX={SLIDE} centerY={0} />
    <BackgroundScaleComponent />
    <Stadium view="KickOff" />
    <CameraFlashes y={200} />
    <node name="PlayersAnimation" y={-214}>
      <Animation clips={[LoadingScreenPlayers]} />
      <node name="Players" x={-700} opacity={0}>
        <Footballer name="Defender" x={-284} y={96} scale={0.52} />
        <Footballer name="Winger" x={284} y={104} scale={0.52} />
        <Footballer name="Striker" x={-24} scale={0.72} />
      </node>
    </node>
    <node name="BouncingBall" x={200} y={-226}>
      <Animation clips={[bounce]} playOnLoad />
      <Shadow width={220} height={56} />
      <Football size={130} y={62} />
    </node>
  </node>
);

export const laterBackgrounds = [
  <node name="Background_2" active={false} width={1320} height={SCREEN.height}>
    <BackgroundScaleComponent />
    <Stadium view="Overview" />
  </node>,
  <node name="Background_3" active={false} {...SCREEN}>
    <BackgroundScaleComponent />
    <Stadium view="Goalmouth" />
  </node>,
];
