import type { TeamAvatarViewVO } from './TeamAvatarViewVO';
import { TeamAvatarVO } from './TeamAvatarVO';
import type { TeamViewVO } from './TeamViewVO';

/** A team without its members, as schedules carry it. */
export class TeamGeneralVO {
  id!: string;
  name!: string;
  description!: string;
  /** The name of the team's country. */
  region!: string;
  uniform!: number;
  /** The three uniform colours, as indices into `TeamColors.LIST`. */
  colors!: number[];
  avatar: TeamAvatarVO | null = null;
  /** The lowest player level that may join. */
  levelLimit!: number;
  /** Joining needs the captain's approval. */
  accessLimited!: boolean;

  createAvatar(): TeamAvatarViewVO {
    return this.avatar?.createView() ?? TeamAvatarVO.DEFAULT_VIEW;
  }

  createView(): TeamViewVO {
    const { id, name, description, accessLimited } = this;
    return {
      id,
      name,
      description,
      teamAvatar: this.createAvatar(),
      countryName: this.region,
      accessLimited,
      isCaptain: false,
      canJoin: true,
    };
  }
}
