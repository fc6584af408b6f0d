/**
 * The side on which the tutorial's NPC stands, in lower case.
 */
export enum TutorialNPCPosition {
  LEFT = 'left',
  RIGHT = 'right',
}
