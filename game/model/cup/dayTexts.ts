import type { LobbyScheduleDayVO } from '#game/model/schedule/vo/LobbyScheduleDayVO';
import { I18n } from '#game/utils/I18n';
import { StringUtils } from '#game/utils/StringUtils';

/** How the cups name their days. A round's date is its UTC date, so that it reads the same on every device. */

/** "MARCH 05" */
export const longDate = (date: Date): string => StringUtils.createDateString(date.getUTCDate(), date.getUTCMonth());

/** "MAR 5" */
export const shortDate = (date: Date): string =>
  `${I18n.get(`time.monthShort_${date.getUTCMonth()}`)} ${date.getUTCDate()}`;

/** 4 for the quarter-finals, 1 for the final; rounds count from 0. */
export const tiesInRound = (round: number, roundCount: number): number => 2 ** (roundCount - 1 - round);

/** "1/4", or "FINAL" from the last round on. */
export const knockOutRound = ({ round, roundCount }: LobbyScheduleDayVO): string =>
  round >= roundCount - 1 ? I18n.get('scene.lobby.tournament.final') : `1/${tiesInRound(round, roundCount)}`;
