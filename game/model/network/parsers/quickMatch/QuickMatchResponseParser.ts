/*
 * Reads the quick match block: the current match, the finished ones and the rules for rewards.
 * `parse` handles the whole block and calls `parseMatch` for each match, which can also be used
 * alone for a single one. Teams, players, contest and online data go to the parsers held as
 * fields.
 */
import type { QuickMatchJson, QuickMatchRoomJson } from '#game/model/network/wire/contest';
import type { QuickMatchGeneralResponseVO } from '#game/model/quickMatch/vo/QuickMatchGeneralResponseVO';
import type { QuickMatchVO } from '#game/model/quickMatch/vo/QuickMatchVO';
import { ContestInfoResponseParser } from '../contest/ContestInfoResponseParser';
import { listOf, type Maybe, pick, present } from '../reading';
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
    // A service without quick matches sends an empty block.
    if (!json || Object.keys(json).length === 0) return null;
    // Finished matches that read as null are dropped, while a missing current match stays null.
    // The goals border falls back to 0, and the missing lists fall back to empty ones.
    return {
      currentMatch: this.parseMatch(json.currentMatch),
      finishedMatches: present(listOf(json.finishedMatches).map((match) => this.parseMatch(match))),
      rewardBonus: this.goods.parseBonuses(json.rewardBonus),
      rewardSetConfig: listOf(json.rewardSetConfig).map((set) => ({
        ...pick(set, 'goalsRange', 'isDefault'),
        rewards: listOf(set.rewards).map((reward) => this.goods.parsePlaceReward(reward)),
      })),
      goalsQualificationBorder: json.goalsQualificationBorder ?? 0,
      rewardMultiplier: listOf(json.rewardMultiplier).map((row) => pick(row, 'result', 'value')),
    };
  }

  /**
   * A match counts only with a `matchId`. Everything else may be missing, and the same null result
   * covers an absent match and an empty object.
   */
  parseMatch(json: Maybe<QuickMatchJson>): QuickMatchVO | null {
    if (json?.matchId == null) return null;
    // Players are parsed first and filtered after, so an entry that the team player parser reads
    // as null does not reach the list.
    return {
      ...pick(json, 'matchId', 'teamL', 'teamR', 'startTs', 'finishTs'),
      contestInfo: this.contests.parseResponse(json.contestInfo),
      players: present(listOf(json.players).map((player) => this.players.parseTeamPlayer(player))),
      playersOnline: this.online.parseResponse(json.playersOnline),
      teamAvatarL: this.teams.parseAvatar(json.teamAvatarL),
      teamAvatarR: this.teams.parseAvatar(json.teamAvatarR),
    };
  }
}
