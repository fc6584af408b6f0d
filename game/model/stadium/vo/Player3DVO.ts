import type { Color } from '#engine/math/Color';
import type { TeamVO } from '#game/model/team/vo/TeamVO';
import { TeamColors } from '../../team/TeamColors';

/** What a 3D footballer wears. */
export class Player3DVO {
  constructor(
    /** The pattern, from 1. */
    readonly uniform: number,
    readonly colors: readonly Color[],
  ) {}

  /** Without a team, the plain kit in the default colours. */
  static of(team: TeamVO | null | undefined): Player3DVO {
    return team ? new Player3DVO(team.uniform, team.getTeamColors()) : new Player3DVO(1, TeamColors.DEFAULT);
  }
}
