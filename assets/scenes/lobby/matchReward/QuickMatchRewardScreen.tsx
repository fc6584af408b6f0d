/*
 * Fills the shared reward page for a quick match: the picture and title go above the card, the
 * confetti over everything, and the rest into the card from top to bottom in the order written.
 * The result title, the place and the collect button carry no text here, and the crown marks start
 * hidden, so the outcome has to be filled in.
 */
import {
  Caption,
  Column,
  Halo,
  Image,
  iconPath,
  LightBurst,
  Name,
  PrimaryButton,
  RewardRow,
  TeamLogo,
  Title,
  Well,
} from '#kit';
import { QUICK_MATCH } from '../../../prefabs/ui/lobby/match/eventCards';
import { RuledHeading, SplitScore } from '../../../prefabs/ui/lobby/match/parts';
import { SIDES, type Side, teamNodeName } from '../../../prefabs/ui/lobby/match/teamHeaders';
import { Confetti } from '../../../prefabs/ui/windows/levelUp/LevelUpParticles';
import { INNER_WIDTH, NotQualified, REWARD_GROUPS, RewardPage } from './rewardParts';

/**
 * The burst and the picture share y 76, so the rays spread from the picture's centre; the burst
 * comes first to lie behind it.
 */
const result = [
  <LightBurst y={76} size={900} />,
  <Image src={QUICK_MATCH.art} y={76} size={250} />,
  <Title name="TitleLabel" y={-112} fontSize={130} width={980} />,
];

/**
 * The side serves as a multiplier: 1 puts the team at 310, where it reaches from 170 to 450,
 * within the well's half width of 470.
 */
const Team = ({ side }: { side: Side }) => (
  <node name={teamNodeName(side)} x={side * 310} y={-14} width={280} height={320}>
    <node name="WinnerMark" active={false}>
      <Halo y={20} size={340} />
      <Image src={iconPath('Crown')} y={150} size={96} />
    </node>
    <TeamLogo y={20} size={190} />
    <Name y={-116} width={280} />
  </node>
);

export const QuickMatchRewardScreen = () => (
  <RewardPage name="QuickMatchRewardScreen" result={result} over={<Confetti name="Confetti" />}>
    <Title textKey={QUICK_MATCH.title} fontSize={64} width={INNER_WIDTH} />
    <Well name="Teams" width={INNER_WIDTH} height={390}>
      {SIDES.map((side) => (
        <Team side={side} />
      ))}
      <node name="Score" y={20}>
        <SplitScore names={['ScoreLabelLeft', 'ScoreLabelRight']} fontSize={124} />
        <Caption textKey="popup.quickMatch.titleTime" y={-96} width={300} />
      </node>
    </Well>
    <Title name="PlaceLabel" fontSize={64} width={INNER_WIDTH} height={100} />
    <NotQualified />
    <Column name="PersonalReward" width={INNER_WIDTH} spacing={14}>
      <RuledHeading textKey="popup.quickMatch.personalReward" width={INNER_WIDTH} />
      <RewardRow groups={REWARD_GROUPS} />
    </Column>
    <node name="Buttons" height={150}>
      <PrimaryButton name="CollectButton" y={-10} width={640} height={130} />
    </node>
  </RewardPage>
);
