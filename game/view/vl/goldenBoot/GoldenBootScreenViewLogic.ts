/*
 * Joins the header, the reward track and the ranking into one lobby screen. Data goes down through
 * setData to the header and the reward tab; the ranking tab is public and gets none from here. A
 * tap on a tab button goes the other way and is only turned into an event here, while setActiveTab
 * gives both buttons their state.
 */
import type { Node } from '#engine/core/Node';
import type { Point } from '#engine/math/geometry';
import type { FlyingIconType } from '#game/constants/flyingIcon/FlyingIconType';
import { GoldenBootTabType } from '#game/constants/goldenBoot/GoldenBootTabType';
import { MatchScreenType } from '#game/constants/lobby/MatchScreenType';
import type { FlyingIconPayloadVO } from '#game/model/flyingIcon/vo/FlyingIconPayloadVO';
import type { GoldenBootViewVO } from '#game/model/goldenBoot/vo/GoldenBootViewVO';
import { Event } from '#game/utils/Event';
import { AbstractLobbyMatchScreenViewLogic } from '#game/view/vl/lobby/match/AbstractLobbyMatchScreenViewLogic';
import { UITabButtonViewLogic } from '#game/view/vl/navigation/UITabButtonViewLogic';
import { GoldenBootHeaderViewLogic } from './GoldenBootHeaderViewLogic';
import { LeaderboardGoldenBootViewLogic } from './LeaderboardGoldenBootViewLogic';
import { GoldenBootRewardTabViewLogic } from './track/GoldenBootRewardTabViewLogic';

const { REWARD, LEADERBOARD } = GoldenBootTabType;

/** The season pass: its track of rewards, and the players' ranking in a second tab. */
export class GoldenBootScreenViewLogic extends AbstractLobbyMatchScreenViewLogic {
  static readonly REWARD_CLICKED = 'goldenBootRewardClicked';
  static readonly LEADERBOARD_CLICKED = 'goldenBootLeaderboardClicked';

  readonly type = MatchScreenType.GOLDEN_BOOT;
  readonly rewardTab = new GoldenBootRewardTabViewLogic(this.viewData.require('Rewards'));
  readonly leaderboardTab = new LeaderboardGoldenBootViewLogic(this.viewData.require('Leaderboard'));

  private readonly header = new GoldenBootHeaderViewLogic(this.viewData.require('Header'));
  /**
   * Must stay below the two tab views, whose nodes the buttons take: fields are initialised in the
   * order in which they are written.
   */
  private readonly tabs = [
    new UITabButtonViewLogic(this.viewData.require('Tabs/RewardTab'), REWARD, this.rewardTab.viewData),
    new UITabButtonViewLogic(this.viewData.require('Tabs/RankingTab'), LEADERBOARD, this.leaderboardTab.viewData),
  ];

  constructor(node: Node) {
    super(node);
    const { REWARD_CLICKED, LEADERBOARD_CLICKED } = GoldenBootScreenViewLogic;
    for (const tab of this.tabs)
      tab.onSelected(
        (type) => this.dispatchEvent(new Event(type === REWARD ? REWARD_CLICKED : LEADERBOARD_CLICKED)),
        this,
      );
    this.setActiveTab(REWARD);
  }

  setActiveTab(type: GoldenBootTabType): void {
    for (const tab of this.tabs) tab.setState(type);
  }

  setData(screen: GoldenBootViewVO): void {
    this.header.setData(screen.header);
    this.rewardTab.setData(screen);
  }

  override setState(screen: MatchScreenType, reset: boolean): void {
    // Read before the base class handles the change, because the reward tab needs the old value
    // beside the new one to tell opening and closing from a repeated call.
    const wasActive = this.active;
    super.setState(screen, reset);
    this.rewardTab.updateState(this.active, wasActive);
  }

  override getFlyingIconSource(_type: FlyingIconType, payload?: FlyingIconPayloadVO): Point | undefined {
    // Goal points belong to no single reward, so they yield no source point, just like a missing
    // payload. Otherwise the identifier's milestone and isPremium pick the button whose picture
    // gives the point.
    const reward = payload?.kind === 'goalPoints' ? undefined : payload?.identifier;
    return reward && this.rewardTab.getRewardWorldPosition(reward);
  }
}
