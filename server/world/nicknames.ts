import { NetworkCodes } from '#game/constants/network/NetworkCodes';

const MIN_LENGTH = 3;
const MAX_LENGTH = 20;
const FORBIDDEN_CHARACTERS = /[^\p{L}\p{M}\p{N}]/gu;
/** Anything but blanks, zero-width and direction marks, fillers, and accents, which show nothing without a letter. */
const VISIBLE_CHARACTER = /[^\p{Z}\p{M}\p{Cc}\p{Cf}\p{Default_Ignorable_Code_Point}\u2800\u{1d159}]/u;
/** They would also turn the words around a text. */
const DIRECTION_MARKS = /\p{Bidi_Control}/gu;
/** Enough for a line-up, a gap and its heading. */
const MAX_LINES = 13;
const PROFANITY = /fuck|shit|bitch|asshole|bastard|idiot/i;

export const isProfane = (text: string) => PROFANITY.test(text);
export const isBlank = (text: string) => !VISIBLE_CHARACTER.test(text);

/** What a player has written, so that it leaves others their room: no gap is higher than a line, and late lines are joined. */
export function tidy(text: string): string {
  const lines = text.replace(DIRECTION_MARKS, '').split(/\r?\n/);
  return lines
    .filter((line, index) => index === 0 || !isBlank(line) || !isBlank(lines[index - 1]))
    .reduce((above, line, index) => `${above}${index < MAX_LINES ? '\n' : ' '}${line}`);
}

/** The result code with which a nickname is refused, or none for a good one. */
export function nicknameFault(name: unknown): NetworkCodes | undefined {
  if (typeof name !== 'string') return NetworkCodes.USERNAME_NULL;
  if (isBlank(name) || name.length < MIN_LENGTH || name.length > MAX_LENGTH)
    return NetworkCodes.USERNAME_INVALID_LENGTH;
  if (name.match(FORBIDDEN_CHARACTERS)) return NetworkCodes.USERNAME_INVALID_CHARACTERS;
  if (isProfane(name)) return NetworkCodes.USERNAME_PROFANE;
  return undefined;
}

/** What can be kept of the name that a sign-in platform gives. */
export function nicknameFrom(platformName = ''): string | undefined {
  const name = platformName.replace(FORBIDDEN_CHARACTERS, '').slice(0, MAX_LENGTH);
  return nicknameFault(name) === undefined ? name : undefined;
}
