/*
 * Grows palms, bushes, trees, hedges and potted plants. Palms are built from outlines in space,
 * while the leafy mounds are layers of dots worked out on the picture plane around one projected
 * point. Random generators are seeded from positions and sizes or from style colours, so the same
 * plant comes out alike on every drawing but changes shape when it is moved. Shadows use simpler
 * outlines than the plants themselves.
 */
import { darken, lighten } from '../kit/colour';
import {
  at,
  type Frame,
  flat,
  origin,
  oval,
  type Point,
  type Span,
  spread,
  TURN,
  type Vector,
} from '../kit/geometry';
import { createRandom, times } from '../kit/random';
import type { Stage } from '../kit/Stage';
import { type Drawing, dots, path, tag } from '../kit/svg';
import type { Style } from '../style';

export function palm(stage: Stage, style: Style, x: number, y: number, height: number): void {
  const random = createRandom(x, y, height);
  const lean = random.around(1);
  // The lean grows with the square of the height, so the trunk leaves the ground upright: with a
  // lean of 0.8 it is only 0.2 off at half height.
  const spine = spread([0, 1], 7).map((t): Vector => [x + lean * t * t, y, height * t]);
  const crown: Vector = [x + lean, y, height];
  // The half width tapers from 0.17 at the foot to 0.086 at the seventh point. Joining one side to
  // the other in reverse gives a closed outline.
  const side = (sign: number) =>
    spine.map(([sx, sy, z], i): Vector => [sx + sign * (0.17 - i * 0.014), sy + sign * 0.05, z]);
  const trunk = [...side(-1), ...side(1).reverse()];
  // Each frond turns 2.4 radians on from the last, so neighbours in the list point in different
  // directions. Lift rises from 0.15 to 1.65, which puts the drooping fronds first and the upright
  // ones last.
  const fronds = times(13, (i) =>
    frond(crown, i * 2.4 + random.around(0.25), 0.15 + (i / 12) * 1.5, random.between(1.8, 2.3)),
  );

  stage.castShadow(trunk);
  for (const leaf of fronds.slice(0, 8)) stage.castShadow(leaf);
  // Three shades make three tiers, painted from dark and low to pale and high. Dividing by 4.4
  // puts fronds 0 to 4, 5 to 8 and 9 to 12 into them.
  const shades = [darken(style.leaf, 0.35), style.leaf, lighten(style.leaf, 0.2)];
  stage.stand(
    [x, y, height / 2],
    stage.fill(trunk, '#B98A62'),
    stage.fill([...spine, ...side(1).reverse()], '#8C6650'),
    shades.map((shade, tier) =>
      fronds.filter((_, i) => Math.floor(i / 4.4) === tier).map((leaf) => stage.fill(leaf, shade)),
    ),
  );
}

/** An arching rib with a saw of leaflets hanging from either side. */
function frond([x, y, z]: Vector, heading: number, lift: number, length: number): Vector[] {
  const frame = at(x, y, (heading / TURN) * 360, z);
  const edge = (sign: number) =>
    spread([0, 1], 14).map((t, i) => {
      // The sine is zero at both ends, so the leaf closes to a point at rib and tip. The power of
      // 0.8 moves the widest part to about 0.42 of the length, and odd steps are the long teeth.
      const width = Math.sin(t ** 0.8 * Math.PI) * (i % 2 ? 0.36 : 0.15);
      const along = length * (t * (1 - lift * 0.14) + (i % 2 ? width * 0.22 : 0));
      // The rib rises with lift and falls with the square of t, so a lift of 0.15 ends 0.7 of a
      // length below the crown. The positive side drops by 0.9 of its width, while the other rises
      // by 0.2, which tilts the leaf.
      return frame(along, sign * width, length * (lift * t - 0.85 * t * t) - width * (0.35 + sign * 0.55));
    });
  return [...edge(1), ...edge(-1).reverse()];
}

