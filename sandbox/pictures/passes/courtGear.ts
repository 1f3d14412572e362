/*
 * Draws the courts and the gear that stands or lies on them. The pieces share one perspective and
 * origin: the floor's far edge is at y 28, its far line at 32, and the net's foot at 30, so
 * `court` and `net` fit together without being placed. Paddle and racket are upright with their
 * handles down, and both end in the same `grip`. Colours come in as `Tones`, which lets a pass
 * turn the same shapes into gold.
 */
import { spread } from '../kit/geometry';
import { clipped, fade, paired, place, type Tones } from '../kit/sticker';
import { circle, type Drawing, path, rect, stroke } from '../kit/svg';
import { INK, tones, WHITE } from './tones';

/**
 * Wider towards the viewer, which makes the floor look flat on the ground.
 */
const FLOOR = 'M-62 28H62q5 0 8 3l25 23q5 6-4 6H-91q-9 0-4-6l25-23q3-3 8-3Z';
/**
 * The outer lines that the three courts have in common, 62 to either side at the far end and 87 at
 * the near one.
 */
const SIDELINES = 'M-62 32H62L87 56H-87Z';

/**
 * Passed to `court` as its `lines`. The inner lines have to follow the slant of the sidelines, so
 * new ones can't be measured as if seen from above.
 */
export const COURT_LINES = {
  pickleball: `${SIDELINES}M-71 41H71M0 41V56`,
  tennis: `${SIDELINES}M-50 32-70 56M50 32 70 56M-62 46H62M0 32V46M0 54v2`,
  basketball: `${SIDELINES}M-52 32C-76 59 76 59 52 32M-16 32-20 42H20L16 32M-13 42C-13 48 13 48 13 42`,
};

/**
 * Two copies of the floor, 2 and 4.5 lower, show below the surface as its thickness. `edge`
 * recolours just those.
 */
export const court = (surface: Tones, lines: string, paint = WHITE, edge = surface[2]) => [
  [2, 4.5].map((y) => place({ y }, path(FLOOR, edge))),
  path(FLOOR, fade(surface[0], surface[1])),
  stroke(lines, paint, 1.3, 0.9),
];

/** Stands on the far line of the court. */
export const net = (cord: string) => [
  path('M-68 10Q0 15 68 10V30H-68Z', tones.navy[1], 0.35),
  stroke(
    spread([-64, 64], 27)
      .map((x) => `M${x.toFixed(1)} 12V30`)
      .join(''),
    cord,
    0.5,
    0.55,
  ),
  stroke('M-68 16H68M-68 20.7H68M-68 25.3H68M-68 30H68', cord, 0.5, 0.55),
  stroke('M-68 10Q0 15 68 10', cord, 2.6),
  paired(stroke('M68 8V32', cord, 3)),
];

/**
 * Ends at the same height whatever `top` is: from 27 the wrap is 29 long and reaches 56. The caps
 * are painted last to cover both of its ends.
 */
const grip = (top: number, wrap: Tones, cap: string) => [
  rect(-5, top, 10, 56 - top, fade(...wrap), 2.5),
  stroke(
    spread([top + 7, 51], 4)
      .map((y) => `M-4.4 ${y.toFixed(1)}l8.8-3`)
      .join(''),
    wrap[2],
    1,
  ),
  rect(-5.8, top - 1, 11.6, 3.6, cap, 1.6),
  rect(-6.4, 53, 12.8, 5, cap, 2.2),
];

/**
 * Serves as rim, face and clipping shape, so the three can't come apart when it is edited.
 */
const BLADE = 'M-10-55H10Q28-55 28-37V-6C28 12 8 12 5 27H-5C-8 12-28 12-28-6V-37Q-28-55-10-55Z';

/**
 * The rim is a stroke of 5 under the face, so just its outer half of 2.5 stays visible. The waves
 * run from -35 to 35 while the blade is 28 to a side; clipping cuts them off.
 */
export const paddle = (face: Tones, edge: Tones, print: Tones, wrap: Tones) => [
  stroke(BLADE, edge[1], 5),
  path(BLADE, fade(...face)),
  clipped(
    'blade',
    path(BLADE, WHITE),
    path('M-13-22a13 13 0 0 1 26 0Z', fade(print[0], print[1])),
    stroke('M-35-15q7-4 14 0t14 0 14 0 14 0 14 0', print[0], 3),
    stroke('M-35-7q7-4 14 0t14 0 14 0 14 0 14 0', print[0], 3),
    path('M-30-60H14L-30-8Z', WHITE, 0.1),
  ),
  grip(27, wrap, edge[1]),
];

const HEAD = 'M0-58C17-58 26-44 26-28 26-9 14 5 0 5S-26-9-26-28C-26-44-17-58 0-58Z';

/**
 * The strings go first, so that the frame covers their ends. The frame is stroked twice, and the
 * brighter, thinner copy sits 0.6 to the upper left, which leaves a dark rim at the lower right.
 */
export const racket = (frame: Tones, strings: string, wrap: Tones) => [
  clipped(
    'head',
    path(HEAD, WHITE),
    path(HEAD, INK, 0.3),
    stroke(
      spread([-21, 21], 8)
        .map((x) => `M${x}-60V6`)
        .join(''),
      strings,
      0.9,
      0.9,
    ),
    stroke(
      spread([-53, 1], 10)
        .map((y) => `M-28 ${y}H28`)
        .join(''),
      strings,
      0.9,
      0.9,
    ),
  ),
  paired(stroke('M19-6C12 5 3 14 2 29', frame[2], 4.2)),
  stroke(HEAD, frame[2], 6),
  place({ x: -0.6, y: -0.6 }, stroke(HEAD, frame[1], 4.6)),
  stroke('M-25-38C-23-49-16-56-7-58', frame[0], 1.8),
  grip(28, wrap, frame[1]),
];

/** Either side of the middle, handles crossed. */
export const crossed = (left: Drawing, right: Drawing) => [
  place({ x: 21, y: 6, turn: 42, scale: 0.88 }, right),
  place({ x: -21, y: 6, turn: -42, scale: 0.88 }, left),
];

/** Hangs from the middle of its rim. */
export const basket = (rim: Tones, cord: string) => [
  paired(
    stroke(
      'M-20 1Q-12 16-12 32M-20 1Q-8 14 4 32M-10 2Q4 16 12 32M0 2 14 17M10 2 17 9M-13 22-4 32M-4 32 0 26',
      cord,
      1.4,
    ),
  ),
  rect(-24, -2.5, 48, 5, fade(...rim), 2.5),
];

/** Drawn around the rim that it carries. */
export const backboard = (board: Tones, paint: string) => [
  rect(-3.5, 0, 7, 52, fade(...tones.navy), 2),
  rect(-42, -44, 84, 55, paint, 9),
  rect(-39, -41, 78, 49, fade(...board), 6.5),
  path('M-32-41H0L-39 0V-34q0-7 7-7Z', WHITE, 0.14),
  stroke('M-15 0V-23H15V0', paint, 2.6),
  circle(0, 3, 4, paint),
];
