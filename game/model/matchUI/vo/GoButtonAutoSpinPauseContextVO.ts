export interface GoButtonAutoSpinPauseContextVO {
  /** True asks for a pause, false lifts it. */
  state: boolean;
  /** What the pause is for. Auto-spin goes on when the last one is lifted. */
  context: string;
}
