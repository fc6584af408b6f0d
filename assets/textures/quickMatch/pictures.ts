import { ball } from '#assets/drawing/motifs/ball';
import type { Pictures } from '#assets/drawing/Picture';
import { bare } from '#assets/drawing/paint';

/** What rich texts show between their words, by `<img src='name' />`. */
export default { ballIco48: bare(48, ball()) } satisfies Pictures;
