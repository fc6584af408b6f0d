import {
  Backdrop,
  CloseButton,
  Colors,
  Glyph,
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
      <Glyph name="EmptySign" of="Person" y={LIST.y} size={260} color={Colors.muted} opacity={50} />
      <ScrollList width={920} y={LIST.y} height={LIST.height - 12} />
      <CloseButton x={471} y={711} />
    </Panel>
  </Layer>
);
