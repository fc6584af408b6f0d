/*
 * Lays out the screen of a cup with a group stage and a playoff stage. The group tab stacks a
 * table of four teams over the match schedule, while the playoff tab holds a schedule alone and
 * starts inactive. The header carries the cup's picture, the title, a countdown and a dropdown for
 * choosing the group. Most vertical positions derive from the height constants, so the table's
 * height also decides where the schedule under it begins.
 */
import { BlockInput } from '#engine/input/BlockInput';
import { Layout } from '#engine/ui/Layout';
import { Widget } from '#engine/ui/Widget';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { MatchType } from '#game/constants/contest/MatchType';
import {
  Caption,
  Choice,
  Colors,
  EmptyNote,
  FitText,
  Halo,
  Image,
  iconPath,
  LineList,
  Pill,
  Pressable,
  RANKING_COLUMNS,
  RANKING_LINE,
  RankingList,
  Row,
  SCREEN,
  ScrollList,
  Surface,
  Tab,
  TeamLogo,
  Text,
  TextLooks,
  Title,
} from '#kit';
import { InfoButton, matchArt } from '../../../prefabs/ui/lobby/match/parts';
import { Page } from '../screens';
import { Banner, Below, ColumnHead, DayRow, Shade, TABS_HEIGHT } from './rankingParts';

const TABS_TOP = 256;
/**
 * Both tabs' contents start here, 10 below the tab buttons, so that either can take the other's
 * place.
 */
const CONTENT_TOP = TABS_TOP + TABS_HEIGHT + 10;
const HEADS_HEIGHT = 52;
/** A group has four teams. */
const TABLE_HEIGHT = HEADS_HEIGHT + 4 * (RANKING_LINE.height + RANKING_LINE.spacing) + RANKING_LINE.spacing;
/**
 * Used both as the height of the row of days and as the top of the match list, which keeps the
 * list directly below the days.
 */
const DAYS_HEIGHT = 140;
/**
 * The y is the dropdown's upper edge, 6 below the 92 high button. The list is centred at -52 - 500
 * = -552 and is 1000 - 24 = 976 high, so it begins at -64, which is 12 below that edge and matches
 * the panel's top padding.
 */
const DROPDOWN = { width: 380, y: -52, scrollHeight: 1000 };
/**
 * The common left edge of the header's texts. Centred items add half their width to line up with
 * it: the status adds 170 for its 340, and the countdown 54 for its first tile of 108.
 */
const TEXT_X = -296;
const CUP_PICTURES = [MatchType.CUP, MatchType.WINNERS_CUP, MatchType.WORLD_CUP].map((cup) =>
  AssetsNames.getPlayerSeasonTrophyIcon(cup, 1),
);
/**
 * Each pair holds the last part of a text key and the column's x. The "as const" keeps the keys as
 * literals and each pair as a tuple; without it, both values would have the type string | number.
 * Columns 70 apart with heads 68 wide leave just 2 between neighbours, and the points stand 85
 * further on.
 */
const FIGURES = [
  ['tableGames', 145],
  ['tableWins', 215],
  ['tableDraws', 285],
  ['tableLose', 355],
  ['tablePoints', 440],
] as const;

/**
 * Each unit yields a tile, a number and a caption as an array, which JSX accepts as children. The
 * unit also completes the names, so "Days" gives the node "TimerDays" and the key ending in
 * "groupTimerDays". Steps of 116 leave 8 between the tiles.
 */
const Countdown = () => (
  <node name="Timer" x={TEXT_X + 54} y={-56}>
    {(['Days', 'Hours', 'Minutes'] as const).map((unit, index) => [
      <Surface skin="Well" x={index * 116} width={108} height={84} />,
      <Text name={`Timer${unit}`} x={index * 116} y={13} width={96} color={Colors.gold} />,
      <Caption
        textKey={`popup.groupPlayoffScreen.groupTimer${unit}`}
        x={index * 116}
        y={-23}
        fontSize={24}
        width={96}
      />,
    ])}
  </node>
);

/**
 * The dropdown's panel and its scroll list are siblings, both inactive at first, so opening it
 * means activating the two together. The panel hangs from its top edge and is 8 wider than the
 * list on each side. Its BlockInput keeps taps from reaching what lies beneath.
 */
const GroupChoice = () => (
  <node name="GroupsButtonDropdown" x={290} y={-54} width={DROPDOWN.width} height={92}>
    <Pressable name="GroupContainer" skin="SmallButtonSecondary" width={DROPDOWN.width} height={92}>
      <TeamLogo name="YourTeamIcon" x={-140} y={4} size={64} />
      <Text name="GroupLabel" look={TextLooks.button} y={4} fontSize={44} width={210} />
      <Image src={matchArt('Arrow')} x={142} y={4} size={44} angle={90} />
    </Pressable>
    <Surface name="DropdownContent" skin="Panel" anchorY={1} y={DROPDOWN.y} width={DROPDOWN.width + 16} active={false}>
      <BlockInput />
      <Layout paddingTop={12} paddingBottom={12} />
    </Surface>
    <ScrollList
      y={DROPDOWN.y - DROPDOWN.scrollHeight / 2}
      width={DROPDOWN.width}
      height={DROPDOWN.scrollHeight - 24}
      spacing={0}
      padding={0}
      active={false}
    />
  </node>
);

