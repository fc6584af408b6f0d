import { Color } from '#engine/math/Color';

/** The colours that views give to labels and stakes at run time. */
export const Colors = {
  LABEL_NORMAL: Color.WHITE,
  LABEL_RED: new Color(255, 43, 6),
  LABEL_GREEN: new Color(8, 196, 21),
  LABEL_LIGHT_GREEN: new Color(165, 238, 86),
  LABEL_LIGHT_RED: new Color(216, 71, 81),
  LABEL_BROWN: new Color(95, 39, 5),
  LABEL_GREY: new Color(183, 183, 183),
  LABEL_DARK_GREY: new Color(216, 216, 216),
  LABEL_LIGHT_BLUE: new Color(34, 224, 208),
  LABEL_CAPTAIN_GREEN: new Color(222, 249, 39),
  LABEL_CAPTAIN_TEXT_GREEN: new Color(237, 255, 128),
  Multipliers: new Map([
    [1, new Color(60, 212, 228)],
    [2, new Color(77, 220, 121)],
    [3, new Color(239, 28, 67)],
    [5, new Color(254, 237, 83)],
    [10, new Color(80, 121, 237)],
    [15, new Color(84, 84, 89)],
    [25, new Color(199, 212, 12)],
    [50, new Color(245, 150, 7)],
  ]),
} as const;
