/*
 * Builds one page of a schedule from pooled nodes and passes its lines' events on. `setData` first
 * returns the old lines to their pools, then adds either matches with separators or results, lays
 * the list out and scrolls. Each row is wrapped in an entry that remembers its pool, while
 * `matches` holds just the match lines, for the timer and for finding the player's match.
 * Subclasses supply the prefabs, the line class and the line offset.
 */
import type { Node } from '#engine/core/Node';
import type { Prefab } from '#engine/prefab/Prefab';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import type { LobbyMatchVO } from '#game/model/lobby/vo/LobbyMatchVO';
import type { LobbyScheduleListVO } from '#game/model/schedule/vo/LobbyScheduleListVO';
import type { LobbyTournamentResultVO } from '#game/model/schedule/vo/LobbyTournamentResultVO';
import { Event, eventName } from '#game/utils/Event';
import { NodePool } from '#game/utils/NodePool';
import { recycle } from '../core/discard';
import { ViewLogic } from '../core/ViewLogic';
import { Direction, DynamicScrollContainerViewLogic } from '../scroll/DynamicScrollContainerViewLogic';
import { DynamicScrollItemViewLogic } from '../scroll/DynamicScrollItemViewLogic';
import { TeamInfoButtonViewLogic } from '../team/TeamInfoButtonViewLogic';
import { IScheduleMatchViewLogic } from './IScheduleMatchViewLogic';
import { LobbyTournamentFinalSeparatorViewLogic } from './LobbyTournamentFinalSeparatorViewLogic';
import { LobbyTournamentResultViewLogic } from './LobbyTournamentResultViewLogic';

const MATCH_POOL_INIT_SIZE = 8;
const RESULT_POOL_INIT_SIZE = 3;
const FINAL_SEPARATORS_COUNT = 2;

/** A line or a separator in the list, and the pool to which its node goes back. */
class Entry extends DynamicScrollItemViewLogic {
  readonly id = undefined;

  constructor(
    private readonly view: ViewLogic,
    private readonly pool: NodePool,
  ) {
    // The entry wraps the view's own node, so the list moves the line itself and no extra node has
    // to be recycled.
    super(view.viewData);
  }

  release(): void {
    recycle(this.view, this.pool);
  }
}

/** One page of a schedule: the matches of a round, or a cup's final standing. Its node is the scroll view. */
export abstract class AbstractScheduleMatchListViewLogic extends ViewLogic {
  static readonly PLAY_CLICKED = IScheduleMatchViewLogic.PLAY_CLICKED;
  static readonly INFO_CLICKED = IScheduleMatchViewLogic.INFO_CLICKED;
  static readonly TEAM_INFO_CLICKED = eventName<string>('teamInfoClicked');

  /** From one match line to the next. With 0 a page opens at its top, else at the match of the player's team. */
  protected abstract readonly LINE_OFFSET: number;

  /**
   * These initialisers call the prefab getters while the object is still being constructed, before
   * any field of a subclass is set. Overrides of the getters must therefore not read such fields.
   */
  private readonly matchPool = new NodePool(this.getMatchPrefab(), MATCH_POOL_INIT_SIZE);
  private readonly resultPool = new NodePool(this.getResultPrefab(), RESULT_POOL_INIT_SIZE);
  private readonly finalSeparatorPool = new NodePool(this.getFinalSeparator(), FINAL_SEPARATORS_COUNT);
  /**
   * One node is enough, because at most one index can equal `firstOpen` in `addMatches`.
   */
  private readonly timeSeparatorPool = new NodePool(this.getSeparator(), 1);
  private readonly scrollList: DynamicScrollContainerViewLogic<Entry>;
  private matches: IScheduleMatchViewLogic[] = [];

  constructor(node: Node) {
    super(node);
    const layout = node.require('Layout');
    this.scrollList = new DynamicScrollContainerViewLogic(node, layout, node, undefined, Direction.TOP_TO_BOTTOM);
  }

