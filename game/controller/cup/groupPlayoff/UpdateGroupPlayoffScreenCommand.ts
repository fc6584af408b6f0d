/*
 * Refreshes the whole group and playoff screen once its data is there. The header goes out first,
 * then the active tab, and last the notification that makes another command fill the content of
 * that tab. The leaderboard proxy decides between the tabs, while the header is gathered from the
 * room, cup, team and feature proxies.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { MatchType } from '#game/constants/contest/MatchType';
import { GroupPlayOffTabType } from '#game/constants/cup/GroupPlayOffTabType';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { CupProxy } from '#game/model/cup/CupProxy';
import { GroupPlayoffProxy } from '#game/model/cup/GroupPlayoffProxy';
import type { GroupHeaderViewVO } from '#game/model/cup/vo/GroupHeaderViewVO';
import { FeatureProxy } from '#game/model/feature/FeatureProxy';
import { LeaderboardProxy } from '#game/model/leaderboard/LeaderboardProxy';
import { TeamProxy } from '#game/model/team/TeamProxy';
import { TimeUtils } from '#game/utils/TimeUtils';

const { GroupPlayoffScreen } = LobbySceneNotifications;

/** Fills the header, and opens the groups as long as one of their matches lies ahead. */
export class UpdateGroupPlayoffScreenCommand extends SimpleCommand {
  execute(): void {
    const tables = this.facade.retrieveProxy(LeaderboardProxy);
    this.sendNotification(GroupPlayoffScreen.SET_HEADER_DATA, this.createHeader());
    this.sendNotification(GroupPlayoffScreen.SET_HEADER_GROUP, tables.getLeaderboard()?.name);
    // Zero is a valid round, the first one, so the test is for a negative number and not for a
    // falsy one. UpdateGroupPlayoffGroupScreenCommand reads the sign in the same way.
    if (tables.getCurrentRound() >= 0) {
      this.sendNotification(GroupPlayoffScreen.SET_ACTIVE_TAB, GroupPlayOffTabType.GROUPS);
      this.sendNotification(GroupPlayoffScreen.UPDATE_GROUP_SCREEN);
    } else {
      this.sendNotification(GroupPlayoffScreen.SET_ACTIVE_TAB, GroupPlayOffTabType.PLAY_OFF);
      this.sendNotification(GroupPlayoffScreen.UPDATE_PLAYOFF_SCREEN);
    }
  }

  /**
   * Much of this data can be absent, for example before a room has been received, so the lookups
   * are optional. Availability then falls back to false and the title to an empty string, while
   * the group fields and the avatar stay undefined.
   */
  private createHeader(): GroupHeaderViewVO {
    const { type = MatchType.CUP, roomData } = this.facade.retrieveProxy(GroupPlayoffProxy);
    const playoff = this.facade.retrieveProxy(CupProxy);
    // The timer runs to the end of the first match of the last playoff round. With no rounds, or
    // no match in that round, it gets the current time and so has nothing left to count down.
    return {
      availableGroup: roomData?.availableGroups,
      myGroup: roomData?.myGroup,
      playoffRound: playoff.getCurrentRound(),
      playoffRoundsTotal: playoff.rounds.length,
      teamAvatar: this.facade.retrieveProxy(TeamProxy).getMyTeam()?.createAvatar(),
      timerEnd: playoff.rounds.at(-1)?.matches.at(0)?.matchEnd ?? TimeUtils.currentTime(),
      title: this.facade.retrieveProxy(FeatureProxy).getMatchTitle(type, ' ') ?? '',
      type,
      tournamentIsAvailable: roomData?.tornamentIsAvailable ?? false,
    };
  }
}
