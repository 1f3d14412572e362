/**
 * Turns measured numbers into table cells; the median of an even count is the upper middle one.
 */
export const median = (values: number[]) =>
  [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? NaN;

export const row = (title: string, cells: string[]) =>
  title.padEnd(12) + cells.map((cell) => cell.padStart(10)).join('');

export const inThousands = (value: number) => `${Math.round(value / 1000)} k`;
