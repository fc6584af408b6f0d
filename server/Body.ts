import { Refusal } from './Refusal';

/** The JSON object that a client sent, read member by member, since nothing in it can be taken on trust. */
export class Body {
  readonly members: Readonly<Record<string, unknown>>;

  constructor(json: unknown) {
    this.members = typeof json === 'object' && json !== null ? (json as Record<string, unknown>) : {};
  }

  text(name: string): string {
    const text = this.optionalText(name);
    if (text === undefined) throw new Refusal(`"${name}" must be a text`);
    return text;
  }

  /** An empty or overlong text counts as none. */
  optionalText(name: string, maxLength = Number.POSITIVE_INFINITY): string | undefined {
    const value = this.members[name];
    return typeof value === 'string' && value !== '' && value.length <= maxLength ? value : undefined;
  }

  integer(name: string): number {
    const value = this.members[name];
    if (!Number.isInteger(value)) throw new Refusal(`"${name}" must be a whole number`);
    return value as number;
  }

  range(name: string): [from: number, to: number] {
    const value = this.members[name];
    if (!Array.isArray(value) || value.length !== 2 || !value.every(Number.isInteger)) {
      throw new Refusal(`"${name}" must be a pair of whole numbers`);
    }
    return [value[0], value[1]];
  }

  /** Anything else counts as an empty list. */
  list(name: string): unknown[] {
    const value = this.members[name];
    return Array.isArray(value) ? value : [];
  }

  flag(name: string): boolean {
    return this.members[name] === true;
  }
}
