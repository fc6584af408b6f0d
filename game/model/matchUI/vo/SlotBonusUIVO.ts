import type { SlotBonusUIBonusVO } from './SlotBonusUIBonusVO';

/** The bonuses beside the slot: one entry for each kind of goods. */
export class SlotBonusUIVO {
  readonly list: SlotBonusUIBonusVO[] = [];

  constructor(readonly animated = false) {}

  addToList(bonuses: readonly SlotBonusUIBonusVO[]): void {
    for (const bonus of bonuses) {
      const entry = this.list.find(({ type }) => type === bonus.type);
      if (entry) entry.value += bonus.value;
      else this.list.push({ ...bonus });
    }
  }
}
