/*
 * Draws the pool and what floats in it or stands around it. Depth comes from paint order alone:
 * `ring` draws its back, then its rider, then its front, and `flamingo` builds on the same ring.
 * The duck is the one figure that can be dressed, through a drawing centred on its head. Each toy
 * is made around its own origin, while the basin already sits where the scenes need it.
 */
import { clipped, fade, paired, place, type Tones } from '../kit/sticker';
import { circle, type Drawing, ellipse, path, rect, stroke } from '../kit/svg';
import { INK, tones, WHITE } from './tones';

/**
 * Coping first, then the inner wall, then the water. Wall and water both end at y 58.5 in front,
 * but at the back the wall starts at 20.5 and the water at 24.5, so a strip of wall shows only on
 * the far side.
 */
export const basin = (water: Tones, coping: Tones, ripple = WHITE) => [
  ellipse(0, 44, 98, 23, coping[2]),
  ellipse(0, 40, 98, 23, fade(coping[0], coping[1])),
  ellipse(0, 39.5, 91, 19, water[2]),
  ellipse(0, 41.5, 88, 17, fade(water[0], water[1])),
  stroke('M-80 41q4 2 8 0t8 0M58 45q4 2 8 0t8 0', ripple, 1.4, 0.7),
];

/** Hooks over the far edge of the basin. */
export const ladder = (steel = tones.snow[1]) => [
  stroke('M0 10V-12a5 5 0 0 1 10 0V-3M-12 8V-14a5 5 0 0 1 10 0', steel, 2.2),
  stroke('M-12-6 0-4M-12 1 0 3', steel, 1.8),
];

/**
 * The duck's outlines are measured from a corner, not from the middle, so `duck` moves them by -48
 * both ways. In these coordinates the head's centre is at 56, 32.5, the origin for anything worn.
 */
const DUCK_BODY =
  'M10.5 44.5c.5-2.6 3.3-3 5-1.3 5 5 11.5 7.3 19.5 6.3 4-.5 7-1.5 10-2.5h23c7 4 11 10 11 17 0 11-10 18-23 18H38C19 82 7.5 63 10.5 44.5Z';
const DUCK_WING =
  'M27 57.5c-.3-1.5 1-2.3 2.3-1.8 6 2.3 11-.2 17 .3 5.5.5 8.5 4 8 8-.6 4.7-5.5 7-11 7-8.5 0-14.8-6-16.3-13.5Z';
const DUCK_BILL = 'M71 32c4-1.5 7 .8 11.5.5 2-.1 4-1 5 .5 1.4 2.3-1.5 5.5-5 6.8.8 3.2-5.5 6-13 3.2Z';
/**
 * Left out as soon as the duck wears something, since it would stick out of a crown.
 */
const DUCK_TUFT = 'M54 15c-2.5-2-3-5-1.5-6 2 .5 3.5 2 4.5 3.5 0-2 1-3.8 2.5-4 1.2 1.5 1.2 4 .5 6.5Z';

/** The app's own duck. What it wears is drawn around the middle of its head. */
export const duck = (rubber: Tones = tones.duck, bill: Tones = tones.coral, wears: Drawing = false) =>
  place(
    { x: -48, y: -48 },
    path(DUCK_BODY, fade(...rubber)),
    path('M44 48c7 7 19 8 27 1l-3-2H45Z', rubber[2]),
    path(DUCK_WING, rubber[2]),
    path(DUCK_BILL, fade(bill[1], bill[2])),
    !wears && path(DUCK_TUFT, rubber[1]),
    circle(56, 32.5, 19, rubber[1]),
    stroke('M42.5 28a14.5 14.5 0 0 1 8-9', WHITE, 3, 0.65),
    ellipse(59, 39, 4.4, 3.2, bill[1], 0.35),
    ellipse(64, 29.5, 3, 3.6, INK),
    circle(65, 28.2, 1.1, WHITE),
    place({ x: 56, y: 32.5 }, wears),
  );

/**
 * Made for `duck` to wear: the origin is the middle of the head, and the lenses sit to the right
 * because the duck looks that way.
 */
