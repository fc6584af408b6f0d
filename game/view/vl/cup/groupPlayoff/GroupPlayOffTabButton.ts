/*
 * Binds the shared tab button to the `GroupPlayOffTabType` values and adds no behaviour.
 */
import type { GroupPlayOffTabType } from '#game/constants/cup/GroupPlayOffTabType';
import { UITabButtonViewLogic } from '#game/view/vl/navigation/UITabButtonViewLogic';

export class GroupPlayOffTabButton extends UITabButtonViewLogic<GroupPlayOffTabType> {}
