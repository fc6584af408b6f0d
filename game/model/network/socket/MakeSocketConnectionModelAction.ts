import { SocketStatus } from '#game/constants/network/SocketStatus';
import { ModelAction } from '#game/model/actions/ModelAction';
import type { AbstractSocketProxy } from './AbstractSocketProxy';

/** Connects a socket unless it is connected. A failure completes the step too: the game goes on without pushes. */
export class MakeSocketConnectionModelAction extends ModelAction {
  constructor(private readonly connection: AbstractSocketProxy) {
    super();
  }

  override execute(): void {
    const complete = () => this.makeCompleteCallback();
    if (this.connection.status === SocketStatus.CONNECTED) complete();
    else this.connection.connect().then(complete, complete);
  }
}
