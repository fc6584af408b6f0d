import { Animation } from '#engine/animation/Animation';
import { AnimationClip } from '#engine/animation/AnimationClip';
import type { NodeProps } from '#engine/prefab/jsx-runtime';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import {
  AvatarLayers,
  Colors,
  Fill,
  Halo,
  Headline,
  Medallion,
  Surface,
  sample,
  Text,
  TextLooks,
  Title,
  type Words,
} from '#kit';
import { frame } from '../../../../animations/frame';

const SEAT = 330;
/** Beyond the edge of the widest screen. */
const OUT = 1500;
const RAISED = 480;
/** The band's height behind the title, and between the two cards, as shares of that behind the portraits. */
const SLIM = 0.48;
const SHADE = 120;

const avatarsAppear = new AnimationClip('AvatarsAppear', {
  self: { y: [[0, 0]] },
  paths: {
    Band: {
      scaleY: [
        [0, 0],
        [frame(14), 1, 'backOut'],
      ],
    },
    YourAvatarBG: {
      x: [
        [0, -OUT],
        [frame(28), -SEAT, 'quintOut'],
      ],
    },
    OpponentAvatarBG: {
      x: [
        [0, OUT],
        [frame(28), SEAT, 'quintOut'],
      ],
    },
    VS: {
      scale: [
        [0, 0],
        [frame(16), 1.35, 'quadOut'],
        [frame(45), 1, 'backOut'],
      ],
    },
  },
});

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
    YourAvatarBG: {
      x: [
        [0, -SEAT],
        [frame(20), -OUT, 'cubicIn'],
      ],
    },
    OpponentAvatarBG: {
      x: [
        [0, SEAT],
        [frame(20), OUT, 'cubicIn'],
      ],
    },
    VS: {
      scale: [
        [0, 1],
        [frame(18), 0, 'backIn'],
      ],
    },
    Title: {
      x: [
        [frame(22), OUT],
        [frame(50), 0, 'quintOut'],
      ],
    },
  },
});

const vsAppear = new AnimationClip('VSAppear', {
  self: {
    y: [
      [frame(6), RAISED],
      [frame(32), 0, 'cubicInOut'],
    ],
  },
  paths: {
    Title: {
      x: [
        [0, 0],
        [frame(22), -OUT, 'backIn'],
      ],
    },
    VS: {
      scale: [[0, 0.8]],
      x: [
        [frame(26), OUT],
        [frame(55), 0, 'quintOut'],
      ],
    },
  },
});

const instructionDisappear = new AnimationClip('InstructionDisappear', {
  paths: {
    VS: {
      x: [
        [0, 0],
        [frame(20), -OUT, 'backIn'],
      ],
    },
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
  face: number;
  text: Words;
}

const Rival = ({ tint, face, text, ...node }: RivalProps) => (
  <node y={36} {...node}>
    <Halo color={tint} size={560} opacity={200} />
    <AvatarLayers src={AssetsNames.getCharacterAvatarById(face)} size={250} ringColor={tint} />
    <Medallion text={sample('12')} x={-92} y={-88} size={84} />
    <Text name="NameLabel" look={TextLooks.button} text={text} fontSize={52} y={-176} width={340} />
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
    <Rival name="YourAvatarBG" x={-SEAT} tint="#53b6ff" face={1} text={sample('Mila')} />
    <Rival name="OpponentAvatarBG" x={SEAT} tint={Colors.red} face={4} text={sample('Leo')} />
    <Headline name="VS" textKey="scene.game.duelMinigame.vs" fontSize={200} y={8} width={300} />
    <Title textKey="scene.game.duelMinigame.chooseLabel" fontSize={100} x={OUT} width={960} />
  </node>
);
