/*
 * Fills the shared reward page for a match: a win, draw or loss title over the card, then the
 * match header, the rewards and the buttons inside it. The statistics page is built along with the
 * rest but starts hidden. It comes after the confetti in the over slot, so when shown it covers
 * the confetti as well as the card.
 */
import type { TextKey } from '#assets/i18n/tables';
import {
  Backdrop,
  Caption,
  Colors,
  Column,
  EmptyNote,
  Halo,
  Headline,
  Image,
  iconPath,
  LightBurst,
  Panel,
  PrimaryButton,
  RewardRow,
  Row,
  ScrollList,
  SecondaryButton,
  Title,
  Well,
} from '#kit';
import { MatchHeader } from '../../../prefabs/ui/lobby/match/matchHeader';
import { RuledHeading } from '../../../prefabs/ui/lobby/match/parts';
import { Confetti } from '../../../prefabs/ui/windows/levelUp/LevelUpParticles';
import { CARD_WIDTH, INNER_WIDTH, MIDDLE, REWARD_GROUPS, RewardPage } from './rewardParts';

const SIGN_Y = 76;
const WORDS = { y: -112, width: 980 };

/**
 * Only the win title starts active. All three lie in the same place, so showing one means hiding
 * the other two.
 */
const titles = (
  <node name="Titles">
    <node name="WinTitle">
      <LightBurst y={SIGN_Y} size={980} />
      <Image src={iconPath('Trophy')} y={SIGN_Y} size={250} />
      <Headline textKey="popup.quickMatch.titleResultWin" {...WORDS} />
    </node>
    <node name="DrawTitle" active={false}>
      <Halo y={SIGN_Y} size={560} color="#6f9bff" />
      <Image src={iconPath('Handshake')} y={SIGN_Y} size={240} />
      <Title textKey="popup.quickMatch.titleResultDraw" fontSize={140} {...WORDS} />
    </node>
    <node name="LoseTitle" active={false}>
      <Halo y={SIGN_Y} size={520} color="#6f9bff" opacity={80} />
      <Image src={iconPath('Ball')} y={SIGN_Y} size={200} color={Colors.muted} />
      <Title textKey="popup.quickMatch.titleResultLost" fontSize={130} color={Colors.text} {...WORDS} />
    </node>
  </node>
);

/**
 * The well reaches from -470 to 470. The caption starts 30 inside the left edge, and the rewards
 * hang by their right end at 470, so a shorter row draws in towards the right edge.
 */
const Bonus = ({ name, textKey }: { name: string; textKey: TextKey }) => (
  <Well name={name} width={INNER_WIDTH} height={100}>
    <Caption textKey={textKey} align="left" x={-440} fontSize={40} width={250} height={90} />
    <RewardRow compact groups={['XP', 'Energy', 'GoldenBoots']} anchorX={1} x={470} scale={1.1} />
  </Well>
);

/**
 * Sits at MIDDLE like the card's column, since it is added to the page and not to the column. The
 * list is 1024 high in a well of 1040, which leaves a rim of 8 above and below.
 */
const statsPage = (
  <node name="StatsPage" y={MIDDLE} active={false}>
    <Backdrop />
    <Panel width={CARD_WIDTH} height={1400} />
    <Title textKey="scene.lobby.matchReward.statsTitle" y={612} width={860} />
    <Well y={10} width={INNER_WIDTH} height={1040} />
    <ScrollList y={10} width={INNER_WIDTH} height={1024} spacing={10} padding={12} />
    <EmptyNote name="NoGoals" icon={iconPath('Ball')} textKey="scene.lobby.matchReward.noGoals" y={10} />
    <SecondaryButton name="BackButton" textKey="scene.lobby.matchReward.backButton" y={-604} width={520} />
  </node>
);

/**
 * The two buttons fill the card's inner width exactly: 280 + 20 + 640 = 940. Widening one means
 * narrowing the other.
 */
export const RewardScreen = () => (
  <RewardPage name="RewardScreen" result={titles} over={[<Confetti name="Confetti" />, statsPage]}>
    <MatchHeader finished width={INNER_WIDTH} />
    <RuledHeading textKey="scene.lobby.matchReward.topText" width={INNER_WIDTH} />
    <Column name="MatchReward" width={INNER_WIDTH} spacing={10}>
      <Caption textKey="scene.lobby.matchReward.rewardMain" fontSize={40} width={INNER_WIDTH} />
      <RewardRow groups={REWARD_GROUPS} />
    </Column>
    <Bonus name="GoalBonus" textKey="scene.lobby.matchReward.rewardGoalBonus" />
    <Bonus name="AssistBonus" textKey="scene.lobby.matchReward.rewardAssistBonus" />
    <Row name="Buttons" height={150} spacing={20}>
      <SecondaryButton
        name="StatsButton"
        textKey="scene.lobby.matchReward.buttonStats"
        y={-10}
        width={280}
        height={130}
        fontSize={60}
      />
      <PrimaryButton
        name="CollectButton"
        textKey="scene.lobby.matchReward.buttonCollect"
        y={-10}
        width={640}
        height={130}
      />
    </Row>
  </RewardPage>
);
