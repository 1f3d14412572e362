import { BUNDLE_HOURS, type BundleHours } from '@/domain/passes/host/hourBundles';

/** In percent off the listing's own price, by the hours a month. */
export type TierDiscounts = Record<BundleHours, number>;

export const DEFAULT_MEMBERSHIP_DISCOUNTS: TierDiscounts = { 8: 20, 12: 30, 16: 40 };
export const DISCOUNT_CHOICES = ['10', '20', '30', '40', '50', '60', '70', '80', '90'] as const;

const [LEAST, MOST, STEP] = [10, 90, 10];
const above = (percent: number) => Math.min(percent + STEP, MOST);
const below = (percent: number) => Math.max(percent - STEP, LEAST);

/** Who buys more hours saves more: the other discounts make way for the one that the host has picked. */
export function changeDiscount(discounts: TierDiscounts, hours: BundleHours, percent: number): TierDiscounts {
  const next = { ...discounts, [hours]: Math.min(Math.max(percent, LEAST), MOST) };
  if (hours === 8 && next[8] >= next[12]) {
    next[12] = above(next[8]);
    if (next[12] >= next[16]) next[16] = above(next[12]);
  }
  if (hours === 12) {
    if (next[12] >= next[16]) next[16] = above(next[12]);
    if (next[12] < next[8]) next[8] = below(next[12]);
  }
  if (hours === 16 && next[16] <= next[12]) {
    next[12] = below(next[16]);
    if (next[12] <= next[8]) next[8] = below(next[12]);
  }
  return next;
}

/** The tiers as they are saved. Those that the host doesn't offer are sent, too. */
export const toTierEntries = (discounts: TierDiscounts, selected: readonly BundleHours[]) =>
  BUNDLE_HOURS.map((hours) => ({
    hours,
    enabled: selected.includes(hours),
    percentageSavings: discounts[hours],
  }));

export const nameTier = (hours: BundleHours) => `${hours} hour Pass`;
