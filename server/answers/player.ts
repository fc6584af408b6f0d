import type { OpponentJson } from '#game/model/network/wire/game';
import type { LevelDataJson } from '#game/model/network/wire/player';
import { IMAGES_PATH } from '../http/Route';
import { levelBonus } from '../world/play/tables';
import { levelOf, levelStart, MAX_ENERGY, TOP_LEVEL } from '../world/rules';
import type { Person, Player } from '../world/State';
import type { World } from '../world/World';

export function levelAnswer(world: World, person: Person): LevelDataJson {
  const level = levelOf(person);
  return {
    level,
    levelStartExp: levelStart(level),
    nextLevelExp: level < TOP_LEVEL ? levelStart(level + 1) : null,
    maxStamina: MAX_ENERGY,
    staminaUpdate: world.wallets.energyPerRefill(person),
    staminaRegenerationTime: world.timing.energyRefill,
    timeToStaminaUpdate: world.wallets.stamina(person).timeToStaminaUpdate,
    levelBonus: levelBonus(level),
  };
}

/** For answers that have no place for the number of a built-in face: the image store serves those too. */
export function pictureAddress({ avatarUrl, avatarId }: Player, origin: string): string {
  return avatarUrl ?? `${origin}${IMAGES_PATH}/Avatar_${avatarId}.png`;
}

/** A side that nobody is left in has a nameless stand-in, whom the client gives a name. */
export function opponentAnswer(opponent: Player | undefined): OpponentJson {
  if (!opponent) return { opponentId: '', opponentName: '', opponentLevel: 1 };
  return {
    opponentId: opponent.id,
    opponentName: opponent.name,
    opponentLevel: levelOf(opponent),
    opponentAvatar: opponent.avatarUrl,
    opponentAvatarId: opponent.avatarId,
    premiumUntil: opponent.premiumUntil,
  };
}
