/*
 * Builds the team transfer screen from three parts: a status header, the team selection and a
 * confirmation dialog. The header and selection are visible from the start, while the dialog waits
 * inactive as the last child of the safe layer.
 */
import { Widget } from '#engine/ui/Widget';
import {
  Backdrop,
  BodyText,
  Caption,
  CloseButton,
  Colors,
  DangerButton,
  Divider,
  Glyph,
  Image,
  Panel,
  SafeLayer,
  SecondaryButton,
  sample,
  skinPath,
  Text,
  TextLooks,
  Title,
} from '#kit';
import { LIST_WIDTH, TeamSelection } from '../team/teamSelection';

/**
 * The two columns sit at x -245 and 245 with width 440, so they span -465 to -25 and 25 to 465 and
 * keep a gap of 50.
 */
const header = (
  <Panel name="TransferWindow" width={LIST_WIDTH} height={250}>
    <Widget top={180} />
    <Caption name="StatusCaption" textKey="scene.lobby.transfer.status" x={-245} y={78} width={440} />
    <Title name="StatusLabel" text={sample('OPEN')} color="#a5ee56" x={-245} y={14} width={440} />
    <Caption name="TimerCaption" text={sample('CLOSES IN:')} x={245} y={78} width={440} />
    <Title name="TimerLabel" text={sample('1d:4h:12min')} x={245} y={14} width={440} fontSize={64} />
    <Divider y={-40} />
    <Text name="FreeTransfersLabel" text={sample('FREE TRANSFERS: 1')} color={Colors.gold} y={-80} width={900} />
  </Panel>
);

/**
 * It carries its own backdrop, so activating this one node brings up the dimming, the panel and
 * both buttons together.
 */
const confirmation = (
  <node name="ConfirmationWindow" active={false}>
    <Backdrop />
    <Panel width={940} height={620} />
    <Image name="Sign" src={skinPath('Medallion')} y={180} size={140}>
      <Glyph of="Warning" size={104} color={Colors.brown} />
    </Image>
    <BodyText
      name="Title"
      look={TextLooks.plain}
      textKey="scene.lobby.transfer.confirmationTitle"
      fontSize={58}
      width={840}
      height={180}
    />
    <SecondaryButton name="CancelButton" textKey="scene.lobby.transfer.cancelButton" x={-215} y={-195} width={400} />
    <DangerButton name="ConfirmButton" textKey="scene.lobby.transfer.confirmButton" x={215} y={-195} width={400} />
  </node>
);

/**
 * The header spans 180 to 430 from the top, and the selection is given top 476, 46 further down. A
 * taller header needs a larger value there.
 */
export default (
  <SafeLayer>
    <Title textKey="scene.lobby.transfer.title" align="left" x={-LIST_WIDTH / 2 + 10} width={860} height={110}>
      <Widget top={40} />
    </Title>
    <CloseButton x={LIST_WIDTH / 2 - 55}>
      <Widget top={40} />
    </CloseButton>
    {header}
    <TeamSelection top={476} createKey="scene.lobby.transfer.createTeam" />
    {confirmation}
  </SafeLayer>
);
