import { ball } from '#tools/art/motifs/ball';
import { glove } from '#tools/art/motifs/glove';
import { goalPoints } from '#tools/art/motifs/goalPoints';
import type { Pictures } from '#tools/art/Picture';
import { bare, icon } from '#tools/art/paint';

/** What a golden skin replaces, at the sizes of its pictures in `goldenSkins/`. */
export default {
  IconShield: icon(160, glove()),
  GoalPoints: icon(160, goalPoints(ball())),
  BallProgress: icon(96, ball()),
  BallMinigame: bare(192, ball()),
  BallField: bare(64, ball()),
} satisfies Pictures;
