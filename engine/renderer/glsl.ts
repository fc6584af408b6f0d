export const GRAY_FUNCTION = `
vec3 gray(vec3 color) {
  return vec3(dot(color, vec3(0.2126, 0.7152, 0.0722)));
}`;

/** How colours are treated alike in 2D and 3D. `dress` lays three colours over a base, where a mask's channels say. */
export const COLOR_FUNCTIONS = `
uniform vec3 color1;
uniform vec3 color2;
uniform vec3 color3;

vec4 straight(vec4 premultiplied) {
  return vec4(premultiplied.rgb / max(premultiplied.a, 0.001), premultiplied.a);
}

vec3 dress(vec3 base, vec4 mask) {
  vec3 skin = mix(mix(color1 * mask.r, color2, mask.g), color3, mask.b);
  vec3 overlay = mix(1.0 - 2.0 * (1.0 - base) * (1.0 - skin), 2.0 * base * skin, step(base, vec3(0.5)));
  return mix(base, overlay, max(mask.r, max(mask.g, mask.b)) * mask.a);
}
${GRAY_FUNCTION}`;
