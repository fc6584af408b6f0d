/*
 * Turns a top, bottom and foot colour into all of a box's style but its width, scaling each length
 * once and letting the foot's height place both the inner shadow that paints the foot and the drop
 * shadow beneath.
 */
import type { BoxStyle } from './box';

/** Top, bottom and foot. */
export const BUTTON_COLORS = {
  Primary: ['#7dff8f', '#22b84a', '#0d6b2a'],
  Secondary: ['#8fd4ff', '#2a83f0', '#134a9c'],
  Gold: ['#ffe68a', '#f7a61f', '#a35f06'],
  Danger: ['#ff9a8a', '#e8382a', '#8d1710'],
  Disabled: ['#9aa7c4', '#6a7896', '#424d68'],
  Quiet: ['#3b67c9', '#2148a0', '#10265e'],
  Light: ['#ffffff', '#dbe5f8', '#8b9cc4'],
  Dark: ['#454c60', '#171b28', '#05070d'],
};

export const BUTTON_FOOT = 12;

/** The kit's button, 118 high at scale 1. */
export function buttonStyle([top, bottom, foot]: string[], scale: number): Omit<BoxStyle, 'width'> {
  const lengths = [118, 34, BUTTON_FOOT, 6, 18];
  // Rounding keeps lengths whole: scale 0.5 gives 59, 17, 6, 3 and 9, so the drop shadow falls 6 -
  // 2 = 4.
  const [height, radius, footHeight, light, blur] = lengths.map((length) => Math.round(length * scale));
  const innerShadows = [
    { y: -footHeight, color: foot },
    { y: light, color: '#ffffff80' },
  ];
  const shadows = [{ y: footHeight - 2, blur, color: '#00000077' }];
  return { height, radius, fill: [top, bottom], innerShadows, shadows };
}
