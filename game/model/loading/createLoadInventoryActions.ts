import { CompoundItem } from '#game/constants/goldenBoot/CompoundItem';
import type { GoldenSkinItem } from '#game/constants/goldenBoot/GoldenSkinItem';
import type { ModelAction } from '#game/model/actions/ModelAction';
import { LoadRemoteAssetAction } from '#game/model/assets/LoadRemoteAssetAction';
import { GoldenSkinUtils } from '#game/model/goldenBoot/GoldenSkinUtils';
import { ItemInfo } from '#game/model/goldenBoot/ItemInfo';

/** One step for each picture of a golden skin, its slot cards last. An item that is no such skin has none. */
export function createLoadInventoryActions(itemId: string, season: string, version: string): ModelAction[] {
  const load = (item: string, viewType: string) =>
    new LoadRemoteAssetAction(
      GoldenSkinUtils.createUrls(item, season, viewType, version),
      GoldenSkinUtils.createDefaultUrl(item, viewType),
    );
  const skin = itemId as GoldenSkinItem;
  return [
    ...(ItemInfo.VIEW_TYPES[skin] ?? []).map((viewType) => load(skin, viewType)),
    ...(ItemInfo.CARDS[skin] ?? []).map((symbol) => load(CompoundItem.SLOT_CARD, symbol)),
  ];
}
