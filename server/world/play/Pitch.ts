import { ContestSegmentType } from '#game/constants/contest/ContestSegmentType';
import { NetworkCodes } from '#game/constants/network/NetworkCodes';
import { SocketCustomEvent } from '#game/constants/network/SocketCustomEvent';
import type { GoalJson } from '#game/model/network/wire/contest';
import { Refusal } from '../../Refusal';
import { isQuickMatch, otherSide, participantIds, sideOf } from '../matches';
import { clamp } from '../rules';
import { isPerson, type Match, type Participant, type Person, type Player, type Side, type Squad } from '../State';
import type { World } from '../World';
import { PENALTY_DISTANCE, PITCH_LENGTH } from './tables';

const { ContestEvent } = SocketCustomEvent;

/** One player in one segment, at one stake. */
export interface Position<Who extends Player = Player> {
  match: Match;
  segmentId: number;
  side: Side;
  player: Who;
  stake: number;
}

export const hundredths = (metres: number) => Math.round(metres * 100) / 100;

export function isPenalty({ match, segmentId }: Position): boolean {
  return match.segments[segmentId].type === ContestSegmentType.PENALTY;
}

export function squadOf({ match, segmentId, side }: Position): Squad {
  return match.segments[segmentId][side];
}

/** The player's record in a squad; the first call enters the player. */
export function participantIn(squad: Squad, { id }: Player): Participant {
  let participant = squad.participants.find(({ userId }) => userId === id);
  if (!participant) {
    participant = { userId: id, multiplierScore: [], goalPoints: 0, totalPoints: 0 };
    squad.participants.unshift(participant);
  }
  return participant;
}

/** The moves of a match. Each changes the segment just as its event makes the client change its copy. */
export class Pitch {
  constructor(private readonly world: World) {}

  /** Where a person says he stands, if he may. */
  positionOf(person: Person, matchId: string, segmentId: number, stake = person.multiplier): Position<Person> {
    const { match, side } = this.world.timetable.ownMatch(person, matchId);
    this.requireOpen(match, segmentId);
    return { match, segmentId, side, player: person, stake };
  }

  /** A segment can be played as soon as the one before it has run out, so nobody waits for a kick-off. */
  requireOpen({ segments }: Match, segmentId: number): void {
    const isWaiting = segments.slice(0, segmentId).some(({ timeRange: [, end] }) => end > this.world.now);
    if (segments[segmentId]?.closed !== false || isWaiting) {
      throw new Refusal('The segment is not open', NetworkCodes.CONTEST_SEGMENT_IS_INVALID);
    }
  }

  isOpen({ match, segmentId, side, player }: Position): boolean {
    return !match.segments[segmentId].closed && sideOf(match, player) === side;
  }

  /** Everybody who may play for a side. */
  roster(match: Match, side: Side): Player[] {
    const { players, teams } = this.world;
    return players.byIds(
      isQuickMatch(match) ? participantIds(match, [side]) : teams.get(match.teamIds[side]).memberIds,
    );
  }

  /** Somebody of the other side: one of those named if there is such a one, else one who is there to play. */
  opponent({ match, side }: Position, named: unknown[] = []): Player | undefined {
    const roster = this.roster(match, otherSide(side));
    const choices = [roster.filter(({ id }) => named.includes(id)), roster.filter(({ online }) => online)];
    return this.world.random.pick(choices.find((choice) => choice.length > 0) ?? roster);
  }

  distance(position: Position): number {
    if (isPenalty(position)) return PENALTY_DISTANCE;
    const participant = squadOf(position).participants.find(({ userId }) => userId === position.player.id);
    return participant?.multiplierScore.find(({ multiplier }) => multiplier === position.stake)?.score ?? 0;
  }

  /** How far the player can still run. */
  room(position: Position): number {
    return isPenalty(position) || !this.isOpen(position) ? 0 : PITCH_LENGTH - this.distance(position);
  }

  /** A run of 0 only shows the player on the pitch. */
  run(position: Position, increment: number): void {
    const run = runOf(position);
    run.score = clamp(run.score + increment, 0, PITCH_LENGTH);
    const details = { increment, multiplier: position.stake, nickname: position.player.name };
    this.tell(position, ContestEvent.SERVER_CONTEST_SEGMENT_UPDATE, details);
  }

