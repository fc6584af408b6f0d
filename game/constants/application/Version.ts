/**
 * Keeps the version as one constant whose type is the literal itself.
 */
export const Version = {
  CURRENT_VERSION: '1.0.50',
} as const;
