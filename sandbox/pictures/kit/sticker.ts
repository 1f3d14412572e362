import { type Drawing, markup, svgDocument, tag } from './svg';

/** A material, from where the light falls on it to where it does not. */
export type Tones = readonly [light: string, body: string, shade: string];

/** Props are drawn around their own origin; this puts one in the picture. */
export function place(
  { x = 0, y = 0, scale = 1, turn = 0, mirrored = false, opacity = 1 },
  ...drawing: Drawing[]
): string {
  const transform = `translate(${x} ${y}) rotate(${turn}) scale(${mirrored ? -scale : scale} ${scale})`;
  return tag('g', { transform, opacity: opacity < 1 ? opacity : undefined }, drawing);
}

/** The drawing and its mirror image. */
export const paired = (...drawing: Drawing[]) => [drawing, place({ mirrored: true }, drawing)];

/** A fill that runs from top to bottom. Its colours travel in its name until `sticker` defines it. */
export const fade = (...colours: string[]) => `url(#fade${colours.join('').replaceAll('#', '-')})`;

/** One name stands for one outline, however often it is used. */
export const clipped = (name: string, outline: string, ...drawing: Drawing[]) => [
  tag('clipPath', { id: name }, outline),
  tag('g', { 'clip-path': `url(#${name})` }, drawing),
];

const FADE = /fade(-[0-9a-f]{6})+/gi;
const CLIP = /<clipPath.*?<\/clipPath>/g;

function defineFade(id: string): string {
  const colours = id.split('-').slice(1);
  const stops = colours.map((colour, i) =>
    tag('stop', { offset: i / (colours.length - 1), 'stop-color': `#${colour}` }),
  );
  return tag('linearGradient', { id, x1: 0, y1: 0, x2: 0.25, y2: 1 }, stops);
}

/** A flat picture on a transparent ground, with its origin in the middle. */
export function sticker(width: number, height: number, drawing: Drawing): string {
  const body = markup(drawing);
  const definitions = [[...new Set(body.match(FADE))].map(defineFade), [...new Set(body.match(CLIP))]];
  return svgDocument(width, height, [
    tag('defs', {}, definitions),
    place({ x: width / 2, y: height / 2 }, body.replace(CLIP, '')),
  ]);
}
