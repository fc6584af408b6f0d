/*
 * Measures a laid-out text and paints it on a 2D canvas. `inkBox` tells how much room the painting
 * needs, and `paintText` fills it in layers: shadow, outlines, letters, pictures. Whatever a layer
 * paints beyond the letters must also be allowed for in the box, or it is cut off.
 */
import { useFont } from '../browser/canvasText';
import type { Color } from '../math/Color';
import { boundsOf, type Rect } from '../math/geometry';
import type { PictureRun, TextLayout, TextRun } from '../text/TextLayout';

// As shares of the font size; generous enough for accents on capitals and for emoji.
const ASCENT = 1.1;
const DESCENT = 0.35;
const SIDE_BEARING = 0.15;
const UNDERLINE_DROP = 0.1;
const UNDERLINE_THICKNESS = 0.06;

/** A rectangle that holds all the ink, in the layout's space; none for a text without any. */
export function inkBox(layout: TextLayout): Rect | undefined {
  const { runs, pictures, outline, shadow, clip } = layout;
  // The shadow moves only up or down, so it extends the box on one side. A run of size 20 at y 30
  // without outline reaches from 8 to 37; a shadow offset of 3 makes that 40.
  const [edge, drop] = [outline?.width ?? 0, shadow?.offset ?? 0];
  const corners = [
    ...runs.flatMap(({ x, y, width, font: { size } }) => [
      { x: x - size * SIDE_BEARING - edge, y: y - size * ASCENT - edge + Math.min(drop, 0) },
      { x: x + width + size * SIDE_BEARING + edge, y: y + size * DESCENT + edge + Math.max(drop, 0) },
    ]),
    ...pictures.flatMap(({ x, y, width, height }) => [
      { x, y },
      { x: x + width, y: y + height },
    ]),
  ];
  if (corners.length === 0) return undefined;
  // With a clip the box is the layout's own area, however far the ink reaches.
  return clip ? { x: 0, y: 0, width: layout.width, height: layout.height } : boundsOf(corners);
}

/** Paints on a clear canvas whose transform is set to the layout's space. */
export function paintText(context: CanvasRenderingContext2D, layout: TextLayout, color: Color): void {
  const { runs, pictures, outline, shadow } = layout;
  context.lineJoin = 'round';
  // Doubled because half of a stroke lies inside the letter's edge, where the fill covers it.
  context.lineWidth = 2 * (outline?.width ?? 0);
  // Has to come first, since its last step recolours everything already on the canvas.
  if (shadow) paintShadow(context, layout, shadow);
  if (outline) for (const run of runs) paintRun(context, run, 'stroke', css(outline.color));
  // The text's own opacity is left out, as `TextDrawer` sets it on the view and it would count
  // twice.
  for (const run of runs) paintRun(context, run, 'fill', css(run.color ?? color.withAlpha(255)));
  for (const picture of pictures) paintPicture(context, picture);
}

/** Painted solid and thinned afterwards, or it would be darker where outline and letters overlap. */
function paintShadow(
  context: CanvasRenderingContext2D,
  { runs, outline }: TextLayout,
  { color, offset }: NonNullable<TextLayout['shadow']>,
): void {
  context.save();
  context.translate(0, offset);
  for (const run of runs) {
    if (outline) paintRun(context, run, 'stroke', color.toHex());
    paintRun(context, run, 'fill', color.toHex());
  }
  // The rectangle below is measured in canvas pixels, so it covers the canvas only without the
  // layout's transform.
  context.resetTransform();
  context.globalCompositeOperation = 'source-in';
  context.fillStyle = css(color);
  context.fillRect(0, 0, context.canvas.width, context.canvas.height);
  context.restore();
}

function paintRun(context: CanvasRenderingContext2D, run: TextRun, way: 'fill' | 'stroke', color: string): void {
  const { text, x, y, width, font, underline } = run;
  useFont(context, font);
  context[`${way}Style`] = color;
  context[`${way}Text`](text, x, y);
  if (underline) context[`${way}Rect`](x, y + font.size * UNDERLINE_DROP, width, font.size * UNDERLINE_THICKNESS);
}

function paintPicture(context: CanvasRenderingContext2D, { frame, x, y, width, height }: PictureRun): void {
  const { texture, region, size, trimmed } = frame;
  const image = texture.image as HTMLImageElement;
  // Image pixels per unit of the texture: an image 2048 wide for a texture of 1024 gives 2, so a
  // region at x 10 is read from pixel 20.
  const pixels = image.width / texture.width;
  const [scaleX, scaleY] = [width / size.width, height / size.height];
  const from = [region.x * pixels, region.y * pixels, region.width * pixels, region.height * pixels] as const;
  const to = [x + trimmed.x * scaleX, y + trimmed.y * scaleY, trimmed.width * scaleX, trimmed.height * scaleY] as const;
  context.imageSmoothingQuality = 'high';
  context.drawImage(image, ...from, ...to);
}

const css = ({ r, g, b, a }: Color): string => `rgba(${r}, ${g}, ${b}, ${a / 255})`;
