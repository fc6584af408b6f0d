/*
 * Draws the portraits of numbered people, each from an entry of PEOPLE, a shirt and ground from
 * KIT, and the eyes and mouth given in the table at the end. `portrait` merges these into the
 * options of `face`, whose colours go in without a leading "#": KIT is written that way, and
 * `bare` converts the colours of PEOPLE.
 */
import { face } from '#assets/drawing/face';
import type { Pictures } from '#assets/drawing/Picture';
import { PEOPLE } from '#assets/drawing/people';

type Options = Required<NonNullable<Parameters<typeof face>[2]>>;

/** A shirt, and a ground that it stands out from. */
const KIT = {
  red: ['e8442e', 'cfe6ff'],
  blue: ['2a83f0', 'ffe9b0'],
  green: ['22b04b', 'e3dcff'],
  yellow: ['ffc21f', 'b5dcff'],
  purple: ['8a45e6', 'c9f5d6'],
  navy: ['22356f', 'ffd9cf'],
};

/**
 * Takes off the first character whatever it is, so a colour from KIT would lose a digit here.
 */
const bare = (color: string) => color.slice(1);

function portrait(
  id: number,
  kit: keyof typeof KIT,
  eyes: Options['eyes'][number],
  mouth: Options['mouth'][number],
): string {
  // Without a beard the list is empty and the probability 0; with one, the list holds that beard
  // alone and the probability is 100, so chance has no say.
  const { hairstyle, hair, skin, beard } = PEOPLE[id];
  const [shirt, ground] = KIT[kit];
  return face(hairstyle, 200, {
    top: [hairstyle],
    hairColor: [bare(hair)],
    skinColor: [bare(skin)],
    clothing: ['shirtVNeck', 'shirtCrewNeck'],
    clothesColor: [shirt],
    hatColor: [shirt],
    backgroundColor: [ground],
    eyes: [eyes],
    eyebrows: ['defaultNatural', 'raisedExcitedNatural'],
    mouth: [mouth],
    facialHair: beard ? [beard] : [],
    facialHairColor: [bare(hair)],
    facialHairProbability: beard ? 100 : 0,
    // Close up, since most avatars are shown small.
    scale: 106,
    translateY: 3,
  });
}

/** Numbered as the server's `avatarId`. */
export default {
  Avatar_1: portrait(1, 'blue', 'default', 'smile'),
  Avatar_2: portrait(2, 'red', 'default', 'smile'),
  Avatar_3: portrait(3, 'yellow', 'happy', 'smile'),
  Avatar_4: portrait(4, 'green', 'default', 'smile'),
  Avatar_5: portrait(5, 'navy', 'wink', 'smile'),
  Avatar_6: portrait(6, 'purple', 'default', 'smile'),
  Avatar_7: portrait(7, 'red', 'default', 'smile'),
  Avatar_8: portrait(8, 'blue', 'default', 'twinkle'),
  Avatar_9: portrait(9, 'navy', 'happy', 'smile'),
  Avatar_21: portrait(21, 'red', 'default', 'smile'),
  Avatar_22: portrait(22, 'green', 'wink', 'twinkle'),
  Avatar_23: portrait(23, 'purple', 'default', 'smile'),
  Avatar_24: portrait(24, 'blue', 'default', 'smile'),
  Avatar_25: portrait(25, 'yellow', 'default', 'smile'),
  Avatar_26: portrait(26, 'navy', 'default', 'smile'),
} satisfies Pictures;
