/*
 * Holds the parts from which every kind of chat message is shown: sender, header line, and a body
 * with bubble, system icon and text. The body's layout adds 22 above and 24 below the text, so the
 * bubble can grow with a longer message. The system icon starts inactive, as an ordinary message
 * has no use for it.
 */
import { Layout } from '#engine/ui/Layout';
import { Widget } from '#engine/ui/Widget';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { AvatarFrame, BodyText, Choice, Colors, Column, sample } from '#kit';
import { OnlineMarker, teamPicture } from '../../team/marks';
import { Bubble, Byline, messagePicture } from '../messages';

/**
 * The position in this list is the picture's number: 0 for joined, 1 for left, 2 for captain.
 * Reordering it changes which icon a number shows.
 */
const SYSTEM_ICONS = [messagePicture('Joined'), messagePicture('Left'), teamPicture('Captain')];

/** Nodes without a height pin what hangs from them to their place in a column. */
export default (
  <Column name="ChatMessage" width={1020} spacing={0}>
    <Widget left={0} />
    <node name="Sender">
      <AvatarFrame src={AssetsNames.getCharacterAvatarById(3)} x={-436} y={-72} size={112} />
      <OnlineMarker x={-396} y={-112} />
    </node>
    <node name="Header" width={680} height={56}>
      <Layout type="row" fitChildren={false} spacingX={14} />
      <Byline />
    </node>
    <node name="Body" x={70} width={860}>
      <Bubble looks={['Theirs', 'Mine', 'Captain', 'System', 'MineAsCaptain']} />
      <Layout paddingTop={22} paddingBottom={24} />
      <node name="Sign">
        <Choice name="SystemIcon" of={SYSTEM_ICONS} x={-368} y={-27} size={64} active={false} />
      </node>
      <BodyText
        text={sample('Cup match at nine tonight. Save your energy for the second half!')}
        color={Colors.white}
        align="left"
        anchorX={0.5}
        width={800}
      />
    </node>
  </Column>
);
