/** Golden pictures that are no item of their own but come with one. */
export enum CompoundItem {
  SLOT_CARD = 'premium_card',
}
