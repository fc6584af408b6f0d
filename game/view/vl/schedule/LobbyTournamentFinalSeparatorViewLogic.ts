import type { CupMatchFinalType } from '#game/constants/cup/CupMatchFinalType';
import { MultiSpriteComponent } from '../../component/MultiSpriteComponent';
import { ViewLogic } from '../core/ViewLogic';

/** The title over a final or a match for third place. */
export class LobbyTournamentFinalSeparatorViewLogic extends ViewLogic {
  setType(type: CupMatchFinalType): void {
    this.viewData.requireComponent(MultiSpriteComponent, 'Title').selectedSprite = type - 1;
  }
}
