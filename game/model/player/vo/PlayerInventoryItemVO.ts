/** An item that the player owns for a time, such as a golden skin. */
export interface PlayerInventoryItemVO {
  id: string;
  expiresAt: number;
}
