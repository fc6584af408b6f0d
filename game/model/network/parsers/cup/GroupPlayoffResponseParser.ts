/*
 * Joins the groups, each read as a leaderboard room, with the play-off, which is read as a cup. An
 * answer without data gives null.
 */
import type { GroupPlayoffVO } from '#game/model/cup/vo/GroupPlayoffVO';
import type { GroupPlayoffJson } from '#game/model/network/wire/cup';
import { LeaderboardRoomParser } from '../leaderboard/LeaderboardRoomParser';
import { NetworkResponseParser } from '../NetworkResponseParser';
import { listOf, type Maybe, pick } from '../reading';
import { CupResponseParser } from './CupResponseParser';

export class GroupPlayoffResponseParser extends NetworkResponseParser {
  private readonly rooms = new LeaderboardRoomParser();
  private readonly cups = new CupResponseParser();

  override parseResponse(data: Maybe<GroupPlayoffJson>): GroupPlayoffVO | null {
    if (!data) return null;
    // The flag tornamentIsAvailable is set here and not read from the answer, so the null above is
    // what tells the other case apart. A missing playoff still gives a cup record.
    return {
      ...pick(data, 'availableGroups', 'myGroup'),
      groups: listOf(data.groups).map((group) => this.rooms.parseRoom(group)),
      playoff: this.cups.parseCup(data.playoff),
      tornamentIsAvailable: true,
    };
  }
}
