/*
 * Offers the choice of a team as two faces over the same area: a list with search and a button to
 * create a team, and a panel about one team with a button to join. The list starts active and the
 * panel inactive, so whoever opens one has to hide the other.
 */
import type { TextKey } from '#assets/i18n/tables';
import { Widget } from '#engine/ui/Widget';
import { Colors, EmptyNote, Glyph, GoldButton, glyphPath, IconButton, InputField, Pressable, ScrollList } from '#kit';
import { JoinButton } from './buttons';
import { Footer, TeamInfoPanel } from './teamInfo';

export const LIST_WIDTH = 1020;

/**
 * Also the side of the two square buttons. The field's 132 is this plus a gap of 20 and has to
 * follow it by hand.
 */
const SEARCH_HEIGHT = 112;
/**
 * Both the height of the strip for the create button and the list's lower margin, so the list ends
 * where the strip begins.
 */
const CREATION_HEIGHT = 240;

/**
 * The field runs from -510 to 378 and the search button from 398 to 510. The clear button, from
 * 264 to 376, lies on the field's right end and comes after it to be on top.
 */
const Search = () => (
  <node name="Search" width={LIST_WIDTH} height={SEARCH_HEIGHT}>
    <Widget top={0} />
    <InputField
      x={-66}
      width={LIST_WIDTH - 132}
      maxLength={24}
      placeholder={{ textKey: 'popup.teamCreation.info.teamName' }}
    />
    <Pressable name="ClearButton" x={320} width={SEARCH_HEIGHT} height={SEARCH_HEIGHT} active={false}>
      <Glyph of="Close" size={52} color={Colors.muted} />
    </Pressable>
    <IconButton name="SearchButton" glyph="Search" x={(LIST_WIDTH - SEARCH_HEIGHT) / 2} size={SEARCH_HEIGHT} />
  </node>
);

/** The two faces of the choice of a team, "TeamList" and "TeamInfo", from `top` down to the parent's lower edge. */
export const TeamSelection = ({ top, createKey }: { top: number; createKey: TextKey }) => (
  <>
    <node name="TeamList" width={LIST_WIDTH}>
      <Widget top={top} bottom={0} />
      <Search />
      <ScrollList width={LIST_WIDTH} spacing={22} widget={{ top: SEARCH_HEIGHT + 20, bottom: CREATION_HEIGHT }} />
      <EmptyNote
        name="NothingFound"
        icon={glyphPath('Search')}
        textKey="scene.loading.team.nothingFound"
        y={60}
        active={false}
      />
      <node name="TeamCreation" width={LIST_WIDTH} height={CREATION_HEIGHT}>
        <Widget bottom={0} />
        <GoldButton name="CreateTeamButton" textKey={createKey} width={640} height={134} />
      </node>
    </node>
    <TeamInfoPanel name="TeamInfo" active={false} closeButton={{ glyph: 'Back', kind: 'secondary' }}>
      <Widget top={top + 16} bottom={60} />
      <Footer>
        <JoinButton width={560} height={130} />
      </Footer>
    </TeamInfoPanel>
  </>
);
