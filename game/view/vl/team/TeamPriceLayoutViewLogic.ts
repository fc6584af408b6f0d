import type { Node } from '#engine/core/Node';
import { Label } from '#engine/text/Label';
import { Layout } from '#engine/ui/Layout';
import type { TeamPriceVO } from '#game/model/team/vo/TeamPriceVO';
import { Colors } from '../../Colors';
import { ViewLogic } from '../core/ViewLogic';

/** The row inside a join button: its caption, which the owner writes, and a price in gold. */
export class TeamPriceLayoutViewLogic extends ViewLogic {
  private readonly caption: Label;
  private readonly priceLabel: Label;
  private readonly icon: Node;
  /** The caption's width in the prefab is all that the row may take. */
  private readonly maxWidth: number;
  private shownPrice: TeamPriceVO | undefined;

  constructor(node: Node) {
    super(node);
    this.caption = node.requireComponent(Label, 'Label');
    this.priceLabel = node.requireComponent(Label, 'PriceLabel');
    this.icon = node.require('Icon');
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
    const { caption, priceLabel } = this;
    caption.overflow = 'none';
    caption.layoutNow();
    priceLabel.layoutNow();
    this.viewData.requireComponent(Layout).updateLayout();
    const excess = this.viewData.width - this.maxWidth;
    if (excess <= 0) return;
    const width = caption.node.width - excess;
    caption.overflow = 'shrink';
    caption.node.width = width;
    caption.layoutNow();
  }
}
