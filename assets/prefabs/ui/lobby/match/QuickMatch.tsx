/*
 * Completes the quick match's full card with an experience badge and a play button.
 */
import { GoodsType } from '#game/constants/score/GoodsType';
import { Colors, Glyph, GoodsIcon, Surface, sample, Text } from '#kit';
import { BUTTONS_Y, EventButton, EventCard, QUICK_MATCH } from './eventCards';
import { CardShade } from './parts';

/**
 * The shade goes in as `backdrop`, so when switched on it dims the card but leaves texts and
 * buttons bright.
 */
export default (
  <EventCard look={QUICK_MATCH} backdrop={<CardShade name="LockedBack" active={false} />}>
    <Surface name="Badge" skin="Pill" x={-24} y={BUTTONS_Y - 12} width={230} height={76}>
      <GoodsIcon goods={GoodsType.EXPERIENCE} x={-72} size={72} />
      <Text name="SubTitle" text={sample('+25%')} x={32} width={130} color={Colors.gold} />
    </Surface>
    <EventButton text={sample('PLAY!')}>
      <Glyph name="PlayIcon" of="Play" size={56} />
    </EventButton>
  </EventCard>
);
