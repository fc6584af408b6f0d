import { engine } from '#engine/core/Engine';
import { TeamColors } from '../TeamColors';
import type { TeamAvatarViewVO } from './TeamAvatarViewVO';
import { TeamCreationLogoVO } from './TeamCreationLogoVO';

const DEFAULT_FRAME = 7;
const DEFAULT_COLOR = 13;

/** A team's emblem. */
export class TeamAvatarVO {
  constructor(
    public frame: number,
    public pattern: number,
    public symbol: number,
    /** Background, pattern and symbol, as indices into `TeamColors.LIST`. */
    public colors: number[],
  ) {}

  /** Stands in wherever there is no emblem; a new record on every read. */
  static get DEFAULT_VIEW(): TeamAvatarViewVO {
    return new TeamAvatarVO(DEFAULT_FRAME, 1, 1, [DEFAULT_COLOR, DEFAULT_COLOR, DEFAULT_COLOR]).createView();
  }

  static generateRandomAvatar(): TeamAvatarVO {
    const below = (count: number) => Math.floor(engine.random() * count);
    return new TeamAvatarVO(
      1 + below(TeamColors.VARIANTS_FRAME),
      1 + below(TeamColors.VARIANTS_PATTERN),
      1 + below(TeamColors.VARIANTS_SYMBOL),
      Array.from({ length: 3 }, () => below(TeamColors.LIST.length)),
    );
  }

  createView(): TeamAvatarViewVO {
    return this.createDefaultLogo().toView(TeamColors.LIST);
  }

  /** A copy for the team wizard to edit. */
  createDefaultLogo(): TeamCreationLogoVO {
    return new TeamCreationLogoVO(this.frame, this.pattern, this.symbol, [...this.colors]);
  }
}
