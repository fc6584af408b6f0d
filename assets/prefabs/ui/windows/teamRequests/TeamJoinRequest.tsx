/*
 * Lays out one request to join a team: the player, the player's current team as a pressable tile,
 * and buttons to accept or reject. A countdown strip below the body starts inactive.
 */
import { Layout } from '#engine/ui/Layout';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import {
  AvatarLayers,
  Caption,
  Colors,
  DangerButton,
  ListRow,
  Medallion,
  Name,
  Pressable,
  PrimaryButton,
  Surface,
  sample,
  TeamLogo,
  Text,
} from '#kit';
import { ButtonLooks } from '../../team/buttons';
import { Stats } from '../../team/teamHeader';

const WIDTH = 920;
/**
 * Shared by both buttons, so they stay aligned in one column from x 175 to 435. Each button gives
 * its own y, and the gap between them is 24.
 */
const BUTTON = { x: 305, width: 260, height: 104 };

/**
 * The Layout sets the height from padding and children: 16 + 256 + 22 = 294 with the body alone,
 * and 380 once the countdown adds its 76 and a spacing of 10.
 */
export default (
  <ListRow name="TeamJoinRequest" width={WIDTH}>
    <Layout paddingTop={16} paddingBottom={22} spacingY={10} />
    <node name="Body" width={WIDTH} height={256}>
      <AvatarLayers src={AssetsNames.getCharacterAvatarById(22)} x={-372} y={64} size={112} />
      <Name text={sample('Mila Novak')} align="left" fontSize={54} x={-294} y={64} width={350} />
      <Medallion text={sample('27')} x={108} y={64} size={80} />
      <Pressable name="TeamHeader" skin="Tile" x={-143} y={-66} width={586} height={122}>
        <TeamLogo x={-229} size={100} />
        <Name text={sample('Blue Bolts')} align="left" fontSize={40} x={-152} y={25} width={420} />
        <Stats x={-154} y={-25} />
      </Pressable>
      <PrimaryButton
        name="AcceptButton"
        textKey="scene.lobby.teamRequests.acceptButton"
        press={{ glow: false }}
        y={62}
        {...BUTTON}
      >
        <ButtonLooks kinds={['primary', 'disabled']} />
      </PrimaryButton>
      <DangerButton name="RejectButton" text={sample('REJECT')} y={-66} {...BUTTON} />
    </node>
    <Surface name="Countdown" skin="Pill" width={WIDTH - 48} height={76} active={false}>
      <Caption textKey="scene.lobby.teamRequests.approvalTimer" align="left" x={-400} width={520} />
      <Text name="TimerLabel" text={sample('23 : 41 : 07')} color={Colors.gold} align="right" x={400} width={260} />
    </Surface>
  </ListRow>
);
