/*
 * Furnishes five rooms. Each `build` begins with `room`, hands what belongs to the back wall to
 * `stage.raise`, and gives free-standing groups to `stage.stand` with the point they stand on.
 * Smaller objects are flat pictures passed to `stage.cutout`: their origin is the point they are
 * placed at, and y grows downwards, so parts above it have negative y. Within a group later shapes
 * cover earlier ones, so the order of a list matters.
 */
import { darken, lighten } from '../kit/colour';
import { at, flat, origin, oval, rectangle, spread, upright, type Vector } from '../kit/geometry';
import { cycle } from '../kit/random';
import { circle, type Drawing, ellipse, path, rect, stroke } from '../kit/svg';
import { legs, sofa, stool } from '../props/furniture';
import { BACK_WALL, onWall, painting, pendant, room, rug } from '../props/room';
import type { Scene } from './Scene';

const INK = '#2C3B52';
const STEEL = '#C5D3E0';
const BRIGHTS = ['#FFC53D', '#F0564A', '#2BB8EE', '#16A394', '#FF8FA6'];

const interior = {
  covers: [
    ['room', 'noon'],
    ['roomLeft', 'morning'],
    ['room', 'golden'],
  ],
  views: ['room', 'roomRight', 'roomLeft'],
  reach: 1,
} as const;

export const kitchen: Scene = {
  ...interior,
  build(stage, style, random) {
    const cabinet = random.pick(['#2E8C86', '#2A6C9C', '#7FB89A']);
    // Both sets of lines are 0.2 apart, so the tiles are square: 3.8 over 19 gaps and 0.8 over 4.
    const grout = [
      ...spread([-0.6, 3.2], 20).map((x): Vector[] => [
        [x, BACK_WALL, 0.9],
        [x, BACK_WALL, 1.7],
      ]),
      ...spread([0.9, 1.7], 5).map((z): Vector[] => [
        [-0.6, BACK_WALL, z],
        [3.2, BACK_WALL, z],
      ]),
    ];
    room(stage, style, '#FFF3DF');
    // Listed from the wall outwards. The oven shares the counter's front plane at y 2, so it has
    // to follow the counter or be covered by it. The jars take ten numbers from `random`, two rows
    // of five, and their heights run 18, 24, 30, 18, 24.
    stage.raise(
      onWall(stage, [-0.6, 3.2], [0.9, 1.7], '#BFE9F2'),
      stage.lines(grout, '#FFFFFF', 0.015),
      stage.block(origin, [3.2, 4.1], [1.9, BACK_WALL], [0, 2], style.accent),
      stage.lines(
        [
          [
            [3.2, 1.9, 1.35],
            [4.1, 1.9, 1.35],
          ],
          [
            [3.32, 1.9, 0.85],
            [3.32, 1.9, 1.2],
          ],
        ],
        '#FFFFFF',
        0.03,
      ),
      stage.block(origin, [-0.6, 3.2], [2, BACK_WALL], [0, 0.92], cabinet, '#FFFFFF'),
      stage.fill(upright(rectangle([1.7, 2.6], [0.08, 0.9]), 2), STEEL),
      stage.fill(upright(rectangle([1.82, 2.48], [0.22, 0.64]), 2), INK),
      stage.cutout(
        [2.15, 2.3, 0.92],
        [rect(-18, -20, 36, 20, '#F0564A', 5), stroke('M-23-20h46M0-25v4', '#B93B35', 4)],
      ),
      stage.cutout([2.15, 2.5, 1.9], path('M-55 0v-10l35-35v-125h40v125l35 35V0z', STEEL)),
      [2, 2.55].map((z) => [
        spread([-0.3, 1.1], 5).map((x, i) =>
          stage.cutout(
            [x, 2.5, z],
            rect(-9, -18 - (i % 3) * 6, 18, 18 + (i % 3) * 6, random.pick(BRIGHTS), 5),
          ),
        ),
        onWall(stage, [-0.55, 1.35], [z - 0.06, z], style.wood),
      ]),
    );
    // The worktop overhangs the cabinet by 0.1 at the sides and 0.15 at the front. The fruit is
    // listed before the bowl, which then covers its lower part; the middle one has x 0, which is
    // falsy, so it gets the other colour and sits 4 units higher.
    stage.stand(
      [0, 0.6, 0],
      stage.block(origin, [-1.4, 1.2], [0, 0.9], [0, 0.86], cabinet),
      stage.lines(
        spread([-1.3, 1.1], 19).map((x) => [
          [x, 0, 0.02],
          [x, 0, 0.84],
        ]),
        darken(cabinet, 0.25),
        0.012,
      ),
      stage.block(origin, [-1.5, 1.3], [-0.15, 1], [0.86, 0.93], '#FFFFFF'),
      stage.cutout(
        [-0.6, 0.4, 0.93],
        [
          [-12, 0, 12].map((x) => circle(x, x ? -15 : -19, 8, x ? '#FFA53D' : '#FFD45E')),
          path('M-24-13h48Q20 0 8 0H-8Q-20 0-24-13', '#0A72C9'),
        ],
      ),
      stage.cutout([0.6, 0.6, 0.93], stroke('M0 0v-28a10 10 0 0 0-20 0v4', '#D9A441', 3.5)),
    );
    for (const x of [-1, -0.1, 0.8]) stool(stage, at(x, -0.5), style.accent, 0.62);
    for (const x of [-1, 0.8]) pendant(stage, x, 0.4, style.second);
  },
};

