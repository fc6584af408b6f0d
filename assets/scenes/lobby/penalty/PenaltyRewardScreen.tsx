/*
 * Lays out the end of a penalty event: the room's picture and title above a panel with the
 * player's place, the rewards and a button to collect them.
 */
import { Layout } from '#engine/ui/Layout';
import { Colors, Column, Fill, Headline, Image, LightBurst, Panel, PrimaryButton, RewardRow, Title } from '#kit';
import { PENALTY_ROOM } from '../../../prefabs/ui/lobby/match/eventCards';
import { RuledHeading } from '../../../prefabs/ui/lobby/match/parts';
import { CARD_WIDTH, INNER_WIDTH, MIDDLE, NotQualified, REWARD_GROUPS } from '../matchReward/rewardParts';
import { Page } from '../screens';

/**
 * Heights are counted from `MIDDLE`, so the whole stack shifts with it. The panel hangs from its
 * top edge and is given no height, so a longer column reaches down and not into the title. Two
 * nested nodes are called `RewardsContainer`, the column and the row in it, so a lookup by name
 * has to say which.
 */
export const PenaltyRewardScreen = () => (
  <Page name="PenaltyRewardScreen">
    <Fill name="Shade" color={Colors.backdrop} opacity={150} />
    <LightBurst name="Burst" y={MIDDLE + 480} size={900} />
    <Image src={PENALTY_ROOM.art} y={MIDDLE + 480} size={260} />
    <Headline textKey={PENALTY_ROOM.title} y={MIDDLE + 280} fontSize={120} width={INNER_WIDTH} />
    <Panel name="Body" y={MIDDLE + 170} anchorY={1} width={CARD_WIDTH}>
      <Layout type="column" spacingY={30} paddingTop={40} paddingBottom={50} />
      <node name="YourPlace" height={110}>
        <Title name="Label" fontSize={84} width={INNER_WIDTH} />
      </node>
      <NotQualified />
      <Column name="RewardsContainer" width={INNER_WIDTH} spacing={14}>
        <RuledHeading textKey="scene.lobby.penaltyReward.rewardLabel" width={INNER_WIDTH} />
        <RewardRow name="RewardsContainer" groups={REWARD_GROUPS} />
      </Column>
      <PrimaryButton name="CollectButton" width={640} height={130} />
    </Panel>
  </Page>
);
