import type { SliderRange } from 'korvane';

const START = 14;
const LENGTH = 2;

/** Two in the afternoon to four, or as near to it as the listing is open. */
export function startingHours([opens, closes]: SliderRange): SliderRange {
  const from = Math.max(opens, Math.min(START, closes - LENGTH));
  return [from, Math.min(from + LENGTH, closes)];
}
