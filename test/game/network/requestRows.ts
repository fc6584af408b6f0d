/** Checked by the compiler alone: each marked line is a mistake that must not pass it. */
import { ScoreNotifications } from '#game/constants/score/ScoreNotifications';
import { TeamInfoParser } from '#game/model/network/parsers/team/TeamInfoParser';
import { type RequestRow, service } from '#game/model/network/RequestRow';

const score = service('scoreService');
const success = ScoreNotifications.HANDLE_GET_SCORE_RESPONSE;

export const mistakes = (): RequestRow[] => [
  // @ts-expect-error nothing makes the record that the success carries
  score.get('/score', { success }),
  // @ts-expect-error a parser that makes another record
  score.get('/score', { parser: TeamInfoParser, success }),
];
