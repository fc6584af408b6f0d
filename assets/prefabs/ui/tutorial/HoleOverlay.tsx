/*
 * Puts a soft-edged spotlight in translucent black on one node with the component for the hole.
 */
import { Spotlight } from '#engine/2d/Spotlight';
import { Color } from '#engine/math/Color';
import { HoleOverlayComponent } from '#game/view/component/HoleOverlayComponent';

/**
 * The alpha equals the opacity of the backdrop in the tutorial annotation; change both to keep
 * them equally dark.
 */
export default (
  <node name="HoleOverlay">
    <Spotlight color={Color.BLACK.withAlpha(185)} gradientLength={0.7} />
    <HoleOverlayComponent />
  </node>
);
