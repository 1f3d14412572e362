import { type Camera, HEIGHT, WIDTH } from './camera';
import { darken, glowing, relight } from './colour';
import {
  convexHull,
  type Frame,
  flat,
  outward,
  type Point,
  rectangle,
  type Span,
  type Vector,
} from './geometry';
import type { Light } from './hours';
import { cycle } from './random';
import { circle, type Drawing, markup, path, polyline, stroke, svgDocument, tag } from './svg';

type Stop = readonly [colour: string, opacity?: number];

/**
 * A scene is built once, in metres, and the stage photographs it through a camera.
 * `fill`, `lines`, `block` and their kin return drawings; `lay`, `raise` and `stand` put them in the picture.
 */
export class Stage {
  private readonly definitions = new Map<string, { id: string; svg: string }>();
  private readonly ground: Drawing[] = [];
  private readonly shadows: string[] = [];
  private readonly background: Drawing[] = [];
  private readonly props: { depth: number; drawing: Drawing }[] = [];
  private shadowArea: string | undefined;

  constructor(
    readonly camera: Camera,
    readonly light: Light,
  ) {}

  /** Under the shadows, in the order of the calls. */
  lay(...drawing: Drawing[]): void {
    this.ground.push(drawing);
  }

  /** Over the shadows and behind every prop, in the order of the calls: for walls, hedges and houses. */
  raise(...drawing: Drawing[]): void {
    this.background.push(drawing);
  }

  /** Among the props, where the nearer hides the farther. */
  stand(place: Vector, ...drawing: Drawing[]): void {
    this.props.push({ depth: this.camera.depth(place), drawing });
  }

  castShadow(shape: readonly Vector[], solid = false): void {
    const [dx, dy] = this.light.shadow;
    const outline = shape.map(([x, y, z]): Point => [x + z * dx, y + z * dy]);
    const d = this.trace(flat(solid ? convexHull(outline) : outline));
    if (d) this.shadows.push(tag('path', { d }));
  }

  /** Where the ground ends at a drop, so do the shadows. */
  keepShadowsOn(floor: readonly Vector[]): void {
    this.shadowArea = this.clip(floor);
  }

  trace(shape: readonly Vector[]): string {
    return polyline(this.camera.project(shape));
  }

  fill(shape: readonly Vector[], colour: string, opacity?: number): string {
    return path(this.trace(shape), colour, opacity);
  }

  lines(lines: readonly (readonly Vector[])[], colour: string, metres: number, opacity?: number): string {
    const places = lines.flat();
    const depth =
      places.reduce((sum, place) => sum + Math.max(this.camera.depth(place), 2), 0) / places.length;
    const d = lines.map((line) => polyline(this.camera.project(line, false))).join('');
    return stroke(d, colour, (metres * this.camera.focal) / depth, opacity);
  }

  ball(place: Vector, radius: number, colour: string, opacity?: number): string {
    if (!this.camera.sees(place, radius)) return '';
    return circle(...this.camera.point(place), radius * this.camera.scale(place), colour, opacity);
  }

  /** The glow around a lamp, once the lamps are on. */
  halo(place: Vector, radius: number, colour = '#FFD27A'): string {
    return this.light.lampsOn ? this.ball(place, radius, this.radiance(glowing(colour))) : '';
  }

  /** A flat drawing in centimetres, its foot at 0,0, that always faces the camera. */
  cutout(place: Vector, drawing: Drawing, size = 1): string {
    if (!this.camera.sees(place, 2 * size)) return '';
    const foot = this.camera.point(place).map(Math.round).join(' ');
    const scale = ((this.camera.scale(place) * size) / 100).toFixed(3);
    return tag('g', { transform: `translate(${foot}) scale(${scale})` }, drawing);
  }

  /** An outline pulled up into a solid, with shaded sides and a shadow. */
  prism(frame: Frame, outline: readonly Point[], [low, high]: Span, colour: string, top = colour): Drawing {
    const [base, lid] = [flat(outline, low, frame), flat(outline, high, frame)];
    const { eye } = this.camera;
    if (high - low > 0.09) this.castShadow([...base, ...lid], true);
    const sides = base.map((from, i) => {
      const to = cycle(base, i + 1);
      const [nx, ny] = outward(from, to);
      if (nx * (eye[0] - from[0]) + ny * (eye[1] - from[1]) <= 0) return '';
      const d = this.trace([from, to, cycle(lid, i + 1), cycle(lid, i)]);
      const fill = darken(colour, 0.17 + nx * 0.12 + ny * 0.1);
      // A hairline hides the seams between the narrow sides of something round.
      return d && tag('path', { d, fill, stroke: outline.length > 4 ? fill : undefined });
    });
    return [
      sides,
      eye[2] > frame(0, 0, high)[2] && this.fill(lid, top),
      eye[2] < frame(0, 0, low)[2] && this.fill(base, darken(colour, 0.3)),
    ];
  }

  block(frame: Frame, across: Span, deep: Span, tall: Span, colour: string, top = colour): Drawing {
    return this.prism(frame, rectangle(across, deep), tall, colour, top);
  }

  within(shape: readonly Vector[], ...drawing: Drawing[]): string {
    return this.trace(shape) && tag('g', { 'clip-path': this.clip(shape) }, drawing);
  }

  /** A paint that runs from the top of a shape to its bottom. */
  gradient(...stops: Stop[]): string {
    return this.define('linearGradient', { x2: 0, y2: 1 }, gradientStops(stops));
  }

  /** A paint that fades from the middle of a shape to nothing. */
  radiance(colour: string): string {
    return this.define(
      'radialGradient',
      {},
      gradientStops([
        [colour, 0.75],
        [colour, 0.22],
        [colour, 0],
      ]),
    );
  }

  toSvg(): string {
    const { tint, shadowStrength } = this.light;
    const props = [...this.props].sort((a, b) => b.depth - a.depth).map(({ drawing }) => drawing);
    const picture = svgDocument(WIDTH, HEIGHT, [
      tag(
        'defs',
        {},
        [...this.definitions.values()].map(({ svg }) => svg),
      ),
      this.ground,
      tag('g', { fill: '#1A389E', opacity: shadowStrength, 'clip-path': this.shadowArea }, this.shadows),
      this.background,
      props,
    ]);
    return relight(picture, tint);
  }

  private clip(shape: readonly Vector[]): string {
    return this.define('clipPath', {}, tag('path', { d: this.trace(shape) }));
  }

  private define(name: string, attributes: Record<string, number>, children: Drawing): string {
    const key = name + markup(children);
    const id = this.definitions.get(key)?.id ?? `p${this.definitions.size}`;
    this.definitions.set(key, { id, svg: tag(name, { id, ...attributes }, children) });
    return `url(#${id})`;
  }
}

function gradientStops(stops: Stop[]): Drawing {
  return stops.map(([colour, opacity], i) =>
    tag('stop', { offset: i / (stops.length - 1), 'stop-color': colour, 'stop-opacity': opacity }),
  );
}
