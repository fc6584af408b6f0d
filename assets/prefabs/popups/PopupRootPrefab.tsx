/*
 * Holds the open popup above a dark overlay. The component finds both nodes by name, so renaming
 * one here means changing its `nodeAt` as well.
 */
import { BlockInput } from '#engine/input/BlockInput';
import { nodeAt } from '#engine/prefab/refs';
import { PopupRootComponent } from '#game/view/component/PopupRootComponent';
import { Fill, Layer, SCREEN } from '#kit';

export default (
  <Layer name="PopupRootPrefab">
    <BlockInput />
    <PopupRootComponent popupOverlay={nodeAt('PopupOverlay')} activePopup={nodeAt('ActivePopup')} />
    <Fill name="PopupOverlay" color="#000000" opacity={165} active={false}>
      <BlockInput />
    </Fill>
    <node name="ActivePopup" {...SCREEN} />
  </Layer>
);
