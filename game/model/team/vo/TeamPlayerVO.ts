/*
 * Adds a member's role and presence to the general player record and turns it into a list row.
 */
import { GeneralPlayerVO } from './GeneralPlayerVO';
import type { TeamPlayerViewVO } from './TeamPlayerViewVO';

/** A member of a team. */
export class TeamPlayerVO extends GeneralPlayerVO {
  isCaptain?: boolean;
  isTrainee?: boolean;
  isMe?: boolean;
  isBot?: boolean;
  online?: boolean;
  lastSeen?: number | null;

  createView(index: number): TeamPlayerViewVO {
    const { id, avatar, isCaptain, isTrainee, name, lastSeen, online } = this;
    // A level of 0 or a missing one shows as 1. Unset isMe and isBot count as false, so a member
    // with neither flag is editable.
    return {
      id,
      avatar,
      index,
      isCaptain,
      isTrainee,
      level: this.level || 1,
      name,
      lastSeen,
      online,
      editable: !this.isMe && !this.isBot,
    };
  }
}
