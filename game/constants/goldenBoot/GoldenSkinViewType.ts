/** Where a golden picture is drawn; part of the picture's address. */
export enum GoldenSkinViewType {
  SCORE = 'score',
  SLOT = 'slot',
  PASS = 'pass',
  PROGRESS = 'progress',
  MINIGAME = 'minigame',
  FRAME = 'frame',
  TEXTURE_3D = '3dtex',
  FIELD = 'field',
}
