/*
 * Holds a skill's applied value beside the value on show, and their difference is what waits to be
 * applied. A tap changes the shown value at once and then reports the cost. The owner has to
 * answer with setTotal, since the buttons are switched on and off only there.
 */
import { Animation } from '#engine/animation/Animation';
import { Event, eventName } from '#game/utils/Event';
import { Colors } from '#game/view/Colors';
import { ButtonAnimatedComponent } from '#game/view/component/ButtonAnimatedComponent';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { setLabel } from '#game/view/vl/label/setLabel';

/** One skill with its plus and minus. Only the points that are not applied yet can be taken back. */
export class PlayerSkillViewLogic extends ViewLogic {
  /** With what the tap does to the free points. */
  static readonly CHANGE_SKILL_CLICKED = eventName<number>('changeSkillClicked');

  private readonly plus = this.createButton('ButtonPlus', 1);
  private readonly minus = this.createButton('ButtonMinus', -1);
  private initialSkillValue = 0;
  private skillValue = 0;

  setData(value: number): void {
    // Read before the initial value is overwritten. If 5 was raised to 7 and 7 comes in, the
    // points were applied and the label pops; if 5 comes in, the change is dropped quietly.
    const isApplied = this.isChanged() && value === this.skillValue;
    this.initialSkillValue = value;
    this.show(value);
    if (isApplied) this.pop();
  }

  setTotal(freePoints: number): void {
    this.plus.interactable = freePoints > 0;
    // Off at a difference of 0, which keeps the minus from going below the applied value.
    this.minus.interactable = this.isChanged();
  }

  isChanged(): boolean {
    return this.difference() !== 0;
  }

  difference(): number {
    return this.skillValue - this.initialSkillValue;
  }

  private show(value: number): void {
    this.skillValue = value;
    setLabel(this.viewData, 'SkillLabel', value).node.color = this.isChanged()
      ? Colors.LABEL_LIGHT_GREEN
      : Colors.LABEL_NORMAL;
  }

  private pop(): void {
    this.viewData.requireComponent(Animation, 'SkillLabel').play();
  }

  private createButton(name: string, step: number): ButtonAnimatedComponent {
    const button = this.viewData.requireComponent(ButtonAnimatedComponent, name);
    this.onTap(button.node, () => {
      if (!button.interactable) return;
      this.show(this.skillValue + step);
      this.pop();
      // Sent after show, because the listener reads the new difference. The sign is turned: a step
      // of 1 costs one free point.
      this.dispatchEvent(new Event(PlayerSkillViewLogic.CHANGE_SKILL_CLICKED, -step));
    });
    return button;
  }
}
