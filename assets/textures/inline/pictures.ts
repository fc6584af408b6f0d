import { ball } from '#tools/art/motifs/ball';
import type { Pictures } from '#tools/art/Picture';
import { bare } from '#tools/art/paint';

/** What rich texts show between their words, by `<img src='name' />`. */
export default { ballIco48: bare(48, ball()) } satisfies Pictures;
