/*
 * Paints water and what goes with it: a filled basin, star-shaped glints, widening rings and puffs
 * of mist. The basin is a stack of flat layers handed to one call from the bottom up, so the net
 * and the glitter follow the floor they lie over. Glitter and steam seed their own random source
 * from their position, so they repeat for the same place and take no numbers from a scene.
 */
import { darken, glowing, mix } from '../kit/colour';
import { at, bounds, flat, grow, oval, type Point, rectangle, spread, type Vector } from '../kit/geometry';
import { createRandom, times } from '../kit/random';
import type { Stage } from '../kit/Stage';
import { blob, type Drawing, path, tag } from '../kit/svg';
import type { Style } from '../style';

const HEXAGON: Point[] = [
  [0, 0],
  [1, 0],
  [2, 0],
  [2, 1],
  [1, 1],
  [0, 1],
];

type WaterOptions = { level?: number; cell?: number; underwater?: Drawing };

/** Clear water in a basin: the walls, the net of light on the floor and the glitter on top. */
export function water(
  stage: Stage,
  style: Style,
  outline: readonly Point[],
  options: WaterOptions = {},
): Drawing {
  // Depths scale with `cell`: at 0.9 the lowest fill lies 0.675 below the surface, drawn in by
  // 0.18, and the net 0.18 below.
  const { level = 0, cell = 0.9, underwater = false } = options;
  const { shallow, deep } = style.water;
  const { lampsOn } = stage.light;
  const { minX, maxX, maxY } = bounds(outline);
  const rim = flat(outline, level);
  const lamps = spread([minX * 0.6, maxX * 0.6], 3).map((x) =>
    stage.halo([x, maxY * 0.7, level - 0.3], maxX * 0.42, '#E4FFFB'),
  );
  return stage.within(
    rim,
    stage.fill(rim, glowing(darken(deep, 0.25))),
    stage.fill(flat(outline, level - cell * 0.16), glowing(mix(deep, shallow, 0.2))),
    stage.fill(
      flat(grow(outline, -cell * 0.2), level - cell * 0.75),
      stage.gradient(
        [glowing(shallow)],
        [glowing(mix(shallow, deep, 0.55))],
        [glowing(lampsOn ? darken(deep, 0.2) : deep)],
      ),
    ),
    underwater,
    lightNet(stage, outline, level - cell * 0.2, cell),
    lamps,
    glitter(stage, outline, level, 9),
  );
}

/** A warped honeycomb of rounded cells; the gaps between them are the light. */
function lightNet(stage: Stage, outline: readonly Point[], z: number, cell: number): string {
  const { minX, maxX, minY, maxY } = bounds(outline);
  const corner = (column: number, row: number): Point => {
    // The jitter depends on column and row alone, so neighbouring cells that share a corner work
    // out the same point and their edges still meet.
    const jitter = (salt: number) => Math.sin(column * salt + row * row * 7.3) * 0.17;
    const [x, y] = [column * 0.55, (row + ((column + row) % 2 ? 0.16 : -0.16)) * 0.85];
    return [
      minX + (x - 1.2 + Math.sin(y * 1.3) * 0.25 + jitter(12.9)) * cell,
      minY + (y - 1 + Math.sin(x * 1.1) * 0.25 + jitter(78.2)) * cell,
    ];
  };
  // Rows are 0.85 of a cell apart, cells 1.1; the two extra make up for starting before the
  // minimum. A width of 9 with cells of 0.9 gives 10 + 2 across.
  const cells = times(Math.ceil((maxY - minY) / cell / 0.85) + 2, (row) =>
    times(Math.ceil((maxX - minX) / cell / 1.1) + 2, (i) => {
      // Column plus row comes out odd. `corner` then shifts the middle point of one long edge by
      // -0.16 and that of the other by 0.16, both outwards, which makes the box a hexagon.
      const column = i * 2 + ((row + 1) % 2);
      const corners = HEXAGON.map(([across, up]) => corner(column + across, row + up));
      return blob(stage.camera.project(flat(grow(corners, -0.012 * cell), z)));
    }).join(''),
  );
  // Under evenodd a cell is a hole where it lies on the sheet but solid beyond it, so the sheet
  // reaches past the bounds.
  const sheet = stage.trace(flat(grow(rectangle([minX, maxX], [minY, maxY]), cell * 0.3), z));
  return tag('path', {
    d: `${sheet}z${cells.join('')}`,
    'fill-rule': 'evenodd',
    fill: glowing('#F2FFFF'),
    opacity: 0.4,
  });
}

export function glitter(stage: Stage, outline: readonly Point[], z: number, count: number): string {
  const { minX, maxX, minY, maxY } = bounds(outline);
  const random = createRandom(minX, maxY);
  const stars = times(count, () => {
    const [x, y] = stage.camera
      .point([random.between(minX, maxX), random.between(minY, maxY), z])
      .map(Math.round);
    const r = Math.round(random.between(6, 14));
    // The four curves share one control point, `r` below the start, which pulls the sides in to a
    // four-pointed star 2r high.
    return `M${x} ${y}q0 ${r} ${r} ${r}q-${r} 0-${r} ${r}q0-${r}-${r}-${r}q${r} 0 ${r}-${r}`;
  });
  return path(stars.join(''), glowing('#FFFFFF'), 0.9);
}

export function ripples(stage: Stage, [x, y, z]: Vector, radius: number): Drawing {
  return [1, 1.3].map((size) => {
    const ring = flat(oval(radius * size, radius * size, 10), z, at(x, y));
    const d = blob(stage.camera.project(ring));
    return (
      d &&
      tag('path', { d, fill: 'none', stroke: glowing('#FFFFFF'), 'stroke-width': 2.5, opacity: 1.5 - size })
    );
  });
}

export function steam(stage: Stage, [x, y, z]: Vector, reach: number): Drawing {
  const random = createRandom(x, y, reach);
  const mist = stage.radiance(glowing('#FFFFFF'));
  return times(12, () =>
    stage.ball(
      [x + random.around(reach), y + random.around(reach * 0.5), z + random.between(0.2, 0.9)],
      reach * random.between(0.25, 0.5),
      mist,
      0.4,
    ),
  );
}
