import { Widget } from '#engine/ui/Widget';
import { Backdrop, SCREEN, SecondaryButton, Stretch } from '#kit';
import { Footer, TeamInfoPanel } from '../team/teamInfo';

export default (
  <node {...SCREEN}>
    <Stretch />
    <Backdrop />
    <TeamInfoPanel name="Content" brief>
      <Widget top={220} bottom={180} />
      <Footer>
        <SecondaryButton name="BackButton" textKey="scene.lobby.team.close" width={480} />
      </Footer>
    </TeamInfoPanel>
  </node>
);
