/*
 * Keeps the count of free points while three skill rows change their own values. A tap in a row
 * sends the change of the free points, and setFreePoints then refreshes the label, the buttons of
 * all rows and the apply button. Applying sends only the differences; the rows keep their pending
 * values until setData brings new ones.
 */
import type { LobbyPlayerSkillsEditViewVO } from '#game/model/lobby/vo/LobbyPlayerSkillsEditViewVO';
import type { LobbyPlayerSkillsViewVO } from '#game/model/lobby/vo/LobbyPlayerSkillsViewVO';
import { Event, eventName } from '#game/utils/Event';
import { ButtonAnimatedComponent } from '#game/view/component/ButtonAnimatedComponent';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { setLabel } from '#game/view/vl/label/setLabel';
import { PlayerSkillViewLogic } from './PlayerSkillViewLogic';

/** Lets the player share out his free skill points. Nothing counts until he applies it. */
export class LobbyPlayerInfoScreenPlayerSkillViewLogic extends ViewLogic {
  static readonly APPLY_CLICKED = eventName<LobbyPlayerSkillsEditViewVO>('appplySkillsClicked');

  private readonly attack = this.createRow('AttackGroup');
  private readonly defend = this.createRow('DeffendGroup');
  private readonly speed = this.createRow('SpeedGroup');
  private readonly applyButton = this.viewData.requireComponent(ButtonAnimatedComponent, 'ApplyButton');
  private freePoints = 0;

  setData({ attack, defend, speed, skillPoints }: LobbyPlayerSkillsViewVO): void {
    this.attack.setData(attack);
    this.defend.setData(defend);
    this.speed.setData(speed);
    // Comes after the rows have their values, because the state of the buttons is worked out from
    // them.
    this.setFreePoints(skillPoints);
  }

  protected override registerListeners(): void {
    this.onTap('ApplyButton', this.apply);
  }

  private createRow(name: string): PlayerSkillViewLogic {
    const row = new PlayerSkillViewLogic(this.viewData.require(name));
    // The number is already signed for the free points: with 3 free, a plus sends -1 and leaves 2,
    // a minus sends 1 and gives 4.
    row.addEventListener(PlayerSkillViewLogic.CHANGE_SKILL_CLICKED, ({ data }) =>
      this.setFreePoints(this.freePoints + data),
    );
    return row;
  }

  private setFreePoints(points: number): void {
    const rows = [this.attack, this.defend, this.speed];
    this.freePoints = points;
    setLabel(this.viewData, 'Layout/LabelSkillPointsValue', points);
    // All rows are told, not just the tapped one: when the last free point is spent, each plus has
    // to go off.
    for (const row of rows) row.setTotal(points);
    this.applyButton.interactable = rows.some((row) => row.isChanged());
  }

  private apply(): void {
    // Without a pending change the button is off and no event with three zeros goes out.
    if (!this.applyButton.interactable) return;
    const points = {
      attack: this.attack.difference(),
      defend: this.defend.difference(),
      speed: this.speed.difference(),
    };
    this.dispatchEvent(new Event(LobbyPlayerInfoScreenPlayerSkillViewLogic.APPLY_CLICKED, points));
  }
}