/** A mound of leaves, lit from the upper left. */
export function foliage(
  stage: Stage,
  middle: Vector,
  radius: number,
  colour: string,
  blossom?: string,
): Drawing {
  // Mounds out of view give false, which a drawing accepts as nothing to paint.
  if (!stage.camera.sees(middle, radius * 1.3)) return false;
  const random = createRandom(...middle);
  const [x, y] = stage.camera.point(middle);
  const size = radius * stage.camera.scale(middle);
  const scatter = (count: number, reach: number, shift: number) =>
    times(count, (i) => {
      // The square root spreads the dots evenly over the disc instead of crowding them in the
      // middle.
      const away = reach * Math.sqrt((i + 0.5) / count) * random.between(0.85, 1.15);
      return [
        x + (Math.cos(i * 2.4) * away - shift) * size,
        y + (Math.sin(i * 2.4) * away * 0.85 - shift) * size,
      ] as const;
    });
  // Each paler layer is smaller and shifted further up and left, which makes the light. Blossom is
  // drawn last, so adding it leaves the leaves where they were, and its dots stop growing at 12.
  return [
    dots(scatter(13, 0.75, 0), darken(colour, 0.25), size * 0.72),
    dots(scatter(10, 0.6, 0.14), colour, size * 0.56),
    dots(scatter(6, 0.42, 0.3), lighten(colour, 0.17), size * 0.34),
    !!blossom && dots(scatter(22, 0.85, 0.06), blossom, Math.min(size * 0.15, 12)),
  ];
}

export function bush(
  stage: Stage,
  x: number,
  y: number,
  radius: number,
  colour: string,
  blossom?: string,
): void {
  stage.castShadow(flat(oval(radius, radius, 12), radius * 0.6, at(x, y)));
  stage.stand([x, y, 0], foliage(stage, [x, y, radius * 0.6], radius, colour, blossom));
}

export function tree(
  stage: Stage,
  x: number,
  y: number,
  height: number,
  colour: string,
  fruit?: string,
): void {
  // The crown's middle lies one radius below the top, so the mound ends near the full height: a
  // tree of 5 has a radius of 1.9 centred at 3.1.
  const radius = height * 0.38;
  const crown: Vector = [x, y, height - radius];
  // These lobes shape only the shadow. The swell repeats every 6 of the 48 points, giving eight
  // bulges between 0.82 and 1 of the radius.
  const lobes = oval(radius, radius, 48).map(([u, v], i): Point => {
    const swell = 0.82 + Math.abs(Math.sin((i * Math.PI) / 6)) * 0.18;
    return [u * swell, v * swell];
  });
  stage.castShadow(flat(lobes, crown[2], at(x, y)));
  stage.castShadow([[x - 0.1, y - 0.1, 0], [x + 0.1, y + 0.1, 0], crown]);
  stage.stand(
    [x, y, 1],
    stage.lines([[[x, y, 0.1], crown]], '#8C6650', height * 0.055),
    foliage(stage, crown, radius, colour, fruit),
  );
}

/** The clipped hedge at the back of a garden, and the neighbours' trees behind it. */
export function hedge(stage: Stage, style: Style, y: number, across: Span = [-34, 34], height = 1.7): void {
  const random = createRandom(style.leaf, style.wall, y);
  const trees = spread(across, 13).map((x) =>
    foliage(
      stage,
      [x + random.around(2), y + 2.2, random.between(1.2, 2.2)],
      random.between(1.4, 2.3),
      lighten(style.leaf, random.between(0, 0.25)),
    ),
  );
  // All 110 positions are drawn before the unseen ones are filtered out, so moving the camera does
  // not reshuffle the leaves.
  const leaves = times(110, (): Vector => [random.around(18), y, random.between(0.2, height - 0.1)]).filter(
    (leaf) => stage.camera.sees(leaf, 0),
  );
  stage.raise(
    trees,
    stage.block(origin, across, [y, y + 1], [0, height], darken(style.leaf, 0.1), lighten(style.leaf, 0.22)),
    dots(leaves.map(stage.camera.point), lighten(style.leaf, 0.2), stage.camera.scale([0, y, 1]) * 0.15, 0.6),
  );
}

export function pottedPlant(stage: Stage, style: Style, frame: Frame, size = 1): void {
  // The leaves go from the outermost angles inwards, growing from 0.75 to 1.1, so the tallest
  // stand in front at the centre.
  const leaves = [-62, 58, -38, 34, -14, 10].map((angle, i) =>
    tag('g', { transform: `rotate(${angle}) scale(${0.75 + i * 0.07})` }, [
      path('M-1 0v-30C-24-48-16-84 0-104 16-84 24-48 1-30V0z', i % 3 ? style.leaf : lighten(style.leaf, 0.2)),
      path('M0-104C16-84 24-48 1-30z', darken(style.leaf, 0.25)),
    ]),
  );
  stage.stand(
    frame(0, 0),
    stage.prism(frame, oval(0.24 * size, 0.24 * size, 10), [0, 0.45 * size], '#EE9468', '#6B4A3E'),
    stage.cutout(frame(0, 0, 0.45 * size), leaves, size),
  );
}
