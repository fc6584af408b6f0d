/*
 * Lays out the level-up window: a backdrop, and a panel with the trophy, the level headline and a
 * column of rewards, together with its appear and disappear animations.
 */
import { Animation } from '#engine/animation/Animation';
import {
  Backdrop,
  Caption,
  Column,
  Halo,
  Headline,
  Image,
  iconPath,
  Layer,
  LightBurst,
  Panel,
  PrimaryButton,
  RewardRow,
} from '#kit';
import { appearClip, disappearClip } from '../../../../animations/windowClips';

/**
 * Both clips are built with the name "Body", which must stay the name of the panel. The column is
 * anchored at its top edge, y -50, so taller rewards push the button down instead of moving into
 * the headline.
 */
export default (
  <Layer>
    <Animation clips={[appearClip('LevelUpWindowAppear', 'Body'), disappearClip('LevelUpWindowDisappear', 'Body')]} />
    <Backdrop />
    <Panel name="Body" width={960} height={1160}>
      <LightBurst y={330} size={1000} />
      <Halo y={330} size={520} />
      <Image name="Trophy" src={iconPath('Trophy')} y={330} size={380} />
      <Headline name="LevelLabel" y={50} width={860} />
      <Column y={-50} anchorY={1} width={880} spacing={30}>
        <Caption name="RewardsLabel" textKey="popup.levelUp.rewards" width={800} />
        <RewardRow
          name="RewardsLayout"
          groups={['Gold', 'Energy', 'SkillPoints', 'XP', 'GoldenBoots']}
          inside="Layout"
        />
        <PrimaryButton name="OkButton" textKey="popup.levelUp.button" width={640} />
      </Column>
    </Panel>
  </Layer>
);
