/*
 * Builds the card that celebrates a goal, hidden until it is wanted. One clip on the root scales
 * the whole card in, holds it and scales it out, while its Title track adds a swing of its own on
 * top. The rays turn by a separate animation, so their speed doesn't depend on the card's clip.
 * The confetti doesn't play on load; the clip's `celebrate` event at time 0 gives the cue at the
 * very start.
 */
import { Animation } from '#engine/animation/Animation';
import { AnimationClip } from '#engine/animation/AnimationClip';
import { ParticleSystem } from '#engine/particles/ParticleSystem';
import type { NodeProps } from '#engine/prefab/jsx-runtime';
import { picture } from '#engine/prefab/refs';
import { AnimationEventComponent } from '#game/view/component/AnimationEventComponent';
import { AvatarLayers, Colors, Headline, Image, Name, OneOf, skinPath, Text, TextLooks } from '#kit';
import { frame } from '../../../../animations/frame';
import { turningClip } from '../../../../animations/turning';
import { perTeam } from '../art';

/**
 * Shared by the scorer's name, the description and the helper's name, so that they stay in one
 * column; `AssistPlayer` is shifted in y only for the same reason. The avatar, 196 wide around
 * -250, ends at -152, left of this x. `as const` keeps `align` the literal 'left' instead of a
 * plain string.
 */
const TEXT = { align: 'left', x: -120, width: 470 } as const;

/**
 * The key at frame 150 repeats the 1 of frame 32 to hold the card still; without it the card would
 * creep toward 1.05 all that while. The card ends at scale 0 yet stays active, as no track here
 * switches it off. Keys made with `frame` and bare numbers lie on the same time axis, so a change
 * to the hold should be checked against the title's last key at 2.5.
 */
const GoalInfoClip = new AnimationClip('GoalInfo', {
  events: [[0, 'celebrate']],
  self: {
    scale: [
      [0, 0],
      [frame(22), 1.05, 'quadOut'],
      [frame(32), 1, 'quadInOut'],
      [frame(150), 1],
      [frame(160), 1.05, 'quadInOut'],
      [frame(174), 0, 'quadIn'],
    ],
  },
  paths: {
    Title: {
      scale: [
        [0.15, 0],
        [0.45, 1.3, 'quadOut'],
        [0.7, 1, 'backOut'],
        [1.3, 1.08, 'sineInOut'],
        [1.9, 1, 'sineInOut'],
        [2.5, 1.08, 'sineInOut'],
      ],
      angle: [
        [0.15, -14],
        [0.7, 3, 'backOut'],
      ],
    },
  },
});

/** Who scored, who helped, from where and when. */
export const GoalInfo = (node: NodeProps) => (
  <node name="GoalInfo" active={false} {...node}>
    <Animation clips={[GoalInfoClip]} />
    <AnimationEventComponent />
    <Image name="RadialRotationFX" src={skinPath('Burst')} y={60} size={1300} color={Colors.gold} opacity={190}>
      <Animation clips={[turningClip('RadialRotation', 9)]} />
    </Image>
    <node name="Back" width={780} height={290}>
      <OneOf of={perTeam('Panel')} sliced />
    </node>
    <Headline
      look={{ ...TextLooks.headline, outlineWidth: 8, outlineColor: '#7a4300' }}
      textKey="game.slotAction.type98"
      y={190}
      fontSize={190}
      width={760}
    />
    <node name="PlayerInfo" y={-14}>
      <node name="MainPlayer">
        <AvatarLayers x={-250} size={196} ringColor={Colors.gold} />
        <Name look={TextLooks.title} {...TEXT} y={56} />
        <Text name="DescriptionLabel" {...TEXT} y={-12} fontSize={50} color={Colors.gold} />
      </node>
      <node name="AssistPlayer" y={-72}>
        <Text name="NameLabel" {...TEXT} fontSize={42} color={Colors.text} />
      </node>
    </node>
    <node name="Confetti" y={140}>
      <ParticleSystem
        spriteFrame={picture('textures/ui/particles/Confetti')}
        playOnLoad={false}
        colors={[Colors.gold, Colors.green, Colors.white, '#8fd4ff']}
        burst={80}
        direction={[10, 170]}
        speed={[700, 2000]}
        gravity={{ x: 0, y: -1100 }}
        drag={2.6}
        life={[1.7, 2.4]}
        size={[22, 36]}
        spin={[-240, 240]}
        flutter={1.5}
      />
    </node>
  </node>
);
