/*
 * Wording for the tiers, by their hours a month.
 */
import type { BundleHours } from '@/domain/passes/host/hourBundles';

export const nameTier = (hours: BundleHours) => `${hours} hour Pass`;

/**
 * At two hours a visit, 8 hours make 4 visits a month, 12 make 6 and 16 make 8.
 */
export const VISITS: Record<BundleHours, string> = {
  8: 'Avg weekly visit',
  12: 'Avg 1-2 weekly visits',
  16: 'Avg 2 weekly visit',
};
