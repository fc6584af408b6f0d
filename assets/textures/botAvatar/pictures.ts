import { face } from '#assets/drawing/face';
import type { Pictures } from '#assets/drawing/Picture';

type Options = Required<NonNullable<Parameters<typeof face>[2]>>;
type Choice<Name extends 'top' | 'eyes' | 'mouth' | 'facialHair'> = Options[Name][number];

const SKIN = { pale: 'ffdbb4', light: 'edb98a', tanned: 'd08b5b', brown: 'ae5d29', dark: '7d4a2d' };
const HAIR = { black: '2c1b18', brown: '724133', auburn: 'a55728', blond: 'd6b370', red: 'c93305', grey: 'e8e1e1' };
/** A shirt, and a ground that it stands out from. */
const KIT = {
  red: ['e8442e', 'cfe6ff'],
  blue: ['2a83f0', 'ffe9b0'],
  green: ['22b04b', 'e3dcff'],
  yellow: ['ffc21f', 'b5dcff'],
  purple: ['8a45e6', 'c9f5d6'],
  navy: ['22356f', 'ffd9cf'],
};

function player(
  [top, hair]: [Choice<'top'>, keyof typeof HAIR],
  skin: keyof typeof SKIN,
  kit: keyof typeof KIT,
  [eyes, mouth]: [Choice<'eyes'>, Choice<'mouth'>],
  beard?: Choice<'facialHair'>,
): string {
  const [shirt, ground] = KIT[kit];
  return face(top, 200, {
    top: [top],
    hairColor: [HAIR[hair]],
    skinColor: [SKIN[skin]],
    clothing: ['shirtVNeck', 'shirtCrewNeck'],
    clothesColor: [shirt],
    hatColor: [shirt],
    backgroundColor: [ground],
    eyes: [eyes],
    eyebrows: ['defaultNatural', 'raisedExcitedNatural'],
    mouth: [mouth],
    facialHair: beard ? [beard] : [],
    facialHairColor: [HAIR[hair]],
    facialHairProbability: beard ? 100 : 0,
    // Close up, since most avatars are shown small.
    scale: 106,
    translateY: 3,
  });
}

/** Numbered as the server's `avatarId`. */
export default {
  Avatar_1: player(['shortFlat', 'black'], 'brown', 'blue', ['default', 'smile']),
  Avatar_2: player(['shortWaved', 'blond'], 'pale', 'red', ['default', 'twinkle']),
  Avatar_3: player(['dreads01', 'black'], 'dark', 'yellow', ['happy', 'smile']),
  Avatar_4: player(['theCaesarAndSidePart', 'brown'], 'light', 'green', ['default', 'smile'], 'beardLight'),
  Avatar_5: player(['shortCurly', 'red'], 'pale', 'navy', ['wink', 'smile']),
  Avatar_6: player(['shortRound', 'black'], 'tanned', 'purple', ['default', 'smile'], 'beardMedium'),
  Avatar_7: player(['frizzle', 'black'], 'brown', 'red', ['default', 'smile']),
  Avatar_8: player(['shaggyMullet', 'auburn'], 'light', 'blue', ['default', 'twinkle'], 'moustacheMagnum'),
  Avatar_9: player(['theCaesar', 'grey'], 'tanned', 'navy', ['happy', 'smile'], 'beardLight'),
  Avatar_21: player(['bob', 'brown'], 'light', 'red', ['default', 'smile']),
  Avatar_22: player(['longButNotTooLong', 'black'], 'tanned', 'green', ['wink', 'twinkle']),
  Avatar_23: player(['straight02', 'blond'], 'pale', 'purple', ['happy', 'smile']),
  Avatar_24: player(['froBand', 'black'], 'dark', 'blue', ['default', 'smile']),
  Avatar_25: player(['curvy', 'red'], 'pale', 'yellow', ['default', 'smile']),
  Avatar_26: player(['straightAndStrand', 'black'], 'brown', 'navy', ['default', 'smile']),
} satisfies Pictures;
