import { BlockInput } from '#engine/input/BlockInput';
import type { NodeProps } from '#engine/prefab/jsx-runtime';
import { Widget } from '#engine/ui/Widget';
import {
  Backdrop,
  Caption,
  CloseButton,
  Flag,
  Halo,
  type IconButtonProps,
  Panel,
  ScrollList,
  Stretch,
  TeamLogo,
} from '#kit';
import { MEMBER_COLUMNS } from './memberLine';
import { Description, LockIcon, NameGroup, Stats } from './teamHeader';

const PANEL_WIDTH = 1020;
export const MEMBER_LIST_WIDTH = 960;

const HEADER_HEIGHT = 320;
const FOOTER_HEIGHT = 196;
const LIST_TOP = HEADER_HEIGHT + 52;

/** `brief` leaves out the description, the flag, the lock and who is online. */
const Header = ({ brief }: { brief?: boolean }) => (
  <node name="TeamHeader" width={PANEL_WIDTH} height={HEADER_HEIGHT}>
    <Widget top={0} />
    <Halo x={-340} size={400} color="#6f9bff" />
    <TeamLogo x={-340} size={250} />
    <NameGroup x={-190} y={brief ? 44 : 80} width={490} fontSize={64} />
    <Stats x={-190} y={brief ? -44 : -90} online={!brief} />
    {!brief && [
      <Description x={-190} y={-6} width={640} height={88} />,
      <Flag x={290} y={-90} size={64} />,
      <LockIcon x={370} y={-90} />,
    ]}
  </node>
);

const ColumnTitles = () => (
  <node name="ColumnTitles" anchorX={0} x={-MEMBER_LIST_WIDTH / 2} width={MEMBER_LIST_WIDTH} height={44}>
    <Widget top={HEADER_HEIGHT} />
    <Caption textKey="scene.lobby.team.position" x={MEMBER_COLUMNS.number} width={110} />
    <Caption textKey="scene.lobby.team.player" x={MEMBER_COLUMNS.name} align="left" width={300} />
    <Caption textKey="scene.lobby.team.level" x={MEMBER_LIST_WIDTH - 80} width={150} />
  </node>
);

interface TeamInfoPanelProps extends NodeProps {
  /** A window of its own: on a backdrop, and with a brief header. */
  modal?: boolean;
  closeButton?: Partial<IconButtonProps>;
}

/** A panel of any height with "TeamHeader", "ScrollView" and "CloseButton". It leaves room for a `Footer`. */
export const TeamInfoPanel = ({ modal, closeButton, children, ...node }: TeamInfoPanelProps) => (
  <node width={PANEL_WIDTH} {...node}>
    <BlockInput />
    {modal && <Backdrop />}
    <Panel>
      <Stretch />
    </Panel>
    {children}
    <Header brief={modal} />
    <ColumnTitles />
    <ScrollList width={MEMBER_LIST_WIDTH} spacing={6} padding={0} widget={{ top: LIST_TOP, bottom: FOOTER_HEIGHT }} />
    <CloseButton {...closeButton}>
      <Widget top={-16} right={-16} />
    </CloseButton>
  </node>
);

/** Holds a button in the panel's footer. */
export const Footer = ({ children }: NodeProps) => (
  <node name="Footer" width={PANEL_WIDTH} height={FOOTER_HEIGHT}>
    <Widget bottom={0} />
    {children}
  </node>
);
