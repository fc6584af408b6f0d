import { crown } from '#assets/drawing/motifs/ornaments';
import { BLUE, GOLD, GREEN, gleaming, lit, NIGHT, RED } from '#assets/drawing/motifs/tones';
import { oval, slab } from '#assets/drawing/outlines';
import { insets, type Picture, type Pictures } from '#assets/drawing/Picture';
import { at, bare, embossed, fill, line, SLANTED, scene, shadowed } from '#assets/drawing/paint';

/** Its corners are no rounder than the rim can hide those of a square photo. */
const CARD = slab(172, 172, 44);

const frame = (...motifs: string[]): Picture => ({ svg: scene(272, 272, ...motifs), overhang: insets(40) });

const rim = (colors: readonly string[]) =>
  shadowed(6, line(CARD, 25, NIGHT.deep)) + embossed(3, line(CARD, 19, colors, SLANTED));

export default {
  FrameTeamMate: frame(rim(lit(BLUE))),
  FrameOpponent: frame(rim(lit(RED))),
  FrameMe: frame(rim(lit(GOLD))),
  /** Lies around the other frames, so that a player's side still shows. */
  FramePremium: frame(
    at({ scale: 1.17 }, shadowed(3, line(CARD, 14, GOLD.deep)), line(CARD, 10, gleaming(GOLD), SLANTED)),
    at({ x: -80, y: -94, scale: 0.44, angle: -34 }, shadowed(8, crown(GOLD))),
  ),
  Online: bare(40, fill(oval(98), NIGHT.deep), fill(oval(72), lit(GREEN))),
} satisfies Pictures;
