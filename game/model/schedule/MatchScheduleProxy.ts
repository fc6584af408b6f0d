/*
 * Builds view objects from schedule rounds and keeps no state of its own. createSchedule takes the
 * day headers from createRoundDaysView and pairs each with the match list of the same round;
 * headers and lists can also be had separately. Each match goes through createMatch, which
 * converts both teams and asks TeamProxy whether they are the player's.
 */
import { ModelProxy } from '#engine/framework/ModelProxy';
import type { MatchType } from '#game/constants/contest/MatchType';
import { ProxyNames } from '#game/constants/ProxyNames';
import type { LeaderboardScheduleViewVO } from '#game/model/leaderboard/vo/LeaderboardScheduleViewVO';
import type { LobbyMatchVO } from '#game/model/lobby/vo/LobbyMatchVO';
import { TeamProxy } from '#game/model/team/TeamProxy';
import type { TeamGeneralVO } from '#game/model/team/vo/TeamGeneralVO';
import type { TeamViewVO } from '#game/model/team/vo/TeamViewVO';
import type { LobbyScheduleDayVO } from './vo/LobbyScheduleDayVO';
import type { LobbyScheduleListVO } from './vo/LobbyScheduleListVO';
import type { ScheduleMatchVO } from './vo/ScheduleMatchVO';
import type { ScheduleRoundVO } from './vo/ScheduleRoundVO';

/** Turns the rounds of a room or cup into the days and match lines of a schedule. */
export class MatchScheduleProxy extends ModelProxy {
  static readonly NAME = ProxyNames.MATCH_SCHEDULE;

  constructor() {
    super(MatchScheduleProxy.NAME);
  }

  /** A room's days, numbered from 1. */
  createSchedule(
    rounds: readonly ScheduleRoundVO[],
    currentIndex: number,
    matchType: MatchType,
  ): LeaderboardScheduleViewVO[] {
    // The round written after the spread wins over the one in the day: index 0 becomes round 1
    // here, while isCurrent has already been worked out from the index that starts at 0.
    return this.createRoundDaysView(rounds, currentIndex).map((day, index) => ({
      list: this.createMatchListView(rounds[index], matchType),
      round: { ...day, round: index + 1 },
    }));
  }

  /** A cup's days, numbered from 0. */
  createRoundDaysView(rounds: readonly ScheduleRoundVO[], currentIndex: number): LobbyScheduleDayVO[] {
    // A currentIndex of -1, which findCurrentRound gives when it finds no round, equals no index,
    // so no day is marked as current.
    return rounds.map(({ timestamp }, index) =>
      this.createDayScheduleView(index, index === currentIndex, rounds.length, new Date(timestamp)),
    );
  }

  createDayScheduleView(round: number, isCurrent: boolean, roundCount: number, date: Date): LobbyScheduleDayVO {
    return { round, isCurrent, roundCount, date };
  }

  createMatchListView(round: ScheduleRoundVO | undefined, matchType: MatchType): LobbyScheduleListVO {
    // The map makes a new array, so the in-place sort below leaves the round's own matches in
    // their order. A missing round gives an empty list.
    const list = (round?.matches ?? []).map((match) => this.createMatch(match, matchType));
    return { list: list.sort((a, b) => a.timeStart - b.timeStart) };
  }

  createMatch(match: ScheduleMatchVO, matchType: MatchType): LobbyMatchVO {
    return {
      id: match.matchId,
      matchType,
      teamL: this.createTeamView(match.teamL),
      teamR: this.createTeamView(match.teamR),
      timeStart: match.matchStart,
      timeEnd: match.matchEnd,
      goalsL: match.goalL,
      goalsR: match.goalR,
      finished: match.finished,
      result: match.result,
      cupType: match.type,
    };
  }

  /** Marks the player's own team. */
  createTeamView(team: TeamGeneralVO | null): TeamViewVO | undefined {
    if (!team) return undefined;
    // Set after the spread, so that it overrides a field of the same name in the team's own view.
    return { ...team.createView(), isMyTeam: this.facade.retrieveProxy(TeamProxy).isMyTeam(team.id) };
  }
}
