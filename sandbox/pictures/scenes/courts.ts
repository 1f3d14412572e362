/*
 * Builds three sports courts out of shared helpers. Each `build` calls `grounds` first, which lays
 * the surroundings and returns the colours it picked; the court is filled in those colours, the
 * lines go over the fill, and the net or hoop and the gear come last. Coordinates run from the
 * middle of the court, or in `basketball` through a frame set on the baseline. Numbers are taken
 * from `random` in an order that no view or hour changes.
 */
import { glowing, lighten } from '../kit/colour';
import {
  at,
  type Frame,
  flat,
  origin,
  oval,
  type Point,
  rectangle,
  type Span,
  spread,
  upright,
  type Vector,
} from '../kit/geometry';
import type { Random } from '../kit/random';
import type { Stage } from '../kit/Stage';
import { circle, stroke } from '../kit/svg';
import { distance } from '../props/distance';
import { lounger, umbrella } from '../props/furniture';
import { lawn } from '../props/grounds';
import { bush, hedge, palm } from '../props/plants';
import type { Style } from '../style';
import type { Scene } from './Scene';

// Courts are floodlit, so `court` and `key` are painted glowing.
const surfaces = [
  { court: '#1F7FD6', surround: '#5CBF8E', key: '#6CCBF2' },
  { court: '#E9784A', surround: '#F2A477', key: '#FFC98A' },
  { court: '#1FA08E', surround: '#F59F8B', key: '#FFD66B' },
  { court: '#1565B5', surround: '#55BDEB', key: '#FF9A6B' },
  { court: '#6F6BD0', surround: '#6CC79E', key: '#F7A8C0' },
];

/**
 * Closes a shape for stroking by repeating its first point, so four corners become five. `slice`
 * leaves an empty list empty.
 */
const outline = (points: Point[]): Point[] => [...points, ...points.slice(0, 1)];
/**
 * Angles are in radians. From π to 2π the sine is negative, so the arc bulges towards negative y.
 */
const arc = (x: number, y: number, radius: number, angles: Span) =>
  spread(angles, 25).map((a): Point => [x + Math.cos(a) * radius, y + Math.sin(a) * radius]);

function paint(stage: Stage, lines: Point[][], width: number, frame = origin): void {
  stage.lay(lines.map((line) => stage.lines([flat(line, 0, frame)], glowing('#FFFFFF'), width)));
}

/** The surface and the garden around a court that reaches `halfWidth` and `far` from the middle. */
function grounds(stage: Stage, style: Style, random: Random, halfWidth: number, far: number) {
  // The first number a court takes from `random`, returned so that the caller paints in the same
  // set of colours.
  const surface = random.pick(surfaces);
  const edge = halfWidth + 3;
  distance(stage, style);
  lawn(stage, style, far + 6);
  stage.lay(stage.fill(flat(rectangle([-edge, edge], [-far - 5, far + 2.5])), surface.surround));
  hedge(stage, style, far + 3.6, [-60, 60], 2.1);
  // Each side takes four numbers, two to a palm, so changing the palms shifts whatever the caller
  // draws later, such as the places of the balls.
  for (const side of [-1, 1]) {
    palm(stage, style, side * (edge + 0.8), far * random.between(0.7, 1.1), random.between(6, 7.5));
    palm(stage, style, side * (edge + 0.6), far * random.between(-0.1, 0.3), random.between(5, 6.5));
    bush(stage, side * (edge + 1.4), far * 0.55, 1.2, style.leaf, style.blossom);
    const lamp: Vector = [side * (edge - 1.2), far + 1.5, 5];
    stage.stand(
      lamp,
      stage.lines(
        [[[side * (edge - 0.4), lamp[1], 0], [side * (edge - 0.4), lamp[1], 5], lamp]],
        '#3B4658',
        0.1,
      ),
      stage.halo(lamp, 2.4, '#FFF3C8'),
      stage.ball(lamp, 0.2, '#FFFFFF'),
    );
  }
  umbrella(stage, style, at(halfWidth + 2, far * 0.42));
  lounger(stage, style, at(halfWidth + 1.9, far * 0.42 - 1.6, -80));
  return surface;
}

