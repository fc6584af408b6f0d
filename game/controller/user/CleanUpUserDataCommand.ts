import { SimpleCommand } from '#engine/framework/SimpleCommand';
import { SocialPlatformType } from '#game/constants/social/SocialPlatformType';
import { LocalStorageKey } from '#game/constants/storage/LocalStorageKey';
import { UINotifications } from '#game/constants/ui/UINotifications';
import { ContestProxy } from '#game/model/contest/ContestProxy';
import { GoldenBootProxy } from '#game/model/goldenBoot/GoldenBootProxy';
import { LeaderboardProxy } from '#game/model/leaderboard/LeaderboardProxy';
import { LoginLocalStorageProxy } from '#game/model/login/LoginLocalStorageProxy';
import { PenaltyGameProxy } from '#game/model/penalty/PenaltyGameProxy';
import { LocalStorageProxy } from '#game/model/storage/LocalStorageProxy';
import { TutorialProxy } from '#game/model/tutorial/TutorialProxy';
import { forgetTeamLife } from './forgetTeamLife';

const INSTALLATION_KEYS = [
  LocalStorageKey.MONITORING_GUID,
  LocalStorageKey.USER_STATUS,
  LocalStorageKey.LAST_EVENT,
  LocalStorageKey.LAST_LOGIN_PLATFORM,
];

/** Makes the device forget its player, so that the next launch counts as a first one. */
export class CleanUpUserDataCommand extends SimpleCommand {
  execute(): void {
    const login = this.facade.retrieveProxy(LoginLocalStorageProxy);
    this.facade.retrieveProxy(TutorialProxy).cleanUp();
    this.facade.retrieveProxy(ContestProxy).cleanUp();
    if (login.lastLoginPlatform === SocialPlatformType.GUEST) login.clearGuestData();
    // The next Google or Apple login would send the deleted account's token.
    login.clearCustomToken();
    this.facade.retrieveProxy(LeaderboardProxy).cleanUp();
    forgetTeamLife();
    this.facade.retrieveProxy(GoldenBootProxy).cleanUp();
    this.facade.retrieveProxy(PenaltyGameProxy).clear();
    for (const key of INSTALLATION_KEYS) this.facade.retrieveProxy(LocalStorageProxy).delete(key);
    this.sendNotification(UINotifications.REMOVE_ALL_BLOCKS_INPUTS_REQUEST);
  }
}
