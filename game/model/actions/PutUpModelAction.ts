import { ModelAction } from './ModelAction';

/** Puts something up that goes when a later step takes it down, or else with the scenario, however that ends. */
export class PutUpModelAction extends ModelAction {
  constructor(
    private readonly name: string,
    private readonly putUp: () => void,
    private readonly takeDown: () => void,
  ) {
    super();
  }

  override run(): void {
    this.putUp();
    this.hold(this.name, this.takeDown);
    this.makeCompleteCallback();
  }
}
