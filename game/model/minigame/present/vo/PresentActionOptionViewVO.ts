import type { TeamAvatarViewVO } from '#game/model/team/vo/TeamAvatarViewVO';
import type { PresentInfoVO } from './PresentInfoVO';

/** A present on its card, with the club that giver and receiver share. */
export interface PresentActionOptionViewVO extends PresentInfoVO {
  teamAvatar?: TeamAvatarViewVO;
  teamName?: string;
}
