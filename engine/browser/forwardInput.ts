import { engine } from '../core/Engine';
import { EngineEvent } from '../core/events';
import type { Point } from '../math/geometry';

/** Pixels for each of a wheel event's units: pixel, line and page. */
const WHEEL_UNITS = [1, 40, 800];

/** Hands the page's pointers, wheel and keys to the engine. */
export function forwardInput(canvas: HTMLCanvasElement): void {
  forwardPointers(canvas);
  forwardKeys();
  canvas.addEventListener(
    'wheel',
    (event) => {
      event.preventDefault();
      engine.input.wheel(placeOf(event), -event.deltaY * WHEEL_UNITS[event.deltaMode]);
    },
    { passive: false },
  );
  // The mouse events that a browser makes up after a touch would take the focus from a text field just tapped.
  canvas.addEventListener('touchend', (event) => event.cancelable && event.preventDefault());
  canvas.addEventListener('contextmenu', (event) => event.preventDefault());
}

const placeOf = ({ offsetX, offsetY }: MouseEvent): Point => engine.view.frameToWorld({ x: offsetX, y: offsetY });

function forwardPointers(canvas: HTMLCanvasElement): void {
  canvas.addEventListener('pointerdown', (event) => {
    if (event.button !== 0) return;
    if (document.activeElement instanceof HTMLElement) document.activeElement.blur();
    canvas.setPointerCapture(event.pointerId);
    engine.input.pointerDown(event.pointerId, placeOf(event));
  });
  canvas.addEventListener('pointermove', (event) => {
    engine.input.pointerMove(event.pointerId, placeOf(event));
    if (event.pointerType === 'mouse') engine.input.hover(placeOf(event));
  });
  canvas.addEventListener('pointerup', (event) => engine.input.pointerUp(event.pointerId, placeOf(event)));
  canvas.addEventListener('pointercancel', (event) => engine.input.pointerCancel(event.pointerId));
  canvas.addEventListener('pointerleave', () => engine.input.hover(undefined));
}

function forwardKeys(): void {
  const forward = (type: string) => (event: KeyboardEvent) => {
    const isTyping = event.target instanceof HTMLInputElement || event.target instanceof HTMLTextAreaElement;
    if (!isTyping && !event.repeat) engine.events.emit(type, event.code);
  };
  window.addEventListener('keydown', forward(EngineEvent.KEY_DOWN));
  window.addEventListener('keyup', forward(EngineEvent.KEY_UP));
}
