import { MultiSpriteComponent } from '#game/view/component/MultiSpriteComponent';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';

/** The character who speaks in an annotation. */
export class TutorialNPCViewLogic extends ViewLogic {
  private readonly pictures = this.viewData.requireComponent(MultiSpriteComponent, 'NPC');

  /** One without a picture of his own gets the first. */
  setData(npc: string | number, npcView: string | number | undefined): void {
    const name = `/NPC_${npc}_${npcView}`;
    this.pictures.selectedSprite = this.pictures.sprites.findIndex((picture) => picture?.path.endsWith(name));
  }
}
