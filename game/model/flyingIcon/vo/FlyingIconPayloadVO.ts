/** What a flying icon hands over when it lands. */
export interface FlyingIconPayloadVO {
  /** 1 when missing. */
  increment?: number;
  /** True when missing. */
  goldenSkinEnabled?: boolean;
}
