/**
 * Size of the go button, which its aura needs too.
 */
export const GO_BUTTON = { width: 500, height: 184 } as const;
