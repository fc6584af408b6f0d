/*
 * The team selection under its title, hidden at first. The title ends 240 from the top, 30 above
 * the list, and shares its width.
 */
import { Widget } from '#engine/ui/Widget';
import { Layer, Title } from '#kit';
import { LIST_WIDTH, TeamSelection } from '../../prefabs/ui/team/teamSelection';

export const teamSelectionScreen = (
  <Layer name="TeamSelectionGroup" active={false}>
    <Title textKey="scene.loading.team.labelTop" width={LIST_WIDTH} height={100}>
      <Widget top={140} />
    </Title>
    <TeamSelection top={270} createKey="scene.lobby.player.createTeamButton" />
  </Layer>
);
