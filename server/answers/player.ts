import type { LevelDataJson } from '#game/model/network/wire/player';
import { ENERGY_PER_REFILL, levelBonus, levelOf, levelStart, MAX_ENERGY, TOP_LEVEL } from '../world/rules';
import type { Person } from '../world/State';
import type { World } from '../world/World';

export function levelAnswer(world: World, person: Person): LevelDataJson {
  const level = levelOf(person);
  return {
    level,
    levelStartExp: levelStart(level),
    nextLevelExp: level < TOP_LEVEL ? levelStart(level + 1) : null,
    maxStamina: MAX_ENERGY,
    staminaUpdate: ENERGY_PER_REFILL,
    staminaRegenerationTime: world.timing.energyRefill,
    timeToStaminaUpdate: world.wallets.stamina(person).timeToStaminaUpdate,
    levelBonus: levelBonus(level),
  };
}
