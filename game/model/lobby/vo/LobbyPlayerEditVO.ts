/*
 * Adds the choice of a face to that of a nickname.
 */
import type { NicknameSelectionVO } from '../../user/vo/NicknameSelectionVO';

export interface LobbyPlayerEditVO extends NicknameSelectionVO {
  availableFaceTypes: readonly number[];
  selectedFaceId: number | null;
}
