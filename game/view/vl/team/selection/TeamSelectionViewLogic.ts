/*
 * Switches one node between a list of teams and the panel of a single team, and turns the choices
 * made in either into the same three events. New teams replace all lines and bring the list back,
 * while a tap on a line opens the panel with that line's team. Prices come separately and go to
 * the lines and the panel together. Call `setData` before `setPrice`, because lines made later do
 * not get an earlier price.
 */
import type { Node } from '#engine/core/Node';
import { ScrollEvent } from '#engine/ui/ScrollEvent';
import { ScrollView } from '#engine/ui/ScrollView';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import type { TeamPriceVO } from '#game/model/team/vo/TeamPriceVO';
import type { TeamViewVO } from '#game/model/team/vo/TeamViewVO';
import { Event, eventName } from '#game/utils/Event';
import { discard } from '#game/view/vl/core/discard';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { LoadingTeamInfoViewLogic } from './LoadingTeamInfoViewLogic';
import { LoadingTeamLineViewLogic } from './LoadingTeamLineViewLogic';
import { TeamJoinButtonViewLogic } from './TeamJoinButtonViewLogic';
import { TeamSearchViewLogic } from './TeamSearchViewLogic';

/**
 * The most buttons that `tutorialTeams` returns; a shorter list gives fewer.
 */
const TUTORIAL_TEAMS = 3;

/** The choice of a team, on its host's node: a list with a search box, or in its place one team's panel. */
export class TeamSelectionViewLogic extends ViewLogic {
  static readonly SCROLLING_BEGAN = 'scrollingBegan';
  static readonly TEAM_BACK_CLICKED = 'teamBackClicked';
  static readonly TEAM_OPENED = 'teamOpened';
  static readonly JOIN_TEAM = eventName<string>('joinTeam');
  static readonly APPLY_TEAM = eventName<string>('applyTeam');
  static readonly CANCEL_TEAM_APPLICATION = eventName<string>('cancelTeamApplication');
  static readonly TEAM_CREATE_CLICKED = 'teamCreateClicked';

  private readonly list = this.viewData.require('TeamList');
  /**
   * Read from `list`, so it has to be declared after it, as does the search box below.
   */
  readonly scrollView = this.list.requireComponent(ScrollView, 'ScrollView');
  readonly searchController = new TeamSearchViewLogic(this.list.require('Search'));
  private readonly panel = new LoadingTeamInfoViewLogic(this.viewData.require('TeamInfo'));
  private lines: LoadingTeamLineViewLogic[] = [];

  constructor(
    node: Node,
    private readonly hasInfoButton: boolean,
  ) {
    super(node);
    // Sets both halves at once, whatever visibility the layout came with.
    this.showPanel(false);
    // The panel lives as long as this view, so its events are wired here once, whereas lines are
    // wired as they are made.
    this.forwardChoices(this.panel);
    this.panel.addEventListener(LoadingTeamInfoViewLogic.BACK_CLICKED, this.onBackClicked, this);
    this.dispatchOnTap('TeamList/TeamCreation/CreateTeamButton', TeamSelectionViewLogic.TEAM_CREATE_CLICKED);
    this.scrollView.node.on(ScrollEvent.BEGAN, () =>
      this.dispatchEvent(new Event(TeamSelectionViewLogic.SCROLLING_BEGAN)),
    );
  }

  /** The buttons of the first lines, for the pointing hand. */
  get tutorialTeams(): Node[] {
    return this.lines.slice(0, TUTORIAL_TEAMS).map(({ button }) => button);
  }

  get selectButton(): Node {
    return this.panel.button;
  }

  /** The new lines have no price until `setPrice`. */
  setData(teams: readonly TeamViewVO[]): void {
    // An open panel closes without TEAM_BACK_CLICKED, which is kept for the player's own tap.
    this.showPanel(false);
    this.scrollView.scrollToTop();
    // Lines are not reused: the old ones are discarded before `lines` is overwritten, as nothing
    // here would refer to them afterwards.
    for (const line of this.lines) discard(line);
    this.lines = teams.map((team) => this.createLine(team));
    this.list.require('NothingFound').active = teams.length === 0;
  }

  setSearchCompleted(): void {
    this.searchController.setSearchCompleted();
  }

  setPrice(price: TeamPriceVO | null): void {
    for (const line of this.lines) line.setTransferPrice(price);
    // The panel gets the price even while hidden, so a team opened later shows it at once.
    this.panel.setPrice(price);
  }

  private createLine(team: TeamViewVO): LoadingTeamLineViewLogic {
    const node = BundleAssetsLoader.instantiate(AssetsNames.TEAM_SELECTION_LINE);
    this.scrollView.content.addChild(node);
    const line = new LoadingTeamLineViewLogic(node, this.hasInfoButton);
    line.setData(team);
    // The data is the team the line holds at the time of the tap, and it goes straight to the
    // panel.
    line.addEventListener(LoadingTeamLineViewLogic.INFO_CLICKED, ({ data }) => this.openTeam(data), this);
    this.forwardChoices(line);
    return line;
  }

  /**
   * Takes a line or the panel, since both raise the button's events under the button's names. Here
   * they get this view's names, for example `joinClicked` becomes `joinTeam`, and the team's id
   * travels along.
   */
  private forwardChoices(part: ViewLogic): void {
    this.forward(part, TeamJoinButtonViewLogic.JOIN_CLICKED, TeamSelectionViewLogic.JOIN_TEAM);
    this.forward(part, TeamJoinButtonViewLogic.APPLY_CLICKED, TeamSelectionViewLogic.APPLY_TEAM);
    this.forward(part, TeamJoinButtonViewLogic.CANCEL_CLICKED, TeamSelectionViewLogic.CANCEL_TEAM_APPLICATION);
  }

  private openTeam(team: TeamViewVO): void {
    this.showPanel(true);
    this.panel.setData(team);
    this.dispatchEvent(new Event(TeamSelectionViewLogic.TEAM_OPENED));
  }

  private onBackClicked(): void {
    this.showPanel(false);
    this.dispatchEvent(new Event(TeamSelectionViewLogic.TEAM_BACK_CLICKED));
  }

  /**
   * The single place that changes which half is visible, so that list and panel are never both
   * shown or both hidden by this view.
   */
  private showPanel(isShown: boolean): void {
    this.list.active = !isShown;
    this.panel.getNode().active = isShown;
  }
}
