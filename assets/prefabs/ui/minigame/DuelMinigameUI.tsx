/*
 * Stacks the duel's layers: flashes, instruction, help, both rows of cards and, last, the result.
 * The result starts transparent and its button inactive; `reward` brings in the first and
 * `continueAppear` the second, in that order. Both clips reach their nodes by path, so the names
 * below are part of the clips.
 */
import { Animation } from '#engine/animation/Animation';
import { AnimationClip } from '#engine/animation/AnimationClip';
import { BlockInput } from '#engine/input/BlockInput';
import { SafeWidget } from '#game/view/component/SafeWidget';
import { IconButton, Layer, PrimaryButton, RewardRow } from '#kit';
import { frame } from '../../../animations/frame';
import { EnemyCards, MyCards } from './duel/cardRows';
import { Flashes } from './duel/flashes';
import { Help } from './duel/help';
import { Instruction } from './duel/instruction';

/**
 * Switches the button off at time 0, so a replay does not show the one left on by
 * `continueAppear`.
 */
const reward = new AnimationClip('DuelMinigameReward', {
  paths: {
    ResultContent: {
      opacity: [
        [0, 0],
        [frame(18), 255],
      ],
    },
    'ResultContent/RewardGroup': {
      scale: [
        [0, 0.6],
        [frame(30), 1, 'backOut'],
      ],
    },
    'ResultContent/ButtonContinue': { active: [[0, false]] },
  },
});

/**
 * Sets the whole result to full opacity at once, so the button can be seen even if `reward` was
 * cut short.
 */
const continueAppear = new AnimationClip('DuelUIContinueButtonAppear', {
  paths: {
    ResultContent: { opacity: [[0, 255]] },
    'ResultContent/ButtonContinue': {
      active: [[0, true]],
      opacity: [
        [0, 0],
        [frame(20), 255],
      ],
    },
  },
});

/**
 * The reward row starts inactive and neither clip switches it on, so fading in its parents is not
 * enough to show it.
 */
export default (
  <Layer name="DuelMinigameUI">
    <BlockInput />
    <Animation clips={[reward, continueAppear]} />
    <Flashes />
    <Instruction />
    <IconButton name="InfoButton" glyph="Info" active={false}>
      <SafeWidget top={170} centerX={445} />
    </IconButton>
    <Help />
    <EnemyCards />
    <MyCards />
    <node name="ResultContent" opacity={0}>
      <SafeWidget bottom={150} />
      <node name="RewardGroup" y={210}>
        <RewardRow
          name="Layout"
          groups={['Distance', 'XP', 'Energy', 'GoalPoints']}
          preview={{ Distance: '+12m', XP: '+40XP', Energy: '+5' }}
          active={false}
        />
      </node>
      <PrimaryButton
        name="ButtonContinue"
        textKey="scene.game.duelMinigame.continueButton"
        width={600}
        height={140}
        active={false}
      />
    </node>
  </Layer>
);
