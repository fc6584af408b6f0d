/*
 * Builds the window of the goal shot minigame in two states on one touch layer: the choice among
 * three targets, then the result. One clip brings in the opponent's panel and the targets, the
 * other fades the game out and switches the result on. Both find their nodes by path from the
 * root, so a renamed node drops out of its animation. Only the pulse of the targets is set to play
 * on load.
 */
import { Animation } from '#engine/animation/Animation';
import { AnimationClip } from '#engine/animation/AnimationClip';
import { AnimationEventComponent } from '#game/view/component/AnimationEventComponent';
import { SafeWidget } from '#game/view/component/SafeWidget';
import {
  AvatarRing,
  Colors,
  Headline,
  Image,
  Layer,
  Name,
  Panel,
  PremiumFrame,
  Pressable,
  PrimaryButton,
  RewardRow,
  sample,
  skinPath,
  TeamLogo,
  TextLooks,
} from '#kit';
import { Shade, shootingPath, TouchLayer } from '../minigame/shooting';

/** Where the camera shows the thirds of the goal. */
const THIRDS = [-310, 0, 310];
const GOAL_Y = 300;
/**
 * Used both as the panel's resting place and as the last key of its entrance; with two different
 * values the panel would end up elsewhere than it is laid out.
 */
const INFO_Y = 670;

/**
 * The event fires at 1.17 s, just as the targets start to fade in, so the two times must change
 * together. The panel rises from 520 to 670 meanwhile.
 */
const fadeIn = new AnimationClip('UIFadeIn', {
  self: {
    opacity: [
      [0, 0],
      [0.33, 255],
    ],
  },
  paths: {
    'GameContent/Targets': {
      opacity: [
        [1.17, 0],
        [1.67, 255],
      ],
    },
    PlayerInfoGroup: {
      y: [
        [1.02, 520],
        [2.18, INFO_Y, 'quintOut'],
      ],
    },
  },
  events: [[1.17, 'targetsAppear']],
});

/**
 * ResultContent is inactive in the layout, so the key at 0 has to switch it on before its children
 * can show. The label flashes twice, at 0.25 and 0.75 s, then the rewards and last the button
 * appear. GameContent only turns transparent here; the clip does not deactivate it.
 */
const result = new AnimationClip('GateShotWindowResult', {
  paths: {
    GameContent: {
      opacity: [
        [0, 255],
        [0.33, 0],
      ],
    },
    ResultContent: { active: [[0, true]] },
    'ResultContent/Shade': {
      opacity: [
        [0, 0],
        [0.9, 255],
      ],
    },
    'ResultContent/Label': {
      opacity: [
        [0, 0],
        [0.25, 255],
        [0.5, 0],
        [0.75, 255],
      ],
      scale: [
        [0, 1.8],
        [0.25, 1, 'quadOut'],
        [0.5, 0.9],
        [0.75, 1, 'backOut'],
      ],
    },
    'ResultContent/RewardGroup': {
      opacity: [
        [0.9, 0],
        [1.23, 255],
      ],
    },
    'ResultContent/ButtonContinue': {
      opacity: [
        [1.33, 0],
        [1.67, 255],
      ],
    },
  },
});

/**
 * One way takes 0.6 s, so a full breath lasts 1.2 s. It scales the picture inside the pressable,
 * whose own 300 by 340 stays the same.
 */
const pulse = new AnimationClip('TargetPulse', {
  wrapMode: 'pingPong',
  self: {
    scale: [
      [0, 0.94],
      [0.6, 1, 'sineInOut'],
    ],
  },
});

/**
 * Targets and gloves are built from the same thirds, so equal indices share an x: Target_0 and
 * Glove_0 both stand at -310.
 */
export default (
  <TouchLayer>
    <Animation clips={[fadeIn, result]} />
    <AnimationEventComponent />
    <Panel name="PlayerInfoGroup" y={INFO_Y} width={860} height={220}>
      <Image name="AvatarBack" src={skinPath('White')} x={-316} size={152} color={Colors.text} />
      <Image name="Avatar" src="textures/DefaultAvatar" x={-316} size={152} />
      <Image name="Porthole" src={shootingPath('Porthole')} x={-316} size={180} />
      <AvatarRing x={-316} color={Colors.red} />
      <PremiumFrame x={-316} />
      <Name look={TextLooks.title} text={sample('MILA')} width={420} />
      <TeamLogo x={316} size={170} />
    </Panel>
    <node name="GameContent" y={GOAL_Y}>
      <node name="Targets">
        {THIRDS.map((x, index) => (
          <Pressable name={`Target_${index}`} x={x} width={300} height={340} press={{ glow: false }}>
            <Image src={shootingPath('Target')} size={270}>
              <Animation clips={[pulse]} playOnLoad />
            </Image>
          </Pressable>
        ))}
      </node>
      {/* Under the bar, so that they do not hide the save. */}
      <node name="Gloves" y={85}>
        {THIRDS.map((x, index) => (
          <Image name={`Glove_${index}`} src={shootingPath('Glove')} x={x} size={160} active={false} />
        ))}
      </node>
    </node>
    <Layer name="ResultContent" active={false}>
      <Shade edge="bottom" height={1200} />
      {/* High enough for the coach, who comments on a save from the screen's foot. */}
      <Headline name="Label" text={sample('GOAL!')} fontSize={210} width={960}>
        <SafeWidget bottom={602} />
      </Headline>
      <node name="RewardGroup">
        <SafeWidget bottom={515} />
        <RewardRow
          name="Layout"
          groups={['Distance', 'XP', 'Energy', 'GoalPoints']}
          preview={{ XP: '+25', Energy: '+5', GoalPoints: '+1' }}
        />
      </node>
      <PrimaryButton name="ButtonContinue" textKey="popup.minigameGateShot.button" width={640} height={132}>
        <SafeWidget bottom={219} />
      </PrimaryButton>
    </Layer>
  </TouchLayer>
);
