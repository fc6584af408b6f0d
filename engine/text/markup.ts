/*
 * Turns a tagged string into a flat list of spans, each carrying its complete style. `parseMarkup`
 * cuts the string into tags and text and keeps a stack of styles; `openedBy` derives each new
 * entry from the innermost one, so nested tags add up. Entities are decoded only after the
 * cutting, so an escaped `<` can't start a tag.
 */
import type { SpriteAtlas } from '../assets/SpriteAtlas';
import { Color } from '../math/Color';
import type { Span } from './Span';
import type { TextStyle } from './TextLayout';

const BOLD_WEIGHT = 800;
const ENTITIES: Record<string, string> = { '<': '&lt;', '>': '&gt;', '&': '&amp;' };
const CHARACTERS = Object.fromEntries(Object.entries(ENTITIES).map(([character, entity]) => [entity, character]));

/** Makes a rich text show the text as it stands. For everything that a player has typed. */
export const escapeMarkup = (text: string): string => text.replace(/[<>&]/g, (character) => ENTITIES[character]);

/**
 * One pass, so nothing is decoded twice: `&amp;lt;` becomes `&lt;`, not `<`.
 */
const unescapeMarkup = (text: string): string => text.replace(/&(?:lt|gt|amp);/g, (entity) => CHARACTERS[entity]);

/** Any closing tag closes the innermost open one. What is no known tag is text; an unknown picture is left out. */
export function parseMarkup(markup: string, base: TextStyle, pictures?: SpriteAtlas): Span[] {
  const spans: Span[] = [];
  const open: TextStyle[] = [];
  // The capturing group keeps the tags among the pieces: `<b>Hi</b>` gives '', `<b>`, `Hi`,
  // `</b>`, '', and the empty pieces become empty spans.
  for (const token of markup.split(/(<[^<>]*>)/)) {
    const style = open.at(-1) ?? base;
    const opened = openedBy(token, style);
    const pictureName = /^<img\s+src\s*=\s*(['"])(.*?)\1[^<>]*>$/i.exec(token)?.[2];
    if (opened) open.push(opened);
    else if (/^<\/\s*\w*\s*>$/.test(token)) open.pop();
    else if (/^<br\s*\/?>$/i.test(token)) spans.push({ text: '\n', style });
    else if (pictureName !== undefined) spans.push({ text: '', style, picture: pictures?.getSpriteFrame(pictureName) });
    else spans.push({ text: unescapeMarkup(token), style });
  }
  return spans;
}

function openedBy(token: string, style: TextStyle): TextStyle | undefined {
  const [, name = '', value = ''] = /^<(\w+)\s*(?:=\s*(\S+?)\s*)?>$/.exec(token) ?? [];
  switch (name.toLowerCase()) {
    case 'b':
      return { ...style, font: { ...style.font, weight: BOLD_WEIGHT } };
    case 'u':
      return { ...style, underline: true };
    case 'color':
      // A bad value still opens a style, a copy with the old colour, so that its closing tag
      // doesn't pop an outer one.
      return { ...style, color: /^#?[\da-f]{3,8}$/i.test(value) ? Color.fromHex(value) : style.color };
    case 'size':
      return { ...style, font: { ...style.font, size: Number(value) > 0 ? Number(value) : style.font.size } };
    default:
      return undefined;
  }
}
