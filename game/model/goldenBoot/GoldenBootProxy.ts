/*
 * Keeps one season's reward track and the first page of its ranking, and turns them into view
 * data. Before `setSeasonInfo`, and again after `cleanUp`, there is no season: the steps are
 * empty, the pass counts as inactive and the version is an empty string. Claims edit the held
 * season in place, so later reads of the steps see them. Season dates, the pass product, owned
 * items and the user's identity are asked of other proxies at the time of each call.
 */
import { ModelProxy } from '#engine/framework/ModelProxy';
import type { GoldenSkinItem } from '#game/constants/goldenBoot/GoldenSkinItem';
import { ProxyNames } from '#game/constants/ProxyNames';
import { GamePassProductType } from '#game/constants/store/GamePassProductType';
import { PlayerProxy } from '#game/model/player/PlayerProxy';
import { SeasonProxy } from '#game/model/season/SeasonProxy';
import { StoreProxy } from '#game/model/store/StoreProxy';
import type { GamePassProductConfigVO } from '#game/model/store/vo/GamePassProductConfigVO';
import { TeamAvatarVO } from '#game/model/team/vo/TeamAvatarVO';
import { UserProxy } from '#game/model/user/UserProxy';
import { AvatarVO } from '#game/model/user/vo/AvatarVO';
import type { GoldenBootHeaderVO } from './vo/GoldenBootHeaderVO';
import type { GoldenBootLeaderboardStandingVO } from './vo/GoldenBootLeaderboardStandingVO';
import type { GoldenBootLeaderboardVO } from './vo/GoldenBootLeaderboardVO';
import type { GoldenBootRewardIdentifierVO } from './vo/GoldenBootRewardIdentifierVO';
import type { GoldenBootRewardVO } from './vo/GoldenBootRewardVO';
import type { GoldenBootSeasonVO } from './vo/GoldenBootSeasonVO';
import type { GoldenBootStepVO } from './vo/GoldenBootStepVO';
import type { GoldenSkinVO } from './vo/GoldenSkinVO';
import type { LeaderboardGoldenBootViewVO } from './vo/LeaderboardGoldenBootViewVO';

/**
 * Null entries are dropped, and a missing ranking or list gives an empty array: [a, null, b]
 * becomes [a, b].
 */
const standingsOf = (ranking: GoldenBootLeaderboardVO | null) =>
  ranking?.standings?.flatMap((each) => each ?? []) ?? [];

/** The season pass: its track of rewards, its ranking and the golden skins that the player has won. */
export class GoldenBootProxy extends ModelProxy {
  static readonly NAME = ProxyNames.GOLDEN_BOOT;
  static readonly GAME_PASS_TYPE = GamePassProductType.GOLDEN_BOOT;

  /** Boots credited since the screen last played its progress. */
  bootsIncrement = 0;
  /** The reward whose claim is waiting for its answer. */
  currentRewardClaimingIdentifier: GoldenBootRewardIdentifierVO | null = null;
  /** The first page of the ranking. */
  leaderboard: GoldenBootLeaderboardVO | null = null;
  leaderboardRequestInProgress = false;

  /**
   * Held by reference: `claimReward` and the `passActive` setter write into the very object that
   * was passed in.
   */
  private season: GoldenBootSeasonVO | undefined;

  constructor() {
    super(GoldenBootProxy.NAME);
  }

  get steps(): readonly GoldenBootStepVO[] {
    return this.season?.steps ?? [];
  }

  get passActive(): boolean {
    return this.season?.passActive ?? false;
  }
  /**
   * Without a season the value is dropped, not remembered for one that comes later.
   */
  set passActive(value: boolean) {
    if (this.season) this.season.passActive = value;
  }

  /**
   * Undefined without a season, which a caller can tell from a bonus of 0.
   */
  get refillBonus(): number | undefined {
    return this.season?.refillBonus;
  }

  get version(): string {
    return this.season?.version ?? '';
  }

  get leaderboardStandings(): readonly GoldenBootLeaderboardStandingVO[] {
    return standingsOf(this.leaderboard);
  }

  setSeasonInfo(season: GoldenBootSeasonVO): void {
    this.season = season;
  }

  /**
   * Only the season and the pending claim go; the ranking, `bootsIncrement` and the request flag
   * stay as they are.
   */
  cleanUp(): void {
    this.season = undefined;
    this.currentRewardClaimingIdentifier = null;
  }

  override onReload(): void {
    this.cleanUp();
  }

  /**
   * Marks the reward on the track and pays nothing. An unknown milestone, or a step without a
   * reward of that kind, changes nothing.
   */
  claimReward({ milestone, isPremium }: GoldenBootRewardIdentifierVO): void {
    const step = this.steps.find((each) => each.milestone === milestone);
    const reward = isPremium ? step?.premiumReward : step?.freeReward;
    if (reward) reward.claimed = true;
  }

  /** What can be claimed with that many boots. */
  getAvailableRewards(balance: number): GoldenBootRewardVO[] {
    // A milestone equal to the balance counts: with milestones 10, 20 and 30 and a balance of 20,
    // the first two steps remain. Each offers its free reward and, with an active pass, its
    // premium one; absent and claimed rewards drop out last.
    return this.steps
      .filter(({ milestone }) => milestone <= balance)
      .flatMap(({ freeReward, premiumReward }) => [freeReward, this.passActive ? premiumReward : null])
      .flatMap((reward) => (reward && !reward.claimed ? reward : []));
  }

  getGamePassType(): GamePassProductType {
    return GoldenBootProxy.GAME_PASS_TYPE;
  }

  getGoldenPassConfig(): GamePassProductConfigVO | undefined {
    return this.facade.retrieveProxy(StoreProxy).getGamePassProductByType(this.getGamePassType());
  }

  createHeaderViewVO(): GoldenBootHeaderVO {
    const { seasonStart, seasonEnd } = this.facade.retrieveProxy(SeasonProxy);
    return { seasonStartTs: seasonStart, seasonEndTs: seasonEnd };
  }

  /** Of the ranking's first page or of a range. */
  createData(ranking: GoldenBootLeaderboardVO | null): LeaderboardGoldenBootViewVO {
    const user = this.facade.retrieveProxy(UserProxy);
    // The rank is the player's standing, not the position in this list, so a range from further
    // down keeps its true places.
    const lines = standingsOf(ranking).map((player) => ({
      id: player.userId,
      rank: player.standing,
      name: player.nickname,
      isMy: user.isMe(player.userId),
      score: player.score,
      avatar: new AvatarVO(player.avatar, undefined, player.premiumUntil),
      teamId: player.teamId,
      teamAvatar: player.teamAvatar?.createView() ?? TeamAvatarVO.DEFAULT_VIEW,
    }));
    // The size is that of the whole ranking, so it can exceed the number of lines; without a
    // ranking it is 0.
    return { size: ranking?.size ?? 0, lines };
  }

  createSkinMetaData(): GoldenSkinVO {
    return { season: this.facade.retrieveProxy(SeasonProxy).createSeasonString(), version: this.version };
  }

  /** Null unless the player owns the item now. */
  createGoldenSkinMeta(item: GoldenSkinItem | null | undefined): GoldenSkinVO | null {
    return item && this.facade.retrieveProxy(PlayerProxy).hasInventoryItem(item) ? this.createSkinMetaData() : null;
  }
}
