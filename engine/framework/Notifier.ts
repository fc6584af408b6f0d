import { facade } from './Facade';

/** Base of everything that talks to the rest of the application through the facade. */
export class Notifier {
  protected readonly facade = facade;

  sendNotification(name: string, body?: unknown, type?: string): void {
    this.facade.sendNotification(name, body, type);
  }
}
