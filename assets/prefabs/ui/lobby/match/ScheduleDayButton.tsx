/*
 * Draws a day of the schedule as a button. Today and the other days have their own background,
 * caption and bar in the same places; the parts for today start inactive.
 */
import { Caption, Colors, Pressable, Surface, sample, skinPath, Text, TextLooks, Variants } from '#kit';

const BOX = { width: 250, height: 156 };
/**
 * Shared by both bars, so that changing the day's state does not move them.
 */
const BAR = { y: -52, width: 180, height: 14 };
const WHEN = { y: -14, width: 210, fontSize: 34 };
/**
 * Number 0 is a past day, 1 a future one; the bar starts with 1.
 */
const PAST_AND_FUTURE = [skinPath('ProgressGreen'), skinPath('ProgressTrack')];

export default (
  <Pressable {...BOX} press={{ glow: false }}>
    <Surface name="DayBack" skin="Row" {...BOX} />
    <Surface name="ActiveDayBack" skin="TabActive" {...BOX} active={false} />
    <Text name="DayLabel" look={TextLooks.button} text={sample('DAY 5/14')} fontSize={46} y={34} width={210} />
    <Caption name="OtherDayLabel" text={sample('TOMORROW')} color={Colors.text} {...WHEN} />
    <Caption name="CurrentDayLabel" text={sample('TODAY')} color={Colors.gold} {...WHEN} active={false} />
    <Surface name="NextDayBar" skin="ProgressTrack" {...BAR}>
      <Variants of={PAST_AND_FUTURE} shown={1} />
    </Surface>
    <Surface name="CurrentDayBar" skin="ProgressGold" {...BAR} active={false} />
  </Pressable>
);
