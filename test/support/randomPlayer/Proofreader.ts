import english from '#assets/i18n/en';
import { engine } from '#engine/core/Engine';
import type { Renderer } from '#engine/core/Host';
import type { Node } from '#engine/core/Node';
import { TextComponent } from '#engine/text/TextComponent';
import { pathOf } from './screen';

/** Stands for every sample. A player would get a blank where a view forgot to write. */
export const SAMPLE_MARK = '\u200b';

const BROKEN_TEXT = /\b(undefined|nan|null|infinity|invalid date)\b|\[object |%\{/i;
const TEXT_KEY = new RegExp(`\\b(${Object.keys(english).join('|')})\\.[a-z]\\w+`, 'i');

/** Takes the renderer's place, and looks through every frame for what no player should see. */
export class Proofreader implements Renderer {
  /** Most of them are hidden, and mended before they show. */
  private readonly blemishes = new Map<Node, string>();

  constructor(private readonly report: (fault: string) => void) {}

  render(changed: readonly Node[]): void {
    for (const node of changed) {
      const blemish = blemishOf(node);
      if (blemish) this.blemishes.set(node, blemish);
      else this.blemishes.delete(node);
    }
    for (const [node, blemish] of this.blemishes) {
      if (node.isValid && !isSeen(node)) continue;
      this.blemishes.delete(node);
      if (node.isValid) this.report(`${pathOf(node)} ${blemish}`);
    }
  }
}

function blemishOf(node: Node): string | undefined {
  if (!Number.isFinite(node.x + node.y + node.width + node.height)) return 'has no place or size';
  const text = node.getComponent(TextComponent)?.string;
  if (text?.includes(SAMPLE_MARK)) return 'shows its sample';
  return text && (BROKEN_TEXT.test(text) || TEXT_KEY.test(text)) ? `shows "${text}"` : undefined;
}

function isSeen(node: Node): boolean {
  if (!node.activeInHierarchy || isFaded(node)) return false;
  const { x, y, width, height } = node.worldBox;
  const screen = engine.view.visibleSize;
  return !(x > screen.width || y > screen.height || x + width < 0 || y + height < 0);
}

const isFaded = ({ opacity, scaleX, scaleY, parent }: Node): boolean =>
  opacity * scaleX * scaleY === 0 || (parent !== undefined && isFaded(parent));
