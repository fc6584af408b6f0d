/*
 * Builds the scoreboard and, as a separate export, the distance bar below it. Three timers share
 * the line under the score: the plain one, the penalty one and the quick match one. The last two
 * start hidden, and showing one calls for hiding the plain timer. Each side has a glow with both
 * team variants, so either team's look can appear left or right. The goal details come last and
 * lie over the rest.
 */
import type { NodeProps } from '#engine/prefab/jsx-runtime';
import { Widget } from '#engine/ui/Widget';
import {
  Caption,
  Choice,
  Colors,
  Glyph,
  Image,
  iconPath,
  Name,
  Pressable,
  SCREEN,
  Sliced,
  TeamLogo,
  Text,
  TextLooks,
} from '#kit';
import { DistanceProgressBar as Bar } from '../../../prefabs/ui/game/distanceBar';
import { BAR } from '../../../textures/matchUI/distanceBar/layout';
import { BEYOND_SAFE_AREA, DISTANCE_BAR_ROOM, SCORE_BAR_ROOM, UPPER_PANEL_HEIGHT } from '../game/measures';
import { art, perTeam } from './art';
import { GoalInfo } from './upper/goalInfo';
import { GoalPointsStats } from './upper/goalPointsStats';
import { type Side, TeamScore } from './upper/teamScore';

const SCORE_Y = 30;
const TIMER_Y = -64;
const TEAM_X = 404;

/**
 * A side of -1 puts the team at -404 and 1 at 404. The name is a sibling of the click target and
 * lies below it, so the tap area is the one around the logo.
 */
const Team = ({ side, ...node }: NodeProps & { side: Side }) => (
  <node x={side * TEAM_X} {...node}>
    <Pressable name="ClickTarget" y={SCORE_Y - 4} width={170} height={150}>
      <TeamLogo size={136} />
    </Pressable>
    <Name y={TIMER_Y} fontSize={36} width={230} />
  </node>
);

/** Both labels grow away from the origin, so that the passing seconds move nothing. */
const Timer = ({ children, ...node }: NodeProps) => (
  <node name="Timer" {...node}>
    {children}
    <Caption name="TextLabel" align="right" x={8} width={136} fontSize={32} />
    <Text name="TimeLabel" align="left" x={18} width={124} fontSize={40} />
  </node>
);

/** Two lines, and no wider than the goal points that drop out on either side leave room for. */
const PenaltyUI = (node: NodeProps) => (
  <node name="PenaltyUI" active={false} {...node}>
    <Text textKey="scene.game.penaltyTitle" y={28} fontSize={32} color={Colors.gold} width={250} />
    <Timer y={-9} scale={0.9} />
  </node>
);

/**
 * Timer draws its children before its labels and lets this name replace its own. The x of -110
 * centres the whole: the labels start at -128 and the button ends at 351, so together they run
 * from -238 to 241.
 */
const QuickMatchStrip = (node: NodeProps) => (
  <Timer name="QMRankTimer" x={-110} active={false} {...node}>
    <Pressable name="RankingsButton" skin="SmallButtonSecondary" x={246} width={210} height={68}>
      <Image src={iconPath('Trophy')} x={-62} y={4} size={50} />
      <node name="Online" x={-8} y={4}>
        <Glyph of="Person" size={36} />
        <Text name="OnlineCount" look={TextLooks.button} fontSize={40} align="left" x={22} width={76} />
      </node>
    </Pressable>
  </Timer>
);

/** The scoreboard, right under the score bar. */
export const UpperUI = () => (
  <node name="UpperUI" width={SCREEN.width} height={UPPER_PANEL_HEIGHT}>
    <Widget top={SCORE_BAR_ROOM} left={0} right={0} />
    <node name="Background">
      <Sliced src={art('UpperPanel')} />
      <Widget top={-SCORE_BAR_ROOM - BEYOND_SAFE_AREA} bottom={4} left={0} right={0} />
    </node>
    <Choice name="TeamGlowLeft" of={perTeam('Glow')} x={-330} y={16} width={700} height={250} />
    <Choice name="TeamGlowRight" of={perTeam('Glow')} x={330} y={16} width={700} height={250} />
    <Team name="TeamLeft" side={-1} />
    <Team name="TeamRight" side={1} />
    <Text name="Colon" look={TextLooks.title} text=":" y={SCORE_Y + 8} fontSize={120} opacity={150} />
    <Timer y={TIMER_Y} />
    <PenaltyUI y={TIMER_Y} />
    <QuickMatchStrip y={TIMER_Y} />
    <TeamScore name="ScoreLeft" side={-1} y={SCORE_Y} />
    <TeamScore name="ScoreRight" side={1} y={SCORE_Y} />
    <GoalInfo y={-540} />
    <GoalPointsStats y={-UPPER_PANEL_HEIGHT / 2 - 6} />
  </node>
);

/**
 * Not a child of UpperUI, so the bar counts from the top of its own parent and has to add up the
 * rooms above it. Half of the spare height centres it in its room, and 6 more lowers it: a room 40
 * higher than the bar gives 20 + 6 = 26.
 */
export const DistanceProgressBar = () => (
  <Bar scale={0.92}>
    <Widget top={SCORE_BAR_ROOM + UPPER_PANEL_HEIGHT + (DISTANCE_BAR_ROOM - BAR.height) / 2 + 6} />
  </Bar>
);
