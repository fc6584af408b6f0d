/*
 * Lets the player put together an emblem from three picture grids and a colour group, with a live
 * preview. A change in a group leads to updatePreview, which builds a new logo from the current
 * selections and draws it. The groups are the only store of the choice, and the logo getter reads
 * them afresh each time.
 */
import type { Node } from '#engine/core/Node';
import type { Color } from '#engine/math/Color';
import { TeamCreationLogoVO } from '#game/model/team/vo/TeamCreationLogoVO';
import type { TeamCreationWindowVO } from '#game/model/team/vo/TeamCreationWindowVO';
import { setLabel } from '#game/view/vl/label/setLabel';
import { TeamAvatarViewLogic } from '#game/view/vl/team/TeamAvatarViewLogic';
import { TeamCreationColorFoldGroupViewLogic } from './TeamCreationColorFoldGroupViewLogic';
import { TeamCreationGridFoldGroupViewLogic } from './TeamCreationGridFoldGroupViewLogic';
import { TeamCreationGridItemViewLogic } from './TeamCreationGridItemViewLogic';
import { TeamCreationScreenViewLogic } from './TeamCreationScreenViewLogic';

/** The wizard's second screen: the emblem's three parts and their colours. */
export class TeamCreationLogoScreenViewLogic extends TeamCreationScreenViewLogic {
  private readonly preview = new TeamAvatarViewLogic(this.viewData.require('TeamLogo'));
  private readonly palette: readonly Color[];
  private readonly grids: TeamCreationGridFoldGroupViewLogic[];
  private readonly colorGroup: TeamCreationColorFoldGroupViewLogic;

  constructor(node: Node, { logoColors, defaultLogo }: TeamCreationWindowVO) {
    super(node);
    const { FRAME, PATTERN, SYMBOL } = TeamCreationGridItemViewLogic.Type;
    const Grid = TeamCreationGridFoldGroupViewLogic;
    this.palette = logoColors;
    // The logo getter takes the ids by position, so the order must stay frame, pattern, symbol.
    this.grids = [
      new Grid(node.require('Groups/ShapeGroup'), FRAME, defaultLogo.frame),
      new Grid(node.require('Groups/PatternGroup'), PATTERN, defaultLogo.pattern),
      new Grid(node.require('Groups/SymbolGroup'), SYMBOL, defaultLogo.symbol),
    ];
    this.colorGroup = new TeamCreationColorFoldGroupViewLogic(
      node.require('Groups/ColorsGroup'),
      logoColors,
      defaultLogo.colors,
    );
    this.addGroups([...this.grids, this.colorGroup], this.updatePreview);
    // The grids sent their first DATA_UPDATED while being built, before addGroups began to listen,
    // so the first preview has to be drawn by hand.
    this.updatePreview();
  }

  get logo(): TeamCreationLogoVO {
    const [frame, pattern, symbol] = this.grids.map(({ selectedId }) => selectedId);
    return new TeamCreationLogoVO(frame, pattern, symbol, this.colorGroup.selector.colors);
  }

  setData(teamName: string): void {
    setLabel(this.viewData, 'NameLabel', teamName);
  }

  private updatePreview(): void {
    // The logo holds its colours as indices, so the palette they point into goes along with it.
    this.preview.setData(this.logo.toView(this.palette));
  }
}
