import type { Node } from '#engine/core/Node';
import { Event, eventName } from '#game/utils/Event';
import { MultiSpriteComponent } from '../../component/MultiSpriteComponent';
import { ViewLogic } from '../core/ViewLogic';

/** The button of a tab, with the nodes that are shown while that tab is open. */
export class UITabButtonViewLogic<Type = unknown> extends ViewLogic {
  /** With the tab's type. A tap on the open tab sends nothing. */
  static readonly CLICKED = eventName<unknown>('clicked');

  private readonly look = this.viewData.requireComponent(MultiSpriteComponent, 'ActiveTabButton');
  private readonly tabs: readonly Node[];
  private isActive = false;

  constructor(
    node: Node,
    readonly type: Type,
    ...tabs: Node[]
  ) {
    super(node);
    this.tabs = tabs;
    this.onTap(node, this.onClicked);
  }

  /** As listening to `CLICKED`, with the type that a static name cannot carry. */
  onSelected(handler: (type: Type) => void, context: object): void {
    this.addEventListener(UITabButtonViewLogic.CLICKED, () => handler(this.type), context);
  }

  setState(activeType: Type): void {
    this.isActive = this.type === activeType;
    for (const tab of this.tabs) tab.active = this.isActive;
    this.look.selectedSprite = this.isActive ? 0 : 1;
  }

  private onClicked(): void {
    if (!this.isActive) this.dispatchEvent(new Event(UITabButtonViewLogic.CLICKED, this.type));
  }
}
