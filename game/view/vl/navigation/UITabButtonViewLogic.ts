import { NodeEventType } from '#engine/core/events';
import type { Node } from '#engine/core/Node';
import { MultiSpriteComponent } from '../../component/MultiSpriteComponent';
import { Event } from '../core/Event';
import { ViewLogic } from '../core/ViewLogic';

/** The button of a tab, with the nodes that are shown while that tab is open. */
export class UITabButtonViewLogic<Type = unknown> extends ViewLogic {
  /** With the tab's type. A tap on the open tab sends nothing. */
  static readonly CLICKED = 'clicked';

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
    node.on(NodeEventType.TOUCH_END, this.onClicked, this);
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
