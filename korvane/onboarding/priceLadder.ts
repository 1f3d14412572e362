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
  /** Added to every price. The initial price is only on the ladder if this is a multiple of `increment`. */
  minValue: number;
  /** Without it, there are no prices yet. */
  initialValue?: number | null;
};

export function getPrices({
  recommendedMax,
  acceptableMax = recommendedMax,
  increment,
  minValue,
  initialValue,
}: PriceLadder): number[] {
  if (initialValue === undefined || initialValue === null) return [];
  const top = Math.max(3 * acceptableMax, 2 * initialValue);
  const rest = tidy(initialValue - Math.floor(tidy(initialValue / increment)) * increment);
  const count = Math.floor(tidy((top - rest) / increment)) + 1;
  if (!(increment > 0 && count > 0)) return [];
  return Array.from({ length: count }, (_, index) => tidy(rest + index * increment + minValue));
}

type PriceScheme = { border: ColorToken; background: ColorToken };

const GREEN: PriceScheme = { border: 'background-success', background: 'price-recommended' };
const YELLOW: PriceScheme = { border: 'border-warning', background: 'price-acceptable' };
const RED: PriceScheme = { border: 'border-error', background: 'price-far' };

type Bands = Pick<PriceLadder, 'recommendedMin' | 'recommendedMax' | 'acceptableMin' | 'acceptableMax'>;

export function getColorScheme(price: number, bands: Bands): PriceScheme {
  const { recommendedMin, recommendedMax, acceptableMin, acceptableMax } = bands;
  if (recommendedMin <= price && price <= recommendedMax) return GREEN;
  if (acceptableMin === undefined || acceptableMax === undefined) return YELLOW;
  return acceptableMin <= price && price <= acceptableMax ? YELLOW : RED;
}

export const writePrice = (price: number) => `$${Number.isInteger(price) ? price : price.toFixed(2)}`;
