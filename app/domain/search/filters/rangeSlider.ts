/*
 * Applies one rule about a slider's upper end to storing, comparing, submitting and labelling
 * ranges. `reachesMax` is the shared test, in which a missing value or maximum counts as not
 * reaching.
 */
import { isDeepEqual } from '@/core/isDeepEqual';

// A range is [low, high], or [low] when it has no upper bound: a thumb at the slider's end means "and more".

export const isRangeSliderAtMax = (value: number, max: number) => value >= max;

const reachesMax = (value: number | undefined, max: number | null | undefined) =>
  value != null && max != null && isRangeSliderAtMax(value, max);

/**
 * `[20, 500]` with a maximum of 500 becomes `[20]`. The input is not changed, but a range below
 * the maximum comes back as the same array.
 */
export const normalizeRangeSliderStoredValues = (values: number[], max: number) =>
  reachesMax(values[1], max) ? values.slice(0, 1) : values;

/**
 * Normalising both sides makes `[0]` and `[0, 500]` equal at a maximum of 500; null equals an
 * empty range.
 */
export function areRangeSliderFilterValuesEqual(
  a: number[] | null | undefined,
  b: number[] | null | undefined,
  max: number,
) {
  return isDeepEqual(
    normalizeRangeSliderStoredValues(a ?? [], max),
    normalizeRangeSliderStoredValues(b ?? [], max),
  );
}

/**
 * An empty range does not count as unbounded.
 */
export const hasUnboundedRangeSliderMax = (values: number[], max: number) =>
  values.length === 1 || reachesMax(values[1], max);

export const normalizeRangeSliderForSubmit = (low: number, high: number, max?: number | null) =>
  reachesMax(high, max) ? [low] : [low, high];

export const resolveRangeSliderHigh = (values: number[], max: number, unboundedWhenSingle = false) =>
  unboundedWhenSingle && values.length === 1 ? max : (values[1] ?? max);

export const formatRangeSliderDisplayAmount = (value: number, max?: number | null, plusAtMax = false) =>
  plusAtMax && reachesMax(value, max) ? `${value}+` : `${value}`;

export function formatRangeSliderLabel(
  value: number,
  max?: number | null,
  template?: string | null,
  placeholder?: string | null,
  plusAtMax = false,
) {
  const amount = formatRangeSliderDisplayAmount(value, max, plusAtMax);
  // Split and join take the placeholder literally and replace each occurrence: `{{price}}
  // ({{price}})` becomes `499 (499)`.
  return (template ?? '{{value}}').split(`{{${placeholder ?? 'value'}}}`).join(amount);
}
