import { RandomUtils } from '#game/utils/RandomUtils';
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
    return new TeamAvatarVO(
      RandomUtils.getRandomNumber(1, TeamColors.VARIANTS_FRAME),
      RandomUtils.getRandomNumber(1, TeamColors.VARIANTS_PATTERN),
      RandomUtils.getRandomNumber(1, TeamColors.VARIANTS_SYMBOL),
      Array.from({ length: 3 }, () => RandomUtils.getRandomNumber(0, TeamColors.LIST.length - 1)),
    );
  }

  static fromLogo({ frame, pattern, symbol, colors }: TeamCreationLogoVO): TeamAvatarVO {
    return new TeamAvatarVO(frame, pattern, symbol, [...colors]);
  }

  createView(): TeamAvatarViewVO {
    return this.createDefaultLogo().toView(TeamColors.LIST);
  }

  /** A copy for the team wizard to edit. */
  createDefaultLogo(): TeamCreationLogoVO {
    return new TeamCreationLogoVO(this.frame, this.pattern, this.symbol, [...this.colors]);
  }
}