/**
 * Both weights end at y 0, so the piece rests on the rail it is placed at, and the bar at -8 runs
 * through their middle.
 */
const dumbbell = (colour: string): Drawing => [
  stroke('M-12-8h24', STEEL, 4),
  rect(-18, -16, 9, 16, colour, 3),
  rect(9, -16, 9, 16, colour, 3),
];

export const gym: Scene = {
  ...interior,
  build(stage, style, random) {
    room(stage, style, random.pick(['#CDEBE6', '#FFE2C8']));
    stage.lay(
      stage.fill(flat(rectangle([-0.3, 3.4], [-0.4, 2.3])), '#4B6478'),
      stage.fill(flat(rectangle([-0.9, 0.9], [-0.35, 0.35]), 0, at(-1.3, -0.7, 18)), style.accent),
    );
    // The glass is inset by 0.06, so the white panel behind it shows as a frame. The pale streaks
    // lean 0.8 over the full height of the glass; the second ends at x 3.4, inside the glass edge
    // at 3.64.
    stage.raise(
      onWall(stage, [-0.3, 3.7], [1.05, 2.9], '#FFFFFF'),
      onWall(stage, [-0.24, 3.64], [1.11, 2.84], stage.gradient(['#DDF3FB'], ['#9CCFE6'])),
      [0.2, 2.1].map((x) =>
        stage.fill(
          upright(
            [
              [x, 1.11],
              [x + 0.5, 1.11],
              [x + 1.3, 2.84],
              [x + 0.8, 2.84],
            ],
            BACK_WALL,
          ),
          '#FFFFFF',
          0.4,
        ),
      ),
      legs(stage, origin, [1.7, 3.7], [2.2, 2.4], 0.8, INK, 0.05),
      [0.35, 0.8].map((z) => [
        stage.lines(
          [
            [
              [1.7, 2.2, z],
              [3.7, 2.2, z],
            ],
          ],
          INK,
          0.05,
        ),
        spread([2, 3.4], 4).map((x, i) => stage.cutout([x, 2.2, z], dumbbell(cycle(BRIGHTS, i)))),
      ]),
    );
    const bench = at(0.8, 0.7);
    // Taking half its width from a plate's position centres it there, so the two sides mirror: the
    // large plates cover 72 to 84 and -84 to -72. The pad comes last, over the legs.
    stage.stand(
      bench(0, 0),
      stage.lines(
        [-0.55, 0.55].map((x) => [bench(x, 0.4), bench(x, 0.4, 1.35)]),
        INK,
        0.07,
      ),
      stage.cutout(bench(0, 0.35, 1.2), [
        stroke('M-108 0h216', '#8FA3B8', 4),
        [-1, 1].map((side) => [
          rect(side * 78 - 6, -28, 12, 56, '#F0564A', 4),
          rect(side * 91 - 5, -20, 10, 40, INK, 4),
        ]),
      ]),
      legs(stage, bench, [-0.15, 0.15], [-0.8, 0.3], 0.4, INK, 0.05),
      stage.block(bench, [-0.22, 0.22], [-0.95, 0.45], [0.38, 0.49], style.second),
    );
    stage.castShadow(flat(oval(0.4), 0.3, at(-1.6, 1)));
    stage.stand(
      [-1.6, 1, 0],
      stage.cutout(
        [-1.6, 1, 0],
        [
          circle(0, -42, 42, '#1F9BE0'),
          circle(-5, -47, 34, '#2BB8EE'),
          ellipse(-16, -62, 9, 6, '#FFFFFF', 0.5),
        ],
      ),
    );
    for (const [i, x] of [1.7, 2.1].entries()) {
      stage.stand(
        [x, -0.2, 0],
        stage.cutout(
          [x, -0.2, 0],
          [stroke('M-8-20q-6-16 8-16t8 16', INK, 4), circle(0, -13, 14, cycle(BRIGHTS, i))],
        ),
      );
    }
  },
};

