/*
 * Paints the backdrop of a picture: a sky with a glowing disc and clouds, then one of four
 * landscapes standing on the horizon. One seeded random generator and one sun position pass
 * through both, so the order of the draws is part of the result, and an extra draw in the sky also
 * reshapes the land. Landscapes are stacks of bands painted from far to near, each nearer band
 * hiding the foot of the one behind, with a shared haze scale tying the colours of the bands
 * together.
 */
import { HEIGHT, WIDTH } from '../kit/camera';
import { darken, glowing, mix } from '../kit/colour';
import { type Point, spread } from '../kit/geometry';
import { createRandom, type Random, times } from '../kit/random';
import type { Stage } from '../kit/Stage';
import { blob, circle, type Drawing, dots, path, polyline, rect, stroke } from '../kit/svg';
import type { Style } from '../style';

/** Everything beyond the property: the sky, and what lies on the horizon. */
export function distance(stage: Stage, style: Style, kind = style.distance): void {
  const { horizon } = stage.camera;
  // With no horizon there is no sky to show, so the whole frame is flooded with the leaf colour
  // and no random numbers are drawn.
  if (horizon === undefined) {
    stage.lay(rect(0, 0, WIDTH, HEIGHT, style.leaf));
    return;
  }
  const random = createRandom(style.wall, style.paving, style.leaf);
  const sunX = random.between(250, 520) + stage.camera.pan;
  stage.lay(sky(stage, horizon, sunX, random), landscapes[kind](stage, horizon, random, sunX));
}

function sky(stage: Stage, horizon: number, sunX: number, random: Random): Drawing {
  const { sky: colours, disc, cloud, lampsOn } = stage.light;
  // The stars are drawn from the generator even when the lamps are off and they stay unpainted, so
  // day and night share the same clouds and landscape.
  const stars = times(36, (): Point => [random.between(0, WIDTH), random.between(0, horizon * 0.5)]);
  const clouds = times(3, (i) => {
    const [x, y, size] = [
      i * 430 + random.between(0, 180) + stage.camera.pan,
      random.between(70, 190),
      random.between(0.7, 1.3),
    ];
    const sized = (length: number) => Math.round(length * size);
    // Four relative arcs make one cloud. Their steps add up to 204 across and 0 down before
    // scaling, so the closing z gives a flat underside, give or take the rounding.
    const puff = (radius: number, dx: number, dy: number) =>
      `a${sized(radius)} ${sized(radius)} 0 0 1 ${sized(dx)} ${sized(dy)}`;
    return `M${Math.round(x)} ${Math.round(y)}${puff(34, 44, -20)}${puff(42, 78, -8)}${puff(30, 46, 10)}${puff(28, 36, 18)}z`;
  });
  // The sky reaches 2 units below the horizon so that no seam opens where the land begins.
  return [
    rect(0, 0, WIDTH, horizon + 2, stage.gradient(...colours.map((colour) => [glowing(colour)] as const))),
    lampsOn && dots(stars, glowing('#FFF6DC'), 3, 0.7),
    circle(sunX, horizon - disc.rise, disc.radius * 4, stage.radiance(glowing(disc.colour))),
    circle(sunX, horizon - disc.rise, disc.radius, glowing(disc.colour)),
    path(clouds.join(''), glowing(cloud), 0.75),
  ];
}

/** `nearness` runs from 0, lost in the haze, to 1. */
function hazy(stage: Stage, nearness: number): string {
  const { haze, sky: colours, lampsOn } = stage.light;
  // The scale has two halves that meet at plain haze: nearness 0.5 gives a full mix in the first
  // and 1 * 0.8 - 0.8 = 0 in the second. At nearness 1 the dark tint reaches a share of 0.8, so
  // some haze remains.
  const far = mix(haze, colours[2], 0.45);
  return glowing(
    nearness < 0.5
      ? mix(far, haze, nearness * 2)
      : mix(haze, lampsOn ? '#16335E' : '#2F8F78', nearness * 1.6 - 0.8),
  );
}

function skyline(stage: Stage, base: number, height: number, peaks: number, random: Random): Point[] {
  // Odd points are peaks at 0.6 to 1 of the height and even ones are dips at 0.1 to 0.5, which
  // keeps the line zigzagging whatever the random draws are.
  const tops = spread([-400, WIDTH + 400], peaks).map(
    (x, i): Point => [
      x + random.around(40) + stage.camera.pan,
      base - height * (i % 2 ? random.between(0.6, 1) : random.between(0.1, 0.5)),
    ],
  );
  // Two points lead in from far outside the frame. Because there are exactly two, odd indexes in
  // the finished outline still mean peaks, and the mountains rely on that.
  return [[-900, HEIGHT * 2], [-900, base], ...tops, [WIDTH + 900, base], [WIDTH + 900, HEIGHT * 2]];
}

