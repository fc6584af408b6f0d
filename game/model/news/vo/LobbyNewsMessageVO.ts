import type { AvatarVO } from '#game/model/user/vo/AvatarVO';
import type { NewsMessageVO } from './NewsMessageVO';

/** One row of the news screen: a copy, which later changes of the message do not reach. */
export interface LobbyNewsMessageVO
  extends Pick<NewsMessageVO, 'messageId' | 'type' | 'reward' | 'action' | 'multiplier' | 'claimed' | 'seen'> {
  avatar: AvatarVO;
  username?: string;
  text?: string | null;
  time: number;
  buttonAvailable: boolean;
}
