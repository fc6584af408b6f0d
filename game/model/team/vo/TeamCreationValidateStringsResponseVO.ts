/**
 * Separate verdicts on name and description, so that either can be refused alone.
 */
export interface TeamCreationValidateStringsResponseVO {
  nameValid: boolean;
  descriptionValid: boolean;
}
