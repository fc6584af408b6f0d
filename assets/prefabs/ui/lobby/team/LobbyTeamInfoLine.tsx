/*
 * Fills the shared member line with a presence column and an edit button that starts hidden.
 */
import { Caption, IconButton, sample } from '#kit';
import { OnlineMarker } from '../../team/marks';
import { MemberLine } from '../../team/memberLine';

/**
 * The spacer has the button's width, so either takes the same room.
 */
const EDIT_SIZE = 92;

export default (
  <MemberLine width={1020} nameWidth={270}>
    <node name="Presence" width={170}>
      <OnlineMarker />
      <Caption name="LastSeenLabel" text={sample('5 h ago')} width={170} height={88} />
    </node>
    <IconButton name="EditButton" glyph="Edit" size={EDIT_SIZE} active={false} />
    <node name="EditSpacer" width={EDIT_SIZE} active={false} />
  </MemberLine>
);
