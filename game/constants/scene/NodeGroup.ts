/** The collision groups. */
export enum NodeGroup {
  DEFAULT = 'default',
  THREE_D = '3D',
  UI = 'UI',
  SCREEN_COVER = 'ScreenCover',
  RAY_CAST = 'RayCast',
}
