/*
 * Lays out one match of the schedule: a team header for either side, the timer above, and the
 * match state in the middle. Three alternatives share that middle: the score with the play button,
 * the start date and time, and the technical win label. The first is visible at the start and the
 * other two are inactive, so whoever activates one must hide the others or they overlap.
 */
import { Caption, Colors, Column, ListRow, PrimaryButton, RANKING_LINE, sample, Text, Title } from '#kit';
import { InfoButton, LiveTag, SplitScore } from '../../lobby/match/parts';
import { ScheduleTeamHeader, SIDES } from '../../lobby/match/teamHeaders';
import { type TimerCaptions, Timers } from '../../lobby/match/timers';

/**
 * One text key for each timer phase; the `phase` given to Timers below, "EndsIn", is one of these
 * keys.
 */
const CAPTIONS: TimerCaptions = {
  StartsIn: 'popup.groupPlayoffScreen.matchTimerStarts',
  EndsIn: 'popup.groupPlayoffScreen.matchTimerEndsIn',
  Ended: 'popup.groupPlayoffScreen.matchTimerEnded',
};

/** The list scrolls by 272 a line, so the gap to the next one is part of it. */
export default (
  <node width={RANKING_LINE.width} height={272}>
    <ListRow name="Background" width={RANKING_LINE.width} height={254} />
    {SIDES.map((side) => (
      <ScheduleTeamHeader side={side} />
    ))}
    <Timers captions={CAPTIONS} phase="EndsIn" y={88} height={54} fontSize={36} />
    <Column y={-30} width={340} spacing={0}>
      <node name="ScoreGroup" width={340} height={88}>
        <SplitScore names={['ScoreLeft', 'ScoreRight']} fontSize={88} />
      </node>
      <PrimaryButton textKey="scene.lobby.match.buttonPlay" width={280} height={80} fontSize={50} />
    </Column>
    <node name="StartTimeContent" y={-30} width={340} height={140} active={false}>
      <Caption name="Date" text={sample('MARCH 07')} y={42} fontSize={40} width={330} />
      <Title name="Time" text={sample('9:00 PM')} y={-24} width={330} />
    </node>
    <Text
      name="TechnicalWinLabel"
      textKey="popup.groupPlayoffScreen.technicalWin"
      y={-26}
      fontSize={52}
      width={320}
      height={130}
      color={Colors.gold}
      active={false}
    />
    <LiveTag x={-440} y={94} scale={0.85} />
    <InfoButton x={454} y={82} />
  </node>
);
