/*
 * Lays out the golden boot screen, with a banner, two tabs and the content below them. The rewards
 * and the leaderboard share the same top edge, and only the rewards start active, so switching
 * tabs means swapping the two. The rewards consist of the pass tile, the column heads and a
 * scrolling track that grows upwards from its bottom end. The track holds just an empty first step
 * with the progress marker in it; no reward steps are given here.
 */
import { Mask } from '#engine/2d/Mask';
import { Animation } from '#engine/animation/Animation';
import { AnimationClip } from '#engine/animation/AnimationClip';
import { nodeAt } from '#engine/prefab/refs';
import { Layout } from '#engine/ui/Layout';
import { Widget } from '#engine/ui/Widget';
import { GoodsType } from '#game/constants/score/GoodsType';
import { ModifiedScrollComponent } from '#game/view/component/ModifiedScrollComponent';
import {
  Colors,
  Divider,
  FitText,
  GoldButton,
  goodsPath,
  Halo,
  Image,
  iconPath,
  RANKING_LINE,
  Row,
  SCREEN,
  Sliced,
  Text,
  TextLooks,
  Title,
} from '#kit';
import { frame } from '../../../animations/frame';
import { Page } from '../screens';
import { Banner, Below, ColumnHead, Shade, TABS_HEIGHT, Table, TwoTabs } from './rankingParts';

const BOOT = goodsPath(GoodsType.GOLDEN_BOOT);
const TABS_TOP = 184;
const CONTENT_TOP = TABS_TOP + TABS_HEIGHT + 10;
const PASS_HEIGHT = 200;
/**
 * Counts from the top of the rewards block: 200 + 84 = 284. The pass ends at 10 + 200 = 210, and
 * the heads fill 220 to 284, directly above the track.
 */
const TRACK_TOP = PASS_HEIGHT + 84;
/** From the track's middle to that of either column of rewards. */
const REWARDS_X = 300;

const art = (name: string) => `textures/goldenBoot/${name}`;

/**
 * Swells to 1.35 by frame 7 and settles back to 1 by frame 20. The key "Content" is a path from
 * the node that carries the animation, so the marker's child must keep that name. Scaling the
 * child leaves the marker's own 0.74 alone; at the peak the two multiply to about 1.
 */
const blink = new AnimationClip('Blink', {
  paths: {
    Content: {
      scale: [
        [0, 1],
        [frame(7), 1.35, 'quadOut'],
        [frame(20), 1, 'sineInOut'],
      ],
    },
  },
});

/**
 * The description starts at -344 and is 484 wide, so it ends at 140, only 8 before the button's
 * left edge at 312 - 164 = 148. A longer text has to wrap rather than widen.
 */
const Pass = () => (
  <node name="ActivatePass" width={RANKING_LINE.width} height={PASS_HEIGHT}>
    <Widget top={10} />
    <Sliced src={art('PremiumTile')} />
    <Halo x={-418} size={200} opacity={110} />
    <Image src={iconPath('Crown')} x={-418} size={112} />
    <Text name="Description" rich align="left" x={-344} y={26} fontSize={37} lineHeight={40} width={484} />
    <Row name="Bonus" x={-348} y={-58} anchorX={0} spacing={6}>
      <Image src={goodsPath(GoodsType.STAMINA)} size={44} />
      <FitText fontSize={34} color={Colors.green} maxWidth={430} />
    </Row>
    <GoldButton name="ActivateButton" x={312} width={328} height={112} fontSize={46} />
  </node>
);

/** As wide as its number. It is small enough to pass between two milestones without covering either. */
const Marker = () => (
  <node name="CurrentProgress" scale={0.74} active={false}>
    <Animation clips={[blink]} />
    <node name="Content" height={90}>
      <Sliced src={art('Marker')} />
      <Layout type="row" paddingLeft={28} paddingRight={34} spacingX={10} />
      <Image src={BOOT} size={64} />
      <FitText look={TextLooks.button} y={2} fontSize={54} color={Colors.gold} maxWidth={150} />
    </node>
  </node>
);

/**
 * The scroll component finds its content by the name "Layout", so renaming that node breaks the
 * link. View and content are both anchored at the bottom and the layout runs from bottom to top,
 * which puts the empty step lowest and later steps above it. The height of 800 is only a starting
 * value, since the widget pins both the top and the bottom.
 */
const Track = () => (
  <node name="ScrollView" width={SCREEN.width} height={800} anchorY={0}>
    <Widget top={TRACK_TOP} bottom={0} />
    <ModifiedScrollComponent content={nodeAt('Layout')} />
    <Mask />
    <node name="Layout" width={SCREEN.width} anchorY={0}>
      <Layout bottomToTop />
      <node name="EmptyStep" width={SCREEN.width} height={20}>
        <Marker />
      </node>
    </node>
  </node>
);

/**
 * The crown, which also marks the pass tile, heads the left column at -300, and the free rewards
 * are headed at 300. The divider at -32 lies on the lower edge of the 64 high heads, exactly where
 * the track begins.
 */
const Rewards = () => (
  <Below name="Rewards" top={CONTENT_TOP}>
    <Pass />
    <node name="Heads" height={64}>
      <Widget top={TRACK_TOP - 64} />
      <Image src={iconPath('Crown')} x={-REWARDS_X} size={52} />
      <ColumnHead textKey="scene.lobby.goldenBoot.freeReward" x={REWARDS_X} width={340} />
      <Divider y={-32} width={RANKING_LINE.width} opacity={110} />
    </node>
    <Track />
  </Below>
);

/** The season pass: rewards for the boots won, and who has won the most. */
export const GoldenBootScreen = () => (
  <Page name="GoldenBootScreen">
    <Shade />
    <Banner name="Header" height={150}>
      <Halo x={-400} size={200} opacity={90} />
      <Image src={BOOT} x={-400} size={124} />
      <Title
        textKey="scene.lobby.leaderboard.goldenBoot"
        align="left"
        x={-310}
        fontSize={58}
        lineHeight={56}
        width={440}
        height={124}
      />
      <Text
        name="DayLabel"
        look={TextLooks.button}
        align="right"
        x={460}
        fontSize={52}
        width={300}
        color={Colors.gold}
      />
    </Banner>
    <TwoTabs
      top={TABS_TOP}
      tabs={{ RewardTab: 'scene.lobby.goldenBoot.rewardTab', RankingTab: 'scene.lobby.goldenBoot.rankingTab' }}
    />
    <Rewards />
    <Below name="Leaderboard" top={CONTENT_TOP} active={false}>
      <Table
        rankKey="scene.lobby.goldenBoot.leaderboardHeaderRank"
        nameKey="scene.lobby.goldenBoot.leaderboardHeaderPlayer"
      >
        <ColumnHead textKey="scene.lobby.goldenBoot.leaderboardHeaderTeam" x={195} />
        <ColumnHead textKey="scene.lobby.goldenBoot.leaderboardHeaderReward" x={370} width={190} />
      </Table>
    </Below>
  </Page>
);
