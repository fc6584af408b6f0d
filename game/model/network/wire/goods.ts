import type { GoodsType } from '#game/constants/score/GoodsType';

/** The one form of every reward, price, balance and bonus. */
export interface GoodsJson {
  type: GoodsType;
  value: number;
}

export type ScoreJson = GoodsJson[];

/** The energy after an operation. */
export interface StaminaJson {
  stamina: number;
  /** Milliseconds to the next refill. */
  timeToStaminaUpdate: number;
}

export interface PlaceRewardJson {
  place?: number;
  placeRange?: [first: number, last: number];
  isDefault?: boolean;
  reward?: GoodsJson[];
}
