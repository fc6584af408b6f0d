/*
 * Builds one page that serves two competitions: the headers for a league and for a national
 * championship lie in the same place and both start hidden, so whoever opens the page has to show
 * the one that fits. Below them the first tab is drawn as selected, which matches the ranking
 * table being active and the schedule hidden. The labels in the headers carry no text here and
 * wait to be filled.
 */
import type { NodeProps } from '#engine/prefab/jsx-runtime';
import { Widget } from '#engine/ui/Widget';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { MatchType } from '#game/constants/contest/MatchType';
import {
  Caption,
  Colors,
  FitText,
  Flag,
  Halo,
  Image,
  LeagueIcon,
  LineList,
  Row,
  Surface,
  Text,
  TextLooks,
  Title,
} from '#kit';
import { InfoButton } from '../../../prefabs/ui/lobby/match/parts';
import { Page } from '../screens';
import { Banner, Below, ColumnHead, DayRow, Shade, TABS_HEIGHT, Table, TwoTabs } from './rankingParts';

const TABS_TOP = 256;
/**
 * The tabs end at 256 + 96 = 352, and both tab pages start 10 below that, at 362, so that
 * switching between them moves nothing.
 */
const CONTENT_TOP = TABS_TOP + TABS_HEIGHT + 10;
const DAYS_HEIGHT = 190;
const TEXT = { align: 'left', x: -262 } as const;

/**
 * Key endings and column positions of the figures. The first four are 70 apart for heads 68 wide,
 * which leaves 2 between them. The const assertion keeps the keys literal, so the text key built
 * from each one still passes the type check.
 */
const FIGURES = [
  ['headerGames', 145],
  ['headerWins', 215],
  ['headerDraws', 285],
  ['headerLosses', 355],
  ['headerPoints', 440],
] as const;

/**
 * The card slot goes into the trophy's well, the children into the banner beside it.
 */
const RoomTitle = ({ of, card, children }: NodeProps & { of: MatchType; card?: NodeProps['children'] }) => (
  <Banner name={`Title_${of}`} height={222} active={false}>
    <Surface name="CardBack" skin="Well" x={-386} width={188} height={186}>
      <Halo y={26} size={170} opacity={70} />
      <Image src={AssetsNames.getPlayerSeasonTrophyIcon(of, 1)} y={28} width={84} height={112} />
      <Caption y={-58} fontSize={26} lineHeight={26} width={168} height={56} color={Colors.text} />
      {card}
    </Surface>
    <Title name="TitleLabel" {...TEXT} y={56} fontSize={64} width={640} />
    {children}
    <Caption name="SeasonLabel" {...TEXT} y={-70} width={260} />
    <Text name="SeasonTimer" align="right" x={466} y={-70} fontSize={36} width={440} color={Colors.gold} />
  </Banner>
);

/** A league or a national championship: its table, and its matches day by day. */
export const LeaderboardScreen = () => (
  <Page name="LeaderboardScreen">
    <Shade />
    <RoomTitle of={MatchType.LEAGUE}>
      <Row name="LeagueLayout" x={TEXT.x} y={-10} anchorX={0} spacing={12}>
        <LeagueIcon size={60} />
        <FitText name="LeagueLabel" look={TextLooks.button} fontSize={46} color={Colors.text} maxWidth={560} />
      </Row>
    </RoomTitle>
    <RoomTitle of={MatchType.NATIONAL_CHAMPIONSHIP} card={<Flag x={52} y={-6} />} />
    <InfoButton x={440}>
      <Widget top={20} />
    </InfoButton>
    <TwoTabs
      top={TABS_TOP}
      tabs={{
        RankingButton: 'scene.lobby.leaderboard.rankingTab',
        ScheduleButton: 'scene.lobby.leaderboard.scheduleTab',
      }}
    />
    <Below name="LeaderboardTab" top={CONTENT_TOP}>
      <Table rankKey="scene.lobby.leaderboard.headerRank" nameKey="scene.lobby.leaderboard.headerTeam">
        {FIGURES.map(([key, x]) => (
          <ColumnHead textKey={`scene.lobby.leaderboard.${key}`} x={x} width={68} />
        ))}
      </Table>
    </Below>
    <Below name="ScheduleTab" top={CONTENT_TOP} active={false}>
      <DayRow height={DAYS_HEIGHT} spacing={16} padding={40} />
      <LineList name="MatchScrollView" spacing={16} widget={{ top: DAYS_HEIGHT, bottom: 0 }} />
    </Below>
  </Page>
);
