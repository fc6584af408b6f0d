/*
 * Drives a paged ranking list by hand, with the test itself standing in for the server. Before a
 * test runs, a fresh list is mounted from a small subclass of the abstract view logic, and the
 * ranges it requests are collected in `asked`. Tests then fill the list with made-up lines, emit
 * scroll events at either end, answer the recorded ranges, and compare the ranks on show. `list`
 * and `asked` are shared by the helpers, so these work only once the setup has run.
 */
import { beforeEach, expect, it } from 'vitest';
import type { Node } from '#engine/core/Node';
import { ScrollEvent } from '#engine/ui/ScrollEvent';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import type { RankRange } from '#game/model/leaderboard/vo/RankRange';
import { AbstractLeaderboardLineViewLogic } from '#game/view/vl/leaderboard/AbstractLeaderboardLineViewLogic';
import { AbstractLeaderboardViewLogic } from '#game/view/vl/leaderboard/AbstractLeaderboardViewLogic';
import { RankingList } from '#kit';
import { advance, bootEngine, fetchAssets, mountLoaded } from '#test/support/engine';
import { isInSight, rankOf, scrollingLines } from '#test/support/rankings';

const { TO_TOP, TO_BOTTOM } = ScrollEvent;
/**
 * Windows must reach rank 190 to contain a line marked as the player's own; those starting at 4
 * never do here.
 */
const MY_RANK = 190;

class Line extends AbstractLeaderboardLineViewLogic {}

class List extends AbstractLeaderboardViewLogic {
  protected readonly _linePrefab = AssetsNames.LEADERBOARD_GLOBAL_LINE;
  protected override readonly _myLinePrefab = AssetsNames.LEADERBOARD_LINE;

  protected createLineViewLogic(node: Node): Line {
    return new Line(node);
  }
}

let list: List;
let asked: RankRange[];

/**
 * Both ends are included, so 21 to 31 gives eleven ranks, and 4 to 3 gives an empty array.
 */
const span = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, index) => from + index);
const linesOf = (ranks: number[]) => ranks.map((rank) => ({ id: `${rank}`, rank, name: 'A', isMy: rank === MY_RANK }));
/**
 * The top three go in ahead of the window, so the window [4, 3] stands for a ranking of just three
 * lines.
 */
const fill = ([from, to]: RankRange, size?: number) =>
  list.setLines({ lines: linesOf([1, 2, 3, ...span(from, to)]), size });
const answer = (from: number, to: number) => list.addLines({ lines: linesOf(span(from, to)) });
const reach = (end: string) => list.viewData.require('ScrollView').emit(end);
const shownRanks = () => scrollingLines(list.viewData).map(rankOf);

beforeEach(async () => {
  bootEngine();
  await fetchAssets([AssetsNames.LEADERBOARD_GLOBAL_LINE, AssetsNames.LEADERBOARD_LINE]);
  list = new List(
    await mountLoaded(
      <node width={1080} height={1400}>
        <RankingList top={0} />
      </node>,
    ),
  );
  asked = [];
  list.addEventListener(List.SCROLLED_TO_LOAD, ({ data }) => asked.push(data));
});

it('says so while nobody is ranked', () => {
  const isNoted = () => list.viewData.require('NoLines').active;
  list.setLines({ lines: [] });
  expect(isNoted()).toBe(true);
  fill([4, 20]);
  expect(isNoted()).toBe(false);
});

// Ranges are eleven ranks long and clipped at both limits. After 20 comes 21 to 31, but a size of
// 25 cuts that to 21 to 25. Upwards from 5 only rank 4 is left, since 1 to 3 are pinned. Without a
// known size nothing is asked at the bottom.
it.each<[RankRange, number | undefined, string, RankRange[]]>([
  [[4, 20], 1000, TO_BOTTOM, [[21, 31]]],
  [[4, 20], 25, TO_BOTTOM, [[21, 25]]],
  [[4, 25], 25, TO_BOTTOM, []],
  [[180, 200], 1000, TO_TOP, [[169, 179]]],
  [[5, 20], 1000, TO_TOP, [[4, 4]]],
  [[4, 20], 1000, TO_TOP, []],
  [[4, 20], undefined, TO_BOTTOM, []],
  [[4, 3], 3, TO_TOP, []],
])('the window %j of %s ranks, at %s, asks once for %j', (window, size, end, ranges) => {
  fill(window, size);
  reach(end);
  // The first range is still unanswered here, so reaching the end again must not add a second
  // request.
  reach(end);
  expect(asked).toEqual(ranges);
});

it('keeps thirty lines under the top three, and serves the way back from what it has seen', () => {
  fill([4, 20], 1000);
  for (let page = 0; page < 3; page++) {
    reach(TO_BOTTOM);
    answer(...asked[page]);
  }
  // The answers add 21 to 53. Thirty lines ending at 53 start at 24, so 4 to 23 have been dropped
  // from view.
  expect(shownRanks()).toEqual(span(24, 53));
  for (let page = 0; page < 3; page++) reach(TO_TOP);
  expect(shownRanks()).toEqual(span(4, 33));
  expect(list.viewData.require('PinnedContainer').children.map(rankOf)).toEqual([1, 2, 3]);
  expect(asked).toHaveLength(3);
});

it("opens at the player's line, which keeps its own prefab when it leaves the window and comes back", () => {
  fill([180, 200], 1000);
  advance();
  // In this list the medals child is found on the player's own prefab only, which makes it a
  // marker for that line.
  const withMedals = () => scrollingLines(list.viewData).filter((line) => line.find('Left/Medals'));
  const [mine] = withMedals();
  expect([rankOf(mine), isInSight(mine, list.viewData.require('ScrollView'))]).toEqual([MY_RANK, true]);
  // Two pages extend the window to 222, and the thirty lines kept then start at 193, past rank
  // 190.
  for (let page = 0; page < 2; page++) {
    reach(TO_BOTTOM);
    answer(...asked[page]);
  }
  expect(withMedals()).toHaveLength(0);
  reach(TO_TOP);
  // Comparing with `mine` proves that the very same node returns, not a new one of the same
  // prefab.
  expect(withMedals().map((line) => line === mine && rankOf(line))).toEqual([MY_RANK]);
});

// The arrays in the middle column just run two calls in order; their values are ignored.
it.each<[string, () => void, number[]]>([
  ['is empty', () => list.addLines({ lines: [] }), span(4, 20)],
  ['finds the list emptied', () => [list.destroy(), answer(21, 31)], []],
  ['finds another window', () => [fill([50, 60], 1000), answer(21, 31)], span(50, 60)],
])('a range that %s only unlocks the list', (_, happen, ranks) => {
  fill([4, 20], 1000);
  reach(TO_BOTTOM);
  happen();
  expect(shownRanks()).toEqual(ranks);
  fill([4, 20], 1000);
  reach(TO_BOTTOM);
  expect(asked).toHaveLength(2);
});

it('leaves no live node behind when it is emptied', () => {
  fill([4, 20], 1000);
  // The nodes are collected before the list goes: 3 pinned and 17 scrolling lines make the 20
  // checked below.
  const nodes = [...list.viewData.require('PinnedContainer').children, ...scrollingLines(list.viewData)];
  list.destroy();
  advance();
  expect(nodes.map(({ isValid }) => isValid)).toEqual(Array(20).fill(false));
});
