/*
 * Turns a tap into an event that carries the stored team id. Without an id the button is not
 * interactable and the tap handler sends nothing.
 */
import type { Node } from '#engine/core/Node';
import { Event, eventName } from '#game/utils/Event';
import { ButtonAnimatedComponent } from '../../component/ButtonAnimatedComponent';
import { ViewLogic } from '../core/ViewLogic';

/** The tap target over an emblem, which asks for that team's info window. */
export class TeamInfoButtonViewLogic extends ViewLogic {
  static readonly INFO_CLICKED = eventName<string>('infoClicked');

  private teamId: string | undefined;

  constructor(node: Node) {
    super(node);
    this.onTap(node, () => this.askForInfo());
    // Switched off from the start, until an id arrives.
    this.setData(undefined);
  }

  setData(teamId: string | null | undefined): void {
    // Null becomes undefined, so the checks have to test for just one empty value.
    this.teamId = teamId ?? undefined;
    this.viewData.requireComponent(ButtonAnimatedComponent).interactable = this.teamId !== undefined;
  }

  private askForInfo(): void {
    if (this.teamId !== undefined) this.dispatchEvent(new Event(TeamInfoButtonViewLogic.INFO_CLICKED, this.teamId));
  }
}
