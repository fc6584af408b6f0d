/*
 * The news screen: two tabs over one list, with a note for when there is no news and a button back
 * to the top. The gifts tab starts selected.
 */
import { Widget } from '#engine/ui/Widget';
import { Caption, Divider, EmptyNote, IconButton, iconPath, Row, ScrollList, Tab } from '#kit';
import { HEADING_HEIGHT, OverlayScreen } from './screens';

/**
 * Two tabs and the gap of 16 make 1020, the width of the list.
 */
const TAB = { width: 502, height: 104 };
/**
 * The tabs end 110 below the heading's height and the list starts at 128, which leaves 18 between
 * them.
 */
const LIST_TOP = HEADING_HEIGHT + TAB.height + 24;

/**
 * The separator waits hidden inside the list. Its lines end 20 short of the caption on either
 * side.
 */
export const NewsContent = () => (
  <OverlayScreen name="NewsContent" textKey="scene.lobby.news.title">
    <Row name="Tabs" height={TAB.height} spacing={16}>
      <Widget top={HEADING_HEIGHT + 6} />
      <Tab name="GiftsTab" textKey="scene.lobby.news.tabs.gifts" selected {...TAB} />
      <Tab name="NotificationsTab" textKey="scene.lobby.news.tabs.notifications" {...TAB} />
    </Row>
    <ScrollList width={1020} newestOnTop widget={{ top: LIST_TOP, bottom: 0 }}>
      <node name="Separator" width={1020} height={56} active={false}>
        <Divider x={-310} width={380} opacity={110} />
        <Caption textKey="scene.lobby.news.oldSeparator" width={200} />
        <Divider x={310} width={380} opacity={110} />
      </node>
    </ScrollList>
    <IconButton name="ToBeginningButton" glyph="Up" size={96} active={false}>
      <Widget top={LIST_TOP + 16} centerX={0} />
    </IconButton>
    <EmptyNote name="NoNews" icon={iconPath('News')} textKey="scene.lobby.news.noNews" />
  </OverlayScreen>
);
