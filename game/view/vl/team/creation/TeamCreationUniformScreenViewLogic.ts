/*
 * Lets the player choose a uniform pattern and its colours and shows them on a preview figure. The
 * grid and the colour group hold the choice, and updatePreview reads both and dresses the figure
 * whenever one of them reports a change. The window hands over the emblem's colours through
 * setColors when it moves on to this screen.
 */
import type { Node } from '#engine/core/Node';
import type { Color } from '#engine/math/Color';
import { ArmatureDisplay } from '#engine/skeleton/ArmatureDisplay';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import { TeamColors } from '#game/model/team/TeamColors';
import type { TeamCreationWindowVO } from '#game/model/team/vo/TeamCreationWindowVO';
import { PlayerAppearanceController } from '#game/view/vl/stadium/PlayerAppearanceController';
import { TeamCreationColorFoldGroupViewLogic } from './TeamCreationColorFoldGroupViewLogic';
import { TeamCreationGridFoldGroupViewLogic } from './TeamCreationGridFoldGroupViewLogic';
import { TeamCreationGridItemViewLogic } from './TeamCreationGridItemViewLogic';
import { TeamCreationScreenViewLogic } from './TeamCreationScreenViewLogic';

/**
 * Passed with each appearance, so the preview's face does not change with the choices.
 */
const FACE = 0;

/** The wizard's last screen: the uniform's pattern and colours, on a player. */
export class TeamCreationUniformScreenViewLogic extends TeamCreationScreenViewLogic {
  private readonly appearance: PlayerAppearanceController;
  private readonly palette: readonly Color[];
  private readonly grid: TeamCreationGridFoldGroupViewLogic;
  private readonly colorGroup: TeamCreationColorFoldGroupViewLogic;
  /**
   * Set by the first setColors call and not cleared again, so going back and forth in the wizard
   * keeps colours picked here.
   */
  private hasTakenColors = false;

  constructor(node: Node, { uniformColors, defaultUniformColors, defaultUniformType }: TeamCreationWindowVO) {
    super(node);
    const player = BundleAssetsLoader.instantiate(AssetsNames.PLAYER_PREVIEW);
    node.require('PlayerContainer').addChild(player);
    this.appearance = new PlayerAppearanceController(player.requireComponent(ArmatureDisplay, 'Player_ske'));
    this.appearance.setBallActive(false);
    this.palette = uniformColors;
    // The uniform count is passed in place of the grid's default of 10.
    this.grid = new TeamCreationGridFoldGroupViewLogic(
      node.require('Groups/PatternGroup'),
      TeamCreationGridItemViewLogic.Type.UNIFORM,
      defaultUniformType,
      TeamColors.VARIANTS_UNIFORM,
    );
    this.colorGroup = new TeamCreationColorFoldGroupViewLogic(
      node.require('Groups/ColorsGroup'),
      uniformColors,
      defaultUniformColors,
    );
    this.addGroups([this.grid, this.colorGroup], this.updatePreview);
    // Needs the appearance controller, the palette and both groups, so it stays last. The grid's
    // own first update came before anyone listened.
    this.updatePreview();
  }

  get pattern(): number {
    return this.grid.selectedId;
  }

  get colors(): number[] {
    return this.colorGroup.selector.colors;
  }

  /** Only the first time: after that the colours are the player's own choice. */
  setColors(colors: readonly number[]): void {
    if (this.hasTakenColors) return;
    this.hasTakenColors = true;
    this.colorGroup.selector.setColors(colors);
  }

  private updatePreview(): void {
    this.appearance.setAppearance(
      this.pattern,
      FACE,
      this.colors.map((index) => this.palette[index]),
    );
  }
}
