/*
 * Takes popups from waiting to shown to gone, driven by notifications. A mediator is first stored,
 * then looked up by name when its popup is to be shown, and only then registered with the facade.
 * Removal takes away the view, asks for the mediator's removal and drops it from the store.
 */
import { type Interest, Mediator, on } from '#engine/framework/Mediator';
import { MediatorNames } from '#game/constants/MediatorNames';
import { PopupsNotifications } from '#game/constants/popups/PopupsNotifications';
import { SceneNotifications } from '#game/constants/scene/SceneNotifications';
import { RemoveSceneMediatorVO } from '#game/model/scene/RemoveSceneMediatorVO';
import { PopupsManagerViewLogic } from '#game/view/vl/popups/PopupsManagerViewLogic';
import type { PopupMediator } from './PopupMediator';

/** Holds the mediators of the open popups, waiting or shown. A name means the oldest popup that bears it. */
export class PopupsManagerMediator extends Mediator<PopupsManagerViewLogic> {
  static readonly NAME = MediatorNames.POPUPS_MANAGER;

  /**
   * Order is age: new popups are pushed to the end and the lookup takes the first match.
   */
  private popups: PopupMediator[] = [];

  constructor() {
    super(PopupsManagerMediator.NAME, new PopupsManagerViewLogic());
  }

  protected override interests(): Interest[] {
    return [
      on(PopupsNotifications.REGISTER_ROOT_PREFAB, (prefab) => this.viewComponent.registerRoot(prefab)),
      on(PopupsNotifications.REGISTER_POPUP_MEDIATOR, (popup) => this.popups.push(popup)),
      on(PopupsNotifications.ADD_POPUP_TO_VIEW, (name) => this.show(name)),
      on(PopupsNotifications.REMOVE_POPUP_FROM_VIEW, (name) => this.remove(name)),
    ];
  }

  private show(name: string): void {
    const popup = this.oldest(name);
    // A name with no stored popup is ignored, so a popup has to be stored before it can be shown.
    if (!popup) return;
    this.facade.registerMediator(popup);
    this.viewComponent.addPopup(popup.viewLogic);
  }

  private remove(name: string): void {
    const popup = this.oldest(name);
    if (!popup) return;
    this.viewComponent.removePopup(popup.viewLogic);
    this.sendNotification(SceneNotifications.REMOVE_SCENE_MEDIATOR, new RemoveSceneMediatorVO(name));
    // Filters by identity, not by name: with two popups called 'A' stored, removing 'A' drops the
    // first and leaves the second to be found next.
    this.popups = this.popups.filter((other) => other !== popup);
  }

  private oldest(name: string): PopupMediator | undefined {
    return this.popups.find(({ mediatorName }) => mediatorName === name);
  }
}
