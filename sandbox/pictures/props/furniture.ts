/*
 * Builds garden and indoor furniture from boxes, thin lines and flat cutouts placed in the local
 * coordinates of a frame. Each piece hands the stage an anchor point and its parts, and those
 * parts are painted in the order given, so that order decides what hides what. Most pieces use a
 * fixed order, while the umbrella and the sofa ask the camera which side is farther away. Some
 * also cast a shadow first.
 */
import { darken, glowing, lighten } from '../kit/colour';
import { type Frame, flat, oval, rectangle, type Span, spread, type Vector } from '../kit/geometry';
import { cycle } from '../kit/random';
import type { Stage } from '../kit/Stage';
import { type Drawing, dots, path } from '../kit/svg';
import type { Style } from '../style';

/**
 * Turns the four corners of a rectangle into upright lines. The spans give the centre lines of the
 * legs, so callers set them in from the edge of the top. The result is only returned, and the
 * caller must place it among its own parts.
 */
export function legs(
  stage: Stage,
  frame: Frame,
  across: Span,
  deep: Span,
  height: number,
  colour: string,
  thickness = 0.06,
): string {
  return stage.lines(
    rectangle(across, deep).map(([x, y]) => [frame(x, y, 0), frame(x, y, height)]),
    colour,
    thickness,
  );
}

export function lounger(stage: Stage, style: Style, frame: Frame): void {
  // Seat and back share the edge at y 0.35 and height 0.36, so no gap can open at the fold. The
  // towel is the same shape with a smaller half width; it lies in the same planes and has to be
  // painted after the cushion.
  const cushion = (half: number) => ({
    seat: flat(rectangle([-half, half], [-1, 0.35]), 0.36, frame),
    back: [
      frame(-half, 0.35, 0.36),
      frame(half, 0.35, 0.36),
      frame(half, 0.95, 0.88),
      frame(-half, 0.95, 0.88),
    ],
  });
  const [whole, towel] = [cushion(0.36), cushion(0.2)];
  stage.castShadow([...whole.seat, ...whole.back], true);
  stage.stand(
    frame(0, 0),
    legs(stage, frame, [-0.32, 0.32], [-0.85, 0.6], 0.3, darken(style.wood, 0.2)),
    stage.block(frame, [-0.38, 0.38], [-1.02, 0.4], [0.27, 0.35], style.wood),
    stage.fill(whole.back, '#F0F1F4'),
    stage.fill(whole.seat, '#FFFFFF'),
    stage.fill(towel.back, darken(style.accent, 0.08)),
    stage.fill(towel.seat, style.accent),
    stage.lines([[frame(-0.17, 0.82, 0.82), frame(0.17, 0.82, 0.82)]], '#FFFFFF', 0.17),
  );
}

export function umbrella(stage: Stage, style: Style, frame: Frame): void {
  const rim = flat(oval(1.35, 1.35, 12), 2.15, frame);
  const tip = frame(0, 0, 2.8);
  // Each panel joins a rim point to the next, and cycle takes the last one back to the first.
  // Twelve panels, an even number, keep the two colours alternating across that join. Sorting by
  // the summed depth of both corners paints the far panels first.
  const panels = rim
    .map((from, i) => ({ from, to: cycle(rim, i + 1), colour: i % 2 ? '#FFFDF6' : style.accent }))
    .sort(
      (a, b) =>
        stage.camera.depth(b.from) +
        stage.camera.depth(b.to) -
        stage.camera.depth(a.from) -
        stage.camera.depth(a.to),
    );
  const hem = ([x, y, z]: Vector): Vector => [x, y, z - 0.15];
  stage.castShadow(rim);
  // The pole goes in first, so the canopy covers its upper part, and it runs 0.12 past the tip.
  // Shading grows with a corner's distance beyond the tip along the world's x axis, up to about
  // 0.09 at the rim, so turning the umbrella does not turn its shaded side. The lower limit of 0
  // leaves the other side at its plain colour.
  stage.stand(
    frame(0, 0, 2),
    stage.lines([[frame(0, 0), frame(0, 0, 2.92)]], darken(style.wood, 0.15), 0.06),
    panels.map(({ from, to, colour }) => [
      stage.fill([from, to, hem(to), hem(from)], darken(colour, 0.14)),
      stage.fill([from, to, tip], darken(colour, Math.max(0, from[0] - tip[0]) * 0.07)),
    ]),
  );
}

export function sofa(stage: Stage, frame: Frame, colour: string, pillow: string): void {
  const arm = (x: number) => stage.block(frame, [x - 0.1, x + 0.1], [-0.45, 0.45], [0.12, 0.62], colour);
  // The arm away from the eye must be painted before the seat and the near one after the pillows.
  // An eye at a larger world x than the sofa makes -1.15 the far arm. Each arm is 0.2 wide, so its
  // inner face meets the seat at 1.05.
  const [far, near] = stage.camera.eye[0] > frame(0, 0)[0] ? [-1.15, 1.15] : [1.15, -1.15];
  stage.stand(
    frame(0, 0),
    legs(stage, frame, [-1.1, 1.1], [-0.38, 0.38], 0.15, '#6B4A3E'),
    stage.block(frame, [-1.1, 1.1], [0.25, 0.45], [0.12, 0.85], colour),
    arm(far),
    stage.block(frame, [-1.05, 1.05], [-0.45, 0.25], [0.12, 0.42], colour, lighten(colour, 0.2)),
    [-0.65, 0.65].map((x) =>
      stage.cutout(frame(x, 0.1, 0.42), path('M-20 0q4-18 0-37 20 4 40 0-4 19 0 37-20-3-40 0', pillow)),
    ),
    arm(near),
  );
}

