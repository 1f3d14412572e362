import { createCamera, HEIGHT, WIDTH } from '../kit/camera';
import { darken, glowing, lighten, mix } from '../kit/colour';
import { at, flat, grow, origin, type Point, radians, rectangle, spread, type Vector } from '../kit/geometry';
import { hours } from '../kit/hours';
import { createRandom, cycle, type Random } from '../kit/random';
import { Stage } from '../kit/Stage';
import { rect } from '../kit/svg';
import { beachBall, swimRing } from '../props/floats';
import { firePit, lounger, picnicTable, sofa, stringLights, umbrella } from '../props/furniture';
import { house } from '../props/house';
import { bush, palm, pottedPlant, tree } from '../props/plants';
import { water } from '../props/water';
import { chooseStyle, type Style } from '../style';

type Quarter = (stage: Stage, style: Style, random: Random) => void;

/** Bare, so that the page can go on with it below the pictures. */
const TERRACE = 4.6;
const HEDGE = 19;
const FAR = 400;
/** Where the sky has its full colour: below the upper edge of the pictures, even at their seams. */
const SKY_HEIGHT = 150;
const SKY_RINGS = 33;

/**
 * Four pictures that close to a room around the visitor: each spans a quarter of the horizon.
 * What runs on from one to the next (sky, hills, lawn, hedge, terrace) is the same along every seam;
 * all else stays within 40 degrees of the middle.
 */
export function drawTour(seed: number, quarter: number): string {
  const random = createRandom('tour', seed);
  const style = tourStyle(seed);
  const stage = new Stage(createCamera('quarter', 1), hours.noon);
  surroundings(stage, style, quarter);
  cycle(quarters, quarter)(stage, style, random);
  return stage.toSvg();
}

function tourStyle(seed: number): Style {
  const style = chooseStyle(createRandom('pool', seed));
  return { ...style, paving: mix(style.paving, '#FFFAF0', 0.55) };
}

/** What lies above and below the pictures. */
export function tourColours(seed: number): { sky: string; ground: string } {
  return { sky: hours.noon.sky[0], ground: tourStyle(seed).paving };
}

function surroundings(stage: Stage, style: Style, quarter: number): void {
  const { horizon = 0 } = stage.camera;
  const { sky, haze } = stage.light;
  /** Everything far away below a line that runs round the visitor, at so many metres by the turn of the head. */
  const below = (line: (turn: number) => number, colour: string) => {
    const tops = spread([-50, 50], 41).map((degrees): Vector => {
      const here = radians(degrees);
      return [FAR * Math.sin(here), FAR * Math.cos(here), line(here + radians(quarter * 90))];
    });
    const [first, last] = [tops[0], tops.at(-1)] as [Vector, Vector];
    return stage.fill([[first[0], first[1], -9], ...tops, [last[0], last[1], -9]], glowing(colour));
  };
  const hills = (height: number, waves: number, colour: string) =>
    below(
      (turn) => height * (1 + 0.5 * Math.sin(turn * waves) + 0.35 * Math.sin(turn * (2 * waves + 1) + waves)),
      colour,
    );
  // In rings, since a gradient across each picture would show the corners of the room.
  const rings = spread([1, 0], SKY_RINGS).map((up) => {
    const [from, to] = up > 0.5 ? [sky[1], sky[0]] : [sky[2], sky[1]];
    return below(() => SKY_HEIGHT * up, mix(from, to, (up * 2) % 1 || Math.ceil(up)));
  });
  stage.lay(
    rect(0, 0, WIDTH, horizon + 2, glowing(sky[0])),
    rings,
    hills(42, 3, mix(haze, sky[2], 0.35)),
    hills(24, 5, mix(haze, '#2F8F78', 0.45)),
    rect(0, horizon, WIDTH, HEIGHT, style.lawn),
    stage.fill(flat(rectangle([-TERRACE, TERRACE], [-TERRACE, TERRACE])), style.paving),
  );
  const leaf = darken(style.leaf, 0.1);
  stage.raise(
    stage.block(origin, [-HEDGE, HEDGE], [HEDGE, HEDGE + 1], [0, 2.2], leaf, lighten(style.leaf, 0.2)),
  );
}

const pool: Quarter = (stage, style) => {
  const basin: Point[] = rectangle([-4, 4], [5.4, 11.5]);
  stage.lay(stage.fill(flat(grow(basin, 0.3)), '#E9DFCB'), water(stage, style, basin));
  swimRing(stage, style, at(-1.6, 7.6));
  beachBall(stage, style, at(1.7, 9.4));
  for (const x of [-2.4, -1, 1, 2.4]) lounger(stage, style, at(x, 13.4, x * 4));
  umbrella(stage, style, at(0, 13.6));
  palm(stage, style, -7.5, 14.5, 6.4);
  palm(stage, style, 7.2, 13.6, 5.8);
  palm(stage, style, 9.8, 16, 6.6);
  bush(stage, -5.6, 9.5, 0.9, style.leaf, style.blossom);
  bush(stage, 5.7, 8.6, 0.8, lighten(style.leaf, 0.1), style.blossom);
};

const home: Quarter = (stage, style) => {
  house(stage, style, 0, 11);
  sofa(stage, at(-2.4, 7.2, 8), style.accent, style.second);
  pottedPlant(stage, style, at(2.2, 8.8), 1.2);
  pottedPlant(stage, style, at(3.1, 9));
  tree(stage, -9.3, 13.5, 5.6, style.leaf);
  tree(stage, 9.6, 14, 5, lighten(style.leaf, 0.12), style.blossom);
  bush(stage, -6.2, 10, 0.9, style.leaf, style.blossom);
  bush(stage, 6.3, 10, 1, lighten(style.leaf, 0.1));
};

const garden: Quarter = (stage, style) => {
  picnicTable(stage, style, at(-1.6, 9, 12));
  firePit(stage, at(3.2, 8.4));
  tree(stage, -6.8, 12.5, 5.4, style.leaf, '#FFA53D');
  tree(stage, 7.4, 13.5, 5.8, lighten(style.leaf, 0.1), '#FFD45E');
  tree(stage, 1.5, 16.5, 5, darken(style.leaf, 0.05));
  stringLights(stage, [-6.2, 6.6], 11.5, 3.4);
};

const shade: Quarter = (stage, style) => {
  umbrella(stage, style, at(-1.9, 7.6));
  for (const x of [-2.9, -0.9]) lounger(stage, style, at(x, 7.4, -10));
  palm(stage, style, 5.2, 12, 5.6);
  palm(stage, style, 8.2, 14.5, 6.2);
  palm(stage, style, -8.4, 14.5, 6.2);
  bush(stage, 3.4, 9.5, 1, style.leaf, style.blossom);
  bush(stage, 4.9, 9.2, 0.8, lighten(style.leaf, 0.14));
  bush(stage, -6.4, 10.5, 1.1, style.leaf, style.blossom);
};

const quarters = [pool, home, garden, shade];
