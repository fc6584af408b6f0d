/*
 * Builds the lobby's bottom bar: a backdrop and five equal buttons, each with an icon, a caption
 * and a hidden badge. NavigationButton gives the common frame, and the bar passes in what differs:
 * a picture, the player's avatar, or the team's logo with its flag.
 */
import type { TextKey } from '#assets/i18n/tables';
import { BlockInput } from '#engine/input/BlockInput';
import type { Children } from '#engine/prefab/jsx-runtime';
import { Widget } from '#engine/ui/Widget';
import {
  AvatarLayers,
  Badge,
  BEYOND_ANY_SCREEN,
  Colors,
  Fill,
  Flag,
  Image,
  iconPath,
  Pressable,
  SCREEN,
  Surface,
  TeamLogo,
  Text,
} from '#kit';
import { NAVIGATION_BAR_HEIGHT as HEIGHT } from './screens';

/**
 * Five buttons fill the screen: the outer centres lie two widths from the middle, and their edges
 * two and a half. "Glow" is this width divided by 1.2, so when the icon grows by a fifth it is
 * exactly as wide as the button.
 */
const BUTTON_WIDTH = SCREEN.width / 5;
const ICON_SIZE = 100;
/** The bar goes on below its node, under the phone's home bar. */
const FOOT = 300;

/**
 * What sets one button apart from the next.
 */
interface TabProps {
  /**
   * Becomes the node's name, so it must differ between buttons to tell them apart.
   */
  name: string;
  /** From the middle one. */
  place: number;
  textKey: TextKey;
  /**
   * Drawn over "Glow" and inside "Icon", so it grows along with it.
   */
  children: Children;
}

/** The open screen's icon grows by a fifth, and with it "Glow", a tab that rises out of the bar. */
const NavigationButton = ({ name, place, textKey, children }: TabProps) => (
  <Pressable name={name} x={place * BUTTON_WIDTH} width={BUTTON_WIDTH} height={HEIGHT} press={{ enableAutoGray: true }}>
    <node name="Icon" y={20} width={ICON_SIZE} height={ICON_SIZE}>
      <Surface name="Glow" skin="TabActive" anchorY={1} y={80} width={BUTTON_WIDTH / 1.2} height={FOOT} opacity={0} />
      {children}
    </node>
    <Text textKey={textKey} y={-62} fontSize={34} width={BUTTON_WIDTH - 20} color={Colors.text} />
    <Badge x={58} y={58} width={58} height={58} active={false} />
  </Pressable>
);

/**
 * The type is taken from iconPath itself, so it accepts the same names without a second list.
 */
const Picture = ({ of }: { of: Parameters<typeof iconPath>[0] }) => (
  <Image name="Sprite" src={iconPath(of)} size={ICON_SIZE} />
);

/**
 * Order matters here: "Back" covers the part of "Foot" that it overlaps, and the buttons come
 * after "Back", whose BlockInput would otherwise take their taps. It keeps taps between the
 * buttons from reaching what lies behind.
 */
export const NavigationBar = () => (
  <node name="LowerUI" width={SCREEN.width} height={HEIGHT}>
    <Widget bottom={0} centerX={0} />
    <Fill name="Foot" anchorY={1} height={FOOT} color="#0a1b45" />
    <Surface name="Back" skin="Bar" width={BEYOND_ANY_SCREEN} height={HEIGHT}>
      <BlockInput />
    </Surface>
    <NavigationButton name="PlayerButton" place={-2} textKey="scene.lobby.navigationBar.player">
      <AvatarLayers size={ICON_SIZE - 4} />
    </NavigationButton>
    <NavigationButton name="ShopButton" place={-1} textKey="scene.lobby.navigationBar.store">
      <Picture of="Shop" />
    </NavigationButton>
    <NavigationButton name="TeamButton" place={0} textKey="scene.lobby.navigationBar.team">
      <TeamLogo name="Avatar" size={ICON_SIZE + 8} />
      <node name="Flag" x={44} y={-30}>
        <Flag name="Sprite" size={44} />
      </node>
    </NavigationButton>
    <NavigationButton name="NewsButton" place={1} textKey="scene.lobby.navigationBar.notifications">
      <Picture of="News" />
    </NavigationButton>
    <NavigationButton name="ChatButton" place={2} textKey="scene.lobby.navigationBar.messages">
      <Picture of="Chat" />
    </NavigationButton>
  </node>
);
