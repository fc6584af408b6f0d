/*
 * Draws the speech bubbles of the chat and the two round signs for joining and leaving. A bubble
 * pairs a colour set with a corner set: the colours tell what kind of message it is, the corners
 * on which side its sender is.
 */
import type { BoxStyle } from '#assets/drawing/box';
import { stretchy } from '#assets/drawing/box';
import { GREEN, lit, RED, type Tones } from '#assets/drawing/motifs/tones';
import { oval } from '#assets/drawing/outlines';
import type { Pictures } from '#assets/drawing/Picture';
import { embossed, fill, icon, line } from '#assets/drawing/paint';

/**
 * The last two digits of an eight-digit colour are its opacity: 12 is 18 of 255, about 7%, so this
 * rim barely shows.
 */
const PLAIN = { fill: ['#2a4c9a', '#1b3677'], rim: '#ffffff12' };
const BRIGHT = { fill: ['#3f86f5', '#235fcf'], rim: '#ffffff26' };
const UNSEEN = { fill: ['#3568d0', '#2148a0'], rim: '#ffd257' };
const CAPTAIN = { fill: ['#17694a', '#0c4632'], rim: '#b9dc3c' };
const SYSTEM = { fill: ['#0a1a45', '#071231'], rim: '#6f9bff55' };

/** The sharp corner points at the sender's picture. */
const FROM_LEFT = [8, 34, 34, 34] as const;
const FROM_RIGHT = [34, 8, 34, 34] as const;

/**
 * Gives a height but no width, which is left to `stretchy`.
 */
const bubble = ({ fill, rim }: typeof PLAIN, radius: BoxStyle['radius']) =>
  stretchy({
    height: 96,
    radius,
    fill,
    innerShadows: [{ spread: 3, color: rim }],
    shadows: [{ y: 6, color: '#050d26aa' }],
  });

/**
 * The path runs from the middle of the disc, so 46 to either side centres the stroke.
 */
const sign = (tones: Tones, d: string) => icon(72, embossed(8, fill(oval(96), lit(tones))), line(d, 28, '#ffffff'));

export default {
  Theirs: bubble(PLAIN, FROM_LEFT),
  Mine: bubble(BRIGHT, FROM_RIGHT),
  Unseen: bubble(UNSEEN, FROM_LEFT),
  Captain: bubble(CAPTAIN, FROM_LEFT),
  MineAsCaptain: bubble(CAPTAIN, FROM_RIGHT),
  System: bubble(SYSTEM, FROM_LEFT),
  Joined: sign(GREEN, 'M-46 0H46M0 -46V46'),
  Left: sign(RED, 'M-46 0H46'),
} satisfies Pictures;
