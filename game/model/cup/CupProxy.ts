import { ModelProxy } from '#engine/framework/ModelProxy';
import { convertComplexToMain, MatchType } from '#game/constants/contest/MatchType';
import { RequestType } from '#game/constants/network/RequestType';
import { ProxyNames } from '#game/constants/ProxyNames';
import { findCurrentRound } from '../schedule/currentRound';
import { MatchScheduleProxy } from '../schedule/MatchScheduleProxy';
import type { LobbyScheduleListVO } from '../schedule/vo/LobbyScheduleListVO';
import type { LobbyTournamentResultVO } from '../schedule/vo/LobbyTournamentResultVO';
import type { ScheduleRoundVO } from '../schedule/vo/ScheduleRoundVO';
import type { CupRoomVO } from './vo/CupRoomVO';
import type { CupStandingVO } from './vo/CupStandingVO';

const CUP_TYPES = [
  MatchType.CUP_PLAYOFF,
  MatchType.WINNERS_CUP_PLAYOFF,
  MatchType.NATIONAL_CUP,
  MatchType.WORLD_CUP_PLAY_OFF,
];

/** The knock-out rooms: the national cup and the play-offs of the cups with groups. */
export class CupProxy extends ModelProxy {
  static readonly NAME = ProxyNames.CUP;

  /** The cup that everything else here refers to; set by whoever opens a cup screen. */
  cupType: MatchType | undefined;

  private readonly rooms = new Map<MatchType | undefined, CupRoomVO | undefined>();

  constructor() {
    super(CupProxy.NAME);
  }

  get cupData(): CupRoomVO | undefined {
    return this.rooms.get(this.cupType);
  }
  set cupData(room: CupRoomVO) {
    if (CUP_TYPES.some((type) => type === this.cupType)) this.rooms.set(this.cupType, room);
  }

  get rounds(): readonly ScheduleRoundVO[] {
    return this.cupData?.rounds ?? [];
  }

  get standing(): readonly CupStandingVO[] {
    return this.cupData?.standing ?? [];
  }

  /** A play-off has no request of its own: it comes with its groups. */
  createRequestType(): RequestType | undefined {
    return this.cupType === MatchType.NATIONAL_CUP ? RequestType.GET_NATIONAL_CUP_INFO : undefined;
  }

  getCurrentRound(): number {
    return findCurrentRound(this.rounds);
  }

  /** The day on which the cup's schedule opens: the current round, or else the results. */
  getOpeningDay(): number {
    const round = this.getCurrentRound();
    return round >= 0 ? round : this.rounds.length;
  }

  /** The day after the last round holds the results. */
  createViewData(index: number): LobbyScheduleListVO {
    const { rounds } = this;
    const isFinal = index === rounds.length - 1;
    if (index === rounds.length) {
      const results = this.standing.map((standing) => this.createResult(standing));
      return { isFinal, results: results.sort((a, b) => a.place - b.place) };
    }
    const matchType = convertComplexToMain(this.cupType ?? MatchType.NATIONAL_CUP);
    return { isFinal, ...this.facade.retrieveProxy(MatchScheduleProxy).createMatchListView(rounds[index], matchType) };
  }

  createResult({ place, team }: CupStandingVO): LobbyTournamentResultVO {
    return { place, team: this.facade.retrieveProxy(MatchScheduleProxy).createTeamView(team) };
  }
}
