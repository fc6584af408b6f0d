import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { OVERSAMPLE } from './Picture';
import { tag } from './svg';

interface IconSet {
  width: number;
  height: number;
  icons: Record<string, { body: string } | undefined>;
}

let iconSet: IconSet | undefined;

/** A Fluent Emoji by its Iconify name, such as "soccer-ball", as a square picture. */
export function emoji(name: string, size = 128): string {
  // The set is a hundred megabytes: read only by builds that draw from it.
  iconSet ??= JSON.parse(
    readFileSync(createRequire(import.meta.url).resolve('@iconify-json/fluent-emoji/icons.json'), 'utf8'),
  ) as IconSet;
  const icon = iconSet.icons[name];
  if (!icon) throw new Error(`There is no emoji named "${name}"`);
  const viewBox = `0 0 ${iconSet.width} ${iconSet.height}`;
  // The set's inner shadows harden the alpha of their shapes, which shows as jagged edges.
  const body = icon.body.replaceAll(' 0 0 0 127 0"', ' 0 0 0 1 0"');
  return tag('svg', { xmlns: 'http://www.w3.org/2000/svg', width: size, height: size, viewBox }, OVERSAMPLE, body);
}
