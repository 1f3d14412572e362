import { tidy } from './sliderValues';

export const HISTOGRAM_HEIGHT = 62;

/** A band of values and how many things fall in it. Bars are spread by index: the edges don't place them. */
export type HistogramItem = { xMin: number; xMax: number; yValue: number };

/** Where the middle of a bar stands, from 0 to 1. */
export const getBarSlotRatio = (index: number, count: number) => (count > 0 ? (index + 0.5) / count : 0);

export const getBarValueAtIndex = (
  index: number,
  count: number,
  minimumValue: number,
  maximumValue: number,
) => tidy(minimumValue + getBarSlotRatio(index, count) * (maximumValue - minimumValue));

export const isBarActive = (barValue: number, low?: number, high?: number) =>
  low !== undefined && high !== undefined && low <= barValue && barValue <= high;

export function layOutBars(items: readonly HistogramItem[]) {
  const tallest = Math.max(0, ...items.map(({ yValue }) => yValue));

  return items.map(({ xMin, xMax, yValue }, index) => ({
    key: `${xMin}-${xMax}-${index}`,
    height: tallest > 0 ? Math.max(0, (yValue / tallest) * HISTOGRAM_HEIGHT) : 0,
    position: getBarSlotRatio(index, items.length) * 100,
  }));
}
