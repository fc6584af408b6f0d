/*
 * Shows the duel's band and moves it through four clips: the rivals arrive, they give way to the
 * title, the title gives way to "VS", and at last the band closes. The clips hand over absolute
 * positions, so they fit together in this order: what one leaves raised, slim or off screen is
 * where the next begins. Their paths are the names of the nodes in `Instruction`, and a renamed
 * node would lose its motion.
 */
import { Animation } from '#engine/animation/Animation';
import { AnimationClip, type NodeTracks } from '#engine/animation/AnimationClip';
import type { NodeProps } from '#engine/prefab/jsx-runtime';
import {
  AvatarRing,
  Colors,
  Fill,
  Halo,
  Headline,
  Medallion,
  Name,
  Portrait,
  PremiumFrame,
  Surface,
  sample,
  Text,
  TextLooks,
  Title,
  type Words,
} from '#kit';
import { frame } from '../../../../animations/frame';

/**
 * How far a rival stands from the middle. The portrait's inner edge is then at 330 - 125 = 205,
 * which clears "VS" even at its largest: 150 * 1.35 = 202.5.
 */
const SEAT = 330;
const PORTRAIT = 250;
/** Beyond a phone's edge. A wider screen shows that place, so what slides there also fades. */
const OUT = 1500;
/**
 * The root's height while the title is shown. `instructionAppear` ends on it and `vsAppear` starts
 * from it.
 */
const RAISED = 480;
/** The band's height behind the title, and between the two cards, as shares of that behind the portraits. */
const SLIM = 0.48;
/**
 * Opacity out of 255. It is reached in `instructionAppear`, holds through `vsAppear`, which has no
 * track for it, and is the start of the last clip.
 */
const SHADE = 120;

/**
 * Easing sits on the key where a stretch ends. With (22, 50, OUT, 0) the node goes from x 1500 at
 * frame 22 to 0 at frame 50, and is opaque by frame 25.
 */
const slideIn = (firstFrame: number, lastFrame: number, from: number, to: number): NodeTracks => ({
  x: [
    [frame(firstFrame), from],
    [frame(lastFrame), to, 'quintOut'],
  ],
  opacity: [
    [frame(firstFrame), 0],
    [frame(firstFrame + 3), 255],
  ],
});

/**
 * Starts at once and fades in the last three frames, so `lastFrame` must be above 3 to keep the
 * keys in order. With 20 the node is opaque until frame 17 and gone at 20.
 */
const slideOut = (lastFrame: number, from: number, to: number, easing: 'cubicIn' | 'backIn'): NodeTracks => ({
  x: [
    [0, from],
    [frame(lastFrame), to, easing],
  ],
  opacity: [
    [frame(lastFrame - 3), 255],
    [frame(lastFrame), 0],
  ],
});

/**
 * The single key for y puts the root back in the middle, wherever an earlier clip left it.
 */
const avatarsAppear = new AnimationClip('AvatarsAppear', {
  self: { y: [[0, 0]] },
  paths: {
    Band: {
      scaleY: [
        [0, 0],
        [frame(14), 1, 'backOut'],
      ],
    },
    YourAvatarBG: slideIn(0, 28, -OUT, -SEAT),
    OpponentAvatarBG: slideIn(0, 28, OUT, SEAT),
    VS: {
      scale: [
        [0, 0],
        [frame(16), 1.35, 'quadOut'],
        [frame(45), 1, 'backOut'],
      ],
    },
  },
});

/**
 * The rivals are gone by frame 20 and the title sets out at 22, so they do not cross. The band
 * shrinks from 420 to about 202 while the root rises.
 */
const instructionAppear = new AnimationClip('InstructionAppear', {
  self: {
    y: [
      [frame(6), 0],
      [frame(32), RAISED, 'cubicInOut'],
    ],
  },
  paths: {
    Shade: {
      opacity: [
        [0, 0],
        [frame(32), SHADE],
      ],
    },
    Band: {
      scaleY: [
        [frame(14), 1],
        [frame(32), SLIM, 'cubicInOut'],
      ],
    },
    YourAvatarBG: slideOut(20, -SEAT, -OUT, 'cubicIn'),
    OpponentAvatarBG: slideOut(20, SEAT, OUT, 'cubicIn'),
    VS: {
      scale: [
        [0, 1],
        [frame(18), 0, 'backIn'],
      ],
    },
    Title: slideIn(22, 50, OUT, 0),
  },
});

/**
 * "VS" was left at scale 0 by the clip before, hence the key of 0.8. The spread adds x and opacity
 * beside it. The band has no track here and stays slim.
 */
const vsAppear = new AnimationClip('VSAppear', {
  self: {
    y: [
      [frame(6), RAISED],
      [frame(32), 0, 'cubicInOut'],
    ],
  },
  paths: {
    Title: slideOut(22, 0, -OUT, 'backIn'),
    VS: {
      scale: [[0, 0.8]],
      ...slideIn(26, 55, OUT, 0),
    },
  },
});

/**
 * The band waits until frame 14, so that "VS" still has it behind for most of its way out.
 */
const instructionDisappear = new AnimationClip('InstructionDisappear', {
  paths: {
    VS: slideOut(20, 0, -OUT, 'backIn'),
    Band: {
      scaleY: [
        [frame(14), SLIM],
        [frame(28), 0, 'quadIn'],
      ],
    },
    Shade: {
      opacity: [
        [0, SHADE],
        [frame(28), 0],
      ],
    },
  },
});

interface RivalProps extends NodeProps {
  tint: string;
  text: Words;
}

/**
 * One element serves both rivals, as nothing in it depends on the player.
 */
const goldenPass = (
  <Surface name="GoldenPass" skin="ProgressGold" x={56} y={-116} width={206} height={44}>
    <Text look={TextLooks.onGold} textKey="common.goldenPass.title" fontSize={30} width={186} height={38} />
  </Surface>
);

/**
 * `node` is spread after `y`, so a caller can override the height. The name's middle falls at 36 -
 * 176 = -140, still within the band's lower half of 210.
 */
const Rival = ({ tint, text, ...node }: RivalProps) => (
  <node y={36} {...node}>
    <Halo color={tint} size={560} opacity={200} />
    <Portrait size={PORTRAIT} />
    <AvatarRing size={PORTRAIT} color={tint} />
    <PremiumFrame size={PORTRAIT}>{goldenPass}</PremiumFrame>
    <Medallion text={sample('12')} x={-92} y={-88} size={84} />
    <Name look={TextLooks.button} text={text} fontSize={52} y={-176} width={340} />
  </node>
);

/** A band across the screen: first for the two rivals, then for the call to choose, then between the two cards. */
export const Instruction = () => (
  <node name="Instruction">
    <Animation clips={[avatarsAppear, instructionAppear, vsAppear, instructionDisappear]} />
    <Fill name="Shade" color={Colors.backdrop} opacity={0} />
    <Surface name="Band" skin="Bar" width={4 * OUT} height={420}>
      {[-210, 210].map((y) => (
        <Fill name="Edge" color={Colors.gold} y={y} width={4 * OUT} height={10} />
      ))}
    </Surface>
    <Rival name="YourAvatarBG" x={-SEAT} tint="#53b6ff" text={sample('Mila')} />
    <Rival name="OpponentAvatarBG" x={SEAT} tint={Colors.red} text={sample('Leo')} />
    <Headline name="VS" textKey="scene.game.duelMinigame.vs" fontSize={200} y={8} width={300} />
    <Title textKey="scene.game.duelMinigame.chooseLabel" fontSize={100} opacity={0} width={960} />
  </node>
);
