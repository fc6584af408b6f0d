/*
 * Keeps one event's data and the card that suits its phase, and swaps the card when the phase
 * calls for the other prefab. Both `setData` and `timerTick` go through `cardFor`, so the swap
 * also happens by the clock alone.
 */
import type { Node } from '#engine/core/Node';
import { BundleAssetsLoader } from '#game/model/assets/BundleAssetsLoader';
import type { Event } from '#game/utils/Event';
import { discard } from '#game/view/vl/core/discard';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';
import { phaseOf, type TimedEvent } from './EventTimerViewLogic';

interface EventCard<Data> extends ViewLogic {
  setData(data: Data): void;
  timerTick(): void;
}

/** An event's place in the match list: it holds a small card until the event starts, and a full one from then on. */
export abstract class EventSlotViewLogic<Data extends TimedEvent, Card extends EventCard<Data>> extends ViewLogic {
  protected abstract readonly prefabs: { readonly small: string; readonly full: string };
  protected data: Data | undefined;
  protected card: Card | undefined;
  private cardPrefab: string | undefined;

  setData(data: Data): void {
    this.data = data;
    this.cardFor(data).setData(data);
  }

  timerTick(): void {
    // Before the first `setData` there is no event and no card, so a tick does nothing.
    if (this.data) this.cardFor(this.data).timerTick();
  }

  override dispatchEvent(event: Event<unknown>): void {
    // Events from a hidden slot are dropped.
    if (this.viewData.active) super.dispatchEvent(event);
  }

  /** Also passes the new card's events on. */
  protected abstract createCard(node: Node): Card;

  private cardFor(data: Data): Card {
    // The running and the ended phase share the full card, so the end of an event causes no swap.
    const prefab = phaseOf(data) === 'StartsIn' ? this.prefabs.small : this.prefabs.full;
    if (this.card && prefab === this.cardPrefab) return this.card;
    discard(this.card);
    const node = BundleAssetsLoader.instantiate(prefab);
    this.viewData.addChild(node);
    this.cardPrefab = prefab;
    this.card = this.createCard(node);
    // A swap during a tick has no `setData` after it, so the new card is filled here.
    this.card.setData(data);
    return this.card;
  }
}
