/*
 * Provides the building blocks for the two events in the match list: an empty slot, a small card
 * before the start and a full card from then on. An `EventLook` supplies pictures, texts and timer
 * captions, so both cards can be drawn for either event from the same code. What differs beyond
 * that, such as badges and buttons, is passed to the full card as children. Those children place
 * themselves, with `BUTTONS_Y` as their common height.
 */
import type { TextKey } from '#assets/i18n/tables';
import type { Children } from '#engine/prefab/jsx-runtime';
import { picture } from '#engine/prefab/refs';
import { Layout } from '#engine/ui/Layout';
import {
  Colors,
  FitText,
  Glyph,
  Halo,
  Image,
  iconPath,
  Pressable,
  Row,
  Sliced,
  skinPath,
  Text,
  TextLooks,
  Title,
  type Words,
} from '#kit';
import { CARD, InfoButton, LiveTag, matchArt } from './parts';
import { type TimerCaptions, Timers } from './timers';

/** What tells the quick match's cards from the penalty room's. */
interface EventLook {
  /**
   * Stretched as a sliced picture, as it has to fit both the small card and the full one.
   */
  back: string;
  /**
   * Drawn at 128 on the small card and at 164 on the full one.
   */
  art: string;
  title: TextKey;
  subTitle: TextKey;
  /**
   * Appears in the full card's live tag; the small card does not use it.
   */
  live: TextKey;
  /**
   * Becomes the name of the timer's node, which differs between the events: `TimerArrow` and
   * `Timer`. Code that looks the node up by name depends on it.
   */
  timerName: string;
  /**
   * One text for each phase. The small card starts in `StartsIn` and the full one in `EndsIn`, so
   * a look needs both.
   */
  captions: TimerCaptions;
}

/**
 * Its texts come from the popup's keys, so changing them there changes the card too.
 */
export const QUICK_MATCH: EventLook = {
  back: matchArt('QuickMatchCard'),
  art: matchArt('QuickMatch'),
  title: 'popup.quickMatch.title',
  subTitle: 'popup.quickMatch.subTitle',
  live: 'popup.quickMatch.live',
  timerName: 'TimerArrow',
  captions: {
    StartsIn: 'popup.quickMatch.timerTitleStarts',
    EndsIn: 'popup.quickMatch.timerTitleEnds',
    Ended: 'popup.quickMatch.timerTitleEnded',
  },
};

/**
 * Has the same fields as the quick match, so it can be handed to either card without a special
 * case.
 */
export const PENALTY_ROOM: EventLook = {
  back: matchArt('PenaltyCard'),
  art: matchArt('Penalty'),
  title: 'scene.lobby.penaltyMatch.title',
  subTitle: 'scene.lobby.penaltyMatch.subtitle',
  live: 'scene.lobby.penaltyMatch.live',
  timerName: 'Timer',
  captions: {
    StartsIn: 'scene.lobby.penaltyMatch.timerTitleStarts',
    EndsIn: 'scene.lobby.penaltyMatch.timerTitleEnds',
    Ended: 'scene.lobby.penaltyMatch.timerTitleEnded',
  },
};

/** The middle of a full card's row of buttons. */
export const BUTTONS_Y = -66;

/** A place in the match list, as high as the card that the game puts into it. */
export const EventSlot = () => (
  <node {...CARD}>
    <Layout />
  </node>
);

/** An event that has not begun. */
export const SmallEventCard = ({ look }: { look: EventLook }) => (
  <node width={CARD.width} height={160}>
    <Sliced src={look.back} />
    <Image src={look.art} x={-438} size={128} />
    <Title textKey={look.title} align="left" x={-356} y={24} fontSize={58} width={420} />
    <Text
      name="SubTitle"
      textKey={look.subTitle}
      align="left"
      x={-356}
      y={-34}
      fontSize={34}
      width={420}
      color={Colors.green}
    />
    <Timers name={look.timerName} captions={look.captions} phase="StartsIn" x={254} />
    <InfoButton x={472} />
  </node>
);

/** An event from its start on. `backdrop` lies between the card and its content. */
export const EventCard = ({
  look,
  backdrop,
  children,
}: {
  look: EventLook;
  /**
   * Drawn after the card's picture and before everything else. Leaving it out adds nothing to the
   * card.
   */
  backdrop?: Children;
  /**
   * Drawn last, above the card's own content, and positioned from the card's centre.
   */
  children: Children;
}) => (
  <node {...CARD}>
    <Sliced src={look.back} />
    {backdrop}
    <Halo x={-420} y={56} size={210} color={Colors.white} opacity={60} />
    <Image src={look.art} x={-420} y={56} size={164} />
    <Title textKey={look.title} align="left" x={-316} y={88} fontSize={68} width={480} />
    <Text
      name="SubTitle"
      textKey={look.subTitle}
      align="left"
      x={-316}
      y={28}
      fontSize={38}
      width={480}
      color={Colors.green}
    />
    <node name="LiveContainer" x={430} y={100}>
      <Row name="Content" anchorX={1} height={44} spacing={14}>
        <LiveTag textKey={look.live} />
        <Row name="OnlineContainer" height={44} spacing={4}>
          <Glyph of="Person" size={34} color={Colors.green} />
          <FitText name="OnlineLabel" text="-" fontSize={38} maxWidth={76} />
        </Row>
      </Row>
    </node>
    <Timers name={look.timerName} captions={look.captions} phase="EndsIn" x={-332} y={BUTTONS_Y - 12} />
    <InfoButton x={480} y={100} />
    {children}
  </node>
);

/**
 * Entry 0 is the normal button and entry 1 the disabled one. Entry 0 has to stay the same picture
 * as the button's `skin`, or the look would change the first time the entry is applied.
 */
const BUTTON_LOOKS = [
  { primary: picture(skinPath('ButtonPrimary')) },
  { primary: picture(skinPath('ButtonDisabled')) },
];

/** Plays while the event runs and claims after it. The children follow the caption. */
export const EventButton = ({ text, children }: { text: Words; children: Children }) => (
  <Pressable skin="ButtonPrimary" x={342} y={BUTTONS_Y} width={320} height={118} press={{ spriteGroups: BUTTON_LOOKS }}>
    <Row name="Container" y={5} height={90} spacing={6}>
      <Image name="ClaimIcon" src={iconPath('Gift')} size={68} active={false} />
      <FitText look={TextLooks.button} text={text} fontSize={62} maxWidth={170} />
      {children}
    </Row>
  </Pressable>
);
