/** A keyboard leaves less of the page's height than this, and a browser's bars leave more. */
const LEFT_BY_KEYBOARD = 0.8;

const isTyping = (): boolean => document.activeElement?.matches('input, textarea') ?? false;

let isPressed = false;

/**
 * A phone pushes the page up to the field in use, and may leave it there. The tap that closes a field needs it where
 * it is until the finger lifts, or it would miss its button.
 */
export function lowerPage(): void {
  if (!isPressed && !isTyping()) window.scrollTo(0, 0);
}

export function watchPresses(): void {
  const onPointer = ({ type }: PointerEvent) => {
    isPressed = type === 'pointerdown';
    lowerPage();
  };
  // Ahead of the canvas, which closes the field at the touch.
  window.addEventListener('pointerdown', onPointer, true);
  window.addEventListener('pointerup', onPointer);
  window.addEventListener('pointercancel', onPointer);
}

/**
 * Android may take the keyboard's room from the page. The game would shrink to what is left, so the page keeps its
 * height instead, and reaches below the keyboard.
 */
export function keepHeightWhileTyping(): void {
  const { style } = document.body;
  let { innerWidth: width, innerHeight: height } = window;
  window.addEventListener('resize', () => {
    // The keyboard is still there for a moment after the field has closed.
    const mayBeKeyboard = innerWidth === width && (isTyping() || style.height !== '');
    if (!mayBeKeyboard) ({ innerWidth: width, innerHeight: height } = window);
    const isKeyboardUp = innerHeight < LEFT_BY_KEYBOARD * height;
    style.height = isKeyboardUp ? `${height}px` : '';
    // Any transform makes the body, and no longer the screen, the measure of what is fixed in it.
    style.transform = isKeyboardUp ? 'translateY(0)' : '';
    if (isTyping()) document.activeElement?.scrollIntoView({ block: 'nearest' });
  });
}