function net(stage: Stage, half: number, height: number): void {
  const mesh = upright(rectangle([-half, half], [0.05, height]), 0);
  // The number of cords is fixed, so a narrower net gets a finer mesh: about 0.28 between the
  // uprights for tennis and 0.15 for pickleball.
  const cords = [
    ...spread([-half, half], 46).map((x): Vector[] => [
      [x, 0, 0.05],
      [x, 0, height],
    ]),
    ...spread([0.05, height], 7).map((z): Vector[] => [
      [-half, 0, z],
      [half, 0, z],
    ]),
  ];
  stage.castShadow(mesh);
  stage.stand(
    [0, 0, 0],
    stage.fill(mesh, '#12283A', 0.25),
    stage.lines(cords, '#12283A', 0.014, 0.7),
    stage.lines(
      [
        [
          [-half, 0, height],
          [half, 0, height],
        ],
        [
          [0, 0, 0],
          [0, 0, height],
        ],
      ],
      '#FFFFFF',
      0.075,
    ),
    stage.lines(
      [-half, half].map((x) => [
        [x, 0, 0],
        [x, 0, height + 0.08],
      ]),
      '#12283A',
      0.11,
    ),
  );
}

/** Gear is drawn larger than life, to be read in a thumbnail. */
function racket(stage: Stage, frame: Frame, head: Point[], rim: string, face: string): void {
  // The head lies on the ground, where it would hide its own shadow, so the shadow is cast from
  // 0.1 up.
  stage.castShadow(flat(head, 0.1, frame));
  stage.stand(
    frame(0, 0),
    stage.lines([[frame(0, 0), frame(0, -0.8)]], '#12283A', 0.07),
    stage.fill(flat(head, 0, frame), face),
    stage.lines([flat(outline(head), 0, frame)], rim, 0.04),
  );
}

function balls(stage: Stage, random: Random, y: number, radius: number): void {
  for (const x of [-0.2, 0.3, 1.7]) {
    // Two numbers a ball, x before y. The centre is one radius up, which rests the ball on the
    // ground.
    const place: Vector = [x + random.around(0.1), y + random.around(0.8), radius];
    stage.castShadow(flat(oval(radius, radius, 8), radius, at(place[0], place[1])));
    stage.stand(place, stage.ball(place, radius, '#E8F556'));
  }
}

/**
 * `as const` keeps the names as literals; widened to strings they wouldn't fit `View` and `Hour`
 * when spread into a scene.
 */
const court = {
  covers: [
    ['corner', 'noon'],
    ['baseline', 'golden'],
    ['baseline', 'morning'],
    ['aerial', 'noon'],
    ['corner', 'golden'],
  ],
  views: ['baseline', 'plan', 'corner', 'aerial'],
} as const;

export const tennis: Scene = {
  ...court,
  reach: 1.75,
  build(stage, style, random) {
    const [doubles, singles, baseline, service] = [5.485, 4.115, 11.885, 6.4];
    const whole = rectangle([-doubles, doubles], [-baseline, baseline]);
    const surface = grounds(stage, style, random, doubles, baseline);
    stage.lay(stage.fill(flat(whole), glowing(surface.court)));
    // The lines of one half are mirrored through `side`: the short centre mark runs inwards from
    // 11.885 to 11.585, and from -11.885 to -11.585.
    paint(
      stage,
      [
        outline(whole),
        [
          [0, -service],
          [0, service],
        ],
        ...[-1, 1].flatMap((side): Point[][] => [
          [
            [side * singles, -baseline],
            [side * singles, baseline],
          ],
          [
            [-singles, side * service],
            [singles, side * service],
          ],
          [
            [0, side * baseline],
            [0, side * (baseline - 0.3)],
          ],
        ]),
      ],
      0.09,
    );
    net(stage, doubles + 0.91, 1);
    racket(stage, at(-1.6, -7.6, 55), oval(0.3, 0.4, 14), style.second, lighten(surface.court, 0.6));
    balls(stage, random, -7.8, 0.1);
  },
};

export const pickleball: Scene = {
  ...court,
  reach: 1.12,
  build(stage, style, random) {
    const [sideline, baseline, kitchen] = [3.05, 6.705, 2.135];
    const whole = rectangle([-sideline, sideline], [-baseline, baseline]);
    const surface = grounds(stage, style, random, sideline, baseline);
    // The middle strip has to come after the whole court, whose colour would otherwise cover it.
    stage.lay(
      stage.fill(flat(whole), glowing(surface.court)),
      stage.fill(flat(rectangle([-sideline, sideline], [-kitchen, kitchen])), glowing(surface.key)),
    );
    // The centre lines run from the strip to the baseline, 2.135 to 6.705, and leave the strip
    // itself bare.
    paint(
      stage,
      [
        outline(whole),
        ...[-1, 1].flatMap((side): Point[][] => [
          [
            [-sideline, side * kitchen],
            [sideline, side * kitchen],
          ],
          [
            [0, side * kitchen],
            [0, side * baseline],
          ],
        ]),
      ],
      0.06,
    );
    net(stage, sideline + 0.3, 0.9);
    racket(stage, at(-1.4, -3, 50), oval(0.26, 0.34, 12), '#FFFFFF', '#FFC53D');
    racket(stage, at(1.1, -3, -35), oval(0.26, 0.34, 12), '#FFFFFF', '#F2607A');
    balls(stage, random, -2.8, 0.075);
  },
};

