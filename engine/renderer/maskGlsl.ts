/** Any phone has 16 texture units. The masks keep the last two, and the batches have the rest. */
export const MASK_TABLE_UNIT = 14;
export const MASK_PICTURE_UNIT = 15;

/** What a pixel has to be tested against, besides the clip rectangle. */
export const Shape = { none: 0, rect: 1, ellipse: 2, image: 3 } as const;

/** The uniforms that both functions below need. */
export const maskSamplers = () => ({
  uMaskTable: { type: 'i32', value: MASK_TABLE_UNIT },
  uMaskPicture: { type: 'i32', value: MASK_PICTURE_UNIT },
});

// The columns are those that `MaskTable` writes.
const TABLE = `
uniform highp sampler2D uMaskTable;

vec4 maskColumn(int column, float row) {
  return texelFetch(uMaskTable, ivec2(column, int(row)), 0);
}`;

/** For a vertex shader: `enterMask` takes a row of the mask table and the vertex's place in the world. */
export const MASK_VERTEX = `${TABLE}
out vec2 vWorld;
flat out vec4 vClip;
flat out float vShapeRow;

void enterMask(float row, vec2 world) {
  vWorld = world;
  vClip = maskColumn(0, row);
  vShapeRow = maskColumn(1, row).w == ${Shape.none}.0 ? maskColumn(2, row).w : row;
}`;

/** For its fragment shader: `maskCover` is the share of the pixel that all masks around it let through. */
export const MASK_FRAGMENT = `${TABLE}
uniform sampler2D uMaskPicture;
in vec2 vWorld;
flat in vec4 vClip;
flat in float vShapeRow;

float shareWithin(vec4 corners, vec2 point, vec2 pixel) {
  vec2 shares = clamp(min((corners.zw - point) / pixel, 0.5) - max((corners.xy - point) / pixel, -0.5), 0.0, 1.0);
  return shares.x * shares.y;
}

float shapeCover(float shape, float row, vec2 place, vec2 stepX, vec2 stepY) {
  if (shape == ${Shape.ellipse}.0) {
    float radius = length(place - 0.5);
    vec2 outward = (place - 0.5) / max(radius, 1e-6);
    float pixel = max(length(vec2(dot(outward, stepX), dot(outward, stepY))), 1e-6);
    return clamp((0.5 - radius) / pixel + 0.5, 0.0, 1.0);
  }
  float cover = shareWithin(vec4(0.0, 0.0, 1.0, 1.0), place, abs(stepX) + abs(stepY));
  if (shape == ${Shape.rect}.0) return cover;
  vec4 area = maskColumn(3, row);
  return cover * textureGrad(uMaskPicture, area.xy + place * area.zw, stepX * area.zw, stepY * area.zw).a;
}

float maskCover() {
  vec2 pixel = fwidth(vWorld);
  float cover = shareWithin(vClip, vWorld, pixel);
  for (float row = vShapeRow; row > 0.0; ) {
    vec4 across = maskColumn(1, row);
    vec4 down = maskColumn(2, row);
    vec2 place = vec2(dot(across.xy, vWorld) + across.z, dot(down.xy, vWorld) + down.z);
    cover *= shapeCover(across.w, row, place, vec2(across.x, down.x) * pixel.x, vec2(across.y, down.y) * pixel.y);
    row = down.w;
  }
  return cover;
}`;
