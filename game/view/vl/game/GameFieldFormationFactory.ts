/*
 * Draws a formation for one team, scripted if the tutorial number has one and random otherwise,
 * and gives each place in it a speed of its own. Opponents also get two lines that bend their
 * advance, while the player's team follows his progress directly.
 */
import { RandomUtils } from '#game/utils/RandomUtils';
import type { RowRange } from '#game/view/component/GameFieldColumnComponent';
import { GameFieldFormation, type Player, type ProgressFunctionParameters } from './GameFieldFormation';

type Entry = Omit<Player, 'speed'> & { speeds: readonly [slowest: number, fastest: number] };

const LOW: RowRange = [0, 4];
const MIDDLE: RowRange = [2, 6];
const HIGH: RowRange = [4, 8];

const role =
  (columns: Entry['columns'], speeds: Entry['speeds']) =>
  (rows: RowRange, defaultRow: number): Entry => ({ columns, speeds, rows, defaultRow });

const keeper = role([0, 0], [0, 0])([0, 0], 0);
/**
 * Speed scales the way from the first column to the last. At full progress a back with 0.5 gets
 * only to column 2, while one with 1.2 is in column 3 from a progress of 0.625.
 */
const back = role([1, 3], [0.5, 1.2]);
const mid = role([3, 6], [0.7, 1.3]);
const front = role([4, 9], [0.8, 1.2]);
const runner = role([1, 9], [1, 1]);

/**
 * The keeper comes first because the line-up puts the opponent whom the player faces at index 0.
 */
const FORMATIONS = [
  [keeper, back(LOW, 1), back(HIGH, 7), back(MIDDLE, 4), mid(LOW, 2), mid(HIGH, 6), front(LOW, 1), front(HIGH, 7)],
  [keeper, back(LOW, 1), back(HIGH, 7), back(MIDDLE, 4), mid(LOW, 3), mid(HIGH, 5), front(LOW, 2), front(HIGH, 6)],
  [keeper, back(LOW, 1), back(HIGH, 7), mid(MIDDLE, 4), mid(LOW, 2), mid(HIGH, 6), front(LOW, 1), front(HIGH, 7)],
  [keeper, back(LOW, 2), back(HIGH, 5), mid(LOW, 1), mid(HIGH, 7), front(LOW, 2), front(HIGH, 6), front(MIDDLE, 4)],
  [keeper, back(LOW, 1), back(HIGH, 7), mid(LOW, 2), mid(HIGH, 6), front(LOW, 1), front(HIGH, 7), front(MIDDLE, 4)],
];

const TUTORIAL_FORMATIONS = new Map<number | undefined, Entry[]>([
  [1, [keeper, runner([4, 4], 4)]],
  [2, [keeper, back(LOW, 1), back(HIGH, 7), mid(MIDDLE, 4), runner([3, 5], 4)]],
]);

export class GameFieldFormationFactory {
  static getRandomFormation(isMyTeam: boolean, tutorialFormation?: number): GameFieldFormation {
    const scripted = TUTORIAL_FORMATIONS.get(tutorialFormation);
    const players = (scripted ?? RandomUtils.getRandomItem(FORMATIONS)).map(({ speeds, ...entry }) => ({
      ...entry,
      speed: RandomUtils.getRandomFloat(...speeds),
    }));
    const progressFunction = isMyTeam ? undefined : GameFieldFormationFactory.getRandomFunctionParameters();
    return new GameFieldFormation(players, progressFunction, scripted !== undefined);
  }

  /** The opponents come out to meet the player, then fall back to their own end as he goes on. */
  private static getRandomFunctionParameters(): ProgressFunctionParameters[] {
    const peak = RandomUtils.getRandomFloat(0.4, 0.5);
    const advance = { k: RandomUtils.getRandomFloat(0.8, 1.1), b: RandomUtils.getRandomFloat(0.1, 0.3) };
    // Both lines meet at the peak. With a peak of 0.45, k of 1 and b of 0.2, the turning point is
    // 0.25 and retreat is 0.6: both lines give 0.45 there, and the second falls to 0 at progress
    // 1. The ranges keep the turning point at 0.5 or less, so the division holds.
    const turningPoint = (peak - advance.b) / advance.k;
    const retreat = peak / (1 - turningPoint);
    return [advance, { k: -retreat, b: retreat }];
  }
}
