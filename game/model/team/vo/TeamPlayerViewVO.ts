import type { AvatarVO } from '#game/model/user/vo/AvatarVO';

/** One row of a member list. */
export interface TeamPlayerViewVO {
  id: string;
  name: string;
  avatar: AvatarVO;
  /** From 1. */
  index: number;
  level: number;
  isCaptain?: boolean;
  isTrainee?: boolean;
  online?: boolean;
  lastSeen?: number | null;
  /** The captain may kick this member or hand over to him. */
  editable: boolean;
}
