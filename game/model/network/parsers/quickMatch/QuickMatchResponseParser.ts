import type { QuickMatchJson, QuickMatchRoomJson } from '#game/model/network/wire/contest';
import type { QuickMatchGeneralResponseVO } from '#game/model/quickMatch/vo/QuickMatchGeneralResponseVO';
import type { QuickMatchVO } from '#game/model/quickMatch/vo/QuickMatchVO';
import { ContestInfoResponseParser } from '../contest/ContestInfoResponseParser';
import { type Maybe, pick, required } from '../reading';
import { GoodsRewardResponseParser } from '../score/GoodsRewardResponseParser';
import { GetTeamCurrentOnlineResponseParser } from '../team/GetTeamCurrentOnlineResponseParser';
import { TeamInfoParser } from '../team/TeamInfoParser';
import { TeamPlayerParser } from '../team/TeamPlayerParser';

/** Quick matches have no request of their own: they come inside other answers and in a push. */
export class QuickMatchResponseParser {
  private readonly goods = new GoodsRewardResponseParser();
  private readonly contests = new ContestInfoResponseParser();
  private readonly teams = new TeamInfoParser();
  private readonly players = new TeamPlayerParser();
  private readonly online = new GetTeamCurrentOnlineResponseParser();

  parse(json: Maybe<QuickMatchRoomJson>): QuickMatchGeneralResponseVO | null {
    if (!json) return null;
    return {
      currentMatch: this.parseMatch(json.currentMatch),
      finishedMatches: json.finishedMatches.map((match) => required(this.parseMatch(match))),
      rewardBonus: this.goods.parseBonuses(required(json.rewardBonus)),
      rewardSetConfig: json.rewardSetConfig.map((set) => ({
        ...pick(set, 'goalsRange', 'isDefault'),
        rewards: set.rewards.map((reward) => this.goods.parsePlaceReward(reward)),
      })),
      goalsQualificationBorder: json.goalsQualificationBorder,
      rewardMultiplier: json.rewardMultiplier.map((row) => pick(row, 'result', 'value')),
    };
  }

  parseMatch(json: Maybe<QuickMatchJson>): QuickMatchVO | null {
    if (!json) return null;
    return {
      ...pick(json, 'matchId', 'teamL', 'teamR', 'startTs', 'finishTs'),
      contestInfo: this.contests.parseResponse(json.contestInfo),
      players: json.players.map((player) => required(this.players.parseTeamPlayer(player))),
      playersOnline: this.online.parseResponse(json.playersOnline),
      teamAvatarL: this.teams.parseAvatar(json.teamAvatarL),
      teamAvatarR: this.teams.parseAvatar(json.teamAvatarR),
    };
  }
}
