/*
 * Records the golden boot pass as active, marks the player's own entries as premium in the team
 * and leaderboard models, then opens a confirmation message and asks the lobby views to refresh.
 * The models change first and the notifications follow, so whatever redraws in answer reads the
 * new state. The reward track gets no update from here; the message carries the notification to
 * send once it is confirmed.
 */
import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { MessagePopupNotifications } from '#game/constants/popups/MessagePopupNotifications';
import { GoldenBootProxy } from '#game/model/goldenBoot/GoldenBootProxy';
import { MessagePopupVO } from '#game/model/popups/MessagePopupVO';
import { SeasonProxy } from '#game/model/season/SeasonProxy';
import { TeamProxy } from '#game/model/team/TeamProxy';
import { UserProxy } from '#game/model/user/UserProxy';
import { I18n } from '#game/utils/I18n';

const { ChatScreen, GoldenBoot, PlayerScreen, TeamScreen, UPDATE_NAVIGATION_BAR_DATA } = LobbySceneNotifications;

/** The pass has been paid for. The track opens its premium rewards when the message is confirmed. */
export class UnlockGoldenBootPassCommand extends SimpleCommand {
  private readonly goldenBoot = this.facade.retrieveProxy(GoldenBootProxy);

  execute(): void {
    // UpdateGoldenBootScreenCommand reads this flag for the pass and for each reward button, so it
    // is set before anything is sent.
    this.goldenBoot.passActive = true;
    this.framePlayer();
    const message = new MessagePopupVO({
      title: I18n.get('scene.lobby.goldenBoot.passMessageTitle'),
      text: I18n.get('scene.lobby.goldenBoot.passMessageText'),
      buttonText: I18n.get('scene.lobby.goldenBoot.passMessageButton'),
      okNotification: GoldenBoot.UNLOCK_GOLDEN_PASS,
    });
    this.sendNotification(MessagePopupNotifications.OPEN, message);
    this.sendNotification(TeamScreen.UPDATE);
    this.sendNotification(ChatScreen.UPDATE_CHAT);
    this.sendNotification(PlayerScreen.UPDATE_GENERAL_INFO);
    this.sendNotification(UPDATE_NAVIGATION_BAR_DATA);
    this.sendNotification(GoldenBoot.UPDATE_NOTIFICATION_ICON_COUNT);
  }

  /** His picture wears the premium frame until the season ends. */
  private framePlayer(): void {
    const user = this.facade.retrieveProxy(UserProxy);
    const { seasonEnd } = this.facade.retrieveProxy(SeasonProxy);
    // The player can be held twice, as a team member and as a leaderboard line. Either may be
    // absent, and is then skipped without holding up the other.
    const member = this.facade.retrieveProxy(TeamProxy).getMyTeam()?.getPlayer(user.getUserId());
    const standing = this.goldenBoot.leaderboardStandings.find(({ userId }) => user.isMe(userId));
    if (member) member.avatar.premiumUntil = seasonEnd;
    if (standing) standing.premiumUntil = seasonEnd;
  }
}
