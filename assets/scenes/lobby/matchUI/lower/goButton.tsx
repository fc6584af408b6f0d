/*
 * Builds the group around GO, with the stake's button as part of it, and the bubble that points at
 * the stake. GO holds two pictures, Go and Stop, of which one is shown at a time. The looping clip
 * reaches its nodes by path, such as Button/Layout/Label, so a change of names or nesting inside
 * the button leaves its tracks without a target.
 */
import { Sprite } from '#engine/2d/Sprite';
import { Animation } from '#engine/animation/Animation';
import { AnimationClip } from '#engine/animation/AnimationClip';
import type { NodeProps } from '#engine/prefab/jsx-runtime';
import { picture } from '#engine/prefab/refs';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { Colors, Column, Image, OneOf, Pressable, Surface, sample, Text, TextLooks } from '#kit';
import { pop } from '../../../../animations/pop';
import { GO_BUTTON } from '../../../../textures/matchUI/layout';
import { art } from '../art';

/** The stake's button and the emoji's stand this far to the left and the right of GO. */
export const SIDE_BUTTON_X = 396;

/**
 * At a height of 160 the top edge is 80 above the centre; LowerUI puts the tip of the bubble at
 * 76, just inside it.
 */
const MULTIPLIER = { width: 200, height: 160 };
/**
 * The button look with a black outline 4 wide, whose alpha of 55 out of ff in hex is a third of
 * full opacity.
 */
const INKED = { ...TextLooks.button, outlineWidth: 4, outlineColor: '#00000055' };

/** A heartbeat, for as long as the button waits to be pressed. */
const Invitation = new AnimationClip('Invitation', {
  wrapMode: 'loop',
  duration: 1.7,
  paths: {
    Aura: {
      opacity: [
        [0, 0],
        [0.3, 210, 'quadOut'],
        [1.3, 0, 'sineInOut'],
      ],
      scale: [
        [0, 0.97],
        [1.3, 1.1, 'quadOut'],
      ],
    },
    'Button/Layout/Label': {
      scale: [
        [0, 1],
        [0.25, 1.1, 'quadOut'],
        [0.7, 1, 'sineInOut'],
      ],
    },
  },
});

/**
 * The aura starts at opacity 0, as the Invitation clip does. In each round of 1.7 it reaches 210
 * at 0.3 and is gone by 1.3, so its jump from scale 1.1 back to 0.97 is not seen.
 */
export const GoButton = (node: NodeProps) => (
  <node name="GoButton" {...GO_BUTTON} {...node}>
    <Animation clips={[Invitation]} />
    <Image name="Aura" src={art('GoAura')} {...GO_BUTTON} color="#5fec7a" opacity={0} additive />
    {/* The view sounds the taps itself, since STOP also answers while the button is locked. */}
    <Pressable {...GO_BUTTON} press={{ soundPress: '', glow: false }}>
      <OneOf of={[art('Go'), art('Stop')]} />
      <Column y={17} spacing={0}>
        <Text look={INKED} text="GO!" fontSize={112} width={380} height={98} overflow="none" />
        <Text
          name="AutospinLabel"
          textKey="scene.game.roll.autoSpinOff"
          color="#06421a"
          fontSize={30}
          width={350}
          height={34}
        />
      </Column>
    </Pressable>
    <node name="Multiplier" x={-SIDE_BUTTON_X} {...MULTIPLIER}>
      <Pressable {...MULTIPLIER} press={{ glow: false }}>
        <Sprite spriteFrame={picture(AssetsNames.getGoButtonMultiplier(1))} />
        <Text look={INKED} text={sample('X1')} fontSize={92} y={8} width={170}>
          <Animation clips={[pop]} />
        </Text>
      </Pressable>
    </node>
  </node>
);

/**
 * Scales about the node's origin, which is the bubble's tip, so the bubble grows out of the
 * stake's button and overshoots a little before it settles.
 */
const Appearance = new AnimationClip('Appearance', {
  self: {
    scale: [
      [0, 0],
      [0.3, 1, 'backOut'],
    ],
  },
});

/**
 * Ends at scale 0 but has no track that turns the node off; the next Appearance starts from 0
 * again.
 */
const Disappearance = new AnimationClip('Disappearance', {
  self: {
    scale: [
      [0, 1],
      [0.22, 0, 'backIn'],
    ],
  },
});

/** A speech bubble, with its origin at the tip. */
export const MultiplierMessage = (node: NodeProps) => (
  <node name="MultiplierMessage" active={false} {...node}>
    <Animation clips={[Appearance, Disappearance]} />
    <Surface name="Tip" skin="White" y={24} width={40} height={40} angle={45} color="#f5a524" />
    <Surface name="Back" skin="ProgressGold" x={10} y={82} width={270} height={124}>
      <Text
        name="Title"
        look={TextLooks.onGold}
        textKey="scene.game.roll.multiplierUpper"
        fontSize={30}
        y={30}
        width={236}
      />
      <Text look={TextLooks.onGold} color={Colors.night} fontSize={60} y={-18} width={236} />
    </Surface>
  </node>
);
