/*
 * Turns a ranking of players into its size and a list of standings. The player's columns come from
 * parsePlayerStanding, and the id, name and parsed avatar of the team are added here. An answer
 * without data gives null.
 */
import type { GoldenBootLeaderboardStandingVO } from '#game/model/goldenBoot/vo/GoldenBootLeaderboardStandingVO';
import type { GoldenBootLeaderboardVO } from '#game/model/goldenBoot/vo/GoldenBootLeaderboardVO';
import type { GoldenBootLeaderboardJson, GoldenBootStandingJson } from '#game/model/network/wire/goldenBoot';
import { parsePlayerStanding } from '../leaderboard/parsePlayerStanding';
import { NetworkResponseParser } from '../NetworkResponseParser';
import { type Maybe, pick } from '../reading';
import { TeamInfoParser } from '../team/TeamInfoParser';

export class GoldenBootGetLeaderboardResponseParser extends NetworkResponseParser {
  private readonly teams = new TeamInfoParser();

  override parseResponse(data: Maybe<GoldenBootLeaderboardJson>): GoldenBootLeaderboardVO | null {
    if (!data) return null;
    // A null entry stays in the list as null, so the lines after it keep their index. A missing
    // list gives null and not an empty list.
    return { size: data.size, standings: data.standings?.map((json) => json && this.parseStanding(json)) ?? null };
  }

  private parseStanding(json: GoldenBootStandingJson): GoldenBootLeaderboardStandingVO {
    return {
      ...parsePlayerStanding(json),
      ...pick(json, 'teamId', 'teamName'),
      teamAvatar: this.teams.parseAvatar(json.teamAvatar),
    };
  }
}
