/*
 * Lays out a cup page under a fixed header: three day buttons side by side, a strip with the date,
 * and the list of matches. The buttons are places rather than days: the centre one is built with
 * the active look, so selecting another day means putting new text into the three, not moving the
 * highlight. DayLabel names a label in each button and another in the date strip, so a lookup has
 * to go through the parent.
 */
import { Widget } from '#engine/ui/Widget';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { MatchType } from '#game/constants/contest/MatchType';
import {
  Caption,
  Colors,
  EmptyNote,
  Flag,
  Halo,
  Image,
  iconPath,
  LineList,
  Pressable,
  Surface,
  Text,
  TextLooks,
  Title,
} from '#kit';
import { InfoButton } from '../../../prefabs/ui/lobby/match/parts';
import { Page } from '../screens';
import { Banner, Below, Shade } from './rankingParts';

const DAY = { width: 322, height: 140 };
/**
 * Counted from the top of Content, as is LIST_TOP: the date strip starts at 140 + 16 = 156, ends
 * 68 lower at 224, and the list follows at 232.
 */
const DATE_TOP = DAY.height + 16;
const LIST_TOP = DATE_TOP + 76;

/** `place` is -1 for the day before the selected one and 1 for the day after. */
const Day = ({ name, place }: { name: string; place: number }) => (
  <Pressable name={name} x={place * 339} {...DAY}>
    <Widget top={0} />
    <Surface name="Back" skin={place === 0 ? 'TabActive' : 'Row'} {...DAY} />
    <Text name="RoundLabel" look={TextLooks.button} y={24} fontSize={58} width={280} />
    <Caption name="DayLabel" y={-34} width={280} color={place === 0 ? Colors.gold : Colors.text} />
  </Pressable>
);

/** The national cup, round by round. */
export const TournamentScreen = () => (
  <Page name="TournamentScreen">
    <Shade />
    <Banner name="Header">
      <node name={`Title_${MatchType.NATIONAL_CUP}`}>
        <Halo x={-386} size={220} opacity={70} />
        <Image
          name="CupIcon"
          src={AssetsNames.getPlayerSeasonTrophyIcon(MatchType.NATIONAL_CUP, 1)}
          x={-386}
          width={120}
          height={160}
        >
          <Flag x={56} y={-52} size={68} />
        </Image>
        <Title textKey="scene.lobby.leaderboard.nationalCup" align="left" x={-262} width={620} height={170} />
      </node>
      <InfoButton x={440} y={42} />
    </Banner>
    <Below name="Content" top={232}>
      <Day name="LeftButton" place={-1} />
      <Day name="CenterButton" place={0} />
      <Day name="RightButton" place={1} />
      <Surface name="TopBack" skin="Pill" width={420} height={68}>
        <Widget top={DATE_TOP} />
        <Text name="DayLabel" fontSize={40} width={380} />
      </Surface>
      <LineList spacing={16} widget={{ top: LIST_TOP, bottom: 0 }} />
      <EmptyNote name="EmptyListLabel" icon={iconPath('Stopwatch')} textKey="scene.lobby.tournament.resultsPending" />
    </Below>
  </Page>
);
