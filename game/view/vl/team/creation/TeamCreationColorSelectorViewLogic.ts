/*
 * Keeps the chosen colours as indices into the offered ones and swaps between the list that shows
 * them and the palette that changes one. Every change of the indices goes through setColors, which
 * stores a copy, redraws and then sends COLORS_UPDATED. Opening and closing the palette only moves
 * the edited slot, so it redraws without that event.
 */
import type { Node } from '#engine/core/Node';
import type { Color } from '#engine/math/Color';
import { Event } from '#game/utils/Event';
import { RandomUtils } from '#game/utils/RandomUtils';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { TeamCreationColorSelectorListViewLogic } from './TeamCreationColorSelectorListViewLogic';
import { TeamCreationColorSelectorPaletteViewLogic } from './TeamCreationColorSelectorPaletteViewLogic';

/** Three colours, as indices into those on offer. It shows the three, or the palette for one of them. */
export class TeamCreationColorSelectorViewLogic extends ViewLogic {
  static readonly COLORS_UPDATED = 'colorsUpdated';

  private readonly list = new TeamCreationColorSelectorListViewLogic(this.viewData.require('List'));
  private readonly palette: TeamCreationColorSelectorPaletteViewLogic;
  private indices: readonly number[] = [];
  /** Which of the three the palette is open for. */
  private edited: number | undefined;

  constructor(
    node: Node,
    private readonly offered: readonly Color[],
    colors: readonly number[],
  ) {
    super(node);
    const [List, Palette] = [TeamCreationColorSelectorListViewLogic, TeamCreationColorSelectorPaletteViewLogic];
    this.palette = new Palette(node.require('Palette'), offered);
    this.list.addEventListener(List.BUTTON_CLICKED, ({ data }) => this.edit(data), this);
    this.list.addEventListener(List.RANDOM_CLICKED, this.drawColors, this);
    this.palette.addEventListener(Palette.SELECTED, ({ data }) => this.pick(data), this);
    this.palette.addEventListener(Palette.OK_CLICKED, () => this.edit(undefined), this);
    // Comes last because the redraw needs both child views. No outsider can be listening yet, so
    // owners read the first colours from the getter.
    this.setColors(colors);
  }

  get colors(): number[] {
    return [...this.indices];
  }

  setColors(colors: readonly number[]): void {
    this.indices = [...colors];
    this.updateView();
    this.dispatchEvent(new Event(TeamCreationColorSelectorViewLogic.COLORS_UPDATED));
  }

  private edit(slot: number | undefined): void {
    this.edited = slot;
    this.updateView();
  }

  private pick(color: number): void {
    // With indices [4, 7, 2] and slot 1 edited, picking 9 gives [4, 9, 2]. The palette stays open,
    // since edited is untouched.
    this.setColors(this.indices.map((held, slot) => (slot === this.edited ? color : held)));
  }

  private drawColors(): void {
    // Each slot is drawn on its own, so two slots may get the same colour.
    this.setColors(this.indices.map(() => RandomUtils.getRandomNumber(0, this.offered.length - 1)));
  }

  private updateView(): void {
    const { list, palette, edited, indices } = this;
    list.setColors(indices.map((index) => this.offered[index]));
    list.getNode().active = edited === undefined;
    palette.getNode().active = edited !== undefined;
    if (edited !== undefined) palette.setData(list.nameOf(edited), indices[edited]);
  }
}
