/** What three cards mean. */
import type { GoodsJson } from '#game/model/network/wire/goods';
import type { Minigame } from '../State';
import { CARD_PAY, MINIGAMES } from './tables';

export function payOf(hand: string): GoodsJson[] {
  // An absent kind looks up index -1, finds undefined and adds nothing. Two cards of a kind take
  // the second entry, not twice the first.
  return Object.entries(CARD_PAY).flatMap(
    ([card, pay]) => pay[[...hand].filter((each) => each === card).length - 1] ?? [],
  );
}

export function minigameOf(hand: string): Minigame | undefined {
  return Object.entries(MINIGAMES).find(([card]) => hand === card.repeat(3))?.[1];
}
