import type { AvatarVO } from '#game/model/user/vo/AvatarVO';

/** A player as the server describes one. */
export class GeneralPlayerVO {
  id!: string;
  name!: string;
  level!: number;
  /** The player's face. */
  viewType!: number;
  avatar!: AvatarVO;
  country?: string;
}
