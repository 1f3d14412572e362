/*
 * Holds the palette and the scenery that the partner's pictures are put together from. Most props
 * return drawings in the picture's own coordinates, while the palm and the glass stand on their
 * origin and are meant to be placed. Stars and skylines draw from generators seeded with their own
 * arguments, so changing a width, a colour or an end also changes the pattern. `sun` fills by id
 * and works only in a document that defines `sunFill`.
 */
import type { Point } from '../kit/geometry';
import { createRandom, times } from '../kit/random';
import { place } from '../kit/sticker';
import { circle, dots, ellipse, path, rect, stroke, tag } from '../kit/svg';

export const NIGHT = '#241046';
/**
 * Also seeds a skyline in the poster, so a new shade rearranges those buildings too.
 */
export const PLUM = '#5A1F6B';
export const ROSE = '#C2366B';
export const CORAL = '#FF7452';
export const GOLD = '#FFC75A';
export const CREAM = '#FFF4DC';

/** Runs from top to bottom, or to the corner `x2`, `y2` of what it fills. */
export function gradient(id: string, colours: string[], x2 = 0, y2 = 1) {
  // Spreads the colours evenly: five of them stop at 0, 0.25, 0.5, 0.75 and 1. It takes at least
  // two, as a single one would divide zero by zero.
  const stops = colours.map((colour, i) =>
    tag('stop', { offset: i / (colours.length - 1), 'stop-color': colour }),
  );
  return tag('linearGradient', { id, x1: 0, y1: 0, x2, y2 }, stops);
}

/**
 * The id `sun` is what `sun` and the partner's emblem look up, so it can't be renamed here alone.
 */
export const sunFill = gradient('sun', ['#FFF6C8', '#FFD76B', '#FF9D4D']);

/**
 * The halos overlap, so the glow grows in steps towards the disc: one layer covers 0.13, two about
 * 0.24 and three about 0.34.
 */
export const sun = (x: number, y: number, r: number) => [
  [2.1, 1.65, 1.28].map((reach) => circle(x, y, r * reach, GOLD, 0.13)),
  circle(x, y, r, 'url(#sun)'),
];

/**
 * Two bars, the lower one set off to the right, so the cloud ends at 1.3 times `width`. From x 430
 * with a width of 70, the lower bar runs from 458 to 521.
 */
export const cloud = (x: number, y: number, width: number, colour: string, opacity: number) =>
  stroke(`M${x} ${y}h${width}m${-width * 0.6} 12h${width * 0.9}`, colour, 12, opacity);

export function stars(width: number, height: number, count: number) {
  const random = createRandom('stars', width);
  // Runs twice on the same generator, so the faint and the bright stars get different spots. Each
  // run takes half of `count`, which should therefore be even.
  const scatter = () => times(count / 2, (): Point => [random.between(0, width), random.between(0, height)]);
  return [dots(scatter(), CREAM, 2, 0.5), dots(scatter(), CREAM, 3, 0.7)];
}

type Skyline = {
  from: number;
  /**
   * The last building starts before this but may end past it.
   */
  to: number;
  ground: number;
  /**
   * The upper limit at `x`; a building takes 60 to 100 percent of what its middle gets.
   */
  heightAt(x: number): number;
  colour: string;
  lit?: boolean;
};

export function skyline({ from, to, ground, heightAt, colour, lit }: Skyline) {
  const random = createRandom('skyline', colour, to);
  const windows: Point[] = [];
  let outline = '';
  for (let x = from; x < to; ) {
    const width = Math.round(random.between(26, 46));
    const height = Math.round(heightAt(x + width / 2) * random.between(0.6, 1));
    const top = ground - height;
    // One unit wider than the step to the next building, so no seam of sky shows between them.
    outline += `M${x} ${ground}V${top}h${width + 1}V${ground}Z`;
    if (random.chance(0.5)) outline += `M${x + 6} ${top + 1}v-9h${width - 11}v9Z`;
    if (height > 90 && random.chance(0.5)) outline += `M${x + width / 2 - 2} ${top + 1}l2-34 2 34Z`;
    // Windows use the same generator as the buildings, so switching `lit` also reshapes the
    // buildings after the first. Columns keep off the walls: a building 30 wide has them at 8 and
    // 18.
    for (let row = top + 12; lit && row < ground - 4; row += 13) {
      for (let column = x + 8; column < x + width - 5; column += 10) {
        if (random.chance(0.3)) windows.push([column, row]);
      }
    }
    x += width;
  }
  return [path(outline, colour), dots(windows, GOLD, 4, 0.9)];
}

const FROND = 'M0 0Q34-34 78 6L64-2l1 9-12-11-1 10-10-12-3 10-8-11-5 9-5-8Z';

/** Stands on its origin, and leans to the right. */
export const palm = (height: number) => [
  path(`M-6 0Q-2 ${-height * 0.6} 18 ${-height}h6Q8 ${-height * 0.6} 7 0Z`, NIGHT),
  [false, true].map((mirrored) =>
    [-62, -28, 6, 42].map((turn) =>
      place({ x: 21, y: -height, turn: mirrored ? -turn : turn, scale: 0.85, mirrored }, path(FROND, NIGHT)),
    ),
  ),
];

export function stringLights([fromX, fromY]: Point, [toX, toY]: Point, sag: number, count: number) {
  const bulbs = times(count, (i): Point => {
    const t = (i + 0.5) / count;
    // Matches the wire's curve: a control point 2 * `sag` below the middle makes the curve hang 4
    // * `sag` * t * (1 - t), which is exactly `sag` halfway. The 7 hangs the bulbs below the wire.
    return [fromX + (toX - fromX) * t, fromY + (toY - fromY) * t + 4 * sag * t * (1 - t) + 7];
  });
  const wire = `M${fromX} ${fromY}Q${(fromX + toX) / 2} ${(fromY + toY) / 2 + 2 * sag} ${toX} ${toY}`;
  return [stroke(wire, NIGHT, 2), dots(bulbs, GOLD, 24, 0.22), dots(bulbs, '#FFE9A8', 10)];
}

/** A glass of spritz with a slice of orange, standing on its origin. */
export const spritz = [
  circle(33, -146, 23, '#FF9A2E'),
  circle(33, -146, 18, '#FFE2A0'),
  stroke('M33-163v34M16-146h34M21-158l24 24M45-158l-24 24', '#FF9A2E', 2.5),
  stroke('M-4-84-26-178', CREAM, 5),
  path('M-31-148h62q12 34 9 52Q34-62 0-60q-34-2-40-36-3-18 9-52Z', CREAM, 0.4),
  path('M-35-126h70q4 18 2 30Q31-66 0-64q-31-2-37-32-2-12 2-30Z', '#FF6A2B'),
  ellipse(0, -126, 35, 4, '#FFA45E'),
  place({ x: -11, y: -112, turn: -16, opacity: 0.5 }, rect(-11, -11, 22, 22, CREAM, 5)),
  place({ x: 14, y: -100, turn: 20, opacity: 0.4 }, rect(-10, -10, 20, 20, CREAM, 5)),
  stroke('M-12-84h.1M2-76h.1M-22-92h.1M22-118h.1', CREAM, 3.5, 0.8),
  stroke('M-31-148h62q12 34 9 52Q34-62 0-60q-34-2-40-36-3-18 9-52ZM0-60v56', CREAM, 3.5),
  path('M-26 0Q-4-3 0-12 4-3 26 0v2h-52Z', CREAM),
];
