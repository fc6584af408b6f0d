/*
 * Wraps the state of the transfer window, its countdown and the free transfers.
 */
import type { TeamTransferWindowVO } from './TeamTransferWindowVO';

export interface TeamTransferVO {
  window: TeamTransferWindowVO;
}
