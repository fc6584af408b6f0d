export enum ContestResultType {
  LOSS = -1,
  DRAW = 0,
  WIN = 1,
}

/** The same match as the other team sees it. */
export function getOpposite(result: ContestResultType | undefined): ContestResultType {
  if (result === ContestResultType.WIN) return ContestResultType.LOSS;
  return result === ContestResultType.LOSS ? ContestResultType.WIN : ContestResultType.DRAW;
}
