import { ModelProxy } from '#engine/framework/ModelProxy';
import { MatchType } from '#game/constants/contest/MatchType';
import { RequestType } from '#game/constants/network/RequestType';
import { ProxyNames } from '#game/constants/ProxyNames';
import { findCurrentRound } from '#game/model/cup/currentRound';
import type { TeamGeneralVO } from '#game/model/team/vo/TeamGeneralVO';
import { isSameId } from '#game/utils/isSameId';
import type { AbstractLeaderboardTeamVO } from './vo/AbstractLeaderboardTeamVO';
import type { GlobalLeaderboardTeamVO } from './vo/GlobalLeaderboardTeamVO';
import type { GlobalLeaderboardVO } from './vo/GlobalLeaderboardVO';
import type { LeaderboardRoomVO } from './vo/LeaderboardRoomVO';
import type { LeaderboardTeamVO } from './vo/LeaderboardTeamVO';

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

  private readonly rooms = new Map<MatchType | undefined, LeaderboardRoomVO>();
  private global: GlobalLeaderboardVO | undefined;

  constructor() {
    super(LeaderboardProxy.NAME);
  }

  get globalLeaderboard(): GlobalLeaderboardVO | undefined {
    return this.global;
  }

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

  getCurrentRound(): number {
    return findCurrentRound(this.getLeaderboard()?.schedule ?? []);
  }

  /** Carries an edited name and emblem into the rankings that are held. */
  updateTeam(team: TeamGeneralVO): void {
    const lists: (readonly AbstractLeaderboardTeamVO[] | undefined)[] = [
      this.leagueList,
      this.nationalList,
      this.globalList,
    ];
    for (const list of lists) {
      const row = list?.find(({ teamId }) => isSameId(teamId, team.id));
      if (!row) continue;
      row.teamName = team.name;
      row.teamAvatar = team.avatar;
    }
  }

  /** Drops nothing: every table is fetched again before it is shown. */
  cleanUp(): void {}
}
