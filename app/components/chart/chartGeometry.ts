import { PixelRatio } from 'react-native';

export const TICK_COLUMN_WIDTH = 44;
export const LABEL_ROW_HEIGHT = 28;
/** The chart keeps its size, and its labels grow only as far as there is room for them. */
export const LARGEST_TYPE = 1.2;
const LETTER_WIDTH = 6 * Math.min(PixelRatio.getFontScale(), LARGEST_TYPE);

const DEFAULT_HEIGHT = 200;

const positiveOr = (size: number | undefined, fallback: number) =>
  size !== undefined && Number.isFinite(size) && size > 0 ? size : fallback;

export function getHeights(height: number | undefined) {
  const chartHeight = positiveOr(height, DEFAULT_HEIGHT);
  return { chartHeight, plotHeight: Math.max(80, chartHeight - LABEL_ROW_HEIGHT) };
}

export function getWidths(width: number | undefined, defaultWidth: number, barCount: number) {
  const plotWidth = Math.max(1, positiveOr(width, defaultWidth) - TICK_COLUMN_WIDTH);
  const slotWidth = plotWidth / barCount;
  const barWidth = Math.min(Math.max(4, 0.55 * slotWidth), 24, slotWidth);
  return { plotWidth, slotWidth, barWidth };
}

/** Every how many bars there is room for a label. */
export function getLabelStep(labels: readonly string[], slotWidth: number) {
  const longest = Math.max(...labels.map(({ length }) => length));
  return Math.max(1, Math.ceil((LETTER_WIDTH * longest) / slotWidth));
}

export function getBarHeight(value: number, maximum: number, plotHeight: number) {
  return value > 0 ? Math.max(2, (value / maximum) * plotHeight) : 0;
}
