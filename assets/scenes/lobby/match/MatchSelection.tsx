import { Widget } from '#engine/ui/Widget';
import { Halo, Image, iconPath, SCREEN, ScrollList, SecondaryButton, Title } from '#kit';
import { CARD } from '../../../prefabs/ui/lobby/match/parts';
import { HEADING_HEIGHT, Heading, Page } from '../screens';
import { COMPETITIONS_HEIGHT, Competitions } from './competitions';

const LIST_TOP = COMPETITIONS_HEIGHT + HEADING_HEIGHT + 4;

/** The first page of the match screen: the competitions, and below them everything that can be played. */
export const MatchSelection = () => (
  <Page name="MatchSelection">
    <Competitions />
    <Heading textKey="scene.lobby.match.tabSchedule" top={COMPETITIONS_HEIGHT} width={620} />
    <SecondaryButton
      name="AddFriendsButton"
      textKey="scene.lobby.match.addFriends"
      icon={iconPath('Gift')}
      width={400}
      height={80}
      fontSize={40}
    >
      <Widget top={COMPETITIONS_HEIGHT + 10} right={(SCREEN.width - CARD.width) / 2} />
    </SecondaryButton>
    {/* The first card starts at the very top: where the tutorial scrolls to, none of its lower rim is left in view. */}
    <ScrollList width={SCREEN.width} spacing={38} padding={24} paddingTop={0} widget={{ top: LIST_TOP, bottom: 0 }} />
    <node name="NoMatchesIndicator" y={-100} active={false}>
      <Halo y={110} size={520} opacity={90} />
      <Image src={iconPath('Trophy')} y={110} size={300} />
      <Title textKey="scene.lobby.match.newSeason" y={-130} width={940} />
    </node>
  </Page>
);
