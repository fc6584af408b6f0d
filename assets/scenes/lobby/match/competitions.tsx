/*
 * Builds the strip of competition buttons as a horizontal carousel. Each button is an Entry;
 * Competition fills in the trophy of its match type, and Lockable and National add to that a lock
 * with an info button, or a flag. The scroll view and the carousel component both reach the row by
 * the path Mask/Content, so renaming or moving either node cuts them off. The mask is as wide as a
 * match card, and entries beyond it are clipped.
 */
import type { TextKey } from '#assets/i18n/tables';
import { Mask } from '#engine/2d/Mask';
import type { NodeProps } from '#engine/prefab/jsx-runtime';
import { componentAt, nodeAt } from '#engine/prefab/refs';
import { Layout } from '#engine/ui/Layout';
import { ScrollView } from '#engine/ui/ScrollView';
import { Widget } from '#engine/ui/Widget';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { MatchType } from '#game/constants/contest/MatchType';
import { GoodsType } from '#game/constants/score/GoodsType';
import { LoopCarouselComponent } from '#game/view/component/LoopCarouselComponent';
import {
  Badge,
  Colors,
  Flag,
  goodsPath,
  Halo,
  Image,
  iconPath,
  Pressable,
  Row,
  SCREEN,
  Stretch,
  Surface,
  Text,
  TextLooks,
} from '#kit';
import { CARD, InfoButton } from '../../../prefabs/ui/lobby/match/parts';

const ENTRY = { width: 338, height: 196 };
/**
 * The text is centred at 63 and 180 wide, so it runs from -27 to 153: clear of a picture 124 wide,
 * which ends at -36, and inside the entry's right edge at 169.
 */
const TEXT = { x: 63, width: 180 };
const ADVANCE_EVERY_MS = 10_000;

/**
 * An entry's 196 plus 40 to spare makes 236. MatchSelection places its heading and its list from
 * this value, so a taller strip pushes them down.
 */
export const COMPETITIONS_HEIGHT = ENTRY.height + 40;

interface EntryProps extends NodeProps {
  art: string;
  /**
   * Trophies come 93 wide at the fixed height of 124, which keeps the 3 to 4 shape they have at 84
   * by 112 and 120 by 160 on the ranking pages.
   */
  artWidth?: number;
  /** Stands until the server names the competition. */
  textKey?: TextKey;
  textY?: number;
}

/**
 * The node props are spread after the size, so a caller can name the entry or start it hidden. The
 * children come last and lie over the picture and the text.
 */
const Entry = ({ art, artWidth = 124, textKey, textY = 0, children, ...node }: EntryProps) => (
  <Pressable {...ENTRY} {...node}>
    <Surface name="Back" skin="Row" {...ENTRY} />
    <Halo x={-96} size={190} opacity={60} />
    <Image src={art} x={-98} width={artWidth} height={124} />
    <Text look={TextLooks.button} textKey={textKey} {...TEXT} y={textY} fontSize={40} lineHeight={40} height={92} />
    {children}
  </Pressable>
);

const Competition = ({ of, children, ...entry }: Omit<EntryProps, 'art'> & { of: MatchType }) => (
  <Entry art={AssetsNames.getPlayerSeasonTrophyIcon(of, 1)} artWidth={93} {...entry}>
    {children}
  </Entry>
);

/** One that the server may lock. Its rules can be read all the same. */
const Lockable = ({ children, ...competition }: Parameters<typeof Competition>[0]) => (
  <Competition textY={-14} {...competition}>
    {children}
    <Image name="LockIcon" src={iconPath('Lock')} x={-62} y={-48} size={68} active={false} />
    <InfoButton x={130} y={60} width={84} height={84} size={50} />
  </Competition>
);

/**
 * Both national entries start hidden. The flag takes the place of the children, so children passed
 * to this component are not shown.
 */
const National = (competition: Parameters<typeof Competition>[0]) => (
  <Competition active={false} {...competition}>
    <Flag x={-60} y={-50} />
  </Competition>
);

/** The endless row over the match list, which leads to the tables, the cups and the golden boot. */
export const Competitions = () => (
  <node name="Header" width={SCREEN.width} height={COMPETITIONS_HEIGHT}>
    <Widget top={0} centerX={0} />
    <node name="ScrollView" width={CARD.width} height={COMPETITIONS_HEIGHT}>
      <Widget centerX={0} />
      <ScrollView content={nodeAt('Mask/Content')} horizontal vertical={false} />
      <LoopCarouselComponent
        layout={componentAt('Mask/Content', Layout)}
        scrollView={componentAt('', ScrollView)}
        backgroundScrollEnabled
        intervalMs={ADVANCE_EVERY_MS}
      />
      <node name="Mask">
        <Stretch />
        <Mask />
        <Row name="Content" height={ENTRY.height}>
          <Lockable name="League" of={MatchType.LEAGUE} textKey="scene.lobby.leaderboard.europeanLeague" textY={-4}>
            <Text name="TimerLabel" {...TEXT} y={-68} fontSize={30} color={Colors.gold} />
          </Lockable>
          <Entry
            name="GoldenBoot"
            art={goodsPath(GoodsType.GOLDEN_BOOT)}
            textKey="scene.lobby.leaderboard.goldenBoot"
            textY={-14}
          >
            <Badge x={134} y={62} width={58} height={58} active={false} />
          </Entry>
          <Lockable name="Tournament" of={MatchType.CUP} textKey="scene.lobby.leaderboard.championship" />
          <Lockable name="WorldCup" of={MatchType.WORLD_CUP} />
          <Lockable name="WinnersCup" of={MatchType.WINNERS_CUP} textKey="scene.lobby.leaderboard.winnersCup" />
          <National
            name="NationalChamp"
            of={MatchType.NATIONAL_CHAMPIONSHIP}
            textKey="scene.lobby.leaderboard.nationalChampionship"
          />
          <National name="NationalCup" of={MatchType.NATIONAL_CUP} textKey="scene.lobby.leaderboard.nationalCup" />
          <Entry name="LeaderboardGlobal" art={iconPath('Globe')} textKey="scene.lobby.leaderboard.globalRank" />
        </Row>
      </node>
    </node>
  </node>
);
