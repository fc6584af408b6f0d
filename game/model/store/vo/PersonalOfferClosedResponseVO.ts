import type { StoreConfigProductVO } from './StoreConfigProductVO';

export interface PersonalOfferClosedResponseVO {
  /** The offer that replaces the closed one. */
  personalOffer: StoreConfigProductVO | null;
}
