import { Widget } from '#engine/ui/Widget';
import { GoldButton, InputField, Layer, ScrollList, Title } from '#kit';

const LIST_WIDTH = 1020;

export const teamSelectionScreen = (
  <Layer name="TeamSelectionGroup" active={false}>
    <Title textKey="scene.loading.team.labelTop" width={LIST_WIDTH} height={100}>
      <Widget top={140} />
    </Title>
    <node name="TeamList" width={LIST_WIDTH}>
      <Widget top={270} bottom={0} />
      <node name="Search" width={LIST_WIDTH} height={112}>
        <Widget top={0} />
        <InputField width={LIST_WIDTH} />
      </node>
      <ScrollList width={LIST_WIDTH} widget={{ top: 132, bottom: 240 }} />
      <node name="TeamCreation" width={LIST_WIDTH} height={240}>
        <Widget bottom={0} />
        <GoldButton name="CreateTeamButton" textKey="scene.lobby.player.createTeamButton" width={640} height={134} />
      </node>
    </node>
    <Layer name="TeamInfo" active={false} />
  </Layer>
);
