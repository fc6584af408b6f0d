import type { Node } from '#engine/core/Node';
import { facade } from '#engine/framework/Facade';
import { NativeSafeAreaProxy } from '#game/model/scene/NativeSafeAreaProxy';
import { SaveAreaComponent } from '#game/view/component/SaveAreaComponent';

/** Keeps a new scene clear of the phone's notch and home bar. Only native builds know of those. */
export function applySafeArea(canvas: Node): void {
  const insets = facade.findProxy(NativeSafeAreaProxy);
  if (insets) canvas.getComponent(SaveAreaComponent)?.setSaveArea(insets.topSafeArea, insets.bottomSafeArea);
}