export const artStudio: Scene = {
  ...interior,
  build(stage, style, random) {
    room(stage, style, '#FFF8EC');
    // The two pictures, the splashes on the floor and the canvas on the easel are all handed the
    // same `random`, so a draw added between them changes those after it. Each splash takes three
    // numbers: size, x, y.
    stage.raise(
      painting(stage, style, random, at(1.2, BACK_WALL, 0, 1.6), 1, 1.3),
      painting(stage, style, random, at(2.5, BACK_WALL, 0, 1.8), 1.3, 0.9),
    );
    stage.lay(
      stage.fill(flat(rectangle([-1.4, 1.2], [-0.9, 0.9]), 0, at(-0.2, 0.1, 8)), '#FFF6E6'),
      [...BRIGHTS, ...BRIGHTS].map((colour) =>
        stage.fill(
          flat(oval(random.between(0.04, 0.12)), 0, at(random.around(1.1), random.around(0.7))),
          colour,
        ),
      ),
    );
    const easel = at(-0.3, 0.3, 10);
    stage.castShadow(upright(rectangle([-0.6, 0.6], [0.2, 1.4]), 0, easel));
    // Three legs meet at 2.3, one of them reaching back 0.7. The canvas has its own frame with the
    // easel's turn of 10: its -0.95 is the easel's -0.3 less half the canvas width of 1.3. Its
    // base at 0.88 is just over the ledge at 0.85, which is drawn last.
    stage.stand(
      easel(0, 0),
      stage.lines(
        [easel(-0.5, -0.1), easel(0.5, -0.1), easel(0, 0.7)].map((foot) => [foot, easel(0, 0, 2.3)]),
        darken(style.wood, 0.15),
        0.06,
      ),
      painting(stage, style, random, at(-0.95, 0.1, 10, 0.88), 1.3, 1.1),
      stage.lines([[easel(-0.72, -0.1, 0.85), easel(0.72, -0.1, 0.85)]], style.wood, 0.07),
    );
    const table = at(2, 1.1);
    // The pots stand on the tabletop at 0.82. Those with an even index get brushes, listed first
    // so that the pot covers their lower ends; for the others the test leaves `false`, which a
    // `Drawing` may hold.
    stage.stand(
      table(0, 0),
      legs(stage, table, [-0.75, 0.75], [-0.3, 0.3], 0.75, INK, 0.04),
      stage.block(table, [-0.85, 0.85], [-0.4, 0.4], [0.72, 0.82], style.wood, lighten(style.wood, 0.3)),
      BRIGHTS.map((colour, i) =>
        stage.cutout(table(i * 0.3 - 0.6, 0, 0.82), [
          i % 2 === 0 && stroke('M-2-14l-6-22M3-14l5-26', '#8C6650', 2.5),
          rect(-9, -19, 18, 19, colour, 3),
        ]),
      ),
    );
    stool(stage, at(-1.5, -0.1), style.accent, 0.6);
    pendant(stage, 1, 0.8, style.second);
  },
};

function guitar(colour: string): Drawing {
  return [
    circle(0, -24, 22, colour),
    circle(0, -52, 16, colour),
    circle(0, -44, 6, INK),
    rect(-3, -108, 6, 60, '#6B4A3E'),
    rect(-5, -120, 10, 15, INK, 2),
    rect(-8, -22, 16, 4, '#6B4A3E'),
  ];
}

function drumKit(shell: string): Drawing {
  // The flat ends of the rectangle are rounded off by an ellipse at the bottom and the pale skin
  // at the top; the skin comes last so that it stays whole.
  const drum = (x: number, y: number, radius: number, depth: number) => [
    rect(x - radius, y, radius * 2, depth, shell),
    ellipse(x, y + depth, radius, 6, shell),
    ellipse(x, y, radius, 6, '#FFFDF6'),
  ];
  // From the cymbal's height the stand drops to -18 and splits into two feet that land on 0,
  // whatever `y` is.
  const cymbal = (x: number, y: number) => [
    stroke(`M${x} ${y}V-18l-14 18m14-18l14 18`, STEEL, 2.5),
    ellipse(x, y, 28, 4.5, '#FFC53D'),
  ];
  return [
    cymbal(-84, -112),
    cymbal(78, -136),
    stroke('M-58-50V0M44-30V0M78-30V0', STEEL, 2.5),
    drum(-58, -66, 21, 14),
    drum(61, -62, 22, 34),
    drum(-20, -98, 17, 20),
    drum(20, -98, 17, 20),
    circle(0, -37, 37, shell),
    circle(0, -37, 31, '#FFFDF6'),
    circle(0, -37, 10, '#FFC53D'),
  ];
}

