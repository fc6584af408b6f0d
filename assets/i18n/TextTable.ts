import type en from './en';

/** One language's texts: groups nested down to strings, in the shape of the English table. */
export type TextTable = typeof en;

/** A text's path through the groups, such as `scene.loading.buttonGoogle`. */
export type TextKey = DottedKeys<TextTable>;

type DottedKeys<Group> = {
  [Name in keyof Group & string]: Group[Name] extends string ? Name : `${Name}.${DottedKeys<Group[Name]>}`;
}[keyof Group & string];
