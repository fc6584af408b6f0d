/*
 * Opens credit pages on a tap and raises one close event from either of two buttons. The links are
 * handled here, so the owner is told of closing but not of them.
 */
import { engine } from '#engine/core/Engine';
import type { UrlName } from '#game/platform/Settings';
import { URLs } from '#game/platform/URLs';
import { AbstractWindowAnimatedUIViewLogic } from '#game/view/vl/ui/AbstractWindowAnimatedUIViewLogic';

const LINKS: Record<string, UrlName> = {
  'Layout/BarlowCondensed-Bold': 'BARLOW_FONT',
  'Layout/BarlowCondensed-SemiBold': 'BARLOW_FONT',
  'Layout/FontLicense': 'FONT_LICENSE',
  Licenses: 'LICENSES',
};

export class CreditsWindowViewLogic extends AbstractWindowAnimatedUIViewLogic {
  static readonly CLOSE_CLICKED = 'closeClicked';

  protected override registerListeners(): void {
    this.dispatchOnFirstTap(['Content/CloseButton', 'Content/CloseButtonBig'], CreditsWindowViewLogic.CLOSE_CLICKED);
    for (const [path, page] of Object.entries(LINKS)) {
      // The address is looked up at the tap, not when the listener is added.
      const open = () => engine.host.openUrl(URLs.get(page));
      this.onTap(`Content/${path}`, open);
    }
  }
}
