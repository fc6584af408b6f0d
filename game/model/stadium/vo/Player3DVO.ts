import type { Color } from '#engine/math/Color';
import type { TeamVO } from '#game/model/team/vo/TeamVO';
import { TeamColors } from '../../team/TeamColors';

/** What a 3D footballer wears, and whom he takes after. */
export class Player3DVO {
  constructor(
    /** The pattern, from 1. */
    readonly uniform: number,
    readonly colors: readonly Color[],
    /** The number of a built-in portrait. Without one he stays as he is. */
    readonly portrait?: number | null,
  ) {}

  /** Without a team, the plain kit in the default colours. */
  static of(team: TeamVO | null | undefined, portrait?: number | null): Player3DVO {
    return team
      ? new Player3DVO(team.uniform, team.getTeamColors(), portrait)
      : new Player3DVO(1, TeamColors.DEFAULT, portrait);
  }
}