  setData(page?: LobbyScheduleListVO | null): void {
    this.scrollList.stopScroll();
    // Released before new lines are made, so that the same nodes can be used again at once.
    this.releaseLines();
    // A list takes precedence over results, even when it is empty. A missing page leaves the view
    // empty.
    if (page?.list) this.addMatches(page.list, page.isFinal ?? false);
    else for (const result of page?.results ?? []) this.addResult(result);
    this.scrollList.updateLayout();

    const myIndex = this.matches.findIndex((match) => match.isMy());
    // Puts the top of the player's line at half the view's height, not counting separators. With
    // an offset of 100 and a height of 600, index 5 gives 500 - 300 = 200, while index 2 gives
    // -100 and is raised to 0. With no such match the index is -1, which also ends at 0.
    this.scrollList.scrollToOffset(Math.max(myIndex * this.LINE_OFFSET - this.viewData.height / 2, 0));
  }

  /** The separators stay where they are: only new data finishes a match. */
  timerTick(): void {
    for (const match of this.matches) match.timerTick();
  }

  clear(): void {
    // The lines go back first, so that their nodes are in the pool when it is emptied.
    this.releaseLines();
    this.matchPool.clear();
  }

  protected abstract getMatchPrefab(): Prefab;
  protected abstract getResultPrefab(): Prefab;
  protected abstract createInstance(node: Node): IScheduleMatchViewLogic;

  protected getFinalSeparator(): Prefab {
    return BundleAssetsLoader.requirePrefab(AssetsNames.TOURNAMENT_FINAL_SEPARATOR);
  }

  protected getSeparator(): Prefab {
    return BundleAssetsLoader.requirePrefab(AssetsNames.TOURNAMENT_SEPARATOR);
  }

  private addMatches(list: readonly LobbyMatchVO[], isFinal: boolean): void {
    this.matches = list.map((match) => this.createMatch(match));
    // The time separator goes between finished and open matches: with two finished and then two
    // open, it precedes index 2. If all are finished this is -1 and matches no index; if the first
    // is open, the check for index > 0 leaves the separator out.
    const firstOpen = this.matches.findIndex((match) => !match.isFinished());
    for (const [index, match] of this.matches.entries()) {
      if (isFinal) this.addFinalSeparator(match);
      else if (index > 0 && index === firstOpen) this.addTimeSeparator();
      this.append(match, this.matchPool);
    }
  }

  private createMatch(data: LobbyMatchVO): IScheduleMatchViewLogic {
    const match = this.createInstance(this.matchPool.get());
    match.setData(data);
    this.forward(match, IScheduleMatchViewLogic.PLAY_CLICKED);
    this.forward(match, IScheduleMatchViewLogic.INFO_CLICKED);
    for (const button of match.infoButtons) this.listenToTeam(button);
    return match;
  }

  private addResult(data: LobbyTournamentResultVO): void {
    const result = new LobbyTournamentResultViewLogic(this.resultPool.get());
    result.setData(data);
    this.listenToTeam(result.button);
    this.append(result, this.resultPool);
  }

  private addFinalSeparator(match: IScheduleMatchViewLogic): void {
    const type = match.getType();
    // A match without a type gets no heading of its own.
    if (!type) return;
    const separator = new LobbyTournamentFinalSeparatorViewLogic(this.finalSeparatorPool.get());
    separator.setType(type);
    this.append(separator, this.finalSeparatorPool);
  }

  private addTimeSeparator(): void {
    this.append(new ViewLogic(this.timeSeparatorPool.get()), this.timeSeparatorPool);
  }

  private append(view: ViewLogic, pool: NodePool): void {
    this.scrollList.addItem(new Entry(view, pool));
  }

  private listenToTeam(button: TeamInfoButtonViewLogic): void {
    button.addEventListener(TeamInfoButtonViewLogic.INFO_CLICKED, ({ data: teamId }) => {
      // A page that is switched off keeps team taps to itself.
      if (this.viewData.active)
        this.dispatchEvent(new Event(AbstractScheduleMatchListViewLogic.TEAM_INFO_CLICKED, teamId));
    });
  }

  /**
   * The entries know their pools, so they must be released before the list forgets them. Emptying
   * `matches` keeps `timerTick` away from recycled lines.
   */
  private releaseLines(): void {
    for (const entry of this.scrollList.items) entry.release();
    this.scrollList.clear();
    this.matches = [];
  }
}
