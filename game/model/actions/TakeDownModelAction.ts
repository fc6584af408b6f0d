import { ModelAction } from './ModelAction';

/** Takes down what the scenario has put up by that name. When it has not, another's is meant. */
export class TakeDownModelAction extends ModelAction {
  constructor(
    private readonly name: string,
    private readonly takeDownOthers: () => void,
  ) {
    super();
  }

  override run(): void {
    if (!this.letGo(this.name)) this.takeDownOthers();
    this.makeCompleteCallback();
  }
}
