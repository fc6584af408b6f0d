/*
 * Runs a search box with a search button and a clear button. Two flags keep needless events back:
 * one notes whether the text was edited since the last search, the other whether the owner has
 * reported a finished search through `setSearchCompleted`. The owner must make that call, or
 * clearing empties the box without raising an event.
 */
import type { Node } from '#engine/core/Node';
import { EditBox } from '#engine/text/EditBox';
import { Event, eventName } from '#game/utils/Event';
import { ViewLogic } from '#game/view/vl/core/ViewLogic';

export class TeamSearchViewLogic extends ViewLogic {
  static readonly SEARCH_CLICKED = eventName<string>('searchClicked');
  /** Only when there is a search to take back. */
  static readonly CLEAR_CLICKED = 'clearClicked';

  private readonly box = this.viewData.requireComponent(EditBox, 'EditBox');
  private readonly clearButton = this.viewData.require('ClearButton');
  private isSearchCompleted = false;
  private isTextChanged = false;

  constructor(node: Node) {
    super(node);
    this.clearButton.active = false;
    this.box.node.on(EditBox.TEXT_CHANGED, this.onTextChanged, this);
    // The return key and the search button share one handler, so the guard against repeats holds
    // across both.
    this.box.node.on(EditBox.EDITING_RETURN, this.search, this);
    this.onTap('SearchButton', this.search);
    this.onTap(this.clearButton, this.clear);
  }

  setSearchCompleted(): void {
    this.isSearchCompleted = true;
  }

  private onTextChanged(): void {
    this.clearButton.active = this.box.string !== '';
    this.isTextChanged = true;
  }

  private search(): void {
    // After "abc" has been sent, a second tap does nothing until the box reports another edit.
    if (this.box.string === '' || !this.isTextChanged) return;
    this.isTextChanged = false;
    this.dispatchEvent(new Event(TeamSearchViewLogic.SEARCH_CLICKED, this.box.string));
  }

  private clear(): void {
    this.box.string = '';
    this.clearButton.active = false;
    // Text that was typed but never led to a completed search is just wiped, since the list still
    // shows what it did before.
    if (!this.isSearchCompleted) return;
    // Reset before the event goes out, so the same search cannot be taken back twice.
    this.isSearchCompleted = false;
    this.dispatchEvent(new Event(TeamSearchViewLogic.CLEAR_CLICKED));
  }
}
