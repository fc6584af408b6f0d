/** Funnel events that are reported under the standard event names of Facebook. */
export enum FacebookEventName {
  OUT_OF_STAMINA = 'fb_mobile_tutorial_completion',
  LEVEL_UP_5 = 'fb_mobile_achievement_unlocked',
}
