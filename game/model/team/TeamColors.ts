import { Color } from '#engine/math/Color';

/** The palette of emblems and uniforms, and how many variants of each there are. Variants count from 1. */
export class TeamColors {
  static readonly VARIANTS_FRAME = 10;
  static readonly VARIANTS_PATTERN = 10;
  static readonly VARIANTS_SYMBOL = 10;
  static readonly VARIANTS_UNIFORM = 9;
  static readonly UNIFORM_COLOR_COUNT = 3;

  /** Records store indices into this list. */
  static readonly LIST: readonly Color[] = [
    new Color(247, 255, 18),
    new Color(251, 187, 0),
    new Color(226, 15, 13),
    new Color(152, 3, 40),
    new Color(167, 0, 66),
    new Color(46, 82, 170),
    new Color(149, 200, 255),
    new Color(80, 64, 143),
    new Color(255, 102, 0),
    new Color(246, 149, 255),
    new Color(3, 70, 148),
    new Color(0, 128, 87),
    new Color(8, 168, 80),
    new Color(235, 235, 235),
    new Color(10, 13, 28),
    new Color(79, 41, 30),
  ];

  /** The uniform of a player without a team. */
  static readonly DEFAULT_INDICES: readonly number[] = [13, 12, 12];
  static readonly DEFAULT: readonly Color[] = TeamColors.mapColors(TeamColors.DEFAULT_INDICES);

  static mapColors(indices: readonly number[]): Color[] {
    return indices.map((index) => TeamColors.LIST[index] ?? Color.WHITE);
  }
}
