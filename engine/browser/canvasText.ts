import { cssFont, type Font } from '../text/Font';

/** A context for text. It lives in main memory, so what it holds outlasts a loss of the graphics context. */
export function createTextContext(): CanvasRenderingContext2D {
  const context = document.createElement('canvas').getContext('2d', { willReadFrequently: true });
  if (!context) throw new Error('This browser has no 2D canvas');
  return context;
}

/** Measuring and painting both go through here, so that letters are as wide as they were measured. */
export function useFont(context: CanvasRenderingContext2D, font: Font): void {
  context.font = cssFont(font);
  // Older browsers know neither, and go without.
  Object.assign(context, { letterSpacing: `${font.letterSpacing}px`, textRendering: 'geometricPrecision' });
}
