/*
 * Content of the match info window. The description holds only placeholder values for the rule
 * texts, not the texts.
 */
import type { MatchType } from '#game/constants/contest/MatchType';
import type { MatchInfoDescriptionParamsVO } from './MatchInfoDescriptionParamsVO';
import type { MatchInfoRewardLineVO } from './MatchInfoRewardLineVO';

export interface MatchInfoWindowVO {
  matchType: MatchType;
  title: string;
  rewards: MatchInfoRewardLineVO[];
  description: MatchInfoDescriptionParamsVO;
}
