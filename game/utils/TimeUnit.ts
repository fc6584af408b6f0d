/** From the smallest to the largest. The letters are those of a time pattern. */
export enum TimeUnit {
  SECONDS = 's',
  MINUTES = 'm',
  HOURS = 'h',
  DAYS = 'd',
  MONTHS = 'M',
  YEARS = 'y',
}
