/*
 * Translates between the listing's pricing schemes, the three types shown to the host and the
 * structures reported to analytics.
 */
import { PricingStructure } from '@/core/analytics/plan/enums';

export type PricingDisplayType = 'tiers' | 'per-guest' | 'flat';

export type PricingDisplayData = {
  id: PricingDisplayType;
  icon: string;
  title: string;
  subtitle: string;
  isRecommended?: boolean;
};

/**
 * The array order is the order on screen.
 */
export const PRICING_TYPES: readonly PricingDisplayData[] = [
  {
    id: 'tiers',
    icon: 'PricingTiers',
    title: 'Tiered pricing',
    subtitle: 'Charge by guest tier - best way to set prices for most hosts',
    isRecommended: true,
  },
  {
    id: 'per-guest',
    icon: 'PricingPerGuest',
    title: 'Per-guest pricing',
    subtitle: 'Charge per individual guest',
  },
  {
    id: 'flat',
    icon: 'PricingFlat',
    title: 'Full day pricing',
    subtitle: 'Charge a flat rate for a full day - best for venues hosting large events',
  },
];

/**
 * Two schemes share "flat", so the scheme can't be recovered from the display type.
 */
const TYPE_OF_SCHEME: Partial<Record<string, PricingDisplayType>> = {
  TIERED: 'tiers',
  PER_GUEST: 'per-guest',
  DAILY: 'flat',
  DAILY_TIERED: 'flat',
};

const STRUCTURES = {
  tiers: PricingStructure.TieredPricing,
  'per-guest': PricingStructure.FlatRate,
  flat: PricingStructure.FullDaySingle,
} as const;

/**
 * A missing or unlisted scheme gives undefined, which callers must handle.
 */
export const convertPricingSchemeToDisplayType = (scheme = '') => TYPE_OF_SCHEME[scheme];

/**
 * Passes undefined through, for a screen whose type isn't known yet.
 */
export const mapPricingDisplayTypeToPricingStructure = (type?: PricingDisplayType) =>
  type && STRUCTURES[type];
