export interface ActionProgressVO {
  /** From 0 to 100, not rounded. */
  readonly currentProgress: number;
  readonly actionName: string | undefined;
}
