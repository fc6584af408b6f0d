/*
 * Builds the screen of the penalty shoot-out: both players and their shots on top, a timer, a
 * title that slides through, and the controls. The controls are three layers that all start
 * inactive: the target, the striker's slider and the goalkeeper's slider. The two sliders share
 * one frame, so they appear in the same place. Of the clips only the goalkeeper's waiting handle
 * plays on load.
 */
import { Animation } from '#engine/animation/Animation';
import { AnimationClip } from '#engine/animation/AnimationClip';
import { BlockInput } from '#engine/input/BlockInput';
import type { NodeProps } from '#engine/prefab/jsx-runtime';
import { Layout } from '#engine/ui/Layout';
import { SafeWidget } from '#game/view/component/SafeWidget';
import { AvatarLayers, Choice, Colors, Image, Name, Sliced, Surface, sample, TextLooks, type Words } from '#kit';
import { BECKONING, beckoning } from '../../../animations/beckoning';
import { shootingPath, TouchLayer } from '../minigame/shooting';

/**
 * The banner is 1080 wide, so at 1250 its near edge stands at 710. That hides it as long as half
 * the screen is narrower than this.
 */
const OFF_SCREEN = 1250;
/**
 * Done after a third of the slide of 0.25 s, so the parts are opaque for the rest of the way.
 */
const FADING_IN = [
  [0, 0],
  [1 / 12, 255],
] as const;
/**
 * Waits until 1/6 s and ends together with the slide.
 */
const FADING_OUT = [
  [1 / 6, 255],
  [0.25, 0],
] as const;

const titleAppear = new AnimationClip('ShootTitleAppear', {
  paths: {
    ShootBack: {
      x: [
        [0, -OFF_SCREEN],
        [0.25, 0, 'quadOut'],
      ],
      opacity: FADING_IN,
    },
    ShootText: {
      x: [
        [0, OFF_SCREEN],
        [0.25, 0, 'quadOut'],
      ],
      opacity: FADING_IN,
    },
  },
});

/**
 * Each part leaves on the side opposite to the one it came from: the banner entered from the left
 * and goes on to the right, the text the other way. Both start at 0, where the entrance leaves
 * them.
 */
const titleDisappear = new AnimationClip('ShootTitleDisappear', {
  paths: {
    ShootBack: {
      x: [
        [0, 0],
        [0.25, OFF_SCREEN, 'cubicIn'],
      ],
      opacity: FADING_OUT,
    },
    ShootText: {
      x: [
        [0, 0],
        [0.25, -OFF_SCREEN, 'quadIn'],
      ],
      opacity: FADING_OUT,
    },
  },
});

/**
 * Grows the handle from its own size to 1.14 of it, which takes the picture from 176 to about 200.
 */
const handleWaits = new AnimationClip('HandleWaits', { ...BECKONING, self: { scale: beckoning(0, 1, 1.14) } });

/**
 * The angle jumps from -90 back to 0 at each repeat, which stays unseen only with a marker that
 * looks the same after a quarter turn. The scale ends on its first value, so it needs no such
 * care.
 */
const targetIdle = new AnimationClip('TargetIdle', {
  wrapMode: 'loop',
  self: {
    angle: [
      [0, 0],
      [1, -90],
    ],
    scale: [
      [0, 1],
      [0.5, 0.88, 'sineInOut'],
      [1, 1, 'sineInOut'],
    ],
  },
});

/** The local player is on the left, side -1. */
const Player = ({ name, side, text }: { name: string; side: -1 | 1; text: Words }) => (
  <node name={name} x={side * 430}>
    <AvatarLayers size={150} ringColor={side < 0 ? Colors.blue : Colors.red} />
    <node name="NameContent" x={-side * 100} y={40}>
      <Name
        name="Label"
        look={TextLooks.title}
        text={text}
        fontSize={52}
        align={side < 0 ? 'left' : 'right'}
        width={310}
      />
    </node>
  </node>
);

/**
 * Both uses give a node named Slider, so a lookup has to go through the content layer above it.
 */
const Slider = ({ children }: NodeProps) => (
  <Surface name="Slider" skin="Pill" width={898} height={84}>
    <SafeWidget bottom={130} />
    {children}
  </Surface>
);

/**
 * The height comes before the spread, so a caller can override it. The picture's path is taken out
 * first and goes to the sliced image instead of the node.
 */
const Zone = ({ src, ...node }: NodeProps & { src: string }) => (
  <node height={64} {...node}>
    <Sliced src={src} />
  </node>
);

/**
 * Shared by the track and the fill. The fill hangs by its left end at x -480, so a narrower width
 * empties it from the right: at 480 wide it covers the left half.
 */
const TIMER = { width: 960, height: 28 };

/**
 * The top parts are stacked by their distance from the safe edge: the panel ends at 60 + 190 =
 * 250, the timer runs from 268 to 296 and the title starts at 322. Both choices list the striker
 * first and the keeper second, so one index fits banner and call; keep the orders equal.
 */
export default (
  <TouchLayer>
    <Surface name="TopContent" skin="Panel" width={1050} height={190}>
      <SafeWidget top={60} />
      {/* The dots are the local player's, so they grow out of his portrait. */}
      <Surface name="Shoots" skin="Pill" anchorX={0} x={-430} y={-40} height={72}>
        <Layout type="row" spacingX={8} paddingLeft={94} paddingRight={18} />
      </Surface>
      <Player name="MyPlayer" side={-1} text={sample('YOU')} />
      <Player name="Opponent" side={1} text={sample('MILA')} />
    </Surface>
    <Surface name="TimerContent" skin="ProgressTrack" {...TIMER}>
      <SafeWidget top={268} />
      <Surface name="Timer" skin="ProgressGold" anchorX={0} x={-TIMER.width / 2} {...TIMER} />
    </Surface>
    <node name="TitleContent" height={128}>
      <SafeWidget top={322} />
      <Animation clips={[titleAppear, titleDisappear]} />
      <Choice
        name="ShootBack"
        of={[shootingPath('StrikerBanner'), shootingPath('KeeperBanner')]}
        width={1080}
        height={128}
      />
      <Choice
        name="ShootText"
        of={[shootingPath('StrikerCall'), shootingPath('KeeperCall')]}
        width={520}
        height={150}
      />
    </node>
    <TouchLayer name="TargetContent" active={false}>
      <Image name="Target" src={shootingPath('Marker')} x={260} y={340} size={150}>
        <Animation clips={[targetIdle]} />
      </Image>
    </TouchLayer>
    <TouchLayer name="SliderContent" active={false}>
      <Slider>
        <node name="TargetZone" x={120} width={242} height={64}>
          <Zone name="Blue" src={shootingPath('HitZone')} width={242} />
          <Zone name="Green" src={shootingPath('ExtraHitZone')} width={92} />
        </node>
        <Image name="Crosshair" src={shootingPath('Crosshair')} x={-380} />
      </Slider>
    </TouchLayer>
    <TouchLayer name="GoalkeeperSliderContent" active={false}>
      <Slider>
        <BlockInput />
        <Surface name="Rail" skin="ProgressBlue" width={820} height={24} />
        <Image name="Button" src={shootingPath('Handle')} size={176}>
          <Animation clips={[handleWaits]} playOnLoad />
          <BlockInput />
        </Image>
      </Slider>
    </TouchLayer>
  </TouchLayer>
);
