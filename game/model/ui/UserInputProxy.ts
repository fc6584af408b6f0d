import { ModelProxy } from '#engine/framework/ModelProxy';
import { ProxyNames } from '#game/constants/ProxyNames';
import { BlockInputsVO } from './BlockInputsVO';

/** The input gate: a tap passes only if every active block lists its notification. */
export class UserInputProxy extends ModelProxy {
  static readonly NAME = ProxyNames.USER_INPUT;
  /** The name of the blocks added without a record. They add up, so overlapping requests stay balanced. */
  static readonly DEFAULT_REQUEST = 'default';

  private readonly blocks: BlockInputsVO[] = [];

  constructor() {
    super(UserInputProxy.NAME);
  }

  get activeBlocks(): readonly BlockInputsVO[] {
    return this.blocks;
  }

  addBlockRequest(block?: BlockInputsVO): void {
    this.blocks.push(block ?? new BlockInputsVO(UserInputProxy.DEFAULT_REQUEST));
  }

  /** Removes the very block, if it still stands, or the oldest of that name. */
  removeBlockRequest(request: BlockInputsVO | string = UserInputProxy.DEFAULT_REQUEST): void {
    const index = this.blocks.findIndex((block) => block === request || block.name === request);
    if (index >= 0) this.blocks.splice(index, 1);
  }

  removeAllRequests(): void {
    this.blocks.length = 0;
  }

  /** A block that lets a tap through waits for the player, and the overlay would cover the button. */
  haveScreenOverlay(): boolean {
    return this.blocks.some((block) => block.haveScreenOverlay && !block.allowedNotifications?.length);
  }

  isNotificationAllowed(name: string): boolean {
    return this.blocks.every((block) => block.allowedNotifications?.includes(name));
  }
}
