import { NodeEventType } from '#engine/core/events';
import type { Node } from '#engine/core/Node';
import { ButtonAnimatedComponent } from '../../component/ButtonAnimatedComponent';
import { Event } from '../core/Event';
import { ViewLogic } from '../core/ViewLogic';

/** The tap target over an emblem, which asks for that team's info window. */
export class TeamInfoButtonViewLogic extends ViewLogic {
  static readonly INFO_CLICKED = 'infoClicked';

  private teamId: string | undefined;

  constructor(node: Node) {
    super(node);
    node.on(NodeEventType.TOUCH_END, this.onTap, this);
    this.setData(undefined);
  }

  setData(teamId: string | null | undefined): void {
    this.teamId = teamId ?? undefined;
    this.viewData.requireComponent(ButtonAnimatedComponent).interactable = this.teamId !== undefined;
  }

  /** The node may go back to a pool and serve another team. */
  override free(): void {
    super.free();
    this.viewData.offOwner(this);
  }

  private onTap(): void {
    if (this.teamId !== undefined) this.dispatchEvent(new Event(TeamInfoButtonViewLogic.INFO_CLICKED, this.teamId));
  }
}
