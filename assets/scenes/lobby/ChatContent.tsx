/*
 * Composes the chat screen: heading, message list, the strip for writing, and a notice that covers
 * them all when chat is unavailable. The pieces are placed by distances from the screen's edges
 * that depend on each other, above all on the strip's height of 240.
 */
import { Widget } from '#engine/ui/Widget';
import {
  BodyText,
  CheckBox,
  Colors,
  EmptyNote,
  Fill,
  Glyph,
  IconButton,
  InputField,
  iconPath,
  Panel,
  Pill,
  Pressable,
  SCREEN,
  ScrollList,
  Text,
  TextLooks,
} from '#kit';
import { HEADING_HEIGHT, Heading, MARGIN, OverlayScreen } from './screens';

/** Well within what the chat service takes, and about what the box can show. */
const MAX_MESSAGE_LENGTH = 200;
/**
 * Field and send button share this height so that their edges line up; it leaves 28 above and
 * below within the strip.
 */
const INPUT_HEIGHT = 184;

/**
 * Sits 15 above the strip for writing.
 */
const toNewestButton = (
  <IconButton name="ToBeginningButton" glyph="Down" size={96} active={false}>
    <Widget bottom={255} right={MARGIN + 10} />
  </IconButton>
);

/**
 * Its lower edge is at 226, 14 above the top of the field.
 */
const SpecialToggle = () => (
  <node name="SpecialToggle" width={1020} height={100} active={false}>
    <Widget bottom={226} />
    <CheckBox x={-462} />
    <Text textKey="scene.lobby.chat.sendAsSpecial" color={Colors.gold} align="left" x={-396} width={700} height={100} />
  </node>
);

/**
 * The field runs from -510 to 286 and the button from 306 to 510: a gap of 20, and 1020 in all,
 * the width of the list.
 */
const Composer = () => (
  <node name="Composer" width={SCREEN.width} height={240}>
    <Widget bottom={0} />
    <InputField
      placeholder={{ textKey: 'scene.lobby.chat.messagePlaceholder' }}
      inputMode="multiline"
      maxLength={MAX_MESSAGE_LENGTH}
      fontSize={42}
      x={-112}
      width={796}
      height={INPUT_HEIGHT}
    />
    <Pressable
      name="SendButton"
      skin="ButtonPrimary"
      press={{ enableAutoGray: true }}
      x={408}
      width={204}
      height={INPUT_HEIGHT}
    >
      <Glyph of="Send" y={38} size={80} />
      <Text look={TextLooks.button} textKey="scene.lobby.chat.sendButton" y={-36} fontSize={46} width={168} />
    </Pressable>
  </node>
);

/**
 * The notice must stay last, so that its shade lies over everything else. The list's bottom of 240
 * has to follow the composer's height.
 */
export const ChatContent = () => (
  <OverlayScreen name="ChatContent">
    <Heading textKey="scene.lobby.chat.title" width={490} />
    <Pill name="Online" width={330} height={68} active={false}>
      <Widget top={26} right={150} />
    </Pill>
    <EmptyNote name="Empty" icon={iconPath('Chat')} textKey="scene.lobby.chat.noMessages" y={80} />
    <ScrollList width={1020} spacing={14} fromBottom widget={{ top: HEADING_HEIGHT + 6, bottom: 240 }} />
    {toNewestButton}
    <SpecialToggle />
    <Composer />
    <node name="Unavailable" active={false}>
      <Fill name="Shade" color={Colors.night} opacity={190} />
      <Panel width={860} height={340} y={80}>
        <Glyph of="Warning" y={76} size={110} color={Colors.gold} />
        <BodyText textKey="scene.lobby.chat.unavailable" y={-66} width={760} height={130} />
      </Panel>
    </node>
  </OverlayScreen>
);
