import { Ref } from '#engine/prefab/Ref';

/** What becomes of a sample. The game shows none of it; the preview and the tests put in their own way. */
export const samples = { word: (_text: string): string => '' };

/** Stands for a text that a view will write, so that a prefab can be looked at by itself. */
export const sample = (text: string): Ref<string> => new Ref(() => samples.word(text));
