/*
 * Wires the page once at start: the Join buttons of the team list, then the chat panel. Seeded and
 * typed messages both go through say, which fills a line from the prefab and hands it to the
 * scroll container. The container must exist before the first say, and messagePrefab must be set
 * before start.
 */
import { Component } from '#engine/core/Component';
import { NodeEventType } from '#engine/core/events';
import type { Node } from '#engine/core/Node';
import type { Prefab } from '#engine/prefab/Prefab';
import { EditBox } from '#engine/text/EditBox';
import { Label } from '#engine/text/Label';
import { escapeMarkup } from '#engine/text/markup';
import { RichText } from '#engine/text/RichText';
import { ButtonAnimatedComponent } from '#game/view/component/ButtonAnimatedComponent';
import { Direction, DynamicScrollContainerViewLogic } from '#game/view/vl/scroll/DynamicScrollContainerViewLogic';
import { DynamicScrollItemViewLogic } from '#game/view/vl/scroll/DynamicScrollItemViewLogic';
import { Colors } from '#kit';

const TALK = [
  ['Mila', 'Kick-off in five minutes!'],
  ['Kai', 'Saving my energy for the second half. Who takes the first shots, and who stays back to guard the goal?'],
  ['Zofia', 'What a pass that was.'],
];

class ChatLine extends DynamicScrollItemViewLogic {
  constructor(
    node: Node,
    readonly id: number,
  ) {
    super(node);
  }
}

/** Makes the widgets page answer to taps, without the game around it. */
export class WidgetsPageComponent extends Component {
  messagePrefab!: Prefab;

  private chat!: DynamicScrollContainerViewLogic<ChatLine>;

  /**
   * Paths start at this component's own node, and each child of Content must hold a Join node.
   */
  protected override start(): void {
    for (const row of this.node.require('Teams/ScrollView/Mask/Content').children) this.setUpJoin(row.require('Join'));
    this.setUpChat(this.node.require('Chat'));
  }

  /**
   * The listener goes after the first tap, so a row can be asked only once.
   */
  private setUpJoin(button: Node): void {
    button.once(NodeEventType.TOUCH_END, () => {
      button.requireComponent(Label, 'Label').string = 'ASKED';
      button.requireComponent(ButtonAnimatedComponent).interactable = false;
    });
  }

  private setUpChat(panel: Node): void {
    const list = panel.require('Well/ScrollView');
    // Paths start at the ScrollView, so '../ToBeginning' is its sibling. Their order must match
    // the names on the left.
    const [content, mask, toBeginning] = ['Mask/Content', 'Mask', '../ToBeginning'].map((path) => list.require(path));
    this.chat = new DynamicScrollContainerViewLogic(list, content, mask, toBeginning, Direction.TOP_TO_BOTTOM);
    // 20 rounds of 3 messages give ids 0 to 59, so the first typed message gets 60.
    for (let round = 0; round < 20; round++) for (const [name, text] of TALK) this.say(name, text);
    const editBox = panel.requireComponent(EditBox, 'EditBox');
    panel.require('Send').on(NodeEventType.TOUCH_END, () => {
      // An empty box sends nothing, but spaces alone count as text.
      if (editBox.string) this.say('You', editBox.string);
      editBox.string = '';
    });
  }

  private say(name: string, text: string): void {
    const line = new ChatLine(this.messagePrefab.instantiate(), this.chat.items.length);
    line.viewData.name = `Line${line.id}`;
    // Only the text is escaped, so typed tags show as plain characters; a name must hold no
    // markup.
    const markup = `<b><color=${Colors.gold}>${name}</color></b>  ${escapeMarkup(text)}`;
    line.viewData.requireComponent(RichText, 'Label').string = markup;
    this.chat.addItem(line);
    this.chat.scrollAfterNewItem();
  }
}
