export interface PersonalOfferViewVO {
  id: string;
  /** Names the offer's pictures. */
  skinId?: string;
  price: string;
  /** For the store's banner rather than the popup. */
  isBanner: boolean;
}
