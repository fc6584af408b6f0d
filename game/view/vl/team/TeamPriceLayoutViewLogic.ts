/*
 * Fits a caption, a price and an icon into the width that the caption alone has in the prefab.
 * setPrice puts them in one row at full size and measures it; a row that is too wide gets a
 * smaller caption or, if that would be too small, two lines. The caption's text has to be written
 * before setPrice is called, as nothing else here measures it again.
 */
import type { Node } from '#engine/core/Node';
import { Label } from '#engine/text/Label';
import { Layout } from '#engine/ui/Layout';
import type { TeamPriceVO } from '#game/model/team/vo/TeamPriceVO';
import { Colors } from '../../Colors';
import { ViewLogic } from '../core/ViewLogic';

/** A caption that would shrink below this share of its size goes over the price, not beside it. */
const LEAST_SHARE = 0.7;
/** For the two lines of such a button. */
const STACKED_SCALE = 0.78;
const LINE_Y = 19;

/** The row inside a join button: its caption, which the owner writes, and a price in gold. */
export class TeamPriceLayoutViewLogic extends ViewLogic {
  private readonly caption: Label;
  private readonly priceLabel: Label;
  private readonly icon: Node;
  /** The caption's width in the prefab is all that the row may take. */
  private readonly maxWidth: number;
  private readonly layout: Layout;
  private shownPrice: TeamPriceVO | undefined;

  constructor(node: Node) {
    super(node);
    this.caption = node.requireComponent(Label, 'Label');
    this.priceLabel = node.requireComponent(Label, 'PriceLabel');
    this.icon = node.require('Icon');
    this.layout = node.requireComponent(Layout);
    // Read before the setPrice below, which lays out the caption and can change its width.
    this.maxWidth = this.caption.node.width;
    this.setPrice(undefined);
  }

  get price(): TeamPriceVO | undefined {
    return this.shownPrice;
  }

  setPrice(price: TeamPriceVO | null | undefined): void {
    this.shownPrice = price ?? undefined;
    this.priceLabel.node.active = this.icon.active = !!price;
    if (price) {
      this.priceLabel.string = `${price.price}`;
      this.priceLabel.node.color = price.affordable ? Colors.LABEL_NORMAL : Colors.LABEL_RED;
    }
    this.fitCaption();
  }

  private fitCaption(): void {
    const { caption } = this;
    this.lineUp();
    const excess = this.viewData.width - this.maxWidth;
    if (excess <= 0) return;
    // With a limit of 200 and a row of 250 the excess is 50. A caption of 120 would go down to 70,
    // which is under 0.7 * 120 = 84, so it is stacked; one of 180 goes to 130, over 126, and stays
    // in the row.
    const width = caption.node.width - excess;
    // Without a price there is nothing to put below, so the caption is shrunk however long it is.
    if (this.shownPrice && width < LEAST_SHARE * caption.node.width) this.stack();
    else this.shrinkCaption(width);
  }

  /**
   * Undoes what stack or shrinkCaption left from the last call, so that measuring starts from
   * natural sizes. The labels are laid out before the row, which adds up their widths.
   */
  private lineUp(): void {
    const { caption, priceLabel, icon, layout } = this;
    for (const node of [caption.node, priceLabel.node, icon]) Object.assign(node, { y: 0, scale: 1 });
    caption.overflow = 'none';
    caption.layoutNow();
    priceLabel.layoutNow();
    layout.enabled = true;
    layout.updateLayout();
  }

  private stack(): void {
    const { caption, priceLabel, icon, layout, maxWidth } = this;
    const price = priceLabel.node;
    // Half of price, gap and icon together, which centres the pair on 0. A price of 60, a gap of
    // 10 and an icon of 30 give 50: the price goes to 30 - 50 = -20 and the icon to 50 - 15 = 35,
    // both then times the scale.
    const shift = (price.width + layout.spacingX + icon.width) / 2;
    // Switched off, or it would pull the nodes back into a row; lineUp switches it on again.
    layout.enabled = false;
    Object.assign(caption.node, { x: 0, y: LINE_Y, scale: STACKED_SCALE });
    Object.assign(price, { x: (price.width / 2 - shift) * STACKED_SCALE, y: -LINE_Y, scale: STACKED_SCALE });
    Object.assign(icon, { x: (shift - icon.width / 2) * STACKED_SCALE, y: -LINE_Y, scale: STACKED_SCALE });
    // The node's width is counted before scaling, so the limit is divided by the scale: 200 / 0.78
    // is about 256.
    if (caption.node.width * STACKED_SCALE > maxWidth) this.shrinkCaption(maxWidth / STACKED_SCALE);
  }

  private shrinkCaption(width: number): void {
    const { caption } = this;
    // In this mode the text adapts to the width set below, whereas with 'none' the width comes
    // from the text.
    caption.overflow = 'shrink';
    caption.node.width = width;
    caption.layoutNow();
  }
}
