/*
 * Draws the balls of the passes, centred on the origin for callers to place and scale. `ball`
 * paints the lit disc, then the markings and a shadow clipped to it, then a highlight on top, so
 * each kind of ball supplies just a skin and its markings.
 */
import { times } from '../kit/random';
import { clipped, fade, place, type Tones } from '../kit/sticker';
import { circle, type Drawing, ellipse, path, stroke } from '../kit/svg';
import { tones, WHITE } from './tones';

/** Every ball has a radius of 50 and is lit from the upper left. */
const ball = (skin: Tones, markings: Drawing) => [
  circle(0, 0, 50, fade(...skin)),
  clipped(
    'ball',
    circle(0, 0, 50, WHITE),
    markings,
    path('M34-40A56 56 0 0 1-42 32L-20 70H70V-40Z', '#14305E', 0.14),
  ),
  stroke('M-39-16A42 42 0 0 1-18-38', WHITE, 5, 0.6),
];

export const tennisBall = (felt: Tones, seam = WHITE) => {
  // Stroked twice, first wide in the felt's darkest tone, so that the seam seems to lie in a
  // groove.
  const seams = 'M-38-42C-8-24-8 24-38 42M38-42C8-24 8 24 38 42';
  return ball(felt, place({ turn: 32 }, stroke(seams, felt[2], 10, 0.6), stroke(seams, seam, 5.5)));
};

/**
 * The outer six holes sit halfway between the inner six and are narrower, as if they curved away.
 */
export const pickleball = (plastic: Tones, hole: string) =>
  ball(
    plastic,
    place(
      { x: 3, y: 2 },
      circle(0, 0, 7.5, hole),
      times(6, (i) => [
        place({ turn: i * 60 + 15 }, ellipse(26, 0, 6.2, 7.2, hole)),
        place({ turn: i * 60 + 45 }, ellipse(43, 0, 3.2, 6.4, hole)),
      ]),
    ),
  );

/**
 * The lines run to 52, past the rim, and rely on the clipping for a clean end.
 */
export const basketball = (hide: Tones, seam: string) =>
  ball(
    hide,
    place(
      { turn: 24 },
      stroke('M0-52Q10 0 0 52M-52 0Q0 10 52 0M-36-40C-12-20-12 26-36 40M38-38C20-18 20 22 38 38', seam, 3.4),
    ),
  );

export const beachBall = () =>
  ball(tones.snow, [
    path('M-14-24Q-44-14-54 16L-24 52Q-34 8-14-24Z', tones.coral[1]),
    path('M-14-24Q16 0 18 54L56 10Q30-28-14-24Z', tones.duck[1]),
    path('M-14-24Q4-44 36-42L-8-62Q-20-42-14-24Z', tones.pool[1]),
    circle(-14, -24, 8, WHITE),
  ]);
