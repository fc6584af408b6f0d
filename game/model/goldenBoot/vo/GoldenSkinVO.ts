/** Picks the golden pictures of one season. */
export interface GoldenSkinVO {
  season: string;
  version: string;
}
