import { ball } from '#assets/drawing/motifs/ball';
import { glove } from '#assets/drawing/motifs/glove';
import { goalPoints } from '#assets/drawing/motifs/goalPoints';
import type { Pictures } from '#assets/drawing/Picture';
import { bare, icon } from '#assets/drawing/paint';

/** What a golden skin replaces, at the sizes of its pictures in `goldenSkins/`. */
export default {
  IconShield: icon(160, glove()),
  GoalPoints: icon(160, goalPoints(ball())),
  BallProgress: icon(96, ball()),
  BallMinigame: bare(192, ball()),
  BallField: bare(64, ball()),
} satisfies Pictures;
