import type { Node } from '#engine/core/Node';
import { Color } from '#engine/math/Color';
import { lerp } from '#engine/math/scalar';
import { ArmatureDisplay } from '#engine/skeleton/ArmatureDisplay';
import { TeamColors } from '#game/model/team/TeamColors';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { PlayerAppearanceController } from '#game/view/vl/stadium/PlayerAppearanceController';

const UNIFORM = 9;
const CURVE_RADIUS = 3000;
/** How far from the middle a figure has the scale and the colour below. */
const EFFECT_DISTANCE = 600;
const SCALE = 0.8;
const SHADE = 80;

/** A figure of the carousel. Away from the middle it stands higher, smaller and darker, as if further back. */
export class PlayerCarouselItemViewLogic extends ViewLogic {
  private readonly display = this.viewData.requireComponent(ArmatureDisplay, 'Player_ske');

  constructor(node: Node, face: number) {
    super(node);
    const appearance = new PlayerAppearanceController(this.display);
    appearance.setAppearance(UNIFORM, face, TeamColors.DEFAULT);
    appearance.setBallActive(false);
  }

  get position(): number {
    return this.viewData.x;
  }

  set position(x: number) {
    const distance = Math.min(Math.abs(x), CURVE_RADIUS);
    const depth = distance / EFFECT_DISTANCE;
    const light = Math.max(lerp(255, SHADE, depth), 0);
    this.viewData.setPosition(x, CURVE_RADIUS - Math.sqrt(CURVE_RADIUS ** 2 - distance ** 2));
    this.viewData.scale = lerp(1, SCALE, depth);
    this.display.node.color = new Color(light, light, light);
  }
}
