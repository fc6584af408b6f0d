/** The built-in portraits, by number. */
export const MENS_PORTRAITS: readonly number[] = [1, 2, 3, 4, 5, 6, 7, 8, 9];
export const WOMENS_PORTRAITS: readonly number[] = [21, 22, 23, 24, 25, 26];

/** That of each face that a player can give himself. */
export const FACE_PORTRAITS: readonly number[] = [2, 7, 23, 6, 26, 5];
