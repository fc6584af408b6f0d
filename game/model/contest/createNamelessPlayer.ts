import { AvatarVO } from '#game/model/user/vo/AvatarVO';
import { I18n } from '#game/utils/I18n';
import { RandomUtils } from '#game/utils/RandomUtils';

const PLACEHOLDER_PICTURES = 9;

/** Stands for somebody who took part in a match, but whom his team's record does not list. */
export function createNamelessPlayer(): { name: string; avatar: AvatarVO } {
  return {
    name: I18n.get('game.playerPlaceholderName'),
    avatar: new AvatarVO(null, RandomUtils.getRandomNumber(1, PLACEHOLDER_PICTURES)),
  };
}
