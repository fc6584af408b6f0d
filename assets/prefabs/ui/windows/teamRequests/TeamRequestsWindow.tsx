import { Backdrop, CloseButton, Colors, glyphPath, Layer, Panel, Pill, ScrollList, Text, Title, Well } from '#kit';

const LIST = { y: -110, height: 1220 };

export default (
  <Layer>
    <Backdrop />
    <Panel name="Content" height={1500}>
      <Title textKey="scene.lobby.teamRequests.title" y={660} width={760} height={110} />
      <Pill name="Members" icon={glyphPath('Person')} text="15/20" x={-340} y={556} />
      <Text name="SlotsLabel" text="3 AVAILABLE" color={Colors.green} align="right" x={456} y={556} width={600} />
      <Well width={960} {...LIST} />
      <ScrollList width={920} y={LIST.y} height={LIST.height - 12} />
      <CloseButton x={471} y={711} />
    </Panel>
  </Layer>
);
