/*
 * Wires up the kit page when it loads: tabs switch pages, buttons open and close the sample
 * window, and a tap flips the toggle. Nodes are found by name, so the scene must keep the names
 * used here.
 */
import { Animation } from '#engine/animation/Animation';
import { Component } from '#engine/core/Component';
import { NodeEventType } from '#engine/core/events';
import type { Node } from '#engine/core/Node';
import { MultiSpriteComponent } from '#game/view/component/MultiSpriteComponent';

/** Makes the kit page answer to taps, without the game around it. */
export class KitPageComponent extends Component {
  protected override onLoad(): void {
    for (const tab of this.node.require('Tabs').children) this.onTap(tab, () => this.showPage(tab.name));
    this.setUpWindow(this.node.require('Window'));
    this.setUpSwitch(this.node.require('Pages/Parts/Toggle'));
  }

  private showPage(name: string): void {
    // A page shows when its name equals the tab's, so each tab needs a page of the same name.
    for (const page of this.node.require('Pages').children) page.active = page.name === name;
    for (const tab of this.node.require('Tabs').children) {
      // Sprite 0 is the selected look, 1 the idle one.
      tab.requireComponent(MultiSpriteComponent, 'ActiveTabButton').selectedSprite = tab.name === name ? 0 : 1;
    }
    // The sky would hide what is drawn under the 2D layer.
    this.node.require('Background').active = name !== 'Figures';
  }

  private setUpWindow(window: Node): void {
    const animation = window.requireComponent(Animation);
    this.onTap(this.node.require('Pages/Parts/Match/OpenWindow'), () => {
      // Activated before playing, so that the opening can be seen.
      window.active = true;
      animation.play('WindowAppear');
    });
    for (const button of ['CloseButton', 'Collect']) {
      this.onTap(window.require(`Content/${button}`), () => animation.play('WindowDisappear'));
    }
    // The window is switched off when its closing clip has finished, not on the tap, or the
    // closing would never be seen.
    animation.on(Animation.FINISHED, ({ name }: { name: string }) => {
      window.active = name !== 'WindowDisappear';
    });
  }

  private setUpSwitch(toggle: Node): void {
    // Assumes that the toggle is first drawn switched on; the first tap plays ToggleOff.
    let on = true;
    this.onTap(toggle, () => {
      on = !on;
      toggle.requireComponent(Animation).play(on ? 'ToggleOn' : 'ToggleOff');
    });
  }

  private onTap(node: Node, handler: () => void): void {
    node.on(NodeEventType.TOUCH_END, handler, this);
  }
}
