/*
 * Writes a bar's value on top of it and can let the label travel with the fill. The base class
 * works out progress and fill width, then calls `show` with a mover, so the label's position jumps
 * or glides just as the fill does.
 */
import type { Node } from '#engine/core/Node';
import { Label } from '#engine/text/Label';
import { type Mover, type ProgressBarOptions, ProgressBarViewLogic } from './ProgressBarViewLogic';

export enum Mode {
  /** "70%" */
  PERCENTAGE = 1,
  /** "7/10", also "12/10" */
  SLASH = 2,
  NONE = 3,
}

interface LabeledProgressBarOptions extends ProgressBarOptions {
  /** The label rides on the end of the fill. */
  carriage?: boolean;
}

/** A bar with its value written on it, in "ProgressBarFill/Label" or else in "Label". */
export class LabeledProgressBarViewLogic extends ProgressBarViewLogic<LabeledProgressBarOptions> {
  static readonly CARRIAGE_WIDTH = 60;

  private readonly label = (this.maskNode.find('Label') ?? this.viewData.find('Label'))?.getComponent(Label);

  constructor(
    node: Node,
    private readonly mode = Mode.PERCENTAGE,
    options: LabeledProgressBarOptions = {},
  ) {
    super(node, options);
    if (!this.label && mode !== Mode.NONE) throw new Error(`The bar "${node.name}" has no label`);
  }

  protected override show(move: Mover): void {
    super.show(move);
    const { label, options } = this;
    if (!label) return;
    const { CARRIAGE_WIDTH } = LabeledProgressBarViewLogic;
    // A fill of 300 puts the label at 240. One of 100 gives 40, which is raised to 120, so the
    // label stops there on a short fill.
    if (options.carriage) move(label.node, { x: Math.max(this.fillWidth - CARRIAGE_WIDTH, 2 * CARRIAGE_WIDTH) });
    // The text changes at once, even while the fill is still moving.
    if (this.mode === Mode.PERCENTAGE) label.string = `${Math.round(100 * this.progress)}%`;
    else if (this.mode === Mode.SLASH) label.string = `${this.value}/${options.maxValue}`;
  }
}
