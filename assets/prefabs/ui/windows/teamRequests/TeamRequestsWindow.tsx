import {
  Backdrop,
  CloseButton,
  Colors,
  EmptyNote,
  glyphPath,
  Layer,
  Panel,
  Pill,
  ScrollList,
  Text,
  Title,
  Well,
} from '#kit';

const LIST = { y: -110, height: 1220 };

export default (
  <Layer>
    <Backdrop />
    <Panel name="Content" height={1500}>
      <Title textKey="scene.lobby.teamRequests.title" y={660} width={760} height={110} />
      <Pill name="Members" icon={glyphPath('Person')} x={-340} y={556} />
      <Text name="SlotsLabel" color={Colors.green} align="right" x={456} y={556} width={600} />
      <Well width={960} {...LIST} />
      <EmptyNote name="EmptySign" icon={glyphPath('Person')} textKey="scene.lobby.teamRequests.noRequests" y={LIST.y} />
      <ScrollList width={920} y={LIST.y} height={LIST.height - 12} />
      <CloseButton x={471} y={711} />
    </Panel>
  </Layer>
);
