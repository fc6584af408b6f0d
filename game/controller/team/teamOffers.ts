import { facade } from '#engine/framework/Facade';
import { PlayerProxy } from '#game/model/player/PlayerProxy';
import type { TeamViewVO } from '#game/model/team/vo/TeamViewVO';
import type { TeamVO } from '#game/model/team/vo/TeamVO';

/** A team as a list offers it. Each list has its own idea of who is fit to join; none lets in a kicked player. */
export function createOffer(team: TeamVO, isFit = true): TeamViewVO {
  const { transferLocked } = team;
  return { ...team.createView(), transferLocked, canJoin: isFit && !transferLocked };
}

/** A search also finds teams above the player's level. Their buttons are off, and name the level. */
export function createSearchOffer(team: TeamVO, isFit = true): TeamViewVO {
  return hasLevelFor(team) ? createOffer(team, isFit) : { ...createOffer(team, false), levelLimit: team.levelLimit };
}

export function hasLevelFor({ levelLimit }: TeamVO): boolean {
  return (levelLimit ?? 0) <= facade.retrieveProxy(PlayerProxy).level;
}