export const sunglasses = () => [
  stroke('M-17-6 20-7', INK, 2.2),
  path('M-3-8H11C11 5-3 5-3-8ZM13-8h9C23 3 13 3 13-8Z', INK),
  stroke('M1-3 4-6M16-4l2-2', WHITE, 1, 0.8),
];

/**
 * The near side of the ring, with a dip in its upper edge for the rider. It is painted after the
 * rider and also clips the stripes, which run past it.
 */
const RING_FRONT =
  'M-52 0C-52 16-28 23 0 23S52 16 52 0C50-5 40-7 30-6 30 0 16 3 0 3S-30 0-30-6C-40-7-50-5-52 0Z';

/** A swim ring afloat, around whoever rides in it. */
export const ring = (skin: Tones, stripe: string | false, rider: Drawing = false) => [
  ellipse(0, 13, 58, 14, INK, 0.14),
  ellipse(0, 0, 52, 19, skin[1]),
  ellipse(0, -5, 30, 8, skin[2]),
  rider,
  path(RING_FRONT, skin[1]),
  clipped(
    'ring',
    path(RING_FRONT, WHITE),
    stripe && paired(path('M8 2Q15 10 13 24L35 22Q37 4 22-2Z', stripe)),
    path('M-54 2C-40 20 40 20 54 2V26H-54Z', skin[2], 0.4),
  ),
  stroke('M-45-1Q-38 6-22 8M-14 8.8h5', WHITE, 2.4, 0.7),
];

/**
 * Painted twice, the lighter copy 1.5 higher, which leaves a thin darker edge along the bottom.
 */
const FLAMINGO_WING =
  'M-24 0C-12 6 0 3 10 4 24 6 20 19 4 19-4 19-12 18-16 14L-12 13Q-19 11-21 7l4 1Q-22 5-24 0Z';

export const flamingo = () => {
  const [light, body, shade] = tones.flamingo;
  // The tail is drawn before the ring and the neck after it, so the bird seems to rise out of its
  // own body. The ring gets neither stripe nor rider here.
  return [
    path(
      'M-34-6C-50-8-58-18-58-30-52-28-49-25-46-22-47-27-46-31-43-34-39-26-30-20-26-10Z',
      fade(light, body, shade),
    ),
    ring(tones.flamingo, false),
    stroke('M35 2C50-22 16-34 18-56 19-72 40-74 43-61', body, 13),
    stroke('M15-52C13-62 18-70 26-72', light, 2.4),
    circle(38, -63, 10, body),
    path('M45-69C55-68 60-59 57-47 53-53 48-55 42-55Z', WHITE),
    path('M55-62C58-58 58-52 57-47 55-50 53-52 50-53Z', INK),
    circle(39, -65, 2, INK),
    path(FLAMINGO_WING, shade),
    place({ y: -1.5 }, path(FLAMINGO_WING, fade('#FFDDE3', light))),
  ];
};

/**
 * The strap and the bridge come first, so that the frames cover their ends. The lens is inset by 3
 * on each side, and that is the frame's visible width.
 */
export const goggles = (frame: Tones) => [
  stroke('M-22-2C-34-20 34-20 22-2', frame[2], 3),
  stroke('M-4 0Q0-4 4 0', frame[1], 3),
  paired(rect(2.5, -8, 22, 17, fade(...frame), 8), rect(5.5, -5, 16, 11, fade(...tones.pool), 5.5)),
  stroke('M-17 2-13-2M10 2 14-2', WHITE, 1.6, 0.85),
];

/** Planted at its origin. */
export const parasol = (cloth: Tones) => [
  stroke('M0 0V-72', tones.maple[1], 2.2),
  path('M-32-48C-28-76 28-76 32-48Q24-53 16-48 8-53 0-48-8-53-16-48-24-53-32-48Z', fade(...cloth)),
  path('M0-69Q-14-64-16-48-8-53 0-48ZM0-69C14-69 29-63 32-48Q24-53 16-48 14-64 0-69Z', WHITE),
];
