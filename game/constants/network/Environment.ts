/** The installations of the back-end. */
export enum Environment {
  STAGE1 = 1,
  STAGE2 = 2,
  PREPROD = 3,
  PRODUCTION = 4,
  STAGE5 = 5,
  STAGE6 = 6,
  LOCAL = 7,
}
