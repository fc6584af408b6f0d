/** What playing a module does to the balances on the device. Metres and goal points stay in the training match. */
import { SlotActionType } from '#game/constants/game/SlotActionType';
import { GoodsType } from '#game/constants/score/GoodsType';
import type { GoodsJson } from '#game/model/network/wire/goods';
import type { TutorialActionJson, TutorialModuleJson } from '#game/model/network/wire/tutorial';

const { EXPERIENCE, SHIELD, STAMINA } = GoodsType;

const actionsOf = ({ steps = [] }: TutorialModuleJson) => steps.flatMap(({ actions }) => actions ?? []);

/** Each costs one energy. */
export const turnsOf = (module: TutorialModuleJson): number => actionsOf(module).filter(({ go }) => go).length;

export const earningsOf = (module: TutorialModuleJson): GoodsJson[] => actionsOf(module).flatMap(credited);

function credited({ go, reward, gateShot, passMinigame }: TutorialActionJson): GoodsJson[] {
  if (go?.action === SlotActionType.GATE_SHOT_MINIGAME) return only(reward, STAMINA);
  if (go) return only(reward, STAMINA, EXPERIENCE, SHIELD);
  return only(gateShot?.reward ?? passMinigame?.targets?.[passMinigame.selected]?.reward, STAMINA, EXPERIENCE);
}

function only(list: GoodsJson[] = [], ...types: GoodsType[]): GoodsJson[] {
  return list.filter(({ type }) => types.includes(type));
}
