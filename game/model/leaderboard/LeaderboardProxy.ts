/*
 * Stores the rankings of teams and turns them into view data. Room tables lie in a map keyed by
 * match type, and `roomLeaderboardType` picks the entry that storing, reading, the round lookup
 * and the room view work on, so it must be set before them. The global ranking is held apart and
 * replaced whole. Edits of a team are written into the held rows, and view lines are built afresh
 * at each call.
 */
import { ModelProxy } from '#engine/framework/ModelProxy';
import { convertComplexToMain, MatchType } from '#game/constants/contest/MatchType';
import { RequestType } from '#game/constants/network/RequestType';
import { ProxyNames } from '#game/constants/ProxyNames';
import { FeatureProxy } from '#game/model/feature/FeatureProxy';
import { findCurrentRound } from '#game/model/schedule/currentRound';
import { MatchScheduleProxy } from '#game/model/schedule/MatchScheduleProxy';
import { SeasonProxy } from '#game/model/season/SeasonProxy';
import { TeamProxy } from '#game/model/team/TeamProxy';
import { TeamAvatarVO } from '#game/model/team/vo/TeamAvatarVO';
import type { TeamGeneralVO } from '#game/model/team/vo/TeamGeneralVO';
import { isSameId } from '#game/utils/isSameId';
import { TimeParser } from '#game/utils/TimeParser';
import { TimeUtils } from '#game/utils/TimeUtils';
import type { AbstractLeaderboardTeamVO } from './vo/AbstractLeaderboardTeamVO';
import type { AbstractTeamLeaderboardLineViewVO } from './vo/AbstractTeamLeaderboardLineViewVO';
import type { GlobalLeaderboardTeamVO } from './vo/GlobalLeaderboardTeamVO';
import type { GlobalLeaderboardVO } from './vo/GlobalLeaderboardVO';
import type { LeaderboardGlobalViewVO } from './vo/LeaderboardGlobalViewVO';
import type { LeaderboardRoomTitleVO } from './vo/LeaderboardRoomTitleVO';
import type { LeaderboardRoomViewVO } from './vo/LeaderboardRoomViewVO';
import type { LeaderboardRoomVO } from './vo/LeaderboardRoomVO';
import type { LeaderboardTeamVO } from './vo/LeaderboardTeamVO';

/**
 * The types whose tables are stored; `setLeaderboard` ignores a room while another type, or none,
 * is selected.
 */
const ROOM_TYPES = [
  MatchType.LEAGUE,
  MatchType.NATIONAL_CHAMPIONSHIP,
  MatchType.WORLD_CUP_GROUP,
  MatchType.CUP_GROUP,
  MatchType.WINNERS_CUP_GROUP,
];

/** The rankings of teams: the table of each room, and the first page of the global ranking. */
export class LeaderboardProxy extends ModelProxy {
  static readonly NAME = ProxyNames.LEADERBOARD;

  /** The room that the room operations refer to; set by whoever opens its screen. */
  roomLeaderboardType: MatchType | undefined;
  /** Some team's level has changed since the global ranking was last fetched for its screen. */
  globalLeaderboardUpdated = false;

  /**
   * A table stays here when another type is selected, so switching back finds it again. Lookups
   * may use undefined as the key, but nothing is stored under it.
   */
  private readonly rooms = new Map<MatchType | undefined, LeaderboardRoomVO>();
  private global: GlobalLeaderboardVO | undefined;

  constructor() {
    super(LeaderboardProxy.NAME);
  }

  get globalLeaderboard(): GlobalLeaderboardVO | undefined {
    return this.global;
  }

  /**
   * Reads the league whatever room is selected; undefined until its table has been stored.
   */
  get leagueList(): readonly LeaderboardTeamVO[] | undefined {
    return this.rooms.get(MatchType.LEAGUE)?.list;
  }

  get nationalList(): readonly LeaderboardTeamVO[] | undefined {
    return this.rooms.get(MatchType.NATIONAL_CHAMPIONSHIP)?.list;
  }

  get globalList(): readonly GlobalLeaderboardTeamVO[] | undefined {
    return this.global?.list;
  }

  setGlobalLeaderboard(global: GlobalLeaderboardVO): void {
    this.global = global;
  }

  /**
   * The room carries no type of its own, so it is filed under the one selected at the moment of
   * this call. The selection must still match the table that was asked for.
   */
  setLeaderboard(room: LeaderboardRoomVO): void {
    if (ROOM_TYPES.some((type) => type === this.roomLeaderboardType)) this.rooms.set(this.roomLeaderboardType, room);
  }

