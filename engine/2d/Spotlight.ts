import { Component } from '../core/Component';
import { watchFields } from '../core/watchFields';
import { Color } from '../math/Color';
import type { Point } from '../math/geometry';

/** Covers the whole frame with a colour, except for a soft-edged ellipse. Its node's place and size do not matter. */
export class Spotlight extends Component {
  color = Color.BLACK;
  /** In frame pixels from the lower left corner. The radii are frame pixels too. */
  holePosition: Point = { x: 0, y: 0 };
  radiusX = 100;
  radiusY = 100;
  /** The width of the soft edge around the ellipse, as a share of its radii. */
  gradientLength = 1;

  static {
    watchFields(Spotlight, ['color', 'holePosition', 'radiusX', 'radiusY', 'gradientLength']);
  }
}