  /** No further than to the own goal. Nobody leaves the penalty spot. */
  dropBack(position: Position, metres: number): void {
    const lost = isPenalty(position) || !this.isOpen(position) ? 0 : Math.min(metres, this.distance(position));
    if (lost > 0) this.run(position, -lost);
  }

  /** A shot that earns goal points sends the player back to the own goal; after a save he tries again from there. */
  shoot(position: Position, points: number): void {
    if (points > 0) this.strike(position, points, 0);
    else this.strike(position, 0);
  }

  /** Adds goal points to the side's bar. Each time it is full, that is a goal. */
  strike(position: Position, points: number, nextDistance = runOf(position).score): void {
    const squad = squadOf(position);
    const striker = participantIn(squad, position.player);
    const bar = squad.goalPoints;
    bar.current += points;
    striker.goalPoints += points;
    striker.totalPoints += points;

    const goals = Array.from({ length: Math.floor(bar.current / bar.max) }, () => this.createGoal(position));
    if (goals.length > 0) {
      squad.goals.push(...goals);
      bar.current %= bar.max;
      for (const each of squad.participants) each.goalPoints = each === striker ? bar.current : 0;
      if (isPerson(position.player)) this.world.players.countGoals(position.player, goals.length);
    }
    runOf(position).score = nextDistance;
    this.tell(position, ContestEvent.SERVER_CONTEST_GOAL, {
      success: points > 0,
      goals,
      multiplier: position.stake,
      playerDistance: nextDistance,
      playerPoints: striker.goalPoints,
      playerPointsIncrement: points,
      goalPoints: bar,
    });
  }

  showEmoji(position: Position, emoji: number | null): void {
    participantIn(squadOf(position), position.player).emoji = emoji ?? undefined;
    this.tell(position, ContestEvent.SERVER_CONTEST_EMOJI_UPDATE, { emoji });
  }

  /** Whoever leaves a team takes his share out of its bars. The goals stay. */
  withdraw(player: Player, match: Match, side: Side): void {
    for (const [segmentId, { closed, [side]: squad }] of match.segments.entries()) {
      const leaver = squad.participants.find(({ userId }) => userId === player.id);
      if (closed || !leaver) continue;
      squad.participants = squad.participants.filter((each) => each !== leaver);
      squad.goalPoints.current -= leaver.goalPoints;
      const position = { match, segmentId, side, player, stake: player.multiplier };
      this.tell(position, ContestEvent.SERVER_CONTEST_PLAYER_REMOVED, { goalPoints: squad.goalPoints });
    }
  }

  private createGoal(position: Position): GoalJson {
    const [helper] = squadOf(position)
      .participants.filter(({ userId, goalPoints }) => userId !== position.player.id && goalPoints > 0)
      .sort((a, b) => b.goalPoints - a.goalPoints);
    return {
      id: this.world.createId('g'),
      minute: this.minute(position),
      striker: position.player.id,
      assist: helper?.userId,
      distance: Math.round(this.distance(position)),
      timestamp: this.world.now,
    };
  }

  /** The regular segments share ninety minutes; extra time is the thirty after them. */
  private minute(position: Position): number {
    const { match, segmentId } = position;
    const [start, end] = match.segments[segmentId].timeRange;
    const played = clamp((this.world.now - start) / Math.max(1, end - start), 0, 0.99);
    if (isPenalty(position)) return 91 + Math.floor(30 * played);
    const regular = match.segments.filter(({ type }) => type === ContestSegmentType.NORMAL).length;
    return 1 + Math.floor((90 * (segmentId + played)) / regular);
  }

  private tell({ match, segmentId, side, player }: Position, event: string, details: object): void {
    const payload = { contestId: match.id, segmentId, playerId: player.id, isLeft: side === 'L', ...details };
    this.world.pushes.push(this.world.timetable.audience(match), event, payload);
  }
}

/** A player has one distance for each stake. */
function runOf(position: Position): { score: number } {
  const runs = participantIn(squadOf(position), position.player).multiplierScore;
  let run = runs.find(({ multiplier }) => multiplier === position.stake);
  if (!run) {
    run = { multiplier: position.stake, score: 0 };
    runs.push(run);
  }
  return run;
}
