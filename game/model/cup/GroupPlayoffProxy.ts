import { ModelProxy } from '#engine/framework/ModelProxy';
import { MatchType } from '#game/constants/contest/MatchType';
import { RequestType } from '#game/constants/network/RequestType';
import { ProxyNames } from '#game/constants/ProxyNames';
import type { GroupPlayoffVO } from './vo/GroupPlayoffVO';

const REQUESTS = new Map<MatchType | undefined, { room: RequestType; group: RequestType }>([
  [MatchType.CUP, { room: RequestType.GET_CUP, group: RequestType.GET_CUP_GROUP }],
  [MatchType.WINNERS_CUP, { room: RequestType.GET_WINNERS_CUP, group: RequestType.GET_WINNERS_CUP_GROUP }],
  [MatchType.WORLD_CUP, { room: RequestType.GET_WORLD_CUP, group: RequestType.GET_WORLD_CUP_GROUP }],
]);

/** The rooms of the three cups that are played in groups and then in a play-off. */
export class GroupPlayoffProxy extends ModelProxy {
  static readonly NAME = ProxyNames.GROUP_PLAYOFF;

  /** The cup that everything else here refers to; set by whoever opens its screen. */
  type: MatchType | undefined;

  private readonly rooms = new Map<MatchType | undefined, GroupPlayoffVO>();

  constructor() {
    super(GroupPlayoffProxy.NAME);
  }

  get roomData(): GroupPlayoffVO | undefined {
    return this.rooms.get(this.type);
  }
  set roomData(room: GroupPlayoffVO) {
    if (REQUESTS.has(this.type)) this.rooms.set(this.type, room);
  }

  createRequestType(): RequestType | undefined {
    return REQUESTS.get(this.type)?.room;
  }

  createGetGroupRequestType(): RequestType | undefined {
    return REQUESTS.get(this.type)?.group;
  }
}
