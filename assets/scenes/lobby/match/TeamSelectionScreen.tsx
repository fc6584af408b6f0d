/*
 * Puts the shared team selection 10 below the page's heading, on a page that goes without the
 * bars.
 */
import { TeamSelection } from '../../../prefabs/ui/team/teamSelection';
import { HEADING_HEIGHT, Heading, Page } from '../screens';

export const TeamSelectionScreen = () => (
  <Page name="TeamSelectionScreen" withoutBars>
    <Heading textKey="scene.loading.team.labelTop" />
    <TeamSelection top={HEADING_HEIGHT + 10} createKey="scene.lobby.player.createTeamButton" />
  </Page>
);
