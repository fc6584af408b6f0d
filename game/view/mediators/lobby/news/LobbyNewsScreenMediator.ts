/*
 * Connects the news screen with the lobby. Single messages, whole sets and changes to a message
 * come in and go to the view, and a click on a message goes out. Opening the screen reports the
 * news as seen, and the screen can tell where a flying icon starts.
 */
import { type Interest, on } from '#engine/framework/Mediator';
import type { Point } from '#engine/math/geometry';
import type { FlyingIconType } from '#game/constants/flyingIcon/FlyingIconType';
import { LobbySceneNotifications } from '#game/constants/lobby/LobbySceneNotifications';
import { MediatorNames } from '#game/constants/MediatorNames';
import type { FlyingIconSource } from '#game/model/flyingIcon/FlyingIconSource';
import type { FlyingIconPayloadVO } from '#game/model/flyingIcon/vo/FlyingIconPayloadVO';
import { LobbyNewsScreenViewLogic } from '#game/view/vl/lobby/news/LobbyNewsScreenViewLogic';
import { AbstractLobbyOverlayScreenMediator } from '../AbstractLobbyOverlayScreenMediator';

const { NewsScreen } = LobbySceneNotifications;

export class LobbyNewsScreenMediator
  extends AbstractLobbyOverlayScreenMediator<LobbyNewsScreenViewLogic>
  implements FlyingIconSource
{
  static readonly NAME = MediatorNames.LOBBY_NEWS_SCREEN;

  constructor(view: LobbyNewsScreenViewLogic) {
    super(LobbyNewsScreenMediator.NAME, view);
  }

  override onRegister(): void {
    // Keeps the close button working, which the base class connects.
    super.onRegister();
    this.relay(LobbyNewsScreenViewLogic.MESSAGE_CLICKED, NewsScreen.MESSAGE_CLICKED);
  }

  getFlyingIconSource(type: FlyingIconType, payload?: FlyingIconPayloadVO): Point {
    return this.viewLogic.getFlyingIconSource(type, payload);
  }

  protected override interests(): Interest[] {
    const view = this.viewLogic;
    // Without the inherited entry the screen would no longer follow the overlay switches, and
    // onOpening() would not be called either.
    return [
      ...super.interests(),
      on(NewsScreen.ADD_NEW_MESSAGE, (record) => view.addSingleMessage(record)),
      on(NewsScreen.SET_DATA, (records) => view.addMultipleMessages(records)),
      on(NewsScreen.SET_MESSAGE_DATA, (record) => view.updateMessage(record)),
    ];
  }

  /**
   * Sent before the view changes, and only for a switch that names this screen.
   */
  protected override onOpening(): void {
    this.sendNotification(NewsScreen.NEWS_SEEN);
  }
}
