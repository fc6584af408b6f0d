/**
 * Carries one required name, which may still be an empty string.
 */
export interface NicknameSelectionVO {
  defaultName: string;
}
