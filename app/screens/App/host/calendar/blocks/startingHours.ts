import type { SliderRange } from 'korvane';

const START = 14;
const LENGTH = 2;

/** 2 PM to 4 PM, or as close to that as the opening hours allow. */
export function startingHours([opens, closes]: SliderRange): SliderRange {
  const from = Math.max(opens, Math.min(START, closes - LENGTH));
  return [from, Math.min(from + LENGTH, closes)];
}
