/*
 * Draws the things that drift on a pool. Each float builds its parts in the coordinates of the
 * frame it is given, listed from back to front, and passes them with a rough outline to one shared
 * helper. That helper adds the ripples and the shadow before standing the drawing on the water, so
 * a new float needs only an outline and its parts.
 */
import { darken, floodlit } from '../kit/colour';
import { bounds, type Frame, flat, oval, type Point, rectangle, spread, TURN } from '../kit/geometry';
import type { Stage } from '../kit/Stage';
import { circle, type Drawing, ellipse, markup, path, stroke } from '../kit/svg';
import type { Style } from '../style';
import { ripples } from './water';

type Float = (stage: Stage, style: Style, frame: Frame) => void;

/**
 * The outline is in local coordinates centred on the frame, because its largest x serves as the
 * radius for the ripples: 0.66 gives 0.858. It also shapes the shadow, but is never painted
 * itself.
 */
function afloat(stage: Stage, frame: Frame, outline: Point[], ...drawing: Drawing[]): void {
  stage.lay(ripples(stage, frame(0, 0), bounds(outline).maxX * 1.3));
  stage.castShadow(flat(outline, 0.35, frame));
  // The pool's own lamps light what floats on it.
  stage.stand(frame(0, 0), floodlit(markup(drawing)));
}

function tube(stage: Stage, frame: Frame, colour: string, stripe: string): Drawing {
  // Angles here are fractions of a full turn, so an eighth of the ring is 1/8.
  const arc = (from: number, to: number, z: number) =>
    spread([from * TURN, to * TURN], 5).map((a) => frame(Math.cos(a) * 0.52, Math.sin(a) * 0.52, z));
  // The ring is cut into eighths sorted by the depth of their middles, farthest first, so the near
  // side overlaps the far side. The starts stop at 7/8 because a start at 1 would repeat the first
  // piece.
  const eighths = spread([0, 7 / 8], 8)
    .map((from, i) => ({
      from,
      paint: i % 2 ? stripe : colour,
      depth: stage.camera.depth(frame(Math.cos((from + 1 / 16) * TURN), Math.sin((from + 1 / 16) * TURN))),
    }))
    .sort((a, b) => b.depth - a.depth);
  // The wide dark underside is finished all round before the narrower top goes on; otherwise one
  // piece's shade would cover its neighbour's bright top.
  return [
    eighths.map(({ from, paint }) => stage.lines([arc(from, from + 1 / 8, 0.06)], darken(paint, 0.18), 0.3)),
    eighths.map(({ from, paint }) => stage.lines([arc(from, from + 1 / 8, 0.12)], paint, 0.25)),
    stage.lines([arc(0.55, 0.7, 0.19)], '#FFFFFF', 0.04, 0.7),
  ];
}

export const swimRing: Float = (stage, style, frame) =>
  afloat(stage, frame, oval(0.66), tube(stage, frame, style.accent, '#FFFFFF'));

export const flamingo: Float = (stage, _style, frame) => {
  const neck = [
    stroke('M0 0C-26-30 14-52 8-80S-26-98-28-82', '#FF86A8', 17),
    path('M-36-86q-14 8-8 28l20-18z', '#FFF4EA'),
    path('M-45-72q-1 7 1 14l10-9z', '#12283A'),
    circle(-24, -89, 2.6, '#12283A'),
  ];
  // Passing the same colour twice hides the stripes, and the neck follows the tube so that it
  // rises in front of it.
  afloat(
    stage,
    frame,
    oval(0.66),
    tube(stage, frame, '#FF86A8', '#FF86A8'),
    stage.cutout(frame(-0.5, 0, 0.15), neck),
  );
};

function duckDrawing(): Drawing {
  return [
    path('M-42-26q2-20 30-18l34 4q16 0 26-14 10 58-42 58T-42-26z', '#FFC53D'),
    circle(-20, -58, 23, '#FFCF55'),
    path('M-40-62q-10 4-19 1 2 15 21 11z', '#FF7A45'),
    path('M-8-26q18 4 36-4-2 22-22 20-12-2-14-16z', '#F5A623'),
    circle(-27, -64, 3.4, '#12283A'),
    ellipse(-13, -72, 6, 3, '#FFFFFF', 0.6),
  ];
}

export const duck: Float = (stage, _style, frame) =>
  afloat(stage, frame, oval(0.5), stage.cutout(frame(0, 0), duckDrawing(), 1.15));

export const airbed: Float = (stage, style, frame) => {
  // Ribs lie 0.2 apart. The lower pass is 0.21 wide and closes into one mattress, while the upper
  // is 0.13 wide and leaves dark grooves of 0.07.
  const ribs = (z: number) => spread([-0.3, 0.3], 4).map((y) => [frame(-0.85, y, z), frame(0.6, y, z)]);
  afloat(
    stage,
    frame,
    rectangle([-1, 1], [-0.4, 0.4]),
    stage.lines(ribs(0.04), darken(style.second, 0.25), 0.21),
    stage.lines(ribs(0.1), style.second, 0.13),
    stage.lines([[frame(0.8, -0.26, 0.14), frame(0.8, 0.26, 0.14)]], '#FFFFFF', 0.3),
  );
};

export const beachBall: Float = (stage, style, frame) => {
  // The three coloured panels meet at -6, -12 and their outer arcs repeat the ball's radius of 26,
  // so the white circle shows only between them.
  const panels = [
    circle(0, 0, 26, '#FFFFFF'),
    path('M-6-12L-22-14A26 26 0 0 0-20 17Q-19-2-6-12', style.accent),
    path('M-6-12Q-8 10 2 26A26 26 0 0 0 22 14Q14-6-6-12', '#0A72C9'),
    path('M-6-12Q10-16 25-7A26 26 0 0 0 6-25Q-2-21-6-12', style.second),
  ];
  afloat(stage, frame, oval(0.26), stage.cutout(frame(0, 0, 0.2), panels));
};
