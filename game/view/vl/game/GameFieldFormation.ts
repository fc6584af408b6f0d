import { MathUtils } from '#game/utils/MathUtils';
import type { RowRange } from '#game/view/component/GameFieldColumnComponent';

/** One place in a formation. Its columns count from its own team's end, its rows from the bottom. */
export interface Player {
  columns: readonly [first: number, last: number];
  rows: RowRange;
  /** Where he stands until he leaves his first column. */
  defaultRow: number;
  speed: number;
}

export interface Position {
  column: number;
  availableRowRange: RowRange;
}

/** The line k × progress + b. */
export interface ProgressFunctionParameters {
  k: number;
  b: number;
}

/** Where a team's players stand as the player advances: progress is 0 at his own end and 1 at the far one. */
export class GameFieldFormation {
  constructor(
    private readonly players: readonly Player[],
    /** The team follows the lowest of these lines instead of the progress itself. */
    private readonly progressFunction?: readonly ProgressFunctionParameters[],
    /** The last entry is the player's own. */
    readonly tutorialFormation = false,
  ) {}

  get lastIndex(): number {
    return this.players.length - 1;
  }

  /** Players beyond the last entry share it. */
  evaluatePosition(index: number, progress: number): Position {
    const { columns, rows, defaultRow, speed } = this.players[Math.min(index, this.lastIndex)];
    const [first, last] = columns;
    const column = MathUtils.clamp(first + Math.round((last - first) * this.follow(progress) * speed), first, last);
    return { column, availableRowRange: column > first ? rows : [defaultRow, defaultRow] };
  }

  private follow(progress: number): number {
    if (!this.progressFunction) return progress;
    const values = this.progressFunction.map(({ k, b }) => MathUtils.evaluateLinearFunction(progress, k, b));
    return Math.min(1, ...values.filter((value) => value >= 0));
  }
}
