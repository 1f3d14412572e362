/*
 * Turns the default texts of filter definitions into the values that widgets start from. When a
 * filter or its default is absent, the answer is an empty list, `undefined` or false, not an
 * error. Price ranges also go through `asRange`, which drops an upper bound at the maximum.
 */
import {
  FilterDistanceKey,
  FilterKeyDeal,
  FilterMustAllowsKey,
  FilterMustHavesKey,
  FilterPriceKey,
} from './filterKeys';
import type { HistogramData } from './HistogramData';
import { normalizeRangeSliderStoredValues } from './rangeSlider';
import type { SearchFilter } from './SearchFilter';

type Filters = readonly SearchFilter[];

export const getFilterByKey = (filters: Filters, key: string) =>
  filters.find(({ filter_key }) => filter_key === key);

const defaultOf = (filters: Filters, key: string) => getFilterByKey(filters, key)?.default_value ?? undefined;

/**
 * Without a maximum there is no end to compare with, so the range stays as it is.
 */
const asRange = (values: number[], max?: number | null) =>
  max == null ? values : normalizeRangeSliderStoredValues(values, max);

export function getDefaultPriceValues(filters: Filters) {
  const price = getFilterByKey(filters, FilterPriceKey);
  // An empty text must not get as far as `split`: it would give `['']`, and `Number('')` is 0, a
  // price that nobody set.
  return price?.default_value ? asRange(price.default_value.split(',').map(Number), price.max_value) : [];
}

/** Where a price widget starts: at the range that the results suggest, else at the default. */
export function getPriceFilterDisplayValues(filters: Filters, histogramData?: Partial<HistogramData> | null) {
  const { initial_x_min_selection: low, initial_x_max_selection: high, x_max } = histogramData ?? {};
  // Compares with null because 0 is a valid lower end.
  if (low == null || high == null) return getDefaultPriceValues(filters);
  return asRange([low, high], getFilterByKey(filters, FilterPriceKey)?.max_value ?? x_max);
}

export const getDefaultDealValue = (filters: Filters) => defaultOf(filters, FilterKeyDeal) === 'true';

/**
 * Stays a text such as `'30'`; a caller that calculates with it has to convert it.
 */
export const getDefaultDistanceValue = (filters: Filters) => defaultOf(filters, FilterDistanceKey);

/** An empty default gives `['']`: drop empty pieces before storing or sending them. */
export const getDefaultMustHavesValues = (filters: Filters) =>
  defaultOf(filters, FilterMustHavesKey)?.split(',') ?? [];

export const getDefaultMustAllowsValues = (filters: Filters) =>
  defaultOf(filters, FilterMustAllowsKey)?.split(',').filter(Boolean) ?? [];
