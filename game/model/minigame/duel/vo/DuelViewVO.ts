import type { Ball3DVO } from '#game/model/stadium/vo/Ball3DVO';
import type { Player3DVO } from '#game/model/stadium/vo/Player3DVO';

/** What the actors of the duel's 3D scene wear. */
export interface DuelViewVO {
  player: Player3DVO;
  assistant: Player3DVO;
  defender: Player3DVO;
  ballSkin: Ball3DVO;
}
