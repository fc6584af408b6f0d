/*
 * Fades the numbered backgrounds over one another and switches off those that can no longer be
 * seen. A new background is raised above the rest and made opaque step by step, while the old one
 * stays active beneath it. Fades may overlap, so each is kept by its node until it ends.
 */
import type { Node } from '#engine/core/Node';
import type { ViewAction } from '#game/view/vl/actions/ViewAction';
import { tweenTo } from '#game/view/vl/actions/viewSteps';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';

const FADE_TIME = 600;

/** On the canvas: shows one of "Background_1", "Background_2", … and fades between them. */
export class LoadingBackgroundsViewLogic extends ViewLogic {
  private readonly backgrounds: Node[] = [];
  private readonly fades = new Map<Node, ViewAction>();
  private shown: Node;

  constructor(canvas: Node) {
    super(canvas);
    // Counting stops at the first gap: with 1, 2 and 4 present, only two are collected.
    for (let next = this.find(1); next; next = this.find(this.backgrounds.length + 1)) this.backgrounds.push(next);
    this.shown = this.backgrounds[0];
    this.hideCovered();
  }

  fadeTo(number: number): void {
    const target = this.find(number);
    // Asking again for a background that is fading in does not restart it from transparent.
    if (!target || target === this.shown || this.fades.has(target)) return;
    // Beneath another background it would fade in unseen.
    target.setSiblingIndex(Math.max(...this.backgrounds.map(({ siblingIndex }) => siblingIndex)));
    target.active = true;
    target.opacity = 0;
    const fade = tweenTo(target, { opacity: 255 }, FADE_TIME);
    this.fades.set(target, fade);
    fade.play(() => {
      this.fades.delete(target);
      this.shown = target;
      this.hideCovered();
    });
  }

  override free(): void {
    // A fade left running would go on changing nodes after the view is freed.
    for (const fade of this.fades.values()) fade.stop();
    super.free();
  }

  private find(number: number): Node | undefined {
    return this.viewData.find(`Background_${number}`);
  }

  private hideCovered(): void {
    // If 3 starts while 2 is still fading in over 1, the end of 2 hides 1 but leaves 3 active.
    for (const node of this.backgrounds) node.active = node === this.shown || this.fades.has(node);
  }
}
