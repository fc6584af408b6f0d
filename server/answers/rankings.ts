/** A page of a long ranking: the lines that the client asked for, and the length of the whole. */
interface Page<Line> {
  size: number;
  standings: Line[];
}

type LineOf<Entry, Line> = (entry: Entry, rank: number) => Line;

const PINNED = 3;
const WINDOW = 20;
const LONGEST_RANGE = 100;

/** The top three, and one window of ranks around the player's own entry. */
export function firstPage<Entry, Line>(
  ranking: Entry[],
  own: Entry | undefined,
  line: LineOf<Entry, Line>,
): Page<Line> {
  const ownRank = own === undefined ? 0 : ranking.indexOf(own) + 1;
  const from = Math.max(PINNED + 1, Math.min(ownRank - WINDOW / 2, ranking.length - WINDOW + 1));
  const [top, window] = [rangePage(ranking, [1, PINNED], line), rangePage(ranking, [from, from + WINDOW - 1], line)];
  return { size: ranking.length, standings: [...top.standings, ...window.standings] };
}

/** Both ends included. */
export function rangePage<Entry, Line>(
  ranking: Entry[],
  [from, to]: [number, number],
  line: LineOf<Entry, Line>,
): Page<Line> {
  const first = Math.max(1, from);
  const entries = ranking.slice(first - 1, Math.max(0, to)).slice(0, LONGEST_RANGE);
  return { size: ranking.length, standings: entries.map((entry, index) => line(entry, first + index)) };
}