function ridge(stage: Stage, base: number, height: number, nearness: number, random: Random): string {
  return path(blob(skyline(stage, base, height, 11, random)), hazy(stage, nearness));
}

function treetops(stage: Stage, base: number, nearness: number, random: Random): Drawing {
  const crowns = spread([0, WIDTH], 30).map((x): Point => [x + random.around(12), base + random.around(15)]);
  return [dots(crowns, hazy(stage, nearness), 62), rect(0, base, WIDTH, HEIGHT, hazy(stage, nearness))];
}

function towers(stage: Stage, base: number, tallest: number, nearness: number, random: Random): Drawing {
  const windows: Point[] = [];
  const outlines = times(30, (i) => {
    const x = i * 54 - 200 + random.around(12) + stage.camera.pan;
    // A bell curve centred on tower 18 makes the city centre. With tallest at 150 that tower is
    // about 78 to 193 high, while tower 0 gets only about 25 to 43.
    const height = 16 + tallest * random.between(0.35, 1) * (0.18 + Math.exp(-(((i - 18) / 4) ** 2)));
    // One window per storey, in one of three columns, from 12 below the roof until 6 above the
    // base. A tower 43 high gets two. The number of draws depends on the height, so changing a
    // height formula also changes the towers after it.
    for (let y = base - height + 12; y < base - 6; y += 15) windows.push([x + random.pick([9, 19, 29]), y]);
    return polyline([
      [x, base],
      [x, base - height],
      [x + 39, base - height],
      [x + 39, base],
    ]);
  });
  return [
    path(outlines.join(''), hazy(stage, nearness)),
    dots(windows, glowing(stage.light.lampsOn ? '#FFDF94' : '#FFFFFF'), 4.5, 0.7),
  ];
}

const landscapes: Record<
  Style['distance'],
  (stage: Stage, horizon: number, random: Random, sunX: number) => Drawing
> = {
  // The later ridges start lower and have a higher nearness, so each must be painted after the one
  // before it.
  hills: (stage, horizon, random) => [
    ridge(stage, horizon, 150, 0.1, random),
    ridge(stage, horizon + 25, 110, 0.5, random),
    ridge(stage, horizon + 75, 90, 0.8, random),
  ],
  mountains(stage, horizon, random) {
    const range = skyline(stage, horizon, 165, 15, random);
    // Each peak gets a shaded face running down to the next dip, with a notched left edge. Even
    // points and a missing next point give an empty string, which vanishes in the join.
    const slopes = range.map(([x, y], i) => {
      const next = range[i + 1];
      return i % 2 && next
        ? polyline([
            [x, y],
            next,
            [next[0], horizon + 40],
            [x + 40, horizon + 40],
            [x - 14, y + 60],
            [x + 10, y + 34],
          ])
        : '';
    });
    return [
      path(polyline(range), hazy(stage, 0.15)),
      path(slopes.join(''), hazy(stage, 0.42)),
      ridge(stage, horizon + 25, 70, 0.58, random),
      treetops(stage, horizon + 85, 0.76, random),
      treetops(stage, horizon + 140, 0.92, random),
    ];
  },
  // Each rectangle starts 2 units above the base of its row of towers, hiding their feet and
  // filling the ground below.
  city: (stage, horizon, random) => [
    ridge(stage, horizon, 100, 0, random),
    towers(stage, horizon + 30, 150, 0.35, random),
    rect(0, horizon + 28, WIDTH, HEIGHT, hazy(stage, 0.35)),
    towers(stage, horizon + 70, 110, 0.58, random),
    rect(0, horizon + 68, WIDTH, HEIGHT, hazy(stage, 0.58)),
    treetops(stage, horizon + 105, 0.74, random),
    treetops(stage, horizon + 150, 0.92, random),
  ],
  ocean(stage, horizon, random, sunX) {
    // Glints form a widening path under the sun: the half width is at most 36 in the first row and
    // 91 in the twelfth. Both ends get their own jitter, so the strokes tilt a little.
    const glints = times(12, (i) => {
      const half = random.between(12, 36 + i * 5);
      return polyline(
        [-half, half].map((dx): Point => [sunX + dx + random.around(14), horizon + 6 + i * 10]),
      );
    });
    const sea = stage.gradient(
      [mix('#3FA3DE', stage.light.haze, 0.3)],
      [darken('#1268BE', 0.1)],
      ['#0B3558'],
    );
    // The headland ends 1 unit below the horizon and the sea is painted over it, which gives it a
    // clean waterline.
    return [
      path(`M${760 + stage.camera.pan} ${horizon + 1}q110-26 200-52t200-30 400-10v92z`, hazy(stage, 0.35)),
      rect(0, horizon, WIDTH, HEIGHT - horizon, sea),
      stroke(glints.join(''), glowing(stage.light.disc.colour), 3.5, 0.65),
    ];
  },
};
