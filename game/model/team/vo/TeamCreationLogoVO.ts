import type { Color } from '#engine/math/Color';
import type { TeamAvatarViewVO } from './TeamAvatarViewVO';

/** An emblem as the team wizard edits it. */
export class TeamCreationLogoVO {
  constructor(
    public frame: number,
    public pattern: number,
    public symbol: number,
    /** Background, pattern and symbol, as indices into the colours on offer. */
    public colors: number[],
  ) {}

  toView(palette: readonly Color[]): TeamAvatarViewVO {
    const { frame, pattern, symbol } = this;
    return { frame, pattern, symbol, colors: this.colors.map((index) => palette[index]) };
  }
}
