/** The values of the placeholders in the rule texts. */
export type MatchInfoDescriptionParamsVO = {
  match: string | null;
  winnersCup: string | null;
  topTeams?: number;
  promotion?: number;
  demotion?: number;
  pointsPerWin?: number;
  pointsPerDraw?: number;
  pointsPerLoss?: number;
};
