/*
 * Lays out both teams at the sides, the score or a time between them, and a line of stars and
 * league below. A `side` of -1 or 1 multiplies x, so one piece of markup serves both halves.
 * "ScoreGroup" shows at first and "Timer", which covers the same area, starts hidden, so showing
 * one calls for hiding the other. With `finished` set, the live tag is left out of the tree, not
 * just hidden.
 */
import type { NodeProps } from '#engine/prefab/jsx-runtime';
import { Caption, Colors, Divider, Flag, Name, Row, sample, TeamLogo, Well } from '#kit';
import { LiveTag, Score, SplitScore } from './parts';
import { SIDES, type Side, Stat, sampleTeam, teamNodeName } from './teamHeaders';

/**
 * Centred 296 out and 270 wide, a team ends 296 - 135 = 161 from the middle, just clear of the
 * score group's 150.
 */
const Team = ({ side }: { side: Side }) => (
  <node name={teamNodeName(side)} x={side * 296} y={30} width={270} height={260}>
    <TeamLogo y={34} size={176} />
    <Flag x={side * 70} y={-26} />
    <Name text={sampleTeam(side)} y={-86} fontSize={42} width={260} />
  </node>
);

/**
 * The row's name tells the sides apart, since both rows hold a "StarsLabel".
 */
const Stars = ({ side }: { side: Side }) => (
  <Row name={side < 0 ? 'Left' : 'Right'} x={side * 350} height={40} spacing={8}>
    <Stat name="StarsLabel" glyph="Star" color={Colors.gold} text={sample('248')} fontSize={36} />
  </Row>
);

/** The strip over a match's details: both teams, and the score or the time of the kick-off. */
export const MatchHeader = ({ finished = false, ...node }: NodeProps & { finished?: boolean }) => (
  <Well name="Header" width={880} height={360} {...node}>
    {SIDES.map((side) => (
      <Team side={side} />
    ))}
    <node name="ScoreGroup" y={70} width={300} height={200}>
      <SplitScore names={['ScoreLabelLeft', 'ScoreLabelRight']} fontSize={124} />
      {!finished && <LiveTag name="Live" textKey="scene.lobby.match.live" y={-100} />}
    </node>
    <node name="Timer" y={60} width={300} height={200} active={false}>
      <Score name="TimeLabel" text={sample('9:00 PM')} fontSize={80} width={290} />
      <node name="DaysLayout" y={-76}>
        <Caption name="DaysLabel" text={sample('TOMORROW')} width={290} />
      </node>
    </node>
    <node name="StatsLine" y={-136} width={840} height={60}>
      <Divider y={36} width={820} />
      {SIDES.map((side) => (
        <Stars side={side} />
      ))}
      <Caption name="LeagueLabel" text={sample('EUROPEAN LEAGUE - DAY 4/14')} fontSize={34} width={520} />
    </node>
  </Well>
);
