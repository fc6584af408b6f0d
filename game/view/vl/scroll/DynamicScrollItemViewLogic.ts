import { ViewLogic } from '../core/ViewLogic';

/** A stretch of the y axis, in the coordinates of a list's mask. */
interface VerticalBounds {
  readonly top: number;
  readonly bottom: number;
}

/** A line of a `DynamicScrollContainerViewLogic`. */
export abstract class DynamicScrollItemViewLogic extends ViewLogic {
  abstract readonly id: unknown;

  /** An unseen line keeps its place in the layout, but is not drawn. */
  setVisible(visible: boolean): void {
    this.viewData.opacity = visible ? 255 : 0;
  }

  getBounds(): VerticalBounds {
    const { y, parent, anchorY, height } = this.viewData;
    const origin = y + (parent?.y ?? 0);
    return { top: origin + (1 - anchorY) * height, bottom: origin - anchorY * height };
  }

  /** Touching counts. */
  intersectsBounds(band: VerticalBounds): boolean {
    const { top, bottom } = this.getBounds();
    return bottom <= band.top && top >= band.bottom;
  }
}
