/*
 * Lays out the team screen: a header about the team, a scrolling member list under column titles,
 * a footer with buttons, and two dialogs about a single member. Vertical positions are chained
 * from HEADING_HEIGHT, so moving the header carries the titles, the list and the requests button
 * along. TeamInfo assembles the parts and TeamContent hands it to the overlay as its front.
 * Several nodes start inactive, among them both dialogs and the edit button, and nothing here
 * turns them on.
 */
import { BlockInput } from '#engine/input/BlockInput';
import type { NodeProps } from '#engine/prefab/jsx-runtime';
import { Widget } from '#engine/ui/Widget';
import {
  AvatarFrame,
  Backdrop,
  Badge,
  Button,
  type ButtonProps,
  Caption,
  CloseButton,
  DangerButton,
  Flag,
  GoldButton,
  glyphPath,
  Halo,
  Panel,
  PrimaryButton,
  Row,
  SCREEN,
  ScrollList,
  SecondaryButton,
  Stretch,
  TeamLogo,
  Text,
  Title,
  type Wording,
} from '#kit';
import { ButtonLooks } from '../../prefabs/ui/team/buttons';
import { CaptainMarker } from '../../prefabs/ui/team/marks';
import { MEMBER_COLUMNS } from '../../prefabs/ui/team/memberLine';
import { Description, LockIcon, NameGroup, Stats } from '../../prefabs/ui/team/teamHeader';
import { HEADING_HEIGHT, MIN_SCREEN_HEIGHT, OverlayScreen } from './screens';

const WIDTH = 1020;
const HEADER = { top: HEADING_HEIGHT + 6, height: 290, textX: -276 };
/**
 * With the header 6 below the heading and 290 high, this is HEADING_HEIGHT + 320. The titles are
 * 44 high and the list starts 52 below this line, which leaves 8 between them.
 */
const TITLES_TOP = HEADER.top + HEADER.height + 24;
const FOOTER_HEIGHT = 180;
/**
 * The close button is placed from these measures, at (440 - 39, 410 - 39) = (401, 371), so it
 * stays in the corner when the size changes. The title and the answers have fixed places and do
 * not follow.
 */
const DIALOG = { width: 880, height: 820 };

const Header = () => (
  <Panel name="TeamHeader" height={HEADER.height}>
    <Widget top={HEADER.top} />
    <Halo x={-392} size={290} color="#6f9bff" />
    <TeamLogo x={-392} size={204} />
    <NameGroup x={HEADER.textX} y={88} width={660} fontSize={62} />
    <Description x={HEADER.textX} y={4} width={770} height={88} />
    <Stats x={HEADER.textX} y={-84} online />
    <Flag x={176} y={-84} size={60} />
    <LockIcon x={252} y={-84} />
  </Panel>
);

/**
 * The node is anchored at its left edge, so the x of each title counts from there, as
 * MEMBER_COLUMNS expects. "Details" is anchored at its right end instead, 24 short of the edge.
 * Turning on "EditSpacer" therefore shifts the level and last-seen titles left by 92 + 12 = 104.
 */
const ColumnTitles = () => (
  <node name="ColumnTitles" anchorX={0} x={-WIDTH / 2} width={WIDTH} height={44}>
    <Widget top={TITLES_TOP} />
    <Caption textKey="scene.lobby.team.position" x={MEMBER_COLUMNS.number} width={110} />
    <Caption textKey="scene.lobby.team.player" x={MEMBER_COLUMNS.name} align="left" width={300} />
    <Row name="Details" anchorX={1} x={WIDTH - 24} spacing={12}>
      <Caption textKey="scene.lobby.team.level" width={112} />
      <node name="LastSeen" width={170}>
        <Caption textKey="scene.lobby.team.lastSeen" width={156} />
      </node>
      <node name="EditSpacer" width={92} active={false} />
    </Row>
  </node>
);

/** A question about one member. A tap beside it lands on "CloseArea". */
const MemberDialog = ({ title, children, ...node }: NodeProps & { title?: Wording }) => (
  <node active={false} {...node}>
    <Backdrop name="CloseArea" />
    <Panel name="Content" {...DIALOG}>
      <BlockInput />
      <Title {...title} y={312} width={660} height={110} fontSize={64} />
      <Halo y={104} size={460} color="#6f9bff" />
      <AvatarFrame y={104} size={250} />
      <Text name="NameLabel" y={-82} width={760} fontSize={64} />
      {children}
      <CloseButton x={DIALOG.width / 2 - 39} y={DIALOG.height / 2 - 39} />
    </Panel>
  </node>
);

/**
 * Shared by the answers of both dialogs. At x = -206 and 206 the buttons span -396 to -16 and 16
 * to 396, which leaves 32 between them and 44 to each side of the panel.
 */
const CHOICE = { y: -268, width: 380, height: 124, fontSize: 54 };

/**
 * The caller's props are spread last and win over the shared size and the press setting. Each
 * answer carries both looks, primary and danger, so the same two buttons can serve a harmless
 * question or a serious one.
 */
const Answer = (button: ButtonProps) => (
  <Button press={{ glow: false }} {...CHOICE} {...button}>
    <ButtonLooks kinds={['primary', 'danger']} />
  </Button>
);

/**
 * Order matters here: the requests button follows the header it lies on, and the dialogs come last
 * so that they cover the list and the footer. The badge has its own inactive flag, so it shows
 * only when both it and the requests button are active.
 */
const TeamInfo = () => (
  <node name="TeamInfo" width={SCREEN.width} height={MIN_SCREEN_HEIGHT}>
    <Stretch />
    <Header />
    <GoldButton
      name="RequestsButton"
      textKey="scene.lobby.team.requestsButton"
      x={366}
      width={244}
      height={92}
      fontSize={44}
      active={false}
    >
      <Widget top={HEADER.top + 98} />
      <Badge x={110} y={40} width={58} height={58} active={false} />
    </GoldButton>
    <ColumnTitles />
    <ScrollList width={WIDTH} spacing={6} padding={0} widget={{ top: TITLES_TOP + 52, bottom: FOOTER_HEIGHT }} />
    <Row name="Footer" height={FOOTER_HEIGHT}>
      <Widget bottom={0} />
      <SecondaryButton
        name="EditButton"
        textKey="scene.lobby.team.editLabel"
        icon={glyphPath('Edit')}
        width={400}
        active={false}
      />
      <SecondaryButton name="TransfersButton" textKey="scene.lobby.team.transferButton" width={480} />
    </Row>
    <MemberDialog name="PlayerEditDialog" title={{ textKey: 'scene.lobby.team.edit.playerManageTitle' }}>
      <PrimaryButton name="MakeCaptainButton" textKey="scene.lobby.team.edit.playerMakeCaptain" x={-206} {...CHOICE} />
      <DangerButton name="KickButton" textKey="scene.lobby.team.edit.playerKick" x={206} {...CHOICE} />
    </MemberDialog>
    <MemberDialog name="ConfirmationDialog">
      <CaptainMarker x={104} y={20} size={120} />
      <Answer name="CancelButton" textKey="scene.lobby.team.edit.close" x={-206} />
      <Answer name="ConfirmButton" textKey="scene.lobby.team.edit.confirm" x={206} />
    </MemberDialog>
  </node>
);

/**
 * Names the overlay and gives its heading text; everything under the heading comes from TeamInfo.
 */
export const TeamContent = () => (
  <OverlayScreen name="TeamContent" textKey="scene.lobby.team.teamTitle" front={<TeamInfo />} />
);
