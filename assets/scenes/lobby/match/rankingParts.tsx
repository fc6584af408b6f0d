import type { TextKey } from '#assets/i18n/tables';
import type { NodeProps } from '#engine/prefab/jsx-runtime';
import { nodeAt } from '#engine/prefab/refs';
import { Layout } from '#engine/ui/Layout';
import { Widget } from '#engine/ui/Widget';
import { ModifiedScrollComponent } from '#game/view/component/ModifiedScrollComponent';
import {
  Caption,
  Colors,
  Fill,
  RANKING_COLUMNS,
  RANKING_LINE,
  RankingList,
  SCREEN,
  Surface,
  Tab,
  type TextProps,
} from '#kit';
import { MIN_SCREEN_HEIGHT } from '../screens';

const COLUMN_HEADS_HEIGHT = 64;
export const TABS_HEIGHT = 96;

/** Keeps the stadium from showing between the lines of a long list. */
export const Shade = () => <Fill name="Shade" color={Colors.night} opacity={170} />;

/** The card at the top of a page that says what it ranks. */
export const Banner = ({ height = 200, children, ...node }: NodeProps) => (
  <Surface skin="Panel" width={RANKING_LINE.width} height={height} {...node}>
    <Widget top={14} />
    {children}
  </Surface>
);

/** The part of a page from `top` down. */
export const Below = ({ top, children, ...node }: NodeProps & { top: number }) => (
  <node width={SCREEN.width} height={MIN_SCREEN_HEIGHT - top} {...node}>
    <Widget top={top} bottom={0} />
    {children}
  </node>
);

/** "Tabs": two tabs side by side, each by its name and its caption. */
export const TwoTabs = ({ top, tabs }: { top: number; tabs: Record<string, TextKey> }) => (
  <node name="Tabs" width={RANKING_LINE.width} height={TABS_HEIGHT}>
    <Widget top={top} />
    {Object.entries(tabs).map(([name, textKey], index) => (
      <Tab
        name={name}
        textKey={textKey}
        selected={index === 0}
        x={(index - 0.5) * 508}
        width={492}
        height={TABS_HEIGHT}
      />
    ))}
  </node>
);

export const ColumnHead = (text: TextProps) => <Caption fontSize={32} width={120} {...text} />;

interface TableProps extends Pick<NodeProps, 'children'> {
  top?: number;
  rankKey: TextKey;
  nameKey: TextKey;
}

/** A paged list under the heads of its columns; the children are the heads right of the name. */
export const Table = ({ top = 0, rankKey, nameKey, children }: TableProps) => (
  <>
    <node name="Heads" height={COLUMN_HEADS_HEIGHT}>
      <Widget top={top} />
      <ColumnHead textKey={rankKey} x={RANKING_COLUMNS.rank} />
      <ColumnHead textKey={nameKey} x={RANKING_COLUMNS.name} align="left" width={300} />
      {children}
    </node>
    <RankingList top={top + COLUMN_HEADS_HEIGHT} />
  </>
);

/** "ButtonScrollView/Layout": the sideways row for the days of a schedule. Only the screen's edge cuts it off. */
export const DayRow = ({ height, spacing, padding }: { height: number; spacing: number; padding: number }) => (
  <node name="ButtonScrollView" width={SCREEN.width} height={height}>
    <Widget top={0} />
    <ModifiedScrollComponent content={nodeAt('Layout')} horizontal vertical={false} />
    <node name="Layout" height={height}>
      <Layout type="row" spacingX={spacing} paddingLeft={padding} paddingRight={padding} />
    </node>
  </node>
);
