/*
 * Builds the ascending list of hourly prices to choose from, and judges and writes a single price.
 * The list is laid out around the initial price, while the colours depend only on the recommended
 * and acceptable bands.
 */
import { tidy } from '../controls/slider/sliderValues';
import type { ColorToken } from '../tokens/colors';

export type PriceLadder = {
  recommendedMin: number;
  recommendedMax: number;
  /** Unless both are given, no price counts as unacceptable. */
  acceptableMin?: number;
  acceptableMax?: number;
  /** Between neighbouring prices. */
  increment: number;
  /** Added to every step. */
  minValue: number;
  /** Without it, there are no prices yet. */
  initialValue?: number | null;
};

/** The steps, and among them the initial and the chosen price, which may lie between two. */
export function getPrices(
  { recommendedMax, acceptableMax = recommendedMax, increment, minValue, initialValue }: PriceLadder,
  chosen = initialValue,
): number[] {
  if (initialValue == null || chosen == null) return [];
  const top = Math.max(3 * acceptableMax, 2 * initialValue);
  // What is left of the initial price after whole increments: 47 by 5 leaves 2, so the steps run
  // 2, 7, 12 and so on through 47, before `minValue` is added. The quotient is tidied before
  // `floor`, since 0.3 / 0.1 comes out just below 3.
  const rest = tidy(initialValue - Math.floor(tidy(initialValue / increment)) * increment);
  const count = Math.floor(tidy((top - rest) / increment)) + 1;
  // An increment of 0 makes `count` NaN, which fails the comparison; only the initial and chosen
  // prices remain.
  const length = increment > 0 && count > 0 ? count : 0;
  const steps = Array.from({ length }, (_, index) => tidy(rest + index * increment + minValue));
  // The comparator is needed because a plain `sort` compares as text and puts 10 before 9.
  return [...new Set([...steps, tidy(initialValue), tidy(chosen)])].sort((a, b) => a - b);
}

type PriceScheme = { border: ColorToken; background: ColorToken };

const GREEN: PriceScheme = { border: 'background-success', background: 'price-recommended' };
const YELLOW: PriceScheme = { border: 'border-warning', background: 'price-acceptable' };
const RED: PriceScheme = { border: 'border-error', background: 'price-far' };

type Bands = Pick<PriceLadder, 'recommendedMin' | 'recommendedMax' | 'acceptableMin' | 'acceptableMax'>;

/**
 * Bounds are inclusive and the recommended band is tested first. With 40 to 60 recommended and 30
 * to 80 acceptable, 60 is green, 30 yellow and 29 red.
 */
export function getColorScheme(price: number, bands: Bands): PriceScheme {
  const { recommendedMin, recommendedMax, acceptableMin, acceptableMax } = bands;
  if (recommendedMin <= price && price <= recommendedMax) return GREEN;
  if (acceptableMin === undefined || acceptableMax === undefined) return YELLOW;
  return acceptableMin <= price && price <= acceptableMax ? YELLOW : RED;
}

export const writePrice = (price: number) => `$${Number.isInteger(price) ? price : price.toFixed(2)}`;
