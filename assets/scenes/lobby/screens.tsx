import { Opaque } from '#engine/2d/Opaque';
import { BlockInput } from '#engine/input/BlockInput';
import type { Children, NodeProps } from '#engine/prefab/jsx-runtime';
import { Widget } from '#engine/ui/Widget';
import { BEYOND_ANY_SCREEN, CloseButton, Colors, Fill, Image, SCREEN, skinPath, Title, type Wording } from '#kit';

/** What the two bars leave free of the safe area; they are shown over every screen. */
export const SCORE_BAR_HEIGHT = 150;
export const NAVIGATION_BAR_HEIGHT = 190;
/** A screen has this height on a 9:16 display and on every wider one; narrow phones give it more. */
export const MIN_SCREEN_HEIGHT = SCREEN.height - SCORE_BAR_HEIGHT - NAVIGATION_BAR_HEIGHT;
/** The title line at the top of a screen. */
export const HEADING_HEIGHT = 120;
export const MARGIN = 30;

/** The room between the bars, as wide as the design. It is hidden until its view shows it. */
export const LobbyScreen = ({ children, ...node }: NodeProps) => (
  <node width={SCREEN.width} height={MIN_SCREEN_HEIGHT} active={false} {...node}>
    <Widget top={SCORE_BAR_HEIGHT} bottom={NAVIGATION_BAR_HEIGHT} centerX={0} />
    {children}
  </node>
);

/** One of the pages of a screen, as large as that screen. One that shows `withoutBars` takes their room too. */
export const Page = ({ withoutBars, children, ...node }: NodeProps & { withoutBars?: boolean }) => (
  <node width={SCREEN.width} height={MIN_SCREEN_HEIGHT} active={false} {...node}>
    <Widget
      top={withoutBars ? MARGIN - SCORE_BAR_HEIGHT : 0}
      bottom={withoutBars ? -NAVIGATION_BAR_HEIGHT : 0}
      centerX={0}
    />
    {children}
  </node>
);

/** The title in the upper left corner of a screen or page. */
export const Heading = ({ top = 10, ...props }: NodeProps & Wording & { top?: number }) => (
  <Title name="Heading" align="left" width={860} height={HEADING_HEIGHT - 20} {...props}>
    <Widget top={top} left={MARGIN + 8} />
  </Title>
);

interface OverlayScreenProps extends NodeProps, Wording {
  /** Nodes that lie over the close button, such as dialogs. */
  front?: Children;
}

/** A screen that covers the match or the game below it, with "CloseButton" in its upper right corner. */
export const OverlayScreen = ({ text, textKey, front, children, ...node }: OverlayScreenProps) => (
  <LobbyScreen {...node}>
    <node name="Cover" width={BEYOND_ANY_SCREEN} height={BEYOND_ANY_SCREEN}>
      <BlockInput />
      <Opaque />
      <Fill color={Colors.night} />
    </node>
    <Image name="Sky" src={skinPath('Night')} size={0}>
      <Widget top={-3 * SCORE_BAR_HEIGHT} bottom={-NAVIGATION_BAR_HEIGHT} left={-SCREEN.width} right={-SCREEN.width} />
    </Image>
    {!!(text ?? textKey) && <Heading text={text} textKey={textKey} />}
    {children}
    <CloseButton size={96}>
      <Widget top={12} right={MARGIN} />
    </CloseButton>
    {front}
  </LobbyScreen>
);
