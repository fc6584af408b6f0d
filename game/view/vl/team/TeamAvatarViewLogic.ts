/*
 * Builds an emblem from a frame, a mask and, inside that mask, a pattern and a symbol. The
 * constructor creates the emblem once under the host, and each setData loads pictures and colours
 * into it. Without an avatar the host is hidden and the emblem keeps its last look. setData must
 * not be called with an avatar after destroyView, since the nodes it fills are gone.
 */
import type { Node } from '#engine/core/Node';
import { AssetsNames } from '#game/constants/assets/AssetsNames';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import { TeamColors } from '#game/model/team/TeamColors';
import type { TeamAvatarViewVO } from '#game/model/team/vo/TeamAvatarViewVO';
import { ResourceLoader } from '../../ResourceLoader';
import { ViewLogic } from '../core/ViewLogic';

/** How the symbol sits in each of the silhouettes, which frames 6 to 10 use again. */
const SILHOUETTES = [
  { symbolScale: 0.75, contentY: 0 },
  { symbolScale: 1, contentY: 10 },
  { symbolScale: 1, contentY: 0 },
  { symbolScale: 1, contentY: 10 },
  { symbolScale: 1, contentY: 8 },
];
/**
 * For a frame number outside the known range: the symbol is not shrunk and the content is not
 * shifted.
 */
const UNKNOWN_FRAME = { symbolScale: 1, contentY: 0 };

/** A team's emblem, put together inside an empty host node. */
export class TeamAvatarViewLogic extends ViewLogic {
  static readonly FRAME_VARIATIONS = SILHOUETTES.length;

  private readonly emblem: Node;
  private readonly content: Node;
  private readonly frame: ResourceLoader;
  private readonly mask: ResourceLoader;
  private readonly pattern: ResourceLoader;
  private readonly symbol: ResourceLoader;

  constructor(host: Node) {
    super(host);
    this.emblem = BundleAssetsLoader.instantiate(AssetsNames.TEAM_AVATAR);
    host.addChild(this.emblem);
    this.content = this.emblem.require('ContentMask/Content');
    this.frame = new ResourceLoader(this.emblem.require('Frame'));
    this.mask = new ResourceLoader(this.emblem.require('ContentMask'));
    this.pattern = new ResourceLoader(this.content.require('Pattern'));
    this.symbol = new ResourceLoader(this.content.require('Symbol'));
  }

  setData(avatar: TeamAvatarViewVO | null | undefined): void {
    this.viewData.active = !!avatar;
    if (avatar) this.updateView(avatar);
  }

  /** Takes the emblem out of its host, as a line must before it goes back to its pool. */
  destroyView(): void {
    this.emblem.destroy();
  }

  /**
   * The emblem was created by this class and not by the host's prefab, so it is also destroyed
   * here.
   */
  override free(): void {
    super.free();
    this.destroyView();
  }

  private updateView({ frame, pattern, symbol, colors }: TeamAvatarViewVO): void {
    // The colours go by position: the first to the content, the second to the pattern, the third
    // to the symbol. A missing one becomes the first colour of the team list.
    [this.content, this.pattern.getNode(), this.symbol.getNode()].forEach((layer, index) => {
      layer.color = colors[index] ?? TeamColors.LIST[0];
    });

    const count = TeamAvatarViewLogic.FRAME_VARIATIONS;
    // Frames count from 1 and the silhouettes repeat after five: frame 7 gives 6 % 5 = 1, the
    // second one. In JavaScript % keeps the sign, so count is added to stay in range: frame 0
    // gives -1 + 5 = 4.
    const silhouette = (((frame - 1) % count) + count) % count;
    this.frame.loadResource(AssetsNames.getTeamAvatarFrame(frame));
    // The frame picture goes by the full number, but the mask by the silhouette alone, so its
    // number stays between 1 and 5.
    this.mask.loadResource(AssetsNames.getTeamAvatarFrameMask(silhouette + 1));
    this.pattern.loadResource(AssetsNames.getTeamAvatarPattern(pattern));
    this.symbol.loadResource(AssetsNames.getTeamAvatarSymbol(symbol));

    const isKnown = frame >= 1 && frame <= TeamColors.VARIANTS_FRAME;
    // A frame outside the range still gets one of the five masks, but the neutral placing.
    const { symbolScale, contentY } = isKnown ? SILHOUETTES[silhouette] : UNKNOWN_FRAME;
    this.symbol.getNode().scale = symbolScale;
    this.content.y = contentY;
  }
}
