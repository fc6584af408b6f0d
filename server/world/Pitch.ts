/*
 * Applies runs, shots and emojis to the squads of a segment and tells the match's audience about
 * each. A position names the match, segment, side and player, and the helpers below find the
 * squad, the participant and the run from it. They return the stored objects, so a change made to
 * them is a change to the match. Goal points gather in a bar shared by the squad, and a full bar
 * becomes a goal.
 */
import { ContestSegmentType } from '#game/constants/contest/ContestSegmentType';
import { SocketCustomEvent } from '#game/constants/network/SocketCustomEvent';
import type { GoalJson } from '#game/model/network/wire/contest';
import { PENALTY_DISTANCE, PITCH_LENGTH } from './rules';
import type { Match, Participant, Player, Side, Squad } from './State';
import type { World } from './World';

const { ContestEvent } = SocketCustomEvent;

/** One player in one open segment. */
export interface Position {
  match: Match;
  /**
   * Also the index into the match's segments.
   */
  segmentId: number;
  side: Side;
  player: Player;
}

/** The player's record in a squad; the first call enters the player. */
export function participantIn(squad: Squad, { id }: Player): Participant {
  let participant = squad.participants.find(({ userId }) => userId === id);
  if (!participant) {
    participant = { userId: id, multiplierScore: [], goalPoints: 0, totalPoints: 0 };
    // Newcomers go to the front, so the list runs from the latest to the earliest.
    squad.participants.unshift(participant);
  }
  return participant;
}

/** The moves of a match. Each changes the segment just as its event makes the client change its copy. */
export class Pitch {
  constructor(private readonly world: World) {}

  distance(position: Position): number {
    return isPenalty(position) ? PENALTY_DISTANCE : runOf(position).score;
  }

  run(position: Position, metres: number): void {
    const { multiplier, name } = position.player;
    const run = runOf(position);
    // A run stops at PITCH_LENGTH: with 3 metres left, a move of 10 adds 3. The event carries this
    // shortened step, so that the client's copy stays equal.
    const increment = Math.min(metres, PITCH_LENGTH - run.score);
    run.score += increment;
    this.tell(position, ContestEvent.SERVER_CONTEST_SEGMENT_UPDATE, { increment, multiplier, nickname: name });
  }

  /** A shot on target earns goal points, a miss earns 0. Either way the player starts again from the own goal. */
  shoot(position: Position, points: number): void {
    const squad = squadOf(position);
    const striker = participantIn(squad, position.player);
    const bar = squad.goalPoints;
    bar.current += points;
    striker.goalPoints += points;
    striker.totalPoints += points;

    // One strong shot can score several goals: with 70 in a bar of 100, 150 points make 220, which
    // gives two goals and leaves 20. The goals are created before anything is reset, because
    // createGoal reads the helpers' goal points and the striker's distance.
    const goals = Array.from({ length: Math.floor(bar.current / bar.max) }, () => this.createGoal(position));
    if (goals.length > 0) {
      squad.goals.push(...goals);
      bar.current %= bar.max;
      // The striker keeps what is left in the bar as his own share, and the others start from 0.
      // An old contribution therefore earns no assist for a later goal.
      for (const each of squad.participants) each.goalPoints = each === striker ? bar.current : 0;
    }
    // Only the run of the player's present multiplier goes back to 0; those of his other
    // multipliers stay.
    runOf(position).score = 0;
    this.tell(position, ContestEvent.SERVER_CONTEST_GOAL, {
      success: points > 0,
      goals,
      multiplier: position.player.multiplier,
      playerDistance: 0,
      playerPoints: striker.goalPoints,
      playerPointsIncrement: points,
      goalPoints: bar,
    });
  }

  showEmoji(position: Position, emoji: number): void {
    participantIn(squadOf(position), position.player).emoji = emoji;
    this.tell(position, ContestEvent.SERVER_CONTEST_EMOJI_UPDATE, { emoji });
  }

  private createGoal(position: Position): GoalJson {
    // The assist goes to the teammate with the most goal points since the last goal. If nobody
    // else has added any, the goal has no assist.
    const [helper] = squadOf(position)
      .participants.filter(({ userId, goalPoints }) => userId !== position.player.id && goalPoints > 0)
      .sort((a, b) => b.goalPoints - a.goalPoints);
    return {
      id: this.world.createId('g'),
      minute: this.minute(position),
      striker: position.player.id,
      assist: helper?.userId,
      distance: this.distance(position),
      timestamp: this.world.now,
    };
  }

  /** The regular segments share ninety minutes; extra time is the thirty after them. */
  private minute(position: Position): number {
    const { match, segmentId } = position;
    const [start, end] = match.segments[segmentId].timeRange;
    const played = (this.world.now - start) / (end - start);
    // Halfway through a penalty segment this gives 91 + 15, minute 106.
    if (isPenalty(position)) return 91 + Math.floor(30 * played);
    const regular = match.segments.filter(({ type }) => type === ContestSegmentType.NORMAL).length;
    // The segment's index serves as the number of segments already played. Halfway through the
    // second of three, 90 * 1.5 / 3 is 45, which is shown as minute 46.
    return 1 + Math.floor((90 * (segmentId + played)) / regular);
  }

  private tell({ match, segmentId, side, player }: Position, event: string, details: object): void {
    const payload = { contestId: match.id, segmentId, playerId: player.id, isLeft: side === 'L', ...details };
    this.world.pushes.push(this.world.timetable.audience(match), event, payload);
  }
}

function isPenalty({ match, segmentId }: Position): boolean {
  return match.segments[segmentId].type === ContestSegmentType.PENALTY;
}

function squadOf({ match, segmentId, side }: Position): Squad {
  return match.segments[segmentId][side];
}

/** A player has one distance for each multiplier. */
function runOf(position: Position): { score: number } {
  // Changing the multiplier switches to another run and leaves the old one waiting at its
  // distance.
  const { multiplier } = position.player;
  const runs = participantIn(squadOf(position), position.player).multiplierScore;
  let run = runs.find((each) => each.multiplier === multiplier);
  if (!run) {
    run = { multiplier, score: 0 };
    // The run is stored as soon as it is asked for, even by a mere reading of the distance.
    runs.push(run);
  }
  return run;
}
