import { insets, type Picture } from './Picture';
import { blurred, linearGradient, type Stop, svg, tag } from './svg';

/** As a CSS box shadow. */
export interface Shadow {
  color: string;
  y?: number;
  blur?: number;
  spread?: number;
}

export interface BoxStyle {
  width: number;
  height: number;
  /** One radius, or clockwise from the top left. */
  radius: number | readonly [number, number, number, number];
  /** From top to bottom. */
  fill: readonly Stop[];
  /** Bottom layer first. */
  innerShadows?: readonly Shadow[];
  shadows?: readonly Shadow[];
  /** Nine-slice borders. */
  slice?: Picture['slice'];
  /** SVG drawn on top, in the coordinates of the box. */
  content?: string;
}

/** A rounded box described as in CSS. Its outer shadows hang over, so a node is as large as the box it shows. */
export function box(style: BoxStyle): Picture {
  const { width, height, shadows = [], innerShadows = [], content = '', slice } = style;
  const reach = (down: number) =>
    Math.max(0, ...shadows.map(({ y = 0, blur = 0, spread = 0 }) => Math.ceil(down * y + blur + spread)));
  const overhang = insets(reach(-1), reach(0), reach(1));
  const shape = outline(style);

  const outer = shadows.map(({ color, y = 0, blur = 0, spread = 0 }) =>
    blurred(blur, tag('path', { d: outline(style, spread, y), fill: color })),
  );
  const inner = innerShadows.map(({ color, y = 0, blur = 0, spread = 0 }) => {
    const surround = `M-100 -100H${width + 100}V${height + 100}H-100Z`;
    return blurred(blur, tag('path', { d: surround + outline(style, -spread, y), fill: color, fillRule: 'evenodd' }));
  });
  const body = tag(
    'g',
    { transform: `translate(${overhang.left} ${overhang.top})` },
    linearGradient('boxFill', style.fill),
    tag('clipPath', { id: 'boxShape' }, tag('path', { d: shape })),
    ...outer,
    tag('g', { clipPath: 'url(#boxShape)' }, tag('rect', { width, height, fill: 'url(#boxFill)' }), ...inner),
    content,
  );
  const picture = svg(width + overhang.left + overhang.right, height + overhang.top + overhang.bottom, body);
  return { svg: picture, overhang, slice };
}

function outline({ width, height, radius }: BoxStyle, grow = 0, down = 0): string {
  const radii = typeof radius === 'number' ? [radius, radius, radius, radius] : radius;
  const [a, b, c, d] = radii.map((r) => (r > 0 ? Math.max(0, r + grow) : 0));
  const [left, top, right, bottom] = [-grow, down - grow, width + grow, height + grow + down];
  const arc = (r: number, x: number, y: number) => `A${r} ${r} 0 0 1 ${x} ${y}`;
  return (
    `M${left + a} ${top}H${right - b}${arc(b, right, top + b)}V${bottom - c}${arc(c, right - c, bottom)}` +
    `H${left + d}${arc(d, left, bottom - d)}V${top + a}${arc(a, left + a, top)}Z`
  );
}

/** A box that stretches between its corners. `foot` is how far an inner edge reaches above the lower corners. */
export function stretchy(style: Omit<BoxStyle, 'width' | 'slice'>, foot = 0): Picture {
  const radii = typeof style.radius === 'number' ? [style.radius] : style.radius;
  const corner = Math.max(...radii);
  const upright = Math.min(corner + 4, style.height / 2 - 1);
  const blur = Math.max(0, ...(style.shadows ?? []).map((shadow) => shadow.blur ?? 0));
  const side = corner + Math.ceil(blur / 4);
  return box({ ...style, width: 2 * side + 8 + blur * 2, slice: insets(upright, side, upright + foot) });
}
