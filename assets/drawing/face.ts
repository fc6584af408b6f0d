import * as avataaars from '@dicebear/avataaars';
import { createAvatar, type StyleOptions } from '@dicebear/core';

/** A portrait. The seed chooses whatever the options leave open; by default among friendly looks only. */
export function face(seed: string, size = 256, options: StyleOptions<avataaars.Options> = {}): string {
  return createAvatar(avataaars, {
    seed,
    size,
    backgroundColor: ['dbe8ff'],
    eyes: ['default', 'happy', 'wink'],
    eyebrows: ['defaultNatural', 'raisedExcitedNatural', 'flatNatural'],
    mouth: ['smile', 'default', 'twinkle'],
    clothing: ['shirtCrewNeck', 'shirtVNeck', 'hoodie'],
    accessoriesProbability: 0,
    ...options,
  }).toString();
}
