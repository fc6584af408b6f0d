import { Mediator } from '#engine/framework/Mediator';
import type { Notification } from '#engine/framework/Notification';
import type { Prefab } from '#engine/prefab/Prefab';
import { MediatorNames } from '#game/constants/MediatorNames';
import { PopupsNotifications } from '#game/constants/popups/PopupsNotifications';
import { SceneNotifications } from '#game/constants/scene/SceneNotifications';
import { RemoveSceneMediatorVO } from '#game/model/scene/RemoveSceneMediatorVO';
import { PopupsManagerViewLogic } from '#game/view/vl/popups/PopupsManagerViewLogic';
import type { PopupMediator } from './PopupMediator';

/** Holds the mediators of the open popups, waiting or shown. A name means the oldest popup that bears it. */
export class PopupsManagerMediator extends Mediator<PopupsManagerViewLogic> {
  static readonly NAME = MediatorNames.POPUPS_MANAGER;

  private popups: PopupMediator[] = [];

  constructor() {
    super(PopupsManagerMediator.NAME, new PopupsManagerViewLogic());
  }

  override listNotificationInterests(): string[] {
    return [
      PopupsNotifications.REGISTER_ROOT_PREFAB,
      PopupsNotifications.REGISTER_POPUP_MEDIATOR,
      PopupsNotifications.ADD_POPUP_TO_VIEW,
      PopupsNotifications.REMOVE_POPUP_FROM_VIEW,
    ];
  }

  override handleNotification({ name, body }: Notification): void {
    switch (name) {
      case PopupsNotifications.REGISTER_ROOT_PREFAB:
        this.viewComponent.registerRoot(body as Prefab | undefined);
        break;
      case PopupsNotifications.REGISTER_POPUP_MEDIATOR:
        this.popups.push(body as PopupMediator);
        break;
      case PopupsNotifications.ADD_POPUP_TO_VIEW:
        this.show(body as string);
        break;
      case PopupsNotifications.REMOVE_POPUP_FROM_VIEW:
        this.remove(body as string);
        break;
    }
  }

  private show(name: string): void {
    const popup = this.oldest(name);
    if (!popup) return;
    this.facade.registerMediator(popup);
    this.viewComponent.addPopup(popup.viewLogic);
  }

  private remove(name: string): void {
    const popup = this.oldest(name);
    if (!popup) return;
    this.viewComponent.removePopup(popup.viewLogic);
    this.sendNotification(SceneNotifications.REMOVE_SCENE_MEDIATOR, new RemoveSceneMediatorVO(name));
    this.popups = this.popups.filter((other) => other !== popup);
  }

  private oldest(name: string): PopupMediator | undefined {
    return this.popups.find(({ mediatorName }) => mediatorName === name);
  }
}
