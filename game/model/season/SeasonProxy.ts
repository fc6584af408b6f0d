/*
 * Holds the season record and ties its timeLeft to the inherited timer. The timerValue accessors
 * override those of the base class, so the clock reads and writes the record itself. The getters
 * and the title view draw on the same record, and the title adds the league and the region of the
 * player's team.
 */
import { MediatorNames } from '#game/constants/MediatorNames';
import { SeasonNotifications } from '#game/constants/season/SeasonNotifications';
import { TimerNames } from '#game/constants/timer/TimerNames';
import type { LobbySeasonTitleVO } from '#game/model/lobby/vo/LobbySeasonTitleVO';
import { TeamProxy } from '#game/model/team/TeamProxy';
import { TimerProxy } from '#game/model/timer/TimerProxy';
import { TimeUtils } from '#game/utils/TimeUtils';
import type { SeasonInfoVO } from './vo/SeasonInfoVO';

/** The current season. Its remaining time runs down once a minute while the lobby is shown. */
export class SeasonProxy extends TimerProxy {
  static readonly NAME = TimerNames.SEASON;
  static readonly SEASON_ENDING_TIME = TimeUtils.MS_PER_DAY;

  /** Of the player's team; 0 is the top division. */
  currentLeague: number | undefined;

  private info: SeasonInfoVO = { seasonNumber: 0, startTime: 0, seasonDuration: 0, timeLeft: 0 };

  constructor() {
    super(
      SeasonProxy.NAME,
      TimerProxy.PERIOD_MINUTE,
      SeasonNotifications.TIMER_UPDATED,
      [MediatorNames.LOBBY_SCENE],
      true,
    );
  }

  get seasonNumber(): number {
    return this.info.seasonNumber;
  }

  get seasonStart(): number {
    return this.info.startTime;
  }

  get seasonDuration(): number {
    return this.info.seasonDuration;
  }

  get seasonEnd(): number {
    return this.seasonStart + this.seasonDuration;
  }

  get isSeasonEnding(): boolean {
    // The bound is inclusive: exactly one day left already counts as ending.
    return this.remainingTime <= SeasonProxy.SEASON_ENDING_TIME;
  }

  setSeasonInfo(info: SeasonInfoVO): void {
    // The record must be in place before updateTimer, because timerValue reads from it. It is
    // kept, not copied, so the clock lowers timeLeft in the caller's object.
    this.info = info;
    this.updateTimer();
  }

  createTitleView(): LobbySeasonTitleVO {
    return {
      seasonNumber: this.seasonNumber,
      time: this.remainingTime,
      league: this.currentLeague,
      region: this.facade.retrieveProxy(TeamProxy).getMyTeam()?.region,
    };
  }

  createSeasonString(): string {
    return String(this.seasonNumber);
  }

  protected override get timerValue(): number {
    // GetSeasonResponseVO leaves its fields unset when the answer had no data, so a missing
    // timeLeft reads as 0.
    return this.info.timeLeft ?? 0;
  }
  protected override set timerValue(value: number) {
    this.info.timeLeft = value;
  }
}
