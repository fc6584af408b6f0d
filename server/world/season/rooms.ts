/** What follows from the fixtures of a room, and from nothing else. */
import { otherSide } from '../matches';
import { type Fixture, type Room, SIDES, type Side } from '../State';
import { PLAY_OFF_SIZE, TABLE_POINTS } from './competitions';

interface Standing {
  teamId: string;
  win: number;
  draw: number;
  loss: number;
  points: number;
  scored: number;
  conceded: number;
}

export function sideIn({ teamIds }: Fixture, teamId: string): Side | undefined {
  return SIDES.find((side) => teamIds[side] === teamId);
}

export function isPlayedOut({ rounds }: Room): boolean {
  return rounds.every(({ played }) => played);
}

/** Leader first. */
export function tableOf({ teamIds, rounds }: Room): Standing[] {
  const lines = new Map(
    teamIds.map((teamId) => [teamId, { teamId, win: 0, draw: 0, loss: 0, points: 0, scored: 0, conceded: 0 }]),
  );
  for (const { teamIds: sides, goals } of rounds.flatMap(({ fixtures }) => fixtures)) {
    for (const side of SIDES) {
      const line = lines.get(sides[side] ?? '');
      if (line && goals) count(line, goals[side], goals[otherSide(side)]);
    }
  }
  return [...lines.values()].sort(byMerit);
}

function count(line: Standing, scored: number, conceded: number): void {
  const result = scored > conceded ? 'win' : scored < conceded ? 'loss' : 'draw';
  line[result]++;
  line.points += TABLE_POINTS[result];
  line.scored += scored;
  line.conceded += conceded;
}

function byMerit(a: Standing, b: Standing): number {
  return b.points - a.points || b.scored - b.conceded - (a.scored - a.conceded) || b.scored - a.scored;
}

export function bracketSize(teams: number): number {
  return 2 ** Math.ceil(Math.log2(teams));
}

export function playOffSize(groups: number): number {
  return Math.max(PLAY_OFF_SIZE, bracketSize(groups));
}

/** Who would reach the play-off now, best first: every group's leader, then the best of the others. */
export function qualifiers(groups: Room[]): string[] {
  return groups
    .flatMap((group) => tableOf(group).map((line, place) => ({ ...line, place })))
    .sort((a, b) => a.place - b.place || byMerit(a, b))
    .slice(0, playOffSize(groups.length))
    .map(({ teamId }) => teamId);
}

/** Of a knock-out fixture; nobody while it is open. */
export function outcomeOf({ teamIds, goals }: Fixture): { winner?: string; loser?: string } {
  if (!goals) return {};
  const side = goals.L > goals.R ? 'L' : 'R';
  return { winner: teamIds[side], loser: teamIds[otherSide(side)] };
}

/** The teams by place. A bracket names its first three, once it is played out. */
export function placesOf(room: Room): (string | undefined)[] {
  if (room.stage === 'table') return tableOf(room).map(({ teamId }) => teamId);
  if (!isPlayedOut(room)) return [];
  const [final, thirdPlace] = room.rounds[room.rounds.length - 1].fixtures.map(outcomeOf);
  return [final.winner, final.loser, thirdPlace.winner];
}

/** One turn of an all-play-all: the first team stands, the others move round it. Of an odd number, one rests. */
export function pairings(teamIds: string[], turn: number): Record<Side, string>[] {
  const [first, ...others] = teamIds.length % 2 === 0 ? teamIds : [undefined, ...teamIds];
  const circle = [first, ...others.map((_, index) => others[(index + turn) % others.length])];
  return circle.slice(0, circle.length / 2).flatMap((one, index) => {
    const other = circle[circle.length - 1 - index];
    if (!one || !other) return [];
    return turn % 2 === 0 ? { L: one, R: other } : { L: other, R: one };
  });
}

/** A ranking in the order in which neighbours meet in an all-play-all's first turn, and the best and the worst late. */
export function foldRanking(teamIds: string[]): string[] {
  const every = (remainder: number) => teamIds.filter((_, rank) => rank % 2 === remainder);
  return [...every(0), ...every(1).reverse()];
}

/** The seeds, from 0, down a bracket's first round: the best meets the worst, and the two best only in the final. */
export function seedOrder(size: number): number[] {
  return size === 1 ? [0] : seedOrder(size / 2).flatMap((seed) => [seed, size - 1 - seed]);
}
