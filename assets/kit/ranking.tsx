/** The lines of every table and ranking. Whatever is put into one is placed from the middle of the line. */
import type { Children, NodeProps } from '#engine/prefab/jsx-runtime';
import { Widget } from '#engine/ui/Widget';
import { LineList } from './controls';
import { EmptyNote } from './EmptyNote';
import { AvatarFrame, Flag, TeamLogo } from './identity';
import { Column, Row } from './layout';
import { iconPath } from './pictures';
import { type RewardGroup, RewardRow } from './RewardRow';
import { sample } from './sample';
import { Divider, ListRow, Pill, Surface } from './surfaces';
import { Caption, FitText, Text, type TextProps } from './text';
import { Colors, TextLooks } from './theme';

/** A paged list shifts by 133 for each line that it adds or drops: the height and the spacing together. */
export const RANKING_LINE = { width: 1000, height: 121, spacing: 12 } as const;

/** Where a line's rank and picture have their middle and its name begins, for the heads of a table as well. */
export const RANKING_COLUMNS = { rank: -438, picture: -330, name: -266 } as const;

const BOX = { width: RANKING_LINE.width, height: RANKING_LINE.height };

const PINNED_HEIGHT = 3 * (RANKING_LINE.height + RANKING_LINE.spacing);

/** The nodes of a paged list, from `top` to the bottom of their parent: "PinnedContainer" over "ScrollView/Layout". */
export const RankingList = ({ top, bottom = 0, pinned = true }: { top: number; bottom?: number; pinned?: boolean }) => (
  <>
    {pinned && (
      <Column name="PinnedContainer" anchorY={1} width={RANKING_LINE.width} spacing={RANKING_LINE.spacing}>
        <Widget top={top} />
      </Column>
    )}
    <LineList spacing={RANKING_LINE.spacing} widget={{ top: top + (pinned ? PINNED_HEIGHT : 0), bottom }} />
    {pinned && (
      <Divider width={RANKING_LINE.width} opacity={110}>
        <Widget top={top + PINNED_HEIGHT - 2} />
      </Divider>
    )}
    {pinned && (
      <EmptyNote
        name="NoLines"
        icon={iconPath('Trophy')}
        textKey="scene.lobby.tournament.resultsPending"
        active={false}
      />
    )}
  </>
);

const Rank = (text: TextProps) => (
  <Text look={TextLooks.button} text={sample('4')} fontSize={52} x={RANKING_COLUMNS.rank} width={88} {...text} />
);

/** A number in a column of a table; `decisive` for the one that the table is ordered by. */
export const Figure = ({ decisive, ...text }: TextProps & { decisive?: boolean }) =>
  decisive ? (
    <Text look={TextLooks.button} color={Colors.gold} fontSize={54} width={92} {...text} />
  ) : (
    <Text color={Colors.text} fontSize={42} width={66} {...text} />
  );

interface RankingLineProps extends NodeProps {
  /** For a prefab that is only ever the player's own line. */
  hot?: boolean;
  /** The settings of "Center/LabelName": at least its width. */
  title: TextProps;
  /** Further children of "Left", "Center" and "Right". */
  left?: Children;
  center?: Children;
  right?: Children;
}

/** "Left/LabelRank", "Center/LabelName", "Right" and the own line's "Frame". All of the line is "Center" to a finger. */
export const RankingLine = ({ title, left, center, right, children, ...node }: RankingLineProps) => (
  <ListRow {...BOX} {...node}>
    {children}
    <Surface name="Frame" skin="RowFrame" {...BOX} active={false} />
    <node name="Center" {...BOX}>
      {center}
      <Text name="LabelName" align="left" x={RANKING_COLUMNS.name} {...title} />
    </node>
    <node name="Left">
      <Rank name="LabelRank" />
      {left}
    </node>
    <node name="Right">{right}</node>
  </ListRow>
);

/** A ranking line with a team's emblem on "Center/TeamIcon". */
export const TeamRankingLine = ({ title, center, ...line }: RankingLineProps) => (
  <RankingLine
    title={{ text: sample('NORTH STAR'), ...title }}
    center={[center, <TeamLogo name="TeamIcon" x={RANKING_COLUMNS.picture} size={100} />]}
    {...line}
  />
);

interface PrizeRankingLineProps extends NodeProps {
  /** The player's own line. */
  hot?: boolean;
  /** The picture of what the score counts. */
  scoreIcon: string;
  /** What a place can win: five kinds at most. */
  prizes: readonly RewardGroup[];
}

/** A player's place, face, name, flag and score, and under the name what the place wins. */
export const PrizeRankingLine = ({ hot, scoreIcon, prizes, children, ...node }: PrizeRankingLineProps) => (
  <ListRow hot={hot} {...BOX} {...node}>
    <node name="Position">
      <Rank />
    </node>
    <node name="Player">
      <AvatarFrame x={RANKING_COLUMNS.picture} size={94} ringColor={hot ? Colors.gold : Colors.white} />
      <Row x={RANKING_COLUMNS.name} y={25} anchorX={0} spacing={12}>
        <Flag size={48} />
        <FitText text={sample('Mila')} maxWidth={480} />
      </Row>
      <RewardRow
        name="RewardsContainer"
        compact
        groups={prizes}
        preview={Object.fromEntries(prizes.slice(0, 3).map((prize) => [prize, '+50']))}
        x={RANKING_COLUMNS.name}
        y={-28}
        anchorX={0}
        scale={Math.min(0.72, 3 / prizes.length)}
      />
      <Caption
        name="NotQualifiedLabel"
        textKey="popup.quickMatch.notYetQualified"
        align="left"
        fontSize={32}
        x={RANKING_COLUMNS.name}
        y={-28}
        width={540}
        active={false}
      />
    </node>
    <Pill name="Score" icon={scoreIcon} text={sample('128')} x={398} width={168} height={68} />
    {children}
  </ListRow>
);
