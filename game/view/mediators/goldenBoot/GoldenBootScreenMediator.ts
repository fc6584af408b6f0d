/*
 * Carries user actions on the golden boot page out as notifications and turns incoming
 * notifications into calls on the page's views. The page has a reward tab and a leaderboard tab,
 * and each gets its own routes in both directions. A click changes nothing on the screen by
 * itself: the visible tab, for instance, switches when SET_ACTIVE_TAB_STATE comes in.
 */
import type { Interest } from '#engine/framework/Mediator';
import { on } from '#engine/framework/Mediator';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { MatchScreenPageMediator } from '#game/view/mediators/lobby/match/MatchScreenPageMediator';
import { GoldenBootScreenViewLogic as Screen } from '#game/view/vl/goldenBoot/GoldenBootScreenViewLogic';
import { LeaderboardGoldenBootViewLogic as Ranking } from '#game/view/vl/goldenBoot/LeaderboardGoldenBootViewLogic';
import { GoldenBootRewardTabViewLogic as Track } from '#game/view/vl/goldenBoot/track/GoldenBootRewardTabViewLogic';

const { GoldenBoot, MatchScreen } = LobbySceneNotifications;

export class GoldenBootScreenMediator extends MatchScreenPageMediator<Screen> {
  override onRegister(): void {
    // The tabs raise their own events, so their relays name the tab as the source. The two relays
    // without a source listen to the page itself.
    const { rewardTab, leaderboardTab } = this.viewLogic;
    this.relay(Screen.REWARD_CLICKED, GoldenBoot.OPEN_REWARD_TAB_CLICKED);
    this.relay(Screen.LEADERBOARD_CLICKED, GoldenBoot.OPEN_LEADERBOARD_TAB_CLICKED);
    this.relay(Track.ACTIVATE_CLICKED, GoldenBoot.ACTIVATE_CLICKED, rewardTab);
    this.relay(Track.COLLECT_CLICKED, GoldenBoot.COLLECT_CLICKED, rewardTab);
    // Reaching the loaded end asks for more lines. They come back as SET_RANGE_DATA and go through
    // addLines, while SET_LEADERBOARD_DATA goes through setLines.
    this.relay(Ranking.SCROLLED_TO_LOAD, GoldenBoot.LOAD_RANGE_DATA, leaderboardTab);
    this.relay(Ranking.INFO_CLICKED, GoldenBoot.LEADERBOARD_PLAYER_INFO_CLICKED, leaderboardTab);
    this.relay(Ranking.TEAM_INFO_CLICKED, MatchScreen.TEAM_INFO_CLICKED, leaderboardTab);
  }

  protected override interests(): Interest[] {
    const screen = this.viewLogic;
    const { rewardTab, leaderboardTab } = screen;
    return [
      on(GoldenBoot.SET_DATA, (data) => screen.setData(data)),
      on(GoldenBoot.SET_ACTIVE_TAB_STATE, (tab) => screen.setActiveTab(tab)),
      on(GoldenBoot.PLAY_GOLDEN_BOOT_INCREMENT_ANIMATION, (increment) => rewardTab.playIncrementAnimation(increment)),
      on(GoldenBoot.CLAIM_REWARD, (identifier) => rewardTab.claimReward(identifier)),
      on(GoldenBoot.UNLOCK_GOLDEN_PASS, () => rewardTab.unlockGoldenPass()),
      on(GoldenBoot.SET_LEADERBOARD_DATA, (page) => leaderboardTab.setLines(page)),
      on(GoldenBoot.SET_RANGE_DATA, (range) => leaderboardTab.addLines(range)),
    ];
  }
}
