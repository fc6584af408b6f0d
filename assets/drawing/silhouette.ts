import { createRequire } from 'node:module';

/** The outline of one of the Game Icons by its Iconify name, such as "wolf-head", drawn by `draw` as a motif. */
export function silhouette(name: string, draw: (d: string) => string): string {
  const { icons } = createRequire(import.meta.url)('@iconify-json/game-icons/icons.json') as {
    icons: Record<string, { body: string } | undefined>;
  };
  const d = icons[name]?.body.match(/ d="([^"]+)"/)?.[1];
  if (!d) throw new Error(`There is no silhouette named "${name}"`);
  return `<g transform="scale(${200 / 512}) translate(-256 -256)">${draw(d)}</g>`;
}
