import { ModelAction } from './ModelAction';

/** Works out its name and body only when it runs, so it sees what earlier steps left. */
export class SendEvaluatedNotificationModelAction extends ModelAction {
  constructor(
    private readonly _name: string | (() => string | undefined),
    private readonly _bodyFunc: () => unknown,
  ) {
    super();
  }

  override run(): void {
    const name = typeof this._name === 'function' ? this._name() : this._name;
    const body = this._bodyFunc();
    if (name) this.sendNotification(name, body);
    this.makeCompleteCallback();
  }
}
