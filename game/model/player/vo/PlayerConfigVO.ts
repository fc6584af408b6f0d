export interface PlayerConfigVO {
  /** The faces that a player may choose. */
  availableViewTypes?: number[];
}
