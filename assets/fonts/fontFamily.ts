/** Barlow Condensed has no Greek; the browser takes those letters from the second face. */
export const FONT_FAMILY = '"Barlow Condensed", "Fira Sans Extra Condensed", sans-serif';
