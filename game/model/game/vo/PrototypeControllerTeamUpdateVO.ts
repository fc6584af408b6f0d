import type { GamePlayerAvatarVO } from './GamePlayerAvatarVO';

/** The opposing team: its keeper, and the others. */
export interface PrototypeControllerTeamUpdateVO {
  team: GamePlayerAvatarVO[];
  opponent?: GamePlayerAvatarVO;
}
