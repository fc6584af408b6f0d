import type { Size } from '../../engine/math/geometry';

export const PAGE_SIZE = 2048;
const WIDTH_STEP = 16;

type Placed<Cell> = Cell & { x: number; y: number };

/** Spreads the cells over pages. Empty room costs as much memory as a picture, so every page width is tried. */
export function pack<Cell extends Size>(cells: readonly Cell[]): Placed<Cell>[][] {
  const tallestFirst = [...cells].sort((a, b) => b.height - a.height || b.width - a.width);
  const widest = Math.max(...cells.map(({ width }) => width));
  const tries: Placed<Cell>[][][] = [];
  for (let width = PAGE_SIZE; width >= widest; width -= WIDTH_STEP) tries.push(fillPages(tallestFirst, width));
  return tries.sort((a, b) => a.length - b.length || area(a) - area(b))[0];
}

const area = (pages: Placed<Size>[][]) =>
  pages.reduce((sum, page) => sum + Math.max(...page.map(right)) * Math.max(...page.map(bottom)), 0);
const right = ({ x, width }: Placed<Size>) => x + width;
const bottom = ({ y, height }: Placed<Size>) => y + height;

function fillPages<Cell extends Size>(cells: readonly Cell[], width: number): Placed<Cell>[][] {
  const pages: Placed<Cell>[][] = [[]];
  for (const cell of cells) {
    const page = pages[pages.length - 1];
    const placed = highestPlace(cell, page, width);
    if (bottom(placed) <= PAGE_SIZE) page.push(placed);
    else pages.push([{ ...cell, x: 0, y: 0 }]);
  }
  return pages;
}

/** Lets the cell rise, at the page's edge and beside each other cell, until it meets one. */
function highestPlace<Cell extends Size>(cell: Cell, page: readonly Placed<Size>[], width: number): Placed<Cell> {
  let best = { x: 0, y: Number.POSITIVE_INFINITY };
  for (const x of new Set([0, ...page.map(right)])) {
    if (x + cell.width > width) continue;
    const above = page.filter((other) => other.x < x + cell.width && right(other) > x);
    const y = Math.max(0, ...above.map(bottom));
    if (y < best.y) best = { x, y };
  }
  return { ...cell, ...best };
}
