import type { Point, Size } from '../math/geometry';
import { cssFont } from '../text/Font';
import type { TextField, TextFieldRequest } from '../text/TextInput';
import { lowerPage } from './phoneKeyboard';

/**
 * An input element over the canvas. It is laid out in design units and then scaled, so that it matches the label
 * beneath it, and so that phones, which zoom in on fields with small type, leave the page alone.
 */
export class PageTextField implements TextField {
  private readonly element: HTMLInputElement | HTMLTextAreaElement;
  private readonly listening = new AbortController();

  constructor(request: TextFieldRequest) {
    const { mode, font, lineHeight, maxLength } = request;
    const element = document.createElement(mode === 'multiline' ? 'textarea' : 'input');
    this.element = element;
    element.className = 'text-field';
    element.value = request.value;
    element.ariaLabel = request.name;
    element.autocomplete = 'off';
    element.spellcheck = false;
    element.inputMode = mode === 'numeric' ? 'numeric' : 'text';
    element.enterKeyHint = mode === 'multiline' ? 'enter' : 'done';
    if (maxLength > 0) element.maxLength = maxLength;
    Object.assign(element.style, {
      font: cssFont(font),
      lineHeight: lineHeight > 0 ? `${lineHeight}px` : '',
      letterSpacing: `${font.letterSpacing}px`,
      color: request.color.toHex(),
      textAlign: request.align,
    });
    this.listen(element, request);
  }

  setValue(value: string): void {
    // Writing even the same text would break off a word that the keyboard is composing.
    if (this.element.value !== value) this.element.value = value;
  }

  place({ x, y }: Point, { width, height }: Size, scale: number): void {
    const { element } = this;
    Object.assign(element.style, {
      width: `${width}px`,
      height: `${height}px`,
      transform: `translate(${x}px, ${y}px) scale(${scale})`,
    });
    if (element.isConnected) return;
    // Only now, so that a phone knows what to keep clear of its keyboard.
    document.body.append(element);
    element.focus();
    element.setSelectionRange(element.value.length, element.value.length);
  }

  close(): void {
    this.listening.abort();
    this.element.remove();
    lowerPage();
  }

  private listen(element: HTMLElement, request: TextFieldRequest): void {
    const { signal } = this.listening;
    element.addEventListener('input', () => request.onInput(this.element.value), { signal });
    element.addEventListener('blur', () => request.onLeave(), { signal });
    const onKey = ({ key, isComposing }: KeyboardEvent) => {
      if (isComposing) return;
      if (key === 'Escape') request.onLeave();
      else if (key === 'Enter' && request.mode !== 'multiline') request.onReturn();
    };
    element.addEventListener('keydown', onKey, { signal });
  }
}
