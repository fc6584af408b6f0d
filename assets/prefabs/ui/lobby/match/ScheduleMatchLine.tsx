/*
 * Draws one match of the schedule between two team headers. The middle shows either the score or,
 * for a match to come, the time; the time group starts inactive. The line itself carries the
 * button component, so the whole row reacts to a tap.
 */
import { ButtonAnimatedComponent } from '#game/view/component/ButtonAnimatedComponent';
import { Caption, Colors, FitText, Glyph, OneOf, RANKING_LINE, Row, sample, skinPath, Text, TextLooks } from '#kit';
import { LiveTag, matchArt, Score } from './parts';
import { ScheduleTeamHeader, SIDES } from './teamHeaders';

/**
 * The order gives the numbers for the choice: 0 is plain, 1 the player's own match, 2 to 4 the
 * results.
 */
const BACKGROUNDS = [
  skinPath('Row'),
  matchArt('RowMine'),
  matchArt('RowLeftWon'),
  matchArt('RowRightWon'),
  matchArt('RowDraw'),
];

/**
 * Score and time groups have equal boxes, so either fits between the teams.
 */
export default (
  <node width={RANKING_LINE.width} height={236}>
    <OneOf of={BACKGROUNDS} sliced />
    <ButtonAnimatedComponent hasAnimation={false} />
    {SIDES.map((side) => (
      <ScheduleTeamHeader side={side} />
    ))}
    <node name="ScoreGroup" width={340} height={200}>
      <LiveTag y={78} />
      <Score name="ScoreLabel" text={sample('2 : 1')} fontSize={104} width={330} />
    </node>
    <node name="TimeGroup" width={340} height={200} active={false}>
      <Caption name="DaysLabel" y={72} width={320} />
      <Row name="TimeLayout" height={96} spacing={14}>
        <Glyph name="ScheduledIcon" of="Clock" size={56} color={Colors.muted} />
        <FitText name="TimeLabel" look={TextLooks.title} text={sample('21:00')} fontSize={84} maxWidth={250} />
      </Row>
    </node>
    <Text
      name="TapToPlayLabel"
      textKey="scene.lobby.tournament.tapToPlay"
      y={-78}
      fontSize={38}
      width={340}
      color={Colors.green}
    />
  </node>
);
