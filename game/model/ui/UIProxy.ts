import { ModelProxy } from '#engine/framework/ModelProxy';
import type { MainScreenType } from '#game/constants/lobby/MainScreenType';
import type { OverlayScreenType } from '#game/constants/lobby/OverlayScreenType';
import { ProxyNames } from '#game/constants/ProxyNames';
import type { CloseButtonContextVO } from './CloseButtonContextVO';

/** The lobby's main and overlay screen types share one number space. */
export type UIContext = MainScreenType | OverlayScreenType | null;

/** The back button's bindings, and the UI state that the loading flow and the lobby hand to each other. */
export class UIProxy extends ModelProxy {
  static readonly NAME = ProxyNames.UI;
  /** The loading percentage at which the loading scene slides its background. */
  static readonly PERCENTAGE_LOADING_BACKGROUND_SLIDE = 30;

  /** The last binding is the one in force. */
  readonly closeButtonContextStack: CloseButtonContextVO[] = [];
  /** The names of the scenarios that have shown a window in this scene. They end with it. */
  readonly windowScenarios = new Set<string>();
  currentContext: UIContext = null;
  loadingBackgroundSlideInProgress = false;
  /** Opened, once, with the lobby's next match screen. */
  lobbyScreenOnLoad: OverlayScreenType | null = null;
  /** Sent, once, at the next change of the lobby's overlay screen. */
  lobbyOnScreenChangeNotification: string | null = null;

  constructor() {
    super(UIProxy.NAME);
  }

  get closeButtonNotification(): string | null {
    return this.closeButtonContextStack.at(-1)?.notification ?? null;
  }

  get closeButtonDesiredContext(): UIContext {
    return this.closeButtonContextStack.at(-1)?.context ?? null;
  }
}
