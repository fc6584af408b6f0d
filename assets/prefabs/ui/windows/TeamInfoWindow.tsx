/*
 * Shows the team panel as a modal, held 220 from the top and 180 from the bottom, with a back
 * button in its footer.
 */
import { SafeWidget } from '#game/view/component/SafeWidget';
import { SecondaryButton } from '#kit';
import { Footer, TeamInfoPanel } from '../team/teamInfo';

export default (
  <TeamInfoPanel modal>
    <SafeWidget top={220} bottom={180} centerX={0} />
    <Footer>
      <SecondaryButton name="BackButton" textKey="scene.lobby.team.close" width={480} />
    </Footer>
  </TeamInfoPanel>
);
