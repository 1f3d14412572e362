/*
 * Lists the pricing methods a host can pick, with icons, and adapts that list to the listing's
 * loaded pricing. Texts for the regular three come from korvane; the fourth is defined here.
 */
import { type IconName, managePricing } from 'korvane';
import type { PricingScheme } from '@/core/enums/listing';
import type { LoadedPricing } from './usePricing';

export type PricingMethod = {
  id: PricingScheme;
  icon: IconName;
  title: string;
  recommended?: boolean;
  description: string;
};

const { tiered, perGuest, daily } = managePricing.changeModal;

const PRICING_METHODS: readonly PricingMethod[] = [
  { id: 'TIERED', icon: 'rows', recommended: true, ...tiered },
  { id: 'PER_GUEST', icon: 'users', ...perGuest },
  { id: 'DAILY', icon: 'calendar-currency-two-tone', ...daily },
];

/** Can't be chosen in the app, but a listing that has this scheme keeps it. */
const DAILY_TIERED_METHOD: PricingMethod = {
  id: 'DAILY_TIERED',
  icon: 'calendar-currency-two-tone',
  title: 'Full day pricing by group size',
  description: 'Keep a full day rate of its own for each group size.',
};

/**
 * DAILY_TIERED isn't in the list, so its icon comes from the fallback.
 */
export const getMethodIcon = (scheme: PricingScheme) =>
  PRICING_METHODS.find(({ id }) => id === scheme)?.icon ?? DAILY_TIERED_METHOD.icon;

/** The schemes that the host can choose from. */
export function getPricingMethods({ pricingMethod, tiers }: LoadedPricing) {
  // Tiered pricing is left out when the listing has no tiers.
  const methods = PRICING_METHODS.filter(({ id }) => id !== 'TIERED' || tiers.length > 0);
  // A DAILY_TIERED listing without tiers gets PER_GUEST, DAILY and DAILY_TIERED, in that order.
  return pricingMethod === 'DAILY_TIERED' ? [...methods, DAILY_TIERED_METHOD] : methods;
}
