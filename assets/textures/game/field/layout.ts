/** From goal line to goal line. The pitch is as high as the screen allows. */
export const PITCH_WIDTH = 984;
export const STRIPE_WIDTH = PITCH_WIDTH / 12;
export const PENALTY_AREA = { width: 220, height: 380 } as const;
export const GOAL = { width: 44, height: 170 } as const;
