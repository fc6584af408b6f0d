/*
 * Teams to choose from, along with the two values that TransferWindowProxy.setFreeTransfers takes.
 */
import type { TeamVO } from './TeamVO';

export interface GetTransfersResponseVO {
  teamSample: TeamVO[];
  freeTransferAvailable: boolean;
  freeTransfersLeft: number;
}