  getLeaderboard(): LeaderboardRoomVO | undefined {
    return this.rooms.get(this.roomLeaderboardType);
  }

  /** A cup's groups have no request of their own here: they come with the cup. */
  createRequestType(): RequestType | undefined {
    if (this.roomLeaderboardType === MatchType.LEAGUE) return RequestType.GET_TEAM_LEADERBOARD;
    return this.roomLeaderboardType === MatchType.NATIONAL_CHAMPIONSHIP
      ? RequestType.GET_NATIONAL_LEADERBOARD
      : undefined;
  }

  /**
   * While no table is held, the round is looked up in an empty schedule.
   */
  getCurrentRound(): number {
    return findCurrentRound(this.getLeaderboard()?.schedule ?? []);
  }

  /** Empty while no table is held. The current day is today's, or else the last. */
  createRoomView(): LeaderboardRoomViewVO {
    // Without a selection the type and title fall back to the league, but the table stays empty,
    // because `getLeaderboard` goes by the selection itself.
    const type = this.roomLeaderboardType ?? MatchType.LEAGUE;
    const { list = [], schedule = [] } = this.getLeaderboard() ?? {};
    const now = TimeUtils.currentTime();
    const today = schedule.findIndex(({ timestamp }) => TimeParser.distanceInDays(timestamp, now) === 0);
    // With 5 rounds and none of them today this is 5 - 1 = 4; an empty schedule gives 0 - 1 = -1.
    const currentDayIndex = today >= 0 ? today : schedule.length - 1;
    const schedules = this.facade.retrieveProxy(MatchScheduleProxy);
    return {
      type,
      title: this.createTitle(type),
      currentDayIndex,
      schedule: schedules.createSchedule(schedule, currentDayIndex, convertComplexToMain(type)),
      lines: list.map((row) => {
        // Only the columns particular to a room are picked here; `createLine` supplies the common
        // ones and turns `teamId` into `id` and `stars` into `level`.
        const { games, wins, draws, losses, points, state } = row;
        return { ...this.createLine(row), games, wins, draws, losses, points, state };
      }),
    };
  }

  /** Of the first page or of a range. */
  createGlobalData({ size = 0, list = [] }: Partial<GlobalLeaderboardVO>): LeaderboardGlobalViewVO {
    // The defaults let a caller pass an empty object while no ranking is held: the size is then 0
    // and there are no lines.
    return { size, lines: list.map((row) => ({ ...this.createLine(row), wins: row.wins, league: row.league })) };
  }

  /** Carries an edited name and emblem into the rankings that are held. */
  updateTeam(team: TeamGeneralVO): void {
    const lists: (readonly AbstractLeaderboardTeamVO[] | undefined)[] = [
      this.leagueList,
      this.nationalList,
      this.globalList,
    ];
    // A team can stand in several rankings at once, so the search goes on after a match. A ranking
    // that is not held, or that lacks the team, is passed over.
    for (const list of lists) {
      const row = list?.find(({ teamId }) => isSameId(teamId, team.id));
      if (!row) continue;
      // The held row is edited in place, so the next view built from it shows the change without a
      // new request.
      row.teamName = team.name;
      row.teamAvatar = team.avatar;
    }
  }

  /**
   * The two match titles differ only in the separator handed over, a space or a line break. One
   * that is not found becomes an empty string.
   */
  private createTitle(type: MatchType): LeaderboardRoomTitleVO {
    const features = this.facade.retrieveProxy(FeatureProxy);
    return {
      ...this.facade.retrieveProxy(SeasonProxy).createTitleView(),
      singleLineTitle: features.getMatchTitle(type, ' ') ?? '',
      multipleLinesTitle: features.getMatchTitle(type, '\n') ?? '',
    };
  }

  /**
   * The columns that room and global tables share. A team without an emblem gets the default one,
   * so `teamLogo` is filled either way.
   */
  private createLine(row: AbstractLeaderboardTeamVO): AbstractTeamLeaderboardLineViewVO {
    return {
      id: row.teamId,
      rank: row.rank,
      name: row.teamName,
      isMy: this.facade.retrieveProxy(TeamProxy).isMyTeam(row.teamId),
      teamLogo: row.teamAvatar?.createView() ?? TeamAvatarVO.DEFAULT_VIEW,
      level: row.stars,
    };
  }
}
