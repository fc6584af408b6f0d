/*
 * Keeps trophies, goals and reward tables in maps that their setters rebuild from a whole list, so
 * a lookup reads what was set last. Claims are remembered apart from the trophies and applied
 * again to each new trophy list. The trophy objects are shared with callers, and claiming a reward
 * or marking trophies as seen changes them in place.
 */
import { ModelProxy } from '#engine/framework/ModelProxy';
import type { MatchType } from '#game/constants/contest/MatchType';
import { ProxyNames } from '#game/constants/ProxyNames';
import type { SeasonGoalsVO } from '../season/vo/SeasonGoalsVO';
import type { SeasonMatchRewardConfigVO } from '../season/vo/SeasonMatchRewardConfigVO';
import type { SeasonTrophyVO } from '../season/vo/SeasonTrophyVO';
import type { TrophyClaimVO } from './vo/TrophyClaimVO';

/** The player's trophies and goals by season, and what each competition pays. */
export class TrophyProxy extends ModelProxy {
  static readonly NAME = ProxyNames.TROPHY;

  claimingTrophy: TrophyClaimVO | undefined;

  /** Since the last reload, after which a claim that has failed is offered again. */
  private readonly claimed = new Set<TrophyClaimVO>();
  private trophies = new Map<number, SeasonTrophyVO[]>();
  private goals = new Map<number, SeasonGoalsVO>();
  private rewardConfig = new Map<MatchType, SeasonMatchRewardConfigVO>();

  constructor() {
    super(TrophyProxy.NAME);
  }

  /** Seasons are in the order of the list that was set. */
  get trophyMap(): ReadonlyMap<number, readonly SeasonTrophyVO[]> {
    return this.trophies;
  }

  get goalsMap(): ReadonlyMap<number, SeasonGoalsVO> {
    return this.goals;
  }

  get hasNewTrophies(): boolean {
    return this.getNewTrophiesCount() > 0;
  }

  setTrophies(trophies: readonly SeasonTrophyVO[] = []): void {
    this.trophies = new Map();
    // Reads back what the new map holds so far, which is why it is emptied first. Two trophies of
    // season 3 end up as one array of two, in list order.
    for (const trophy of trophies) this.trophies.set(trophy.season, [...this.getSeasonData(trophy.season), trophy]);
    // The list may have been on its way since before a claim.
    for (const claim of this.claimed) this.markClaimed(claim);
  }

  setGoals(goals: readonly SeasonGoalsVO[] = []): void {
    this.goals = new Map(goals.map((entry) => [entry.season, entry]));
  }

  /**
   * Counts from 0 if the season has no entry: 2 added to 5 gives 7. The entry is replaced, so an
   * object handed out earlier keeps its old figure.
   */
  addGoals(season: number, goals: number): void {
    this.goals.set(season, { season, goals: goals + (this.goals.get(season)?.goals ?? 0) });
  }

  setRewardConfig(tables: readonly (SeasonMatchRewardConfigVO | null)[] = []): void {
    // Null tables are dropped. If two share a match type, the later one wins.
    this.rewardConfig = new Map(tables.filter((table) => table !== null).map((table) => [table.matchType, table]));
  }

  getSeasonData(season: number): readonly SeasonTrophyVO[] {
    return this.trophies.get(season) ?? [];
  }

  getTrophy(season: number, type: MatchType): SeasonTrophyVO | undefined {
    return this.getSeasonData(season).find((trophy) => trophy.type === type);
  }

  /**
   * The claim is remembered even if its trophy is not loaded, so a later `setTrophies` can still
   * clear the reward.
   */
  markClaimed(claim: TrophyClaimVO): void {
    this.claimed.add(claim);
    const trophy = this.getTrophy(claim.season, claim.type);
    if (trophy) trophy.rewards = null;
  }

  getRewardConfig(matchType: MatchType): SeasonMatchRewardConfigVO | undefined {
    return this.rewardConfig.get(matchType);
  }

  getNewTrophies(): SeasonTrophyVO[] {
    return [...this.trophies.values()].flat().filter(({ isNew }) => isNew);
  }

  getNewTrophiesCount(): number {
    return this.getNewTrophies().length;
  }

  /**
   * Trophies already loaded keep their cleared rewards until the next `setTrophies`.
   */
  override onReload(): void {
    this.claimingTrophy = undefined;
    this.claimed.clear();
  }

  markTrophiesSeen(): void {
    for (const trophy of this.getNewTrophies()) trophy.isNew = false;
  }
}
