import { HOURS_TIERS, type HoursTier } from './hoursTiers';

/** Undefined for hours below the first tier, or between two. */
export function findHoursTier(hoursPerMonth: number | null | undefined): HoursTier | undefined {
  if (hoursPerMonth == null) return undefined;
  return HOURS_TIERS.find(({ min, max = Infinity }) => hoursPerMonth >= min && hoursPerMonth <= max);
}
