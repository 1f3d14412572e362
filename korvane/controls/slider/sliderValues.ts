export type Range = [low: number, high: number];

export type SliderRules = {
  minimumValue: number;
  maximumValue: number;
  /** Zero slides freely. */
  step: number;
  minimumDistance: number;
  preventOverlap: boolean;
};

export const clamp = (value: number, low: number, high: number) => Math.min(Math.max(value, low), high);

// Three steps of 0.1 are to be 0.3.
export const tidy = (value: number) => Number(value.toFixed(10));

function snap(value: number, { minimumValue, maximumValue, step }: SliderRules) {
  // The end stays within reach when the steps don't divide the track.
  if (!step || value >= maximumValue) return value;
  return minimumValue + Math.round((value - minimumValue) / step) * step;
}

/** Moves one thumb as near to `target` as the rules allow. Thumbs that pass each other trade places. */
export function moveThumb(values: number[], thumb: number, target: number, rules: SliderRules) {
  const { minimumValue, maximumValue, step, minimumDistance, preventOverlap } = rules;
  const other = values[1 - thumb];
  let value = snap(target, rules);

  if (other !== undefined && (preventOverlap || minimumDistance > 0)) {
    // Whole steps, or a thumb stopped by its neighbour would rest between two.
    const gap = step ? Math.ceil(tidy(minimumDistance / step)) * step : minimumDistance;
    value = thumb === 0 ? Math.min(value, other - gap) : Math.max(value, other + gap);
  }
  value = tidy(clamp(value, minimumValue, maximumValue));

  if (other === undefined) return { values: [value], thumb };
  const isLow = value === other ? thumb === 0 : value < other;
  return isLow ? { values: [value, other], thumb: 0 } : { values: [other, value], thumb: 1 };
}

/** Of two thumbs on one spot, takes the one that is free to go in `direction`. */
export function findNearestThumb([low = 0, high]: number[], value: number, direction: number): number {
  if (high === undefined) return 0;
  if (low === high) return direction < 0 ? 0 : 1;
  return value < (low + high) / 2 ? 0 : 1;
}
