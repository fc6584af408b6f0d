import { AbstractLobbyScreenViewLogic } from './AbstractLobbyScreenViewLogic';
import type { AbstractLobbySubScreenViewLogic } from './AbstractLobbySubScreenViewLogic';

/** Base of a screen with pages. One shows at a time; the hidden ones keep their data. */
export abstract class AbstractLobbySubScreenContainerViewLogic<
  Page extends AbstractLobbySubScreenViewLogic,
> extends AbstractLobbyScreenViewLogic {
  protected readonly subScreens: Page[] = [];
  protected currentScreen: Page['type'] | undefined;

  setScreen(screen: Page['type'], reset = true): void {
    this.currentScreen = screen;
    for (const page of this.subScreens) page.setState(screen, reset);
  }

  /** Pages hear a switch in the order in which they are added. */
  protected addSubScreen<Added extends Page>(page: Added): Added {
    this.subScreens.push(page);
    return page;
  }
}
