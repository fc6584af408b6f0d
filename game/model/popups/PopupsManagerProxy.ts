import { ModelProxy } from '#engine/framework/ModelProxy';
import { ProxyNames } from '#game/constants/ProxyNames';
import { PopupsNotifications } from '#game/constants/popups/PopupsNotifications';

/** The names of the open popups, which show one at a time in the order of their opening. Names may repeat. */
export class PopupsManagerProxy extends ModelProxy {
  static readonly NAME = ProxyNames.POPUPS_MANAGER;

  private readonly queue: string[] = [];
  private readonly screenPopups: string[] = [];

  constructor() {
    super(PopupsManagerProxy.NAME);
  }

  addPopupToQueue(name: string): void {
    this.queue.push(name);
    this.showNextPopup();
  }

  /** Removes the oldest popup of that name. */
  removePopup(name: string): void {
    for (const list of [this.screenPopups, this.queue]) if (list.includes(name)) list.splice(list.indexOf(name), 1);
    this.showNextPopup();
  }

  /** Shown or waiting. */
  hasPopup(name: string): boolean {
    return this.queue.includes(name);
  }

  getScreenPopups(): readonly string[] {
    return this.screenPopups;
  }

  private showNextPopup(): void {
    const [head] = this.queue;
    if (head === undefined || this.screenPopups.includes(head)) return;
    this.screenPopups.push(head);
    this.sendNotification(PopupsNotifications.POPUP_ADDED_TO_SCREEN, head);
  }
}