/**
 * The status and the countdown occupy the same stretch, from -296 to 44, and would overlap if both
 * were shown. The status starts inactive. It stands outside "HeadInfoContainer", so hiding that
 * node removes the round, countdown and group choice without affecting it.
 */
const Header = () => (
  <Banner name="TopHeader" height={226}>
    <InfoButton x={440} y={56} />
    <node name="HeaderContainer">
      <Halo x={-400} size={230} opacity={70} />
      <Choice name="CupIcon" of={CUP_PICTURES} x={-400} width={132} height={176} />
      <Title name="TitleLabel" align="left" x={TEXT_X} y={68} fontSize={60} width={660} />
      <Pill name="Status" x={TEXT_X + 170} y={-40} width={340} active={false} />
      <node name="HeadInfoContainer">
        <node name="PlayoffRound" x={TEXT_X} y={14}>
          <Caption align="left" fontSize={34} width={400} />
        </node>
        <Countdown />
        <GroupChoice />
      </node>
    </node>
  </Banner>
);

/**
 * The group tab builds its own row instead of taking a text key, because the group's value is a
 * separate label. At their limits the two labels need 320 + 12 + 120 = 452, which fits the tab's
 * 492.
 */
const Tabs = () => (
  <node name="Tabs" width={RANKING_LINE.width} height={TABS_HEIGHT}>
    <Widget top={TABS_TOP} />
    <Tab name="GroupButton" selected x={-254} width={492} height={TABS_HEIGHT}>
      <Row spacing={12}>
        <FitText look={TextLooks.button} textKey="popup.groupPlayoffScreen.tabGroup" fontSize={46} maxWidth={320} />
        <FitText name="GroupValue" look={TextLooks.button} fontSize={46} maxWidth={120} />
      </Row>
    </Tab>
    <Tab name="PlayoffButton" textKey="popup.groupPlayoffScreen.tabPlayoff" x={254} width={492} height={TABS_HEIGHT} />
  </node>
);

/**
 * Its height allows for the heads and exactly four lines, and the schedule block starts at that
 * same height. A fifth team would run into the schedule.
 */
const GroupTable = () => (
  <node name="Leaderboard" width={SCREEN.width} height={TABLE_HEIGHT}>
    <Widget top={0} />
    <node name="Heads" height={HEADS_HEIGHT}>
      <Widget top={6} />
      <ColumnHead textKey="popup.groupPlayoffScreen.tableRank" x={RANKING_COLUMNS.rank} />
      <ColumnHead textKey="popup.groupPlayoffScreen.tableTeam" x={RANKING_COLUMNS.name} align="left" width={300} />
      {FIGURES.map(([key, x]) => (
        <ColumnHead textKey={`popup.groupPlayoffScreen.${key}`} x={x} width={68} />
      ))}
    </node>
    <RankingList top={HEADS_HEIGHT} pinned={false} />
  </node>
);

/**
 * Used in both tabs, so its node names occur twice on the screen and a lookup has to start from
 * "ScheduleBlock" or "TabPlayoff". The fragment adds no node of its own, so the days and the list
 * measure their margins from the enclosing block.
 */
const Schedule = () => (
  <>
    <node name="ScheduleDates" width={SCREEN.width} height={DAYS_HEIGHT}>
      <Widget top={0} />
      <DayRow height={DAYS_HEIGHT} spacing={0} padding={30} />
    </node>
    <LineList name="MatchScrollView" spacing={0} widget={{ top: DAYS_HEIGHT, bottom: 0 }} />
  </>
);

/** The cup, the winners cup or the world cup. The header comes last, since its dropdown lies over the rest. */
export const GroupPlayoffScreen = () => (
  <Page name="GroupPlayoffScreen">
    <Shade />
    <Tabs />
    <Below name="TabGroup" top={CONTENT_TOP}>
      <GroupTable />
      <Below name="ScheduleBlock" top={TABLE_HEIGHT}>
        <Schedule />
      </Below>
    </Below>
    <Below name="TabPlayoff" top={CONTENT_TOP} active={false}>
      <Schedule />
    </Below>
    <EmptyNote
      name="TournamentUnavailableLabel"
      icon={iconPath('Trophy')}
      textKey="popup.groupPlayoffScreen.tournamentIsUnavailable"
      y={-120}
      active={false}
    />
    <Header />
  </Page>
);
