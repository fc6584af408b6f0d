/** Milestones that the game's own funnel service takes. */
export enum MonitoringGeneralEvent {
  LEVEL_4_STARTED = 'levelStart_4',
  LEVEL_4_COMPLETED = 'levelEnd_4',
  LEVEL_5_STARTED = 'levelStart_5',
  LEVEL_5_COMPLETED = 'levelEnd_5',
  DEMO_COMPLETED = 'demoEnd',
}
