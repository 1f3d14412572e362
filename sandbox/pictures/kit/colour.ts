function channel(colour: string, index: number): number {
  return Number.parseInt(colour.slice(1 + index * 2, 3 + index * 2), 16);
}

function combine(first: string, second: string, blend: (a: number, b: number) => number): string {
  const value = (index: number) => Math.round(blend(channel(first, index), channel(second, index)));
  return `#${((value(0) << 16) | (value(1) << 8) | value(2)).toString(16).padStart(6, '0')}`;
}

export function mix(from: string, to: string, amount: number): string {
  return combine(from, to, (a, b) => a + (b - a) * amount);
}

/** Shade leans blue and light leans yellow, as they do under a clear sky. */
export const darken = (colour: string, amount: number) => mix(colour, '#14305E', amount);
export const lighten = (colour: string, amount: number) => mix(colour, '#FFFBE0', amount);

/** Marks a colour that gives its own light (a lamp, the sky), so that `relight` leaves it alone. */
export const glowing = (colour: string) => `${colour}!`;

/** Keeps a whole drawing as bright as at noon. */
export const floodlit = (svg: string) =>
  svg.replace(/(#[0-9a-f]{6})!?/gi, (_, colour: string) => glowing(colour));

/** Everything is painted as at noon; this puts the finished drawing under the light of its hour. */
export function relight(svg: string, tint: string): string {
  return svg.replace(/(#[0-9a-f]{6})(!?)/gi, (_, colour: string, glows: string) =>
    glows ? colour : combine(colour, tint, (a, b) => (a * b) / 255),
  );
}
