import { engine } from '#engine/core/Engine';
import type { UrlName } from '#game/platform/Settings';
import { URLs } from '#game/platform/URLs';
import { AbstractWindowAnimatedUIViewLogic } from '#game/view/vl/ui/AbstractWindowAnimatedUIViewLogic';

const LINKS: Record<string, UrlName> = {
  'BarlowCondensed-Bold': 'BARLOW_FONT',
  'BarlowCondensed-SemiBold': 'BARLOW_FONT',
  FontLicense: 'FONT_LICENSE',
};

export class CreditsWindowViewLogic extends AbstractWindowAnimatedUIViewLogic {
  static readonly CLOSE_CLICKED = 'closeClicked';

  protected override registerListeners(): void {
    this.dispatchOnFirstTap(['Content/CloseButton', 'Content/CloseButtonBig'], CreditsWindowViewLogic.CLOSE_CLICKED);
    for (const [name, page] of Object.entries(LINKS)) {
      const open = () => engine.host.openUrl(URLs.get(page));
      this.onTap(`Content/Layout/${name}`, open);
    }
  }
}
