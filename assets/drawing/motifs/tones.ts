/** The shades of one material. */
export interface Tones {
  /**
   * The brightest tone, at the heart of the ball's leather.
   */
  shine: string;
  light: string;
  base: string;
  shade: string;
  /**
   * Rims and foots use it, at times with alpha digits appended, so it must stay a hash and six
   * digits.
   */
  deep: string;
}

/**
 * Takes the tones from brightest to darkest. All five are strings, so the type checker does not
 * notice a swap.
 */
const tones = (shine: string, light: string, base: string, shade: string, deep: string): Tones => ({
  shine,
  light,
  base,
  shade,
  deep,
});

/**
 * The golden ball, boot and glove spread this and override a few tones, so a change here reaches
 * them too.
 */
export const GOLD = tones('#fffbd6', '#ffe27a', '#ffbf2e', '#dd8410', '#8a4a05');
/**
 * The default for the ball's leather, the glove's foam and the trim of boot and shirt.
 */
export const SILVER = tones('#ffffff', '#eaf1fd', '#bccae3', '#8091b5', '#46557c');
export const BRONZE = tones('#ffe3c4', '#f7b27c', '#dc8145', '#a9522a', '#642a14');
export const STEEL = tones('#c4dcff', '#7fa6e8', '#527ac6', '#35529a', '#1b2d62');
export const BLUE = tones('#dff3ff', '#7fcbff', '#2f93f5', '#1c5fd0', '#113a8a');
export const TEAL = tones('#d9fffa', '#6cf0e2', '#19c2c0', '#0c8b9c', '#07525f');
export const GREEN = tones('#e0ffe2', '#7df58f', '#32c755', '#1a9440', '#0c5a26');
export const ORANGE = tones('#ffeccf', '#ffb65c', '#ff8420', '#de5510', '#8a2e06');
export const RED = tones('#ffe0da', '#ff8f7d', '#ee4433', '#bb2222', '#731218');
export const PINK = tones('#ffe3f3', '#ff94cf', '#f548a2', '#c2217c', '#75104d');
export const PURPLE = tones('#f1e0ff', '#c891ff', '#9a4df2', '#6a2cc9', '#3b167d');
/**
 * Even its shine is a mid blue, which keeps soles and straps dark.
 */
export const NIGHT = tones('#7f9be0', '#3c56a3', '#22356f', '#14214d', '#0a1230');

/** A face lit from above. */
export const lit = ({ light, base, shade }: Tones) => [light, base, shade];

/** The reflections across a polished, round body. */
export const polished = ({ shine, light, base, shade, deep }: Tones) =>
  [
    [shade, 0],
    [light, 0.16],
    [shine, 0.28],
    [light, 0.4],
    [base, 0.58],
    [shade, 0.82],
    [deep, 0.93],
    [shade, 1],
  ] as const;

/** The reflections along a polished rim. */
export const gleaming = ({ shine, light, base, shade }: Tones) => [shine, light, base, light, base, shade];
