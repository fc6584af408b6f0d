/** The way to the pages behind the carousel of competitions, and through their long lists. */
import { expect } from 'vitest';
import type { Node } from '#engine/core/Node';
import { Label } from '#engine/text/Label';
import { ScrollView } from '#engine/ui/ScrollView';
import { RANKING_LINE } from '#kit';
import { playFor, until } from './backend';
import { centerOf, drag, tap } from './engine';
import { requireShown } from './road';
import { isAllowed } from './scene';

const PITCH = RANKING_LINE.height + RANKING_LINE.spacing;
/** More than the test's fling covers in a frame, and less than a range is long. */
const LONGEST_STEP = 2 * PITCH;

/** Turns the carousel until the entry is in sight, and taps it. */
export async function openFromCarousel(entry: string): Promise<void> {
  const carousel = requireShown('MatchSelection/Header/ScrollView');
  const node = carousel.require(`Mask/Content/${entry}`);
  for (let turns = 0; turns < 20 && Math.abs(centerOf(node).x - centerOf(carousel).x) > 400; turns++) {
    drag(carousel, { x: -360, y: 0 }, 400);
    await playFor(1500);
  }
  tap(node);
  await until(() => !carousel.activeInHierarchy && isAllowed());
  await playFor(50);
}

export const rankOf = (line: Node): number => Number(line.requireComponent(Label, 'Left/LabelRank').string);

export const scrollingLines = (list: Node): readonly Node[] => list.require('ScrollView/Layout').children;

export const isInSight = (line: Node, view: Node): boolean =>
  Math.abs(centerOf(line).y - centerOf(view).y) < view.height / 2;

/** Flings until the rank is in sight. In every frame the ranks are consecutive, drawn, and near where they were. */
export async function flingTo(list: Node, rank: number): Promise<void> {
  const view = list.require('ScrollView');
  const scroll = view.requireComponent(ScrollView);
  const y = rank > rankOf(scrollingLines(list)[0]) ? 500 : -500;
  const hasArrived = () => scrollingLines(list).some((line) => rankOf(line) === rank && isInSight(line, view));
  const placeOfRankZero = ([line] = scrollingLines(list)) => centerOf(line).y + rankOf(line) * PITCH;

  for (let flings = 0; !hasArrived(); flings++) {
    expect(flings).toBeLessThan(200);
    drag(view, { x: 0, y }, 80);
    let place = placeOfRankZero();
    await until(() => {
      const lines = scrollingLines(list);
      const isWhole = lines.every(
        (line, index) => rankOf(line) === rankOf(lines[0]) + index && (line.opacity > 0 || !isInSight(line, view)),
      );
      const step = Math.abs(placeOfRankZero() - place);
      if (!isWhole || lines.length > 30 || step > LONGEST_STEP) expect.fail(`${lines.map(rankOf)} moved by ${step}`);
      place = placeOfRankZero();
      return !scroll.isAutoScrolling && isAllowed();
    });
  }
}
