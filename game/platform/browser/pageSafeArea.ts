import type { SafeAreaPlugin } from '../PhoneBridge';
import { settings } from '../Settings';

/** What the web view itself knows of the phone's notch and home bar. */
export const pageSafeArea: SafeAreaPlugin = {
  getInsets: (success) => success(settings.safeArea ?? { top: insetAt('top'), bottom: insetAt('bottom') }),
};

function insetAt(side: 'top' | 'bottom'): number {
  // Only a computed style can tell what `env()` stands for.
  const [root, name] = [document.documentElement, `--inset-${side}`];
  root.style.setProperty(name, `env(safe-area-inset-${side}, 0px)`);
  return Number.parseFloat(getComputedStyle(root).getPropertyValue(name));
}
