export class AudioSettingsVO {
  constructor(
    public effectsVolume = 1,
    /** Stored and restored, but nothing plays at it. */
    public musicVolume = 0,
  ) {}
}
