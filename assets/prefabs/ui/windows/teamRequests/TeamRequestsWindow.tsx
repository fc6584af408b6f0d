/*
 * Lays out the window of join requests: member count and free slots on top, and below them a
 * scrolling list over a well, with a note for an empty list.
 */
import {
  Backdrop,
  CloseButton,
  Colors,
  EmptyNote,
  Glyph,
  glyphPath,
  Layer,
  Panel,
  ScrollList,
  Surface,
  Text,
  Title,
  Well,
} from '#kit';

/**
 * Keeps the well, the note and the list on one centre; the list is 12 shorter, so 6 of the well
 * shows at either end.
 */
const LIST = { y: -110, height: 1220 };

export default (
  <Layer>
    <Backdrop />
    <Panel name="Content" height={1500}>
      <Title textKey="scene.lobby.teamRequests.title" y={660} width={760} height={110} />
      <Surface name="Members" skin="Pill" x={-346} y={556} width={228} height={76}>
        <Glyph of="Person" x={-66} size={46} color={Colors.muted} />
        <Text x={26} width={124} />
      </Surface>
      <Text name="SlotsLabel" color={Colors.green} align="right" x={456} y={556} width={600} />
      <Well width={960} {...LIST} />
      <EmptyNote name="EmptySign" icon={glyphPath('Person')} textKey="scene.lobby.teamRequests.noRequests" y={LIST.y} />
      <ScrollList width={920} y={LIST.y} height={LIST.height - 12} />
      <CloseButton x={471} y={711} />
    </Panel>
  </Layer>
);
