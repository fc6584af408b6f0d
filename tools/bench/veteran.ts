import { GoodsType } from '#game/constants/score/GoodsType';
import type { Backend } from '#server/Backend';
import { levelStart } from '#server/world/rules';

/** The next new account has every feature unlocked, energy for a long game, and a level-up in its first turns. */
export function expectVeteran({ switches }: Backend): void {
  switches.forNewcomer(() => {
    switches.setBalance(GoodsType.EXPERIENCE, levelStart(41) - 1);
    switches.setBalance(GoodsType.STAMINA, 5000);
  });
}
