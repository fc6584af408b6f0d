import type { TextKey } from '#assets/i18n/tables';
import { Component } from '#engine/core/Component';
import { NodeEventType } from '#engine/core/events';
import { TextComponent } from '#engine/text/TextComponent';
import { I18n } from '#game/utils/I18n';

/** Gives its node's label or rich text the phrase of one key, once, when the node loads. */
export class LocalizedLabelComponent extends Component {
  textKey: TextKey | undefined = undefined;

  protected override onLoad(): void {
    const label = this.node.getComponent(TextComponent);
    const phrase = this.textKey && I18n.get(this.textKey);
    if (!label || !phrase) return;
    // A label announces only a text that differs from the one it had.
    if (label.string === phrase) this.node.emit(NodeEventType.STRING_UPDATE);
    else label.string = phrase;
  }
}
