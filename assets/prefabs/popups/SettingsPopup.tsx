/*
 * Lays out the settings page: a panel with a title, lines for single settings, then the wider
 * buttons, the user id and the version below. `Line` gives each setting the same sign and wording
 * and puts whatever it is given as children on top. Positions are counted from the middle of the
 * popup, so a new line needs a free `y` of its own.
 */
import type { NodeProps } from '#engine/prefab/jsx-runtime';
import {
  Button,
  Caption,
  CloseButton,
  Colors,
  DangerButton,
  Glyph,
  type GlyphName,
  ListRow,
  Panel,
  Pressable,
  PrimaryButton,
  SCREEN,
  SecondaryButton,
  Switch,
  Text,
  Title,
  type Wording,
} from '#kit';

/**
 * Shared by the lines, the wide button and the id field. On the panel of 960 it leaves 50 free on
 * either side.
 */
const WIDTH = 860;

/** A line of the page: a sign, what it is about, and its control on the right. */
const Line = ({ glyph, textKey, children, ...node }: NodeProps & Wording & { glyph: GlyphName }) => (
  <ListRow width={WIDTH} height={150} {...node}>
    <Glyph of={glyph} x={-358} size={72} color={Colors.muted} />
    <Text textKey={textKey} align="left" x={-296} width={400} height={110} fontSize={54} />
    {children}
  </ListRow>
);

/**
 * Language and DeleteAccount share y 220, and only the second starts active; showing both would
 * lay one over the other. The two quiet buttons fill the common width: 418 wide at -221 and 221,
 * they reach from -430 to 430 with a gap of 24 between them.
 */
export default (
  <node name="SettingsPopup" {...SCREEN}>
    <Panel width={960} height={1280} />
    <Title textKey="popup.settings.title" y={548} width={740} height={120} />
    <Line name="Sounds" glyph="Sound" textKey="popup.settings.sounds" y={390}>
      <Switch x={290} />
    </Line>
    <Line name="Language" glyph="Chat" textKey="popup.settings.Language" y={220} active={false} />
    <Line name="DeleteAccount" glyph="Person" textKey="popup.settings.deleteAccount" y={220}>
      <DangerButton textKey="popup.settings.deleteAccountButton" x={264} width={260} height={100} />
    </Line>
    <SecondaryButton name="FacebookButton" textKey="popup.settings.buttonFacebook" y={40} width={WIDTH} fontSize={56} />
    <Button
      name="CreditsButton"
      kind="quiet"
      textKey="popup.settings.credits"
      x={-221}
      y={-104}
      width={418}
      fontSize={56}
    />
    <Button
      name="LogoutButton"
      kind="quiet"
      textKey="popup.settings.logout"
      x={221}
      y={-104}
      width={418}
      fontSize={56}
    />
    <Pressable name="UserIdGroup" skin="Well" y={-272} width={WIDTH} height={140}>
      <Caption text="-" width={640} height={104} fontSize={40} color={Colors.text} />
      <Glyph of="Copy" x={366} color={Colors.muted} />
    </Pressable>
    <Caption name="VersionLabel" text="-" y={-390} width={WIDTH} />
    <PrimaryButton name="BigCloseButton" textKey="popup.settings.buttonClose" y={-520} width={600} />
    <CloseButton x={441} y={601} />
  </node>
);
