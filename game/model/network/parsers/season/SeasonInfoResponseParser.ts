/*
 * Reads the season: its number and timing, past trophies, transfer windows, goals and match
 * rewards. The record is created first and filled step by step, so an empty answer returns it just
 * as its constructor left it.
 */
import type { SeasonJson, SeasonRewardConfigJson, TrophyJson } from '#game/model/network/wire/season';
import { GetSeasonResponseVO } from '#game/model/season/vo/GetSeasonResponseVO';
import type { SeasonMatchRewardConfigVO } from '#game/model/season/vo/SeasonMatchRewardConfigVO';
import type { SeasonTrophyVO } from '#game/model/season/vo/SeasonTrophyVO';
import { NetworkResponseParser } from '../NetworkResponseParser';
import { listOf, type Maybe, pick } from '../reading';
import { GoodsRewardResponseParser } from '../score/GoodsRewardResponseParser';
import { TeamInfoParser } from '../team/TeamInfoParser';

export class SeasonInfoResponseParser extends NetworkResponseParser {
  private readonly goods = new GoodsRewardResponseParser();
  private readonly teams = new TeamInfoParser();

  override parseResponse(data: Maybe<SeasonJson>): GetSeasonResponseVO {
    const season = new GetSeasonResponseVO();
    if (!data) return season;
    // `pick` leaves nulls out, so `Object.assign` overwrites a field of the record only when the
    // answer brings a value for it.
    Object.assign(season, pick(data, 'seasonNumber', 'timeLeft', 'seasonDuration', 'startTime'));
    season.trophies = this.parseTrophies(data.trophies);
    season.transferWindows = listOf(data.transferWindows).map((json) => pick(json, 'timeRange'));
    season.seasonGoals = listOf(data.seasonGoals).map((json) => pick(json, 'season', 'goals'));
    season.rewardConfig = listOf(data.rewardConfig).map((json) => this.parseRewardConfig(json));
    return season;
  }

  /**
   * Latest season first: seasons 3, 7, 5 come out as 7, 5, 3. The sort works in place, but on the
   * new array from `map`, so the answer keeps its order.
   */
  private parseTrophies(list: Maybe<TrophyJson[]>): SeasonTrophyVO[] {
    return listOf(list)
      .map((json) => ({
        ...pick(json, 'season', 'place', 'teamId', 'teamName', 'region', 'availableMatches'),
        type: json.roomType,
        isNew: json.new,
        league: json.leagueId,
        teamAvatar: this.teams.parseAvatar(json.teamAvatar),
        rewards: this.goods.parseArray(json.reward),
      }))
      .sort((a, b) => b.season - a.season);
  }

  /**
   * An empty entry gives null and keeps its place in the list. Missing rewards are null, while an
   * empty list stays empty.
   */
  private parseRewardConfig(json: Maybe<SeasonRewardConfigJson>): SeasonMatchRewardConfigVO | null {
    if (!json) return null;
    return {
      matchType: json.matchType,
      rewards: json.rewards?.map((reward) => this.goods.parsePlaceReward(reward)) ?? null,
    };
  }
}
