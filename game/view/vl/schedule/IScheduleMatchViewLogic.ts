import type { MatchType } from '#game/constants/contest/MatchType';
import type { CupMatchFinalType } from '#game/constants/cup/CupMatchFinalType';
import type { LobbyMatchVO } from '#game/model/lobby/vo/LobbyMatchVO';
import { eventName } from '#game/utils/Event';
import type { ViewLogic } from '../core/ViewLogic';
import type { TeamInfoButtonViewLogic } from '../team/TeamInfoButtonViewLogic';

/** What a schedule list needs of its match lines. */
export interface IScheduleMatchViewLogic extends ViewLogic {
  readonly infoButtons: readonly TeamInfoButtonViewLogic[];
  setData(match: LobbyMatchVO): void;
  timerTick(): void;
  isFinished(): boolean;
  /** One of its teams is the player's. */
  isMy(): boolean;
  getType(): CupMatchFinalType | undefined;
}

/** The events of a line, which its list raises again. */
export const IScheduleMatchViewLogic = {
  PLAY_CLICKED: eventName<string>('playClicked'),
  INFO_CLICKED: eventName<MatchType>('infoClicked'),
} as const;
