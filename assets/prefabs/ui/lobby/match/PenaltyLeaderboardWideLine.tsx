/*
 * The penalty ranking line, used here with its default settings.
 */
import { PenaltyRankingLine } from './penaltyRankingLine';

export default <PenaltyRankingLine />;
