import { readdirSync, readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { basename, dirname, join } from 'node:path';
import type { Pictures } from '#assets/drawing/Picture';

export const atlasName = 'FlagsAtlas';

const SIZE = 72;
const SOURCES = dirname(createRequire(import.meta.url).resolve('@twemoji/svg/package.json'));
const TWO_REGIONAL_INDICATORS = /^1f1[ef].-1f1[ef].\.svg$/;

/** Square pictures with the flag across the middle, named by the code points of its emoji: "1F1E9-1F1EA". */
export default Object.fromEntries(
  readdirSync(SOURCES)
    .filter((file) => TWO_REGIONAL_INDICATORS.test(file))
    .map((file) => [
      basename(file, '.svg').toUpperCase(),
      readFileSync(join(SOURCES, file), 'utf8').replace('<svg ', `<svg width="${SIZE}" height="${SIZE}" `),
    ]),
) satisfies Pictures;
