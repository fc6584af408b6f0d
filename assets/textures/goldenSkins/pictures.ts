/*
 * Draws the default golden skins of ball, cards and glove, in the variants that the keys name. The
 * same few motifs are reused throughout: `prize` sets one before a glow for the reward track,
 * `card` puts one on a card face, and `icon` or `bare` takes one as it is. The keys serve as
 * names, so they have to stay as they are.
 */
import { goldenBall } from '#assets/drawing/motifs/ball';
import { CARD, cardBack, cardFace } from '#assets/drawing/motifs/card';
import { goldenGlove } from '#assets/drawing/motifs/glove';
import { goalPoints } from '#assets/drawing/motifs/goalPoints';
import { cutStar, glow, rays, sparkles } from '#assets/drawing/motifs/ornaments';
import { gateShot, pass } from '#assets/drawing/motifs/plays';
import { GOLD, ORANGE, PURPLE, SILVER } from '#assets/drawing/motifs/tones';
import { numbered, type Pictures } from '#assets/drawing/Picture';
import { at, bare, icon, scattered, scene, shadowed } from '#assets/drawing/paint';
import { ballSkin } from '../stadium/ballSkin';

/**
 * The frames are numbered from 0 and get 0, 1/11 and so on up to 10/11. The value 1 is left out,
 * so the step back to frame 0 is as large as the others.
 */
const SPIN_FRAMES = 11;

const BACK = cardBack(PURPLE, GOLD, cutStar(GOLD));
/**
 * Entries are x, y, scale and angle. The upright card comes last and is larger, so it lies over
 * the two tilted ones.
 */
const FAN = scattered(shadowed(8, BACK), [-34, 4, 0.44, -14], [34, 4, 0.44, 14], [0, -4, 0.5]);

/**
 * The sparkles are drawn after the face, since they would vanish beneath it otherwise.
 */
const card = (sign: string) =>
  scene(
    CARD.width,
    CARD.height,
    cardFace(GOLD, sign, { paper: [PURPLE.shade, PURPLE.deep], light: PURPLE.light }),
    sparkles([-72, -108, 0.18], [74, 110, 0.13]),
  );

/** As the reward track offers a skin. */
const prize = (motif: string) =>
  bare(
    224,
    glow(GOLD.base),
    rays(GOLD.light),
    at({ scale: 0.76 }, shadowed(5, motif)),
    sparkles([-58, -58, 0.18], [64, 50, 0.13]),
  );

/** Shown until the season's own pictures have been downloaded. */
export default {
  premium_ball_default_3dtex: { svg: ballSkin(GOLD.base, GOLD.deep, GOLD.shade), standalone: 'picture' },
  premium_ball_default_field: bare(64, goldenBall()),
  premium_ball_default_minigame: bare(192, goldenBall()),
  premium_ball_default_pass: prize(at({ scale: 0.9 }, goldenBall())),
  premium_ball_default_progress: icon(96, goldenBall()),
  premium_ball_default_score: icon(160, goalPoints(goldenBall(), ORANGE, GOLD)),
  ...numbered(
    'premium_ball_default_frame',
    Array.from({ length: SPIN_FRAMES }, (_, frame) => bare(128, goldenBall(frame / SPIN_FRAMES))),
    0,
  ),
  premium_card_default_G: card(gateShot(goldenBall(), GOLD, SILVER)),
  premium_card_default_K: card(pass(goldenBall(), GOLD)),
  premium_card_default_S: card(goldenGlove()),
  premium_cards_back_default_pass: prize(FAN),
  premium_cards_back_default_score: icon(160, FAN),
  premium_cards_back_default_slot: scene(CARD.width, CARD.height, BACK),
  premium_glove_default_pass: prize(goldenGlove()),
  premium_glove_default_score: icon(160, goldenGlove()),
} satisfies Pictures;
