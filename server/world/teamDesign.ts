/*
 * Reads a team design out of a request body and throws a `Refusal` at the first value that does
 * not fit, so a caller gets a complete design or none. Texts pass through `isPresentable`, numbers
 * through `within`.
 */
import { NetworkCodes } from '#game/constants/network/NetworkCodes';
import { Body } from '../Body';
import { Refusal } from '../Refusal';
import { isBlank, isProfane, tidy } from './nicknames';
import { DESIGN_VARIANTS, TEAM_RULES } from './rules';
import type { Team } from './State';

/** What a captain chooses for his team. */
export type TeamDesign = Pick<
  Team,
  'name' | 'description' | 'uniform' | 'uniformColors' | 'emblem' | 'levelLimit' | 'needsApproval'
>;

const MAX_LEVEL_LIMIT = 9999;
/** Control characters, and halves of a character. */
const UNPRINTABLE = /[\p{Cc}\p{Cs}]/u;

export const isTeamName = (text: string) => isPresentable(text, TEAM_RULES.nameLength);
/**
 * Line breaks and tabs are control characters and would be refused, so the check sees them as
 * spaces. One replaces one, which leaves the length unchanged.
 */
export const isTeamDescription = (text: string) =>
  isPresentable(text.replace(/\s/g, ' '), TEAM_RULES.descriptionLength);

export function readTeamDesign(body: Body): TeamDesign {
  const [name, description] = [tidy(body.text('name')), tidy(body.text('description'))];
  if (!isTeamName(name) || !isTeamDescription(description)) {
    throw new Refusal('The name or the description cannot be shown', NetworkCodes.INVALID_TEAM_STRINGS);
  }
  // A `Body` of its own lets `readColors` serve the emblem as well as the uniform.
  const emblem = new Body(body.members.avatar);
  const part = (key: string) => within(emblem.members[key], 1, DESIGN_VARIANTS.emblemParts);
  // Only `levelLimit` has a default here: missing or null, it becomes 0.
  return {
    name: name.trim(),
    description: description.trim(),
    uniform: within(body.members.uniform, 1, DESIGN_VARIANTS.uniforms),
    uniformColors: readColors(body),
    emblem: { colors: readColors(emblem), frame: part('frame'), pattern: part('pattern'), symbol: part('symbol') },
    levelLimit: within(body.members.levelLimit ?? 0, 0, MAX_LEVEL_LIMIT),
    needsApproval: body.flag('accessLimited'),
  };
}

function isPresentable(text: string, maxLength: number): boolean {
  // Length counts UTF-16 units, so most emoji take two or more.
  return !isBlank(text) && text.length <= maxLength && !UNPRINTABLE.test(text) && !isProfane(tidy(text));
}

function readColors(body: Body): number[] {
  const colors = body.list('colors');
  if (colors.length !== 3) throw new Refusal('"colors" must name three colours');
  // Colours count from 0, uniforms and emblem parts from 1.
  return colors.map((index) => within(index, 0, DESIGN_VARIANTS.colors - 1));
}

function within(value: unknown, min: number, max: number): number {
  // Nothing is converted: "3" and 2.5 are both refused.
  if (typeof value === 'number' && Number.isInteger(value) && min <= value && value <= max) return value;
  throw new Refusal(`Not a whole number from ${min} to ${max}`);
}