function hoop(stage: Stage, style: Style, frame: Frame): void {
  // In this frame y is 0 at the baseline and falls towards the court: the post is at 0.3, the
  // board at -1.2 and the ring's centre at -1.6.
  const board = upright(rectangle([-1.05, 1.05], [2.85, 4.1]), -1.2, frame);
  const ring = (radius: number, z: number) => oval(radius, radius, 10).map(([x, y]) => frame(x, y - 1.6, z));
  // Each rim point is tied to the hem point of the same index and to the next, which gives the
  // zigzag of cords; the last finds no next and gets one. Rim and hem therefore need equal counts.
  const [rim, hem] = [ring(0.3, 3.05), ring(0.16, 2.5)];
  stage.castShadow(board);
  stage.castShadow([frame(-0.1, 0.3), frame(0.1, 0.3), frame(0, -1.2, 3.2)]);
  stage.stand(
    frame(0, -1, 2),
    stage.lines([[frame(0, 0.3), frame(0, 0.3, 2.9), frame(0, -1.1, 3.4)]], '#2C3B52', 0.15),
    stage.lines([[frame(0, 0.3, 0.15), frame(0, 0.3, 1.5)]], style.accent, 0.3),
    stage.fill(board, '#FFFFFF'),
    stage.lines(
      [rectangle([-1.05, 1.05], [2.85, 4.1]), rectangle([-0.34, 0.34], [3.05, 3.55])].map((box) =>
        upright(outline(box), -1.2, frame),
      ),
      '#F0564A',
      0.06,
    ),
    stage.lines(
      rim.flatMap((from, i) => hem.slice(i, i + 2).map((to) => [from, to])),
      '#DCE8F2',
      0.022,
    ),
    stage.lines([[...rim, ...rim.slice(0, 1)]], '#FF7A45', 0.06),
  );
}

export const basketball: Scene = {
  covers: [
    ['front', 'golden'],
    ['left', 'noon'],
    ['right', 'morning'],
    ['left', 'dusk'],
  ],
  views: ['front', 'aerial', 'left', 'above', 'right'],
  reach: 1,
  build(stage, style, random) {
    // Measured from the middle of the baseline.
    const frame = at(0, 4.2);
    // The half court runs from y 4.2 down to -8.6, and the surround laid here from 6.7 down to
    // -9.2, so the court fits inside it.
    const surface = grounds(stage, style, random, 6.2, 4.2);
    const [half, key] = [rectangle([-7.62, 7.62], [-12.8, 0]), rectangle([-1.83, 1.83], [-5.79, 0])];
    // The arc is centred 1.6 in front of the baseline, like the ring in `hoop`, so the two have to
    // move together. It reaches -7.62, and straight pieces bring its ends back to the baseline, so
    // one list serves as both fill and line.
    const threePoint: Point[] = [[-6.02, 0], ...arc(0, -1.6, 6.02, [Math.PI, Math.PI * 2]), [6.02, 0]];
    stage.lay(
      stage.fill(flat(threePoint, 0, frame), glowing(surface.court)),
      stage.fill(flat(key, 0, frame), glowing(surface.key)),
    );
    paint(
      stage,
      [
        outline(half),
        outline(key),
        threePoint,
        arc(0, -5.79, 1.83, [0, Math.PI * 2]),
        arc(0, -1.6, 1.22, [Math.PI, Math.PI * 2]),
      ],
      0.07,
      frame,
    );
    hoop(stage, style, frame);
    const ball = at(random.pick([-1.3, 1.3]), -2);
    stage.castShadow(flat(oval(0.28, 0.28, 12), 0.28, ball));
    stage.stand(
      ball(0, 0),
      stage.cutout(ball(0, 0, 0.28), [
        circle(0, 0, 28, '#F58233'),
        stroke('M0-28v56M-28 0h56M-19-20q16 20 0 40M19-20q-16 20 0 40', '#73392B', 1.8),
      ]),
    );
  },
};
