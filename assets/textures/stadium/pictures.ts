/*
 * Collects the ball's skin, the boards and the crowd as pictures, each marked as a standalone
 * texture.
 */
import type { Pictures } from '#assets/drawing/Picture';
import { ballSkin } from './ballSkin';
import { boards } from './boards';
import { crowd } from './crowd';

export default {
  Ball: { svg: ballSkin('#ffffff', '#17224d', '#9aa7c4'), standalone: 'texture' },
  Boards: { svg: boards, standalone: 'texture' },
  Crowd: { svg: crowd, standalone: 'texture' },
} satisfies Pictures;
