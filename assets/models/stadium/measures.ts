// Metres. The goal that is played on stands at the origin, and below a `FacingGoal` the pitch lies toward +z.
export const PITCH_LENGTH = 105;
export const PITCH_WIDTH = 68;
export const PENALTY_SPOT = 11;