export function stool(stage: Stage, frame: Frame, colour: string, height = 0.7): void {
  // The shadow is taken from a third of the height, a single level standing in for both legs and
  // seat.
  stage.castShadow(flat(oval(0.2, 0.2, 10), height / 3, frame));
  // The legs end 0.01 inside the seat so that no gap shows: at the default height they reach 0.65
  // and the seat starts at 0.64.
  stage.stand(
    frame(0, 0),
    legs(stage, frame, [-0.13, 0.13], [-0.13, 0.13], height - 0.05, '#3B4658', 0.028),
    stage.prism(frame, oval(0.21, 0.21, 14), [height - 0.06, height], colour),
  );
}

export function picnicTable(stage: Stage, style: Style, frame: Frame): void {
  const bench = (y: number) => [
    legs(stage, frame, [-1.1, 1.1], [y - 0.1, y + 0.1], 0.4, darken(style.wood, 0.3)),
    stage.block(frame, [-1.3, 1.3], [y - 0.17, y + 0.17], [0.36, 0.46], style.wood),
  ];
  // The order runs from the bench at y 0.85 to the one at -0.85, which suits a camera on the low y
  // side of the frame. The balls have a radius of 0.12 and sit at 1.1, so they just touch the tops
  // of the stems at 0.98.
  stage.stand(
    frame(0, 0),
    bench(0.85),
    legs(stage, frame, [-1.15, 1.15], [-0.35, 0.35], 0.7, darken(style.wood, 0.3), 0.08),
    stage.block(frame, [-1.4, 1.4], [-0.5, 0.5], [0.68, 0.78], style.wood, '#FFFDF6'),
    stage.fill(flat(rectangle([-1.4, 1.4], [-0.18, 0.18]), 0.78, frame), style.accent),
    spread([-0.9, 0.9], 3).map((x) => [
      stage.lines([[frame(x, 0, 0.82), frame(x, 0, 0.98)]], '#BFE9F2', 0.1),
      stage.ball(frame(x, 0, 1.1), 0.12, style.blossom),
    ]),
    bench(-0.85),
  );
}

export function firePit(stage: Stage, frame: Frame): void {
  const flames = [
    path('M-24 0q-10-24 8-42 0 12 7 14-4-24 12-40 0 20 14 32T24 0z', glowing('#FF7A45')),
    path('M-12 0q-4-16 12-34 16 20 12 34z', glowing('#FFD45E')),
  ];
  // The dark bed is 0.16 smaller in radius than the bowl and leaves a pale rim. The flames start
  // at 0.3, slightly below that rim, and follow the halo so that the glow stays behind them.
  stage.stand(
    frame(0, 0),
    stage.prism(frame, oval(0.6, 0.6, 14), [0, 0.32], '#E8E2DA'),
    stage.fill(flat(oval(0.44, 0.44, 14), 0.32, frame), '#3B3540'),
    stage.halo(frame(0, 0, 0.6), 1.7, '#FFB45E'),
    stage.cutout(frame(0, 0, 0.3), flames),
  );
}

export function lantern(stage: Stage, frame: Frame): void {
  stage.stand(
    frame(0, 0),
    stage.halo(frame(0, 0, 0.2), 0.8),
    stage.cutout(frame(0, 0), [
      path('M-11 0v-34l11-9 11 9V0z', '#2C3B52'),
      path('M-8-4v-28H8v28z', glowing('#FFE2A0')),
    ]),
  );
}

/** Bulbs on a wire that sags between two posts. */
export function stringLights(
  stage: Stage,
  [left, right]: Span,
  y: number,
  height: number,
  postColour = '#3B4658',
): void {
  // Half a sine wave gives no sag at the posts and 0.6 in the middle, so a wire hung at 3 dips to
  // 2.4.
  const wire = spread([0, 1], 17).map(
    (t): Vector => [left + (right - left) * t, y, height - Math.sin(t * Math.PI) * 0.6],
  );
  // The two end points belong to the posts, which leaves 15 bulbs from 17 points.
  const bulbs = wire.slice(1, -1).map(([x, , z]): Vector => [x, y, z - 0.08]);
  const middle: Vector = [(left + right) / 2, y, height];
  const posts = [left, right].map((x): Vector[] => [
    [x, y, 0],
    [x, y, height],
  ]);
  // Bulbs out of view are dropped before they are projected. The camera's point method is passed
  // on its own, so it must work without being called on the camera. All bulbs share the size
  // worked out for the middle of the wire.
  const glass: Drawing = dots(
    bulbs.filter((bulb) => stage.camera.sees(bulb, 0)).map(stage.camera.point),
    glowing('#FFF0BE'),
    stage.camera.scale(middle) * 0.14,
  );
  stage.stand(
    middle,
    stage.lines(posts, postColour, 0.06),
    stage.lines([wire], '#3B4658', 0.022),
    bulbs.map((bulb) => stage.halo(bulb, 0.42)),
    glass,
  );
}
