/*
 * Configures a ranking line with ball scores and four prizes; `mine` highlights it.
 */
import { iconPath, PrizeRankingLine } from '#kit';

export const PlayerLine = ({ mine = false }: { mine?: boolean }) => (
  <PrizeRankingLine name="" hot={mine} scoreIcon={iconPath('Ball')} prizes={['XP', 'Energy', 'Gold', 'GoldenBoots']} />
);
