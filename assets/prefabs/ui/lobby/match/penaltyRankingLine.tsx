/*
 * Sets up a prize ranking line scored in penalty points, named "MyLine" when hot and "Line"
 * otherwise.
 */
import { GoodsType } from '#game/constants/score/GoodsType';
import { goodsPath, PrizeRankingLine } from '#kit';

export const PenaltyRankingLine = ({ hot }: { hot?: boolean }) => (
  <PrizeRankingLine
    name={hot ? 'MyLine' : 'Line'}
    hot={hot}
    scoreIcon={goodsPath(GoodsType.PENALTY_POINT)}
    prizes={['XP', 'Energy', 'Gold', 'PenaltyPoints', 'GoldenBoots']}
  />
);
