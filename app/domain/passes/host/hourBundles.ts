import { PassState, PassType } from '@/core/enums/passes';
import type { HostPassV2 } from '@/domain/passes/passFragments';

/** The hours a month in which a host can sell them. */
export const BUNDLE_HOURS = [8, 12, 16] as const;
export type BundleHours = (typeof BUNDLE_HOURS)[number];

export type HourBundle = HostPassV2 & { hoursPerMonth: BundleHours };

export const isOnSale = ({ state }: Pick<HostPassV2, 'state'>) => state === PassState.ACTIVE;

/** Of a pass and those that it has replaced, which the server may also list: the one on sale, or else the newest. */
export function findCurrentPass(passes: readonly HostPassV2[]): HostPassV2 | undefined {
  const sold = passes.filter(isOnSale);
  const timeOf = ({ createdAt }: HostPassV2) => Date.parse(createdAt) || 0;
  return [...(sold.length > 0 ? sold : passes)].sort((one, other) => timeOf(one) - timeOf(other)).at(-1);
}

/**
 * Among all that a host sells for a listing, the passes that are plain bundles of hours, on sale or not: one for each
 * number of hours.
 */
export const getHourBundles = (passes: readonly HostPassV2[] = []): HourBundle[] =>
  BUNDLE_HOURS.flatMap((hoursPerMonth) => {
    const current = findCurrentPass(
      passes.filter((pass) => pass.type === PassType.FIXED_HOURS && pass.hoursPerMonth === hoursPerMonth),
    );
    return current ? [{ ...current, hoursPerMonth }] : [];
  });

type PricedTerms = Pick<HostPassV2, 'discount' | 'hoursPerMonth'> & {
  price: Pick<HostPassV2['price'], 'amount'>;
};

/** What an hour of a pass costs before the discount. Undefined where its price doesn't tell. */
export function findHourlyPrice({ price, discount, hoursPerMonth }: PricedTerms): number | undefined {
  if (!price.amount || !hoursPerMonth || discount == null || discount >= 100) return undefined;
  const hoursPaid = (hoursPerMonth * (100 - discount)) / 100;
  const exact = price.amount / hoursPaid;
  // The month's price was rounded to a cent, so whole cents that lead to it are what it was worked out from.
  const whole = Math.round(exact);
  return (Math.round(whole * hoursPaid) === price.amount ? whole : exact) / 100;
}