export const musicStudio: Scene = {
  ...interior,
  build(stage, style, random) {
    room(stage, style, random.pick(['#2E6F8E', '#3F5C9E']));
    rug(stage, at(0.2, 0.3), '#E9784A');
    stage.raise(
      onWall(stage, [-0.5, 1.6], [0.12, 3.6], style.wood),
      stage.lines(
        spread([-0.4, 1.5], 14).map((x) => [
          [x, BACK_WALL, 0.14],
          [x, BACK_WALL, 3.6],
        ]),
        darken(style.wood, 0.4),
        0.035,
      ),
      [2.2, 2.9, 3.6].map((x, i) => stage.cutout([x, BACK_WALL, 1.5], guitar(cycle(BRIGHTS, i)), 1.1)),
    );
    stage.castShadow(flat(oval(0.95, 0.35), 0.1, at(0.3, 0.4)));
    stage.stand([0.3, 0.4, 0], stage.cutout([0.3, 0.4, 0], drumKit('#D9423F'), 1.15));
    const amplifier = at(2.3, 1.2);
    // The cloth and the knobs are at y 0, the block's front face. The cloth ends at 0.72 and the
    // knobs sit at 0.84, between it and the top at 0.95.
    stage.stand(
      amplifier(0, 0),
      stage.block(amplifier, [-0.45, 0.45], [0, 0.45], [0, 0.95], INK),
      stage.fill(upright(rectangle([-0.38, 0.38], [0.08, 0.72]), 0, amplifier), '#E8D5B0'),
      spread([-0.3, 0.3], 5).map((x) => stage.ball(amplifier(x, 0, 0.84), 0.025, '#FFC53D')),
    );
    // The thin line ends at 24, -148, just where the thick one starts, so the two have to move
    // together.
    stage.stand(
      [-1.5, 0, 0],
      stage.cutout(
        [-1.5, 0, 0],
        [stroke('M-20 0L0-16 20 0M0-16v-110l24-22', INK, 3), stroke('M24-148l9-7', STEEL, 10)],
      ),
    );
    pendant(stage, -0.6, 0.8, '#FFC53D');
  },
};

export const lounge: Scene = {
  ...interior,
  build(stage, style, random) {
    room(stage, style, random.pick(['#F6C9B0', '#BFE3DA', '#FFE7A8']));
    rug(stage, at(0, 0.1), style.second);
    stage.raise(painting(stage, style, random, at(1, BACK_WALL, 0, 1.5), 2.2, 1.3));
    sofa(stage, at(2.4, 2), '#2A6C9C', '#FFC53D');
    const table = at(-0.3, 0.2, 14);
    const cloth = rectangle([-1.2, 1.2], [-0.62, 0.62]);
    // The cloth and the pockets lie at 0.76, the top of the block, and the balls at 0.81, one
    // radius higher. The balls are 0.28 apart along the table, more than their width of 0.1, so a
    // random place across it can't make two overlap. The pockets are shifted before the frame is
    // applied, so they turn with the table.
    stage.stand(
      table(0, 0),
      legs(stage, table, [-1.1, 1.1], [-0.55, 0.55], 0.55, '#6B4A3E', 0.13),
      stage.block(table, [-1.33, 1.33], [-0.75, 0.75], [0.52, 0.76], '#A9623F'),
      stage.fill(flat(cloth, 0.76, table), '#1FA98A'),
      [-1.2, 0, 1.2].flatMap((x) =>
        [-0.62, 0.62].map((y) =>
          stage.fill(
            flat(
              oval(0.07, 0.07, 8).map(([u, v]) => [x + u, y + v]),
              0.76,
              table,
            ),
            '#12283A',
          ),
        ),
      ),
      ['#FFFFFF', INK, ...BRIGHTS].map((colour, i) =>
        stage.ball(table(i * 0.28 - 0.85, random.around(0.45), 0.81), 0.05, colour),
      ),
      stage.lines([[table(-0.2, -0.45, 0.79), table(1.25, -0.2, 0.79)]], '#FFE9C8', 0.022),
    );
    for (const x of [-0.9, 0.3]) pendant(stage, x, 0.2, style.accent);
  },
};
