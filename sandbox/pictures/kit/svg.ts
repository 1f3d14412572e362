/*
 * Builds SVG text out of nested strings. Shapes become elements through `tag`, which flattens its
 * children with `markup`, and `svgDocument` wraps the whole. Outlines are written in whole,
 * relative steps; one with too few points gives an empty string, which `path` and `stroke` pass on
 * as no drawing at all.
 */
import type { Point } from './geometry';
import { cycle } from './random';

/** Markup, nested as deep as is handy; `false` draws nothing. */
export type Drawing = string | false | readonly Drawing[];
export type Attributes = Record<string, string | number | undefined>;

export function markup(drawing: Drawing): string {
  return typeof drawing === 'string' ? drawing : drawing ? drawing.map(markup).join('') : '';
}

export function tag(name: string, attributes: Attributes, children: Drawing = ''): string {
  let opening = name;
  for (const [key, value] of Object.entries(attributes)) {
    // An undefined value drops its attribute. Numbers go to two decimals, and the outer `Number`
    // sheds trailing zeros, so 0.5 is not written 0.50.
    if (value !== undefined)
      opening += ` ${key}="${typeof value === 'number' ? Number(value.toFixed(2)) : value}"`;
  }
  const inside = markup(children);
  return inside ? `<${opening}>${inside}</${name}>` : `<${opening}/>`;
}

export function svgDocument(width: number, height: number, drawing: Drawing): string {
  const size = { width, height, viewBox: `0 0 ${width} ${height}` };
  const pen = { 'stroke-linecap': 'round', 'stroke-linejoin': 'round' };
  return tag('svg', { xmlns: 'http://www.w3.org/2000/svg', ...size, ...pen }, drawing);
}

export const path = (d: string, fill: string, opacity?: number) => d && tag('path', { d, fill, opacity });

export const stroke = (d: string, colour: string, width: number, opacity?: number) =>
  d && tag('path', { d, fill: 'none', stroke: colour, 'stroke-width': width, opacity });

export const circle = (x: number, y: number, r: number, fill: string, opacity?: number) =>
  tag('circle', { cx: Math.round(x), cy: Math.round(y), r: Number(r.toFixed(1)), fill, opacity });

export const ellipse = (cx: number, cy: number, rx: number, ry: number, fill: string, opacity?: number) =>
  tag('ellipse', { cx, cy, rx, ry, fill, opacity });

export const rect = (x: number, y: number, width: number, height: number, fill: string, rx?: number) =>
  tag('rect', { x, y, width, height, rx, fill });

/** Whole, relative coordinates keep a picture small. */
function step(from: Point, to: Point): string {
  // Both ends are rounded before subtracting, so errors do not add up: x at 0, 0.4, 0.8 and 1.2
  // gives steps 0, 1 and 0, where rounding each difference would never move.
  const dy = Math.round(to[1]) - Math.round(from[1]);
  return `${Math.round(to[0]) - Math.round(from[0])}${dy < 0 ? '' : ' '}${dy}`;
}

export function polyline(points: readonly Point[]): string {
  if (points.length < 2) return '';
  const steps = points.slice(1).map((point, i) => step(cycle(points, i), point));
  // A minus sign separates numbers by itself, so (10, 20), (30, 15), (25, 40) becomes `M10
  // 20l20-5-5 25`.
  return `M${step([0, 0], cycle(points, 0))}l${steps.join(' ').replaceAll(' -', '-')}`;
}

/** A closed curve through the middle of every side. */
export function blob(points: readonly Point[]): string {
  if (points.length < 3) return '';
  const middle = (i: number): Point => {
    const [a, b] = [cycle(points, i), cycle(points, i + 1)];
    return [(a[0] + b[0]) / 2, (a[1] + b[1]) / 2];
  };
  const curves = points.map(
    (_, i) => `${step(middle(i), cycle(points, i + 1))} ${step(middle(i), middle(i + 1))}`,
  );
  // Each curve starts at the middle of one side, bends towards the corner and ends at the next
  // middle; both pairs are relative to its start.
  return `M${step([0, 0], middle(0))}q${curves.join(' ').replaceAll(' -', '-')}`;
}

/** Many round dots of one size, for the price of one path. */
export function dots(points: readonly Point[], colour: string, size: number, opacity?: number): string {
  // The tiny `h.1` gives the round line caps set by `svgDocument` a line to cap, which then shows
  // as a dot.
  return stroke(points.map((point) => `M${step([0, 0], point)}h.1`).join(''), colour, size, opacity);
}
