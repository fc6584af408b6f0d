/*
 * Shows a team in prefabs that differ in which parts they have: most parts are looked up by path
 * and may be absent. setData stores the team and redraws the whole header, while updateOnline and
 * setLevel change one number in the stored team and rewrite just the stats. Subclasses can extend
 * updateView, which runs on each setData, also when there is no team.
 */
import type { Node } from '#engine/core/Node';
import { Label } from '#engine/text/Label';
import { Layout } from '#engine/ui/Layout';
import type { TeamViewVO } from '#game/model/team/vo/TeamViewVO';
import type { UpdateTeamOnlineVO } from '#game/model/team/vo/UpdateTeamOnlineVO';
import { isSameId } from '#game/utils/isSameId';
import { NodeUtils } from '#game/utils/NodeUtils';
import { showIfPresent, writeIfPresent } from '#game/view/vl/core/optionalParts';
import { ViewLogic } from '../core/ViewLogic';
import { CountryFlagViewLogic } from '../flags/CountryFlagViewLogic';
import { LeagueIconLoader } from './LeagueIconLoader';
import { TeamAvatarViewLogic } from './TeamAvatarViewLogic';

const LAYOUT_LEFT_OFFSET = -10;
const LEAGUE_ICON_NAME_GROUP_OFFSET = 10;

/** A team's emblem and name, and whichever of its other details the header's prefab has room for. */
export class TeamHeaderViewLogic extends ViewLogic {
  /**
   * This is the object given to setData, not a copy, and updateOnline and setLevel write into it.
   */
  protected team: TeamViewVO | undefined;
  protected readonly nameLabel: Label;
  private readonly nameWidth: number;
  private readonly flag: CountryFlagViewLogic;
  private readonly leagueIcon: LeagueIconLoader;
  private emblem: TeamAvatarViewLogic | undefined;

  constructor(node: Node) {
    super(node);
    // The label sits either right under the header or inside NameGroup; one of the two has to
    // exist.
    this.nameLabel = (node.find('NameLabel') ?? node.require('NameGroup/NameLabel')).requireComponent(Label);
    // Read before a name is fitted, because fitting can change the node's width and later names
    // need the full space again.
    this.nameWidth = this.nameLabel.node.width;
    this.flag = new CountryFlagViewLogic(node.find('Flag'));
    this.leagueIcon = new LeagueIconLoader(node.find('LeagueIcon') ?? node.find('NameGroup/LeagueIcon'));
  }

  /** There from the first `setData` on. */
  get avatarLoader(): TeamAvatarViewLogic | undefined {
    return this.emblem;
  }

  /**
   * Undefined when the prefab has no such node or the node has no label.
   */
  get descriptionLabel(): Label | undefined {
    return this.viewData.find('DescriptionLabel')?.getComponent(Label);
  }

  get online(): number {
    return this.team?.teamOnline ?? 0;
  }

  /** Whether the header stays visible without a team. */
  get hasEmptyView(): boolean {
    return false;
  }

  setData(team: TeamViewVO | null | undefined): void {
    const node = this.viewData;
    this.team = team ?? undefined;
    // Made on the first call and then kept, because each new TeamAvatarViewLogic would add another
    // emblem to the same host.
    this.emblem ??= new TeamAvatarViewLogic(node.find('TeamLogo') ?? node.require('ClickTarget/TeamLogo'));
    this.updateView();
  }

  updateOnline({ teamId, online }: UpdateTeamOnlineVO): void {
    // News about another team is ignored, so the caller need not find out which team the header
    // shows.
    if (!this.team || !isSameId(this.team.id, teamId)) return;
    this.team.teamOnline = online;
    this.updateStats();
  }

  setLevel(stars: number): void {
    if (this.team) this.team.teamStars = stars;
    this.updateStats();
  }

  protected updateView(): void {
    const { team } = this;
    // A subclass that returns true from hasEmptyView keeps the header on screen without a team.
    this.viewData.active = !!team || this.hasEmptyView;
    this.emblem?.setData(team?.teamAvatar);
    showIfPresent(this.viewData, 'LogoGlow', team?.isMyTeam);
    showIfPresent(this.viewData, 'NameGroup/MyTeamMarker', team?.isMyTeam);
    showIfPresent(this.viewData, 'Header/Layout/EditLabel', team?.isCaptain);
    showIfPresent(this.viewData, 'LockIcon', team?.accessLimited);
    writeIfPresent(this.viewData, 'DescriptionLabel', team?.description);
    this.flag.loadFlag(team?.countryName);
    this.updateStats();
    // From here on a team is needed. Without one the name and the league icon keep what they last
    // showed, which matters to a header that stays visible when empty.
    if (!team) return;
    this.updateName(team);
    this.leagueIcon.loadLeague(team.leagueId);
  }

  private updateStats(): void {
    writeIfPresent(this.viewData, 'Stats/StarsLabel', this.team?.teamStars);
    writeIfPresent(this.viewData, 'Stats/OnlineLabel', this.team?.teamOnline);
  }

  private updateName({ name, isMyTeam }: TeamViewVO): void {
    this.nameLabel.string = name;
    const row = this.viewData.find('NameGroup')?.getComponent(Layout);
    if (row) row.paddingLeft = isMyTeam ? LAYOUT_LEFT_OFFSET : 0;
    const icon = this.viewData.find('NameGroup/LeagueIcon');
    // Only a league icon inside NameGroup follows the name. In other prefabs the name is not
    // fitted and the icon keeps its place.
    if (!icon) return;
    NodeUtils.updateLabelOverflowSize(this.nameLabel, this.nameWidth);
    // Read after the fitting, so that the icon stands right behind the visible name: a width of
    // 120 puts it at 120 + 10 = 130.
    icon.x = this.nameLabel.node.width + LEAGUE_ICON_NAME_GROUP_OFFSET;
  }
}
